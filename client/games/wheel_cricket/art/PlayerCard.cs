using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// A player's field: amber for odd numbers, sea green for even ones, and lilac for the captain, whom neither group covers.
/// The origin is its centre.
public static class PlayerCard
{
    public const float Band = 40;

    public static readonly SKRect Box = new(-58, -61, 58, 61);

    public static readonly Gradient
        Amber = Inlay.Enamel(0xEFC062, 0xC67C22), Sea = Inlay.Enamel(0x9CD2C4, 0x3F8E92), Lilac = Inlay.Enamel(0xD2BCE4, 0x7E62A4);

    public static readonly SKColor Shade = Palette.Hex(0x04200F).Faded(0.4f);

    public static Gradient Enamel(int number) => number == 0 ? Lilac : number % 2 == 1 ? Amber : Sea;

    public static SKPoint Seat(int number) => new(Teams.IsLeftHanded(number) ? 37 : -37, 21);

    public static SKPath Shape() => Shapes.Cut(Box, 11);

    public static void DrawPortrait(SKCanvas canvas, Team team, int number)
    {
        using var shape = Shape();
        Inlay.Draw(canvas, shape, Ink.Down(Box.Top, Band, Enamel(number)), () =>
        {
            canvas.Starburst(0, -16, 100, 18, Palette.White(0.2f));
            canvas.Cricketer(team, number, 0, -6, 1.08f);
        });
    }

    /// Covers the bottom of the portrait, and shows number and name.
    public static void DrawBand(SKCanvas canvas, Team team)
    {
        using var shape = Shapes.Cut(Box.Inset(1.2f), 10.4f);
        using var inside = canvas.Within(shape);
        canvas.Fill(new SKRect(Box.Left, Band, Box.Right, Box.Bottom), Ink.Down(Band, Box.Bottom, team.Enamel));
        canvas.StrokeLine(Box.Left, Band, Box.Right, Band, Palette.Gold300, 1.4f);
        canvas.StrokeLine(-27, Band, -27, Box.Bottom, Palette.Gold300, 1);
    }

    public static void DrawShade(SKCanvas canvas)
    {
        using var shape = Shapes.Cut(Box.Inset(-1), 11);
        canvas.Fill(shape, Shade);
    }

    /// Draws the light round a field, with a line in the team's trim colour.
    public static void DrawLight(SKCanvas canvas, Team team, bool isBright)
    {
        using var shape = Shape();
        if (isBright)
            canvas.Fill(shape, team.Trim.Faded(0.25f));
        Inlay.Light(canvas, shape);
        canvas.Stroke(shape, team.Trim, 1.6f);
    }
}
