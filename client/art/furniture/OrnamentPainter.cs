using SkiaSharp;

namespace Salon.Client.Art;

/// Small gold ornaments for text: the line under a title or sign, and the diamonds at its ends.
public static class OrnamentPainter
{
    public static Painting Rule(float width, float density) =>
        Easel.Paint(new SKSize(width, 2), density, canvas => canvas.Rule(0, width, 1));

    public static Painting Diamond(float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), new Edges(1), density, canvas => canvas.GoldDiamond(radius, radius, radius));
}
