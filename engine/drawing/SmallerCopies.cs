using System.Runtime.InteropServices;

namespace Salon.Engine;

/// Copies of a picture at half its size, a quarter and so on, for drawing it small.
static class SmallerCopies
{
    public static byte[][] Of(byte[] pixels, int width, int height)
    {
        var copies = new List<byte[]>();
        while (width > 1 || height > 1)
        {
            pixels = Half(pixels, width, height);
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            copies.Add(pixels);
        }
        return [.. copies];
    }

    static byte[] Half(byte[] pixels, int width, int height)
    {
        var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var half = new byte[halfWidth * halfHeight * 4];
        var from = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        var to = MemoryMarshal.Cast<byte, uint>(half.AsSpan());
        // A picture that is one texel wide or high is only halved along the other axis.
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var y = 0; y < halfHeight; y++)
        {
            for (int x = 0, at = y * 2 * width; x < halfWidth; x++, at += 2)
                to[y * halfWidth + x] = Mean(from[at], from[at + right], from[at + below], from[at + below + right]);
        }
        return half;
    }

    /// Sums two channels at a time, each with an empty byte above it.
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint two = 0x00FF00FF, rounding = 0x00020002;
        var even = (a & two) + (b & two) + (c & two) + (d & two) + rounding;
        var odd = (a >> 8 & two) + (b >> 8 & two) + (c >> 8 & two) + (d >> 8 & two) + rounding;
        return even >> 2 & two | (odd >> 2 & two) << 8;
    }
}
