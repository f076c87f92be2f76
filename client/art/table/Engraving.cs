using SkiaSharp;

namespace Salon.Client.Art;

/// Lines engraved into the lacquer where a table needs no seat.
static class Engraving
{
    public static void Draw(SKCanvas canvas, float x, float y)
    {
        using (canvas.At(x, y + 1))
            Lines(canvas, Palette.Gold500.Faded(0.28f));
        using (canvas.At(x, y))
            Lines(canvas, Palette.Black(0.75f));
    }

    static void Lines(SKCanvas canvas, SKColor color)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.StrokeLine(side * 16, 0, side * 60, 0, color, 1.1f);
            canvas.StrokeLine(side * 22, -6, side * 48, -6, color, 1.1f);
            canvas.StrokeLine(side * 22, 6, side * 48, 6, color, 1.1f);
        }
        using var diamond = Shapes.Diamond(0, 0, 8);
        canvas.Stroke(diamond, color, 1.1f);
    }
}
