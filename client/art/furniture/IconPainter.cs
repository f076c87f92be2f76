using SkiaSharp;

namespace Salon.Client.Art;

/// Icons by their names in the installed set, white, to be tinted.
public static class IconPainter
{
    public static Painting Paint(string name, float size, float density) =>
        Easel.Paint(new SKSize(size, size), new Edges(1), density, canvas => canvas.Icon(name, size / 2, size / 2, size, SKColors.White));
}
