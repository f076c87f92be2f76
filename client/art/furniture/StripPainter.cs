using SkiaSharp;

namespace Salon.Client.Art;

/// The board with the last results.
public static class StripPainter
{
    public static Painting Paint(SKSize size, float density) =>
        new Panel(8, 7) { Gloss = 0.6f, Edge = 0.85f }.Paint(size, density);
}
