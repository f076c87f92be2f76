/*
 * Pure functions to be chained for each pixel. Chamfer, Diamond and Circle measure how far a point
 * lies inside a shape; Cov then fills the shape, or Stroke draws a band along the inside of its
 * edge. Segment returns a distance without a sign, which suits Line.
 */
namespace Salon.Client.Mirel.Core;

/// Turns signed distances (pixels, positive inside a shape) into the coverage of a pixel.
/// x grows to the right, y upwards; pixels are sampled at their centres.
public static partial class ArtMath
{
    const float HalfRoot = 0.70710677f;
    const float FullTurn = 6.2831855f;

    public static float Clamp01(float v) => v < 0 ? 0 : v > 1 ? 1 : v;

    public static float Smooth(float e0, float e1, float x)
    {
        float t = Clamp01((x - e0) / (e1 - e0));
        return t * t * (3 - 2 * t);
    }

    /// <summary>
    /// The edge is a ramp one pixel wide: d = 0.2 gives 0.7.
    /// </summary>
    public static float Cov(float d) => d <= -0.5f ? 0 : d >= 0.5f ? 1 : d + 0.5f;

    /// <summary>
    /// Overlap of the pixel, from d - 0.5 to d + 0.5, with a band from 0 to w: d = 0 and w = 1 give
    /// 0.5.
    /// </summary>
    public static float Stroke(float d, float w) =>
        Math.Max(0, Math.Min(d + 0.5f, w) - Math.Max(d - 0.5f, 0));

    /// <summary>
    /// Like Stroke, but the band reaches w / 2 to each side of the line: dist = 0.75 and w = 1 give
    /// 0.25.
    /// </summary>
    public static float Line(float dist, float w)
    {
        float a = Math.Abs(dist);
        return Math.Max(0, Math.Min(a + 0.5f, w / 2) - Math.Max(a - 0.5f, -w / 2));
    }

    public static float Chamfer(float x, float y, float w, float h, float c)
    {
        float fromSide = Math.Min(x, w - x);
        float fromEnd = Math.Min(y, h - y);
        // The corner's cut runs where both distances add up to c; HalfRoot, 1 / √2, turns the
        // excess over c into a distance at right angles to the cut.
        return Math.Min(Math.Min(fromSide, fromEnd), (fromSide + fromEnd - c) * HalfRoot);
    }

    public static float Diamond(float x, float y, float cx, float cy, float r) =>
        (r - (Math.Abs(x - cx) + Math.Abs(y - cy))) * HalfRoot;

    public static float Circle(float x, float y, float cx, float cy, float r) => r - Length(x - cx, y - cy);

    public static float Segment(float x, float y, float ax, float ay, float bx, float by)
    {
        float dx = bx - ax;
        float dy = by - ay;
        float squared = dx * dx + dy * dy;
        // A segment without length counts as its starting point, which avoids a division by zero.
        float t = squared <= 0 ? 0 : Clamp01(((x - ax) * dx + (y - ay) * dy) / squared);
        return Length(x - ax - t * dx, y - ay - t * dy);
    }

    public static float Angle(float x, float y)
    {
        float a = (float)Math.Atan2(y, x);
        return a < 0 ? a + FullTurn : a;
    }

    public static float Length(float x, float y) => MathF.Sqrt(x * x + y * y);

    /// Abramowitz and Stegun 7.1.26.
    public static float Erf(float x)
    {
        float t = 1 / (1 + 0.3275911f * Math.Abs(x));
        float p = t * (0.2548296f + t * (-0.28449672f + t * (1.4214138f + t * (-1.4531521f + t * 1.0614054f))));
        float e = (float)Math.Exp(-x * x);
        return (x < 0 ? -1 : 1) * (1 - p * e);
    }
}
