/*
 * Draws one picture for the posters of both double tables, which differ in their second caption
 * and their ground. The sun is painted first, so that the scales hide its lower part.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// The sun's crown rises from a sea of scales, with the crescent inside it.
static class DoublePosters
{
    const float Horizon = 24, Scale = 14;

    public static readonly Poster
        Plain = new("DOUBLE CHANCE", "", Felts.Sapphire, Draw),
        Timer = new("DOUBLE CHANCE", "TIMER", Palette.Hex(0x0C5560), Draw);

    static void Draw(SKCanvas canvas)
    {
        using (canvas.At(0, Horizon, 0, 0.68f))
        {
            canvas.Sunburst(40, 200, Palette.Hex(0x7FB0F0).Faded(0.35f));
            ChartPainter.DrawSun(canvas);
        }
        // Later rows cover the lower part of earlier ones. Rows are 7 apart, and odd ones shift by
        // 14, half the distance between circles, to fill the gaps.
        for (var row = 0; row < 7; row++)
        {
            for (var x = -84 + row % 2 * Scale; x < 90; x += 2 * Scale)
                DrawScale(canvas, x, Horizon + Scale - 2 + row * Scale / 2);
        }
    }

    static void DrawScale(SKCanvas canvas, float x, float y)
    {
        canvas.FillCircle(x, y, Scale, Ink.Down(y - Scale, y, new Gradient(Enamel.Sapphire.Bright, Enamel.Night.Deep)));
        for (var ring = Scale - 0.5f; ring > 3; ring -= 4)
            canvas.StrokeCircle(x, y, ring, Palette.Gold300.Faded(ring / Scale * 0.8f), 0.7f);
    }
}
