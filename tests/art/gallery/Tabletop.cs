/*
 * Holds a Skia surface on which scenes lay paintings and draw text, and encodes the result as PNG.
 * The canvas is scaled by the density once, so callers work in layout units, while each painting's
 * pixels are converted by its own density. Put and Stretch copy the painting into a temporary
 * image and draw it over what is already there. Png must be called before Dispose.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Gallery;

/// Lays finished paintings onto a picture as the game does: by pivot, or stretched over a place.
public sealed class Tabletop : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly SKSurface surface;

    public Tabletop(float width, float height, float density)
    {
        Density = density;
        surface = SKSurface.Create(new SKImageInfo((int)(width * density), (int)(height * density), SKColorType.Rgba8888, SKAlphaType.Premul));
        Canvas.Clear(SKColors.Black);
        Canvas.Scale(density);
    }

    public float Density { get; }

    public SKCanvas Canvas => surface.Canvas;

    public void Put(Painting painting, float x, float y, float scale = 1, SKColor? tint = null)
    {
        // A painting of 40 by 20 pixels at density 2 with pivot (0.25, 0.1), put at (100, 50),
        // covers 20 by 10 units from (95, 49).
        float width = painting.Width / painting.Density * scale, height = painting.Height / painting.Density * scale;
        var place = SKRect.Create(x - width * painting.Pivot.X, y - height * painting.Pivot.Y, width, height);
        using var image = Image(painting);
        using var paint = Tinted(tint);
        Canvas.DrawImage(image, place, smooth, paint);
    }

    /// The thing itself covers the place; its shade falls outside.
    public void Stretch(Painting painting, SKRect place, SKColor? tint = null)
    {
        var (margin, border) = (painting.Margin, painting.Border);
        var outer = new SKRect(place.Left - margin.Left, place.Top - margin.Top, place.Right + margin.Right, place.Bottom + margin.Bottom);
        float width = painting.Width / painting.Density, height = painting.Height / painting.Density;
        // The picture is cut into nine pieces: corners keep their size, edges stretch one way, the
        // middle both. With borders of 10 and margins of 2, a place from 0 to 100 is cut at -2, 8,
        // 92 and 102. The outer size must not fall below the two borders together, or the middle
        // piece turns inside out.
        float[] fromX = [0, border.Left, width - border.Right, width], fromY = [0, border.Top, height - border.Bottom, height];
        float[] toX = [outer.Left, outer.Left + border.Left, outer.Right - border.Right, outer.Right];
        float[] toY = [outer.Top, outer.Top + border.Top, outer.Bottom - border.Bottom, outer.Bottom];
        using var image = Image(painting);
        using var paint = Tinted(tint);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var from = new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]);
                var scaled = new SKRect(from.Left * painting.Density, from.Top * painting.Density, from.Right * painting.Density, from.Bottom * painting.Density);
                Canvas.DrawImage(image, scaled, new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]), smooth, paint);
            }
        }
    }

    public byte[] Png()
    {
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    public void Dispose() => surface.Dispose();

    static unsafe SKImage Image(Painting painting)
    {
        // The pixels are copied, so they need pinning only during this call; the caller disposes
        // of the image.
        fixed (byte* pixels = painting.Pixels)
            return SKImage.FromPixelCopy(new SKImageInfo(painting.Width, painting.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
    }

    static SKPaint Tinted(SKColor? tint)
    {
        // Antialiasing could soften the edges where Stretch's nine pieces meet and let seams show.
        var paint = new SKPaint { IsAntialias = false };
        // Modulate multiplies, so white with a lower alpha fades the picture without changing its
        // hue.
        if (tint is { } color)
            paint.ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
        return paint;
    }
}
