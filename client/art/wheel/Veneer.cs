using SkiaSharp;

namespace Salon.Client.Art;

/// Wood, pixel by pixel: long fibres with slow waves, fine pores, and leaves laid as mirror images of each other, as
/// they come off the knife.
static class Veneer
{
    /// Leaves like a sunburst, their fibres running from the outer edge down to the inner one.
    public static byte[] Sunburst(Gradient wood, int width, int height, int leaves, uint seed) => Paint(wood, width, height, (x, y) =>
    {
        var leaf = x * leaves;
        var index = (int)leaf;
        var across = index % 2 == 0 ? leaf - index : index + 1 - leaf;
        var wave = Smooth(across * 1.5f, y * 2.2f, seed) - 0.5f;
        var fibre = across * 9 + wave * 2.6f + y * across * 1.4f;
        var figure = Smooth(fibre, y * 0.9f, seed + 1) * 0.55f
            + Smooth(fibre * 3.1f, y * 1.7f, seed + 2) * 0.3f
            + Smooth(fibre * 9, y * 4, seed + 3) * 0.15f;
        var pores = Smooth(across * 90, y * 16, seed + 4);
        var flame = MathF.Sin((y * 3.4f + wave * 2.2f + across * across * 1.6f) * MathF.Tau) * 0.05f;
        return 0.2f + figure * 0.62f + flame - MathF.Max(0, pores - 0.72f) * 0.7f + (index % 2 == 0 ? 0.045f : -0.045f);
    });

    /// Turned on the lathe: the fibres run round.
    public static byte[] Turned(Gradient wood, int width, int height, uint seed) => Paint(wood, width, height, (x, y) =>
    {
        var wave = Smooth(x * 6, y * 3, seed, 6) - 0.5f;
        var fibre = y * 26 + wave * 3;
        var figure = Smooth(x * 8, fibre, seed + 1, 8) * 0.6f + Smooth(x * 21, fibre * 3, seed + 2, 21) * 0.4f;
        var pores = Smooth(x * 160, y * 110, seed + 3, 160);
        return 0.1f + figure * 0.5f - MathF.Max(0, pores - 0.75f) * 0.5f;
    });

    static byte[] Paint(Gradient wood, int width, int height, Func<float, float, float> tone)
    {
        var tones = Easel.Draw(256, 1, canvas => canvas.Fill(new SKRect(0, 0, 256, 1), Ink.Across(0, 256, wood)));
        var pixels = new byte[width * height * 4];
        Parallel.For(0, height, row =>
        {
            for (var column = 0; column < width; column++)
            {
                var at = (int)(Math.Clamp(tone((column + 0.5f) / width, (row + 0.5f) / height), 0, 1) * 255) * 4;
                tones.AsSpan(at, 4).CopyTo(pixels.AsSpan((row * width + column) * 4));
            }
        });
        return pixels;
    }

    /// Noise between the points of a grid; comes round again after so many points across.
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
