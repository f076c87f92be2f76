using Salon.Client.Art;
using Salon.Client.Digits;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// The felt of the double table, and everything on it that doesn't move.
static class DoubleBoard
{
    const float ScaleRadius = 36;

    static readonly TextStyle caption = new(TextStyle.Bold, 13, 1);

    /// Rows of scales, like a sea below the sun, that fade towards the top.
    public static void Print(SKCanvas canvas)
    {
        for (var row = 1; row < 16; row++)
        {
            var ink = Palette.Gold300.Faded(row * 0.022f);
            for (var ring = ScaleRadius - 1; ring > 8; ring -= 8)
            {
                var half = SeenOf(ring);
                for (var x = row % 2 * ScaleRadius - 8; x < TablePlan.Width + ScaleRadius; x += 2 * ScaleRadius)
                    canvas.StrokeArc(x, 380 + row * ScaleRadius / 2, ring, -90 - half, 2 * half, ink, 1);
            }
        }
        using (canvas.At(DoublePlan.Slot.X, DoublePlan.Slot.Y))
            canvas.Sunburst(40, 400, Palette.Hex(0x7FB0F0).Faded(0.22f));
    }

    public static void Draw(SKCanvas canvas)
    {
        GridPainter.Draw(canvas, DoublePlan.Numbers, Enamel.Night with { Bright = Palette.Hex(0x2452A4) });
        for (var digit = 0; digit < 10; digit++)
        {
            Enamel.Pearl.Engraved(canvas, DoublePlan.Andar(digit).Inset(2), 7);
            Enamel.Amber.Engraved(canvas, DoublePlan.Bahar(digit).Inset(2), 7);
        }
        var corner = DoublePlan.Corner;
        float x = corner.Left + 2, upper = corner.Top + 14, lower = corner.Bottom - 6;
        canvas.Text("ANDAR", x, upper, caption, Enamel.Pearl.Bright, Align.Left);
        canvas.FillPolygon(Enamel.Pearl.Bright, x + 63, upper - 6, x + 73, upper, x + 63, upper + 6);
        canvas.Rule(corner.Left, corner.Right, (upper + lower) / 2);
        canvas.Text("BAHAR", x, lower, caption, Enamel.Amber.Bright, Align.Left);
        canvas.FillPolygon(Enamel.Amber.Bright, x + 61, lower - 4, x + 73, lower - 4, x + 67, lower + 6);
    }

    /// Degrees from the top of a scale's ring to where it passes behind the next row. Arcs paint much faster than clipped circles.
    static float SeenOf(float ring)
    {
        var next = new SKPoint(ScaleRadius, ScaleRadius / 2);
        return Enumerable.Range(0, 180).First(degrees => SKPoint.Distance(Round.Point(ring, degrees), next) < ScaleRadius);
    }
}
