/*
 * Encodes raw pixels as a PNG in memory, then writes it, replacing an existing file.
 */
using SkiaSharp;

namespace Salon.Engine;

public static class PngFile
{
    /// pixels: RGBA, top row first.
    public static void Save(string file, int width, int height, byte[] pixels, SKAlphaType alpha = SKAlphaType.Premul)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, alpha), pixels);
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        // The full path gives even a bare file name a directory.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }
}
