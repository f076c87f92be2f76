/*
 * Turns the squares into SDL surfaces, the first as the main icon and the others as its
 * alternates, and hands them to the window together.
 */
using SDL;
using static SDL.SDL3;

namespace Salon.Platform;

/// The window's icon in taskbars, switchers and title bars.
static unsafe class WindowIcons
{
    /// Squares of premultiplied RGBA in several sizes.
    public static void Set(SDL_Window* window, IEnumerable<byte[]> squares)
    {
        SDL_Surface* icon = null;
        foreach (var square in squares)
        {
            var size = (int)Math.Sqrt(square.Length / 4);
            var image = SDL_CreateSurface(size, size, SDL_PIXELFORMAT_RGBA32);
            WriteStraight(square, new((void*)image->pixels, square.Length));
            if (icon == null)
            {
                icon = image;
                continue;
            }
            SDL_AddSurfaceAlternateImage(icon, image);
            // The icon holds its own reference to the alternate, so this only gives up ours.
            SDL_DestroySurface(image);
        }
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    /// Desktops expect straight colours.
    static void WriteStraight(byte[] square, Span<byte> pixels)
    {
        for (var i = 0; i < pixels.Length; i++)
        {
            // i | 3 is the index of the pixel's opacity byte, for example 7 for i = 5. A colour of
            // 64 at opacity 128 becomes 127. Opacity 0 is copied as it is, since nothing can be
            // divided by it.
            var opacity = square[i | 3];
            pixels[i] = i % 4 == 3 || opacity == 0 ? square[i] : (byte)Math.Min(255, square[i] * 255 / opacity);
        }
    }
}
