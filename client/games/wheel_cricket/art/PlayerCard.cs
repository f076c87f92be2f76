using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// A player's field: odd numbers on amber, even ones on sea green. The origin is its middle.
public static class PlayerCard
{
    public static readonly SKRect Box = new(-58, -61, 58, 61);

    public static readonly Gradient Amber = Inlay.Enamel(0xEFC062, 0xC67C22), Sea = Inlay.Enamel(0x9CD2C4, 0x3F8E92);

    public static Gradient Enamel(int number) => number % 2 == 1 ? Amber : Sea;

    public static SKPoint Seat(int number) => new(Teams.IsLeftHanded(number) ? 37 : -37, 21);

    public static SKPath Shape() => Shapes.Cut(Box, 11);

    public static void Draw(SKCanvas canvas, Team team, int number)
    {
        const float Band = 40;
        using var shape = Shape();
        var player = team.Players[number];
        Inlay.Draw(canvas, shape, Ink.Down(Box.Top, Band, Enamel(number)), () =>
        {
            canvas.Starburst(0, -16, 100, 18, Palette.White(0.2f));
            canvas.Cricketer(team, number, 0, -6, 1.08f);
            canvas.Fill(new SKRect(Box.Left, Band, Box.Right, Box.Bottom), Ink.Down(Band, Box.Bottom, new Gradient(team.Color, team.Color.Darkened(0.55f))));
            canvas.StrokeLine(Box.Left, Band, Box.Right, Band, Palette.Gold300, 1.4f);
            canvas.StrokeLine(-27, Band, -27, Box.Bottom, Palette.Gold300, 1);
        });
        canvas.Text(number.ToString(), -41, 50.5f, new TextStyle(TextStyle.Extra, 15), Palette.Gold100);
        canvas.Text(player.Name, 14, 50.5f, new TextStyle(TextStyle.Bold, 13, 1.5f), Palette.Gold50);
    }
}
