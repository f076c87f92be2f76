using System.Runtime.InteropServices;
using SkiaSharp;

namespace Salon.Client.Art;

/// Wood: long fibres with slow waves, fine pores, and leaves laid as mirror images of each other, as they come off the
/// knife. A figure is worked out once, as tones from 0 to 1, and stained for each wood.
static class Veneer
{
    public const int TurnedWidth = 2048, TurnedHeight = 256;

    /// Every other leaf is lighter by twice this amount.
    const float LeafShade = 0.045f;

    static readonly Lazy<float[]> turned = new(() => Figure(TurnedWidth, TurnedHeight, TurnedTone));

    /// Leaves like a sunburst, their fibres running from the outer edge down to the inner one.
    public static byte[] Sunburst(Gradient wood, int width, int height, int leaves, uint seed)
    {
        var leafWidth = width / leaves;
        var leaf = Figure(leafWidth, height, (x, y) => LeafTone(x, y, seed));
        return Stain(wood, width, height, (column, row) =>
        {
            var (index, across) = Math.DivRem(column * leaves * leafWidth / width, leafWidth);
            return index % 2 == 0 ? leaf[row * leafWidth + across] + LeafShade : leaf[(row + 1) * leafWidth - 1 - across] - LeafShade;
        });
    }

    /// Lathe-turned: the fibres run around.
    public static byte[] Turned(Gradient wood)
    {
        var figure = turned.Value;
        return Stain(wood, TurnedWidth, TurnedHeight, (column, row) => figure[row * TurnedWidth + column]);
    }

    static float LeafTone(float across, float y, uint seed)
    {
        var wave = Smooth(across * 1.5f, y * 2.2f, seed) - 0.5f;
        var fibre = across * 9 + wave * 2.6f + y * across * 1.4f;
        var figure = Smooth(fibre, y * 0.9f, seed + 1) * 0.55f
            + Smooth(fibre * 3.1f, y * 1.7f, seed + 2) * 0.3f
            + Smooth(fibre * 9, y * 4, seed + 3) * 0.15f;
        var pores = Smooth(across * 90, y * 16, seed + 4);
        var flame = MathF.Sin((y * 3.4f + wave * 2.2f + across * across * 1.6f) * MathF.Tau) * 0.05f;
        return 0.2f + figure * 0.62f + flame - MathF.Max(0, pores - 0.72f) * 0.7f;
    }

    static float TurnedTone(float x, float y)
    {
        const uint seed = 5;
        var wave = Smooth(x * 6, y * 3, seed, 6) - 0.5f;
        var fibre = y * 26 + wave * 3;
        var figure = Smooth(x * 8, fibre, seed + 1, 8) * 0.6f + Smooth(x * 21, fibre * 3, seed + 2, 21) * 0.4f;
        var pores = Smooth(x * 160, y * 110, seed + 3, 160);
        return 0.1f + figure * 0.5f - MathF.Max(0, pores - 0.75f) * 0.5f;
    }

    static float[] Figure(int width, int height, Func<float, float, float> tone)
    {
        var tones = new float[width * height];
        Parallel.For(0, height, row =>
        {
            for (var column = 0; column < width; column++)
                tones[row * width + column] = tone((column + 0.5f) / width, (row + 0.5f) / height);
        });
        return tones;
    }

    static byte[] Stain(Gradient wood, int width, int height, Func<int, int, float> tone)
    {
        var colors = MemoryMarshal.Cast<byte, uint>(
            Easel.Draw(256, 1, canvas => canvas.Fill(new SKRect(0, 0, 256, 1), Ink.Across(0, 256, wood))).AsSpan());
        var bytes = new byte[width * height * 4];
        var pixels = MemoryMarshal.Cast<byte, uint>(bytes.AsSpan());
        for (var row = 0; row < height; row++)
        {
            for (var column = 0; column < width; column++)
                pixels[row * width + column] = colors[(int)(Math.Clamp(tone(column, row), 0, 1) * 255)];
        }
        return bytes;
    }

    /// Noise interpolated between grid points. It repeats horizontally after this many points.
    static float Smooth(float x, float y, uint seed, int round = int.MaxValue)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float across = x - left, down = y - top;
        across = across * across * (3 - 2 * across);
        down = down * down * (3 - 2 * down);
        var upper = Noise.At(left % round, top, seed) * (1 - across) + Noise.At((left + 1) % round, top, seed) * across;
        var lower = Noise.At(left % round, top + 1, seed) * (1 - across) + Noise.At((left + 1) % round, top + 1, seed) * across;
        return upper + (lower - upper) * down;
    }
}
