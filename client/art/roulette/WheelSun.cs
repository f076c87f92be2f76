/*
 * Prints a ring and its rays on the cloth around a fixed centre, flattened vertically by one scale
 * for both.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A thin line and rays printed around the wheel, with the same perspective as the wheel.
public static class WheelSun
{
    const float X = 311, Y = 352, Radius = 226, Squash = 0.885f;
    const int Rays = 72;

    public static void Draw(SKCanvas canvas)
    {
        using var place = canvas.At(X, Y);
        canvas.Scale(1, Squash);
        canvas.StrokeCircle(0, 0, Radius, FeltPrint.Ink.Faded(0.6f), 0.9f);
        for (var i = 0; i < Rays; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Rays);
            // Is 1 straight up or down, 0 at 30 degrees from the horizontal and negative below
            // that. So rays shrink towards the sides and vanish there: at 45 degrees, an odd ray
            // has 18 * 0.41, about 7.5.
            var upright = (MathF.Abs(sin) - 0.5f) * 2;
            var length = (i % 2 == 0 ? 30 : 18) * upright;
            if (length < 3)
                continue;
            float from = Radius + 6, to = from + length;
            canvas.StrokeLine(cos * from, sin * from, cos * to, sin * to, FeltPrint.Ink.Faded(0.5f), 1.1f);
        }
    }
}
