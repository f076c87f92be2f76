using System.Numerics;
using SkiaSharp;

namespace Salon.Client.Art;

/// The dim room reflected by polished surfaces: warm lamps under a dark ceiling, with blurred copies for rough surfaces.
sealed class LampRoom
{
    const int Size = 256, Smallest = 4;

    static readonly Lazy<LampRoom> room = new(() => new LampRoom());

    readonly List<(int Size, Vector3[] Light)> levels = [];

    public static LampRoom Shared => room.Value;

    LampRoom()
    {
        var pixels = Easel.Draw(Size, Size, Draw);
        var light = new Vector3[Size * Size];
        for (var i = 0; i < light.Length; i++)
            light[i] = new Vector3(pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2]) / 255;

        for (var size = Size; size >= Smallest; size /= 2)
        {
            levels.Add((size, light));
            light = Halved(light, size);
        }
    }

    /// The light from this direction, blurrier for rougher surfaces.
    public Vector3 Mirrored(Vector3 direction, float roughness)
    {
        var flat = new Vector2(direction.X, direction.Z) / (1 + MathF.Max(direction.Y, -0.2f)) / 2 + new Vector2(0.5f);
        var level = Math.Clamp(roughness * 7 + 0.5f, 0, levels.Count - 1.01f);
        var light = Vector3.Lerp(Sample((int)level, flat), Sample((int)level + 1, flat), level % 1);
        var above = Math.Clamp((direction.Y + 0.35f) / 0.4f, 0, 1);
        return light * light * (5.5f * above * above * (3 - 2 * above));
    }

    Vector3 Sample(int level, Vector2 at)
    {
        var (size, light) = levels[level];
        var x = Math.Clamp(at.X * size - 0.5f, 0, size - 1.001f);
        var y = Math.Clamp(at.Y * size - 0.5f, 0, size - 1.001f);
        int left = (int)x, top = (int)y, right = Math.Min(left + 1, size - 1), bottom = Math.Min(top + 1, size - 1);
        return Vector3.Lerp(
            Vector3.Lerp(light[top * size + left], light[top * size + right], x % 1),
            Vector3.Lerp(light[bottom * size + left], light[bottom * size + right], x % 1), y % 1);
    }

    static Vector3[] Halved(Vector3[] light, int size)
    {
        var half = size / 2;
        var result = new Vector3[half * half];
        for (var y = 0; y < half; y++)
        {
            for (var x = 0; x < half; x++)
            {
                var from = 2 * y * size + 2 * x;
                result[y * half + x] = (light[from] + light[from + 1] + light[from + size] + light[from + size + 1]) / 4;
            }
        }
        return result;
    }

    static void Draw(SKCanvas canvas)
    {
        const float Middle = Size / 2f;
        canvas.Fill(SKRect.Create(Size, Size), Ink.Round(Middle, Middle, Middle, new Gradient(
            (0, new SKColor(62, 50, 46)), (0.5f, new SKColor(48, 38, 36)),
            (0.82f, new SKColor(70, 50, 38)), (1, new SKColor(30, 20, 17)))));
        canvas.Translate(Middle, Middle);
        using (canvas.At(0, 0, -28))
        {
            canvas.Fill(SKRect.Create(-50, -50, 100, 13), Soft(255, 236, 205));
            canvas.Fill(SKRect.Create(-40, 32, 80, 7), Soft(235, 208, 170));
        }
        canvas.Fill(SKRect.Create(70, -24, 8, 62), Soft(190, 165, 140));
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18 + 0.1f);
            canvas.FillCircle(cos * 105, sin * 105, 3.4f, Soft(240, 190, 120));
        }
    }

    static Ink Soft(byte red, byte green, byte blue) => ((Ink)new SKColor(red, green, blue)).Blurred(1.6f);
}
