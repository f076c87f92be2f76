using System.Numerics;

namespace Salon.Engine;

/// Covers the pixels whose centres are in a triangle; a pixel on an edge belongs to the triangle to its right or below it.
static class Triangle
{
    public static void Paint(in ScreenVertex a, in ScreenVertex b, in ScreenVertex c, in Brush brush, Rows rows)
    {
        var area = Cross(a, b, c.X, c.Y);
        if (area == 0)
            return;
        if (area < 0)
        {
            Paint(a, c, b, brush, rows);
            return;
        }
        var clip = brush.Clip;
        var left = (int)Math.Max(0, MathF.Floor(Math.Max(clip.Left, Least(a.X, b.X, c.X))));
        var right = (int)Math.Min(rows.Width, MathF.Ceiling(Math.Min(clip.Right, -Least(-a.X, -b.X, -c.X))));
        var top = (int)Math.Max(rows.From, MathF.Floor(Math.Max(clip.Top, Least(a.Y, b.Y, c.Y))));
        var bottom = (int)Math.Min(rows.To, MathF.Ceiling(Math.Min(clip.Bottom, -Least(-a.Y, -b.Y, -c.Y))));
        var (first, second, third) = (Corner.Of(a), Corner.Of(b), Corner.Of(c));
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
            {
                double atX = x + 0.5, atY = y + 0.5;
                var (ofA, ofB, ofC) = (Cross(b, c, atX, atY), Cross(c, a, atX, atY), Cross(a, b, atX, atY));
                if (!Inside(ofA, b, c) || !Inside(ofB, c, a) || !Inside(ofC, a, b))
                    continue;
                var here = first * (float)(ofA / area) + second * (float)(ofB / area) + third * (float)(ofC / area);
                ref var pixel = ref rows.Pixels[y * rows.Width + x];
                var color = brush.At(here, x + 0.5f, y + 0.5f);
                pixel = color + pixel * (1 - color.W);
            }
    }

    static bool Inside(double side, in ScreenVertex from, in ScreenVertex to) =>
        side > 0 || side == 0 && (to.Y < from.Y || to.Y == from.Y && to.X > from.X);

    static double Cross(in ScreenVertex from, in ScreenVertex to, double x, double y) =>
        ((double)to.X - from.X) * (y - from.Y) - ((double)to.Y - from.Y) * (x - from.X);

    static float Least(float a, float b, float c) => Math.Min(a, Math.Min(b, c));
}

/// The values that are interpolated across a triangle.
readonly record struct Corner(Vector4 Color, Vector4 Uvs)
{
    public static Corner Of(in ScreenVertex vertex) => new(
        new Vector4(vertex.Color & 255, vertex.Color >> 8 & 255, vertex.Color >> 16 & 255, vertex.Color >> 24) / 255,
        new(vertex.U, vertex.V, vertex.U2, vertex.V2));

    public static Corner operator *(Corner corner, float fraction) => new(corner.Color * fraction, corner.Uvs * fraction);
    public static Corner operator +(Corner a, Corner b) => new(a.Color + b.Color, a.Uvs + b.Uvs);
}
