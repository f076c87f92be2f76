using SkiaSharp;

namespace Salon.Client.Art;

/// The lacquer ring around the main button and the clock.
public static class Bezel
{
    static readonly Gradient lacquer = new((0, Palette.Hex(0x38363B)), (0.5f, Palette.Hex(0x121215)), (1, Palette.Hex(0x060607)));

    public static void Draw(SKCanvas canvas, float radius)
    {
        using var ring = Shapes.Circle(0, 0, radius);
        canvas.DrawShadow(ring, 5, 0.7f);
        canvas.Fill(ring, Ink.Lit(0, 0, radius, lacquer));
        canvas.GoldLine(ring, 2, 1);
    }
}
