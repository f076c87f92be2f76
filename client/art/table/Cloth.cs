using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Salon.Client.Art;

/// Felt with its print, under the lamp.
static class Cloth
{
    public static byte[] Paint(int width, int height, float density, SKColor dye, Action<SKCanvas> print)
    {
        var pixels = Easel.Draw(width, height, canvas =>
        {
            canvas.Scale(density);
            print(canvas);
        });
        var onFelt = new LampPool(width, height, density, new Vector2(640, 270), new Vector2(860, 430), 0.13f);
        // Ink is slightly shiny, so it darkens less, and text stays readable in every corner.
        var onInk = new LampPool(width, height, density, new Vector2(700, 300), new Vector2(1100, 560), 0.5f);

        var brushing = new Brushing(density);

        const int Band = 32;
        Parallel.For(0, (height + Band - 1) / Band, band =>
        {
            var nap = new Nap(width);
            var hairs = new float[width];
            for (var y = band * Band; y < Math.Min(height, (band + 1) * Band); y++)
            {
                nap.Row(y, hairs);
                LayFelt(pixels.AsSpan(y * width * 4, width * 4), y, hairs);
            }
        });
        return pixels;

        // Optimised at once, with everything it calls per pixel: precompiled code is several times slower.
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        void LayFelt(Span<byte> row, int y, float[] hairs)
        {
            for (var x = 0; x < hairs.Length; x++)
                Blend(
                    row.Slice(x * 4, 4),
                    Felt(dye, hairs[x]) * onFelt.At(x, y) * brushing.At(x, y),
                    onInk.At(x, y), hairs[x], Noise.At(x, y, 3));
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector3 Felt(SKColor dye, float hair)
    {
        var light = hair > 0.61f ? 1.034f : hair < 0.39f ? 0.966f : 1;
        var color = new Vector3(dye.Red, dye.Green, dye.Blue);
        if (dye.Green > dye.Red && dye.Green > dye.Blue)
            color.Y *= light;
        else if (dye.Blue > dye.Red)
            color.Z *= light;
        else
            color.X *= light;
        return color;
    }

    /// Draws the felt under the existing ink. Some hairs stick out of the ink.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Blend(Span<byte> pixel, Vector3 felt, Vector3 inkLight, float hair, float dither)
    {
        if (pixel[3] != 0)
        {
            var cover = Math.Clamp(0.93f + 0.4f * (hair - 0.5f), 0, 1);
            var ink = new Vector3(pixel[0], pixel[1], pixel[2]) * inkLight;
            felt = felt * (1 - cover * pixel[3] / 255f) + ink * cover;
        }
        pixel[0] = (byte)Math.Min(felt.X + dither, 255);
        pixel[1] = (byte)Math.Min(felt.Y + dither, 255);
        pixel[2] = (byte)Math.Min(felt.Z + dither, 255);
        pixel[3] = 255;
    }
}
