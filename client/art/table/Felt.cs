using SkiaSharp;

namespace Salon.Client.Art;

public static class Felts
{
    public static readonly SKColor
        Emerald = Palette.Hex(0x11683A), Ruby = Palette.Hex(0x6A1020), Sapphire = Palette.Hex(0x1A4A8C),
        Onyx = Palette.Hex(0x2C2522), Bronze = Palette.Hex(0x623D12);
}

/// The nap of the cloth, one hair per device pixel: the brightness of each pixel's hairs, 0 to 1.
sealed class Nap(int width)
{
    const int Reach = 2;

    readonly float[][] rows = [new float[width + 2 * Reach], new float[width + 2 * Reach], new float[width + 2 * Reach]];
    int painted = int.MinValue;

    /// Hairs are five pixels long and slightly slanted.
    public void Row(int y, Span<float> result)
    {
        for (var row = Math.Max(painted + 1, y - 1); row <= y + 1; row++)
            Scatter(row);
        painted = y + 1;

        float[] above = At(y - 1), here = At(y), below = At(y + 1);
        for (var x = 0; x < width; x++)
            result[x] = (above[x] + here[x + 1] + here[x + 2] + here[x + 3] + below[x + 4]) / 5;
    }

    float[] At(int y) => rows[(y + 3) % 3];

    void Scatter(int y)
    {
        var row = At(y);
        for (var x = 0; x < row.Length; x++)
            row[x] = Noise.At(x, y + 8, 7);
    }
}
