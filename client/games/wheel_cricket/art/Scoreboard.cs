using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// The multipliers as the plates of a scoreboard. Their order is shuffled at each visit.
public static class Scoreboard
{
    public static readonly SKRect Box = SKRect.Create(118, 532, 400, 60);

    public static SKPoint Slot(int index) => new(Box.Left + 37 + 56 * index, Box.MidY);

    public static readonly SKPoint Value = new(Box.Right - 53, Box.Top + 40);

    public static void Draw(SKCanvas canvas)
    {
        new Panel(10, 7) { Gloss = 0.6f, Edge = 1 }.Draw(canvas, Box);
        canvas.StrokeLine(Box.Right - 104, Box.Top + 10, Box.Right - 104, Box.Bottom - 10, Palette.Gold700, 1);
        canvas.Text("MULTIPLIER", Value.X, Box.Top + 16, new TextStyle(TextStyle.Strong, 12, 0.8f), Palette.Gold300);
    }

    /// Draws a cell of the results strip: the player's number on the colour of the round's multiplier.
    public static void DrawResult(SKCanvas canvas, int number, string multiplier, SKSize size)
    {
        ResultCell.Draw(canvas, size, MultiplierSeal.Enamel(multiplier), newest: false, () =>
        {
            canvas.Text(number.ToString(), 0, -9, new TextStyle(TextStyle.Extra, 22), Palette.Gold50);
            canvas.Fill(new SKRect(-30, 8, 30, 32), Palette.Black(0.45f));
            canvas.Text(multiplier, 0, 18, new TextStyle(TextStyle.Bold, 13, 1), Palette.Gold300);
        });
    }

    /// Draws a plate around the origin.
    public static void DrawSlot(SKCanvas canvas, bool marked)
    {
        var box = new SKRect(-25, -22, 25, 22);
        using var plate = Shapes.Cut(box, 6);
        if (marked)
        {
            canvas.Glow(plate, Inlay.Glow, 7);
            canvas.Fill(plate, Ink.Down(box.Top, box.Bottom, Tones.Bright));
        }
        else
            canvas.Recess(plate);
        foreach (var x in (ReadOnlySpan<float>)[box.Left + 8, box.Right - 8])
            canvas.FillCircle(x, box.Top + 7, 1.6f, marked ? Palette.Gold900 : Palette.Gold500);
    }
}
