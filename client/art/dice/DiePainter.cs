using System.Numerics;
using SkiaSharp;

namespace Salon.Client.Art;

/// A die at rest on the felt, seen from the player's seat, with its shadow.
public static class DiePainter
{
    /// The picture extends this far around a die with half edge 1.
    const float Span = 2.55f;

    const float EyeHeight = 52 * MathF.PI / 180;
    const int ShadowStep = 6;

    /// Sample positions within a pixel. No two share a row or column.
    static readonly Vector2[] samples = [new(0.375f, 0.125f), new(0.875f, 0.375f), new(0.125f, 0.625f), new(0.625f, 0.875f)];

    static readonly Vector3
        toEye = new(0, MathF.Sin(EyeHeight), MathF.Cos(EyeHeight)),
        up = new(0, MathF.Cos(EyeHeight), -MathF.Sin(EyeHeight)),
        middle = new(0.25f, 0, 0.1f);     // of the picture: the shade needs more room than the lit side

    /// Edge: the length of the die's edge in units. The pivot is the die's centre.
    public static Painting Paint(DiePose pose, float edge, float density)
    {
        var size = (int)MathF.Ceiling(Span * edge * density);
        var pivot = new Vector2(1 - middle.X / Span, 1 + middle.Z * up.Z / Span) / 2;
        return new Painting(size, size, new Lazy<byte[]>(() => Paint(pose, size)), density) { Pivot = pivot };
    }

    static byte[] Paint(DiePose pose, int size)
    {
        var cube = new RoundedCube(pose.Yaw * MathF.PI / 180);
        var light = new DieLight(cube, pose.Faces(), toEye);
        var shadow = new DieShadow(cube);
        var shadows = ShadowMap(shadow, size);
        var pixels = new byte[size * size * 4];
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++)
                Write(pixels.AsSpan((y * size + x) * 4, 4), Sample(cube, light, shadows, x, y, size));
        });
        return pixels;
    }

    static Vector4 Sample(RoundedCube cube, DieLight light, float[,] shadows, int x, int y, int size)
    {
        var sum = Vector4.Zero;
        foreach (var sample in samples)
        {
            float across = x + sample.X, down = y + sample.Y;
            sum += cube.Hit(Eye(across, down, size), -toEye, out var at)
                ? new Vector4(light.At(at), 1)
                : new Vector4(0, 0, 0, Shadow(shadows, across, down));
        }
        return sum / samples.Length;
    }

    static Vector3 Eye(float x, float y, int size) =>
        Vector3.UnitX * ((x / size * 2 - 1) * Span) + up * ((1 - y / size * 2) * Span) + toEye * 6 + middle;

    /// The shadow is soft, so a few samples are enough.
    static float[,] ShadowMap(DieShadow shadow, int size)
    {
        var points = size / ShadowStep + 2;
        var map = new float[points, points];
        Parallel.For(0, points, y =>
        {
            for (var x = 0; x < points; x++)
            {
                var eye = Eye(x * ShadowStep, y * ShadowStep, size);
                map[y, x] = shadow.At(eye - toEye * ((eye.Y + 1) / toEye.Y));
            }
        });
        return map;
    }

    static float Shadow(float[,] map, float x, float y)
    {
        x /= ShadowStep;
        y /= ShadowStep;
        int left = (int)x, top = (int)y;
        var upper = float.Lerp(map[top, left], map[top, left + 1], x - left);
        var lower = float.Lerp(map[top + 1, left], map[top + 1, left + 1], x - left);
        return float.Lerp(upper, lower, y - top);
    }

    static void Write(Span<byte> pixel, Vector4 color)
    {
        pixel[0] = (byte)(color.X * 255);
        pixel[1] = (byte)(color.Y * 255);
        pixel[2] = (byte)(color.Z * 255);
        pixel[3] = (byte)(color.W * 255);
    }
}
