using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Salon.Platform;

/// The window's icon in taskbars, switchers and title bars.
static class WindowIcons
{
    /// Squares of premultiplied RGBA in several sizes.
    public static unsafe void Set(IEnumerable<byte[]> squares)
    {
        byte[][] pixels = [.. squares.Select(ToStraight)];
        var images = Array.ConvertAll(pixels, square => new Image
        {
            Data = Unsafe.AsPointer(ref MemoryMarshal.GetArrayDataReference(square)),
            Width = (int)Math.Sqrt(square.Length / 4),
            Height = (int)Math.Sqrt(square.Length / 4),
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
        fixed (Image* first = images)
            Raylib.SetWindowIcons(first, images.Length);
        GC.KeepAlive(pixels);
    }

    /// Desktops expect straight colours.
    static byte[] ToStraight(byte[] square)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(square.Length, pinned: true);
        for (var i = 0; i < pixels.Length; i++)
        {
            var opacity = square[i | 3];
            pixels[i] = i % 4 == 3 || opacity == 0 ? square[i] : (byte)Math.Min(255, square[i] * 255 / opacity);
        }
        return pixels;
    }
}
