using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Cards;

/// Draws things from a table on its poster.
public static class PosterThings
{
    /// paint gets the density at which the thing is sharp on the poster.
    public static void DrawPainting(this SKCanvas canvas, Func<float, Painting> paint, float x, float y, float degrees = 0, float scale = 1)
    {
        var painting = paint(canvas.TotalMatrix.MapRadius(scale) * 1.5f);
        var size = new SKImageInfo(painting.Width, painting.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(size, painting.Pixels);
        using var place = canvas.At(x, y, degrees, scale / painting.Density);
        canvas.DrawImage(image, -painting.Pivot.X * painting.Width, -painting.Pivot.Y * painting.Height,
            new SKSamplingOptions(SKFilterMode.Linear));
    }

    public static void DrawCard(this SKCanvas canvas, int rank, Suit suit, float width, float x, float y, float degrees = 0) =>
        canvas.DrawPainting(density => CardPainter.Paint(rank, suit, width, density), x, y, degrees);
}
