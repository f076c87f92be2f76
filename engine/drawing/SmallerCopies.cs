namespace Salon.Engine;

/// A picture's copies at half the size, a quarter and so on, for where it is drawn small.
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
        // A picture one texel wide or high is halved the other way only.
        var (right, below) = (width > 1 ? 4 : 0, height > 1 ? width * 4 : 0);
        for (var y = 0; y < halfHeight; y++)
        {
            var from = y * 2 * width * 4;
            var to = y * halfWidth * 4;
            for (var x = 0; x < halfWidth; x++, from += 8, to += 4)
                for (var channel = 0; channel < 4; channel++)
                {
                    var at = from + channel;
                    half[to + channel] =
                        (byte)((pixels[at] + pixels[at + right] + pixels[at + below] + pixels[at + below + right] + 2) / 4);
                }
        }
        return half;
    }
}
