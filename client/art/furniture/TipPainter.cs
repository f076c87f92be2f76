using SkiaSharp;

namespace Salon.Client.Art;

/// The small plate beside the pointer that shows the stake on a spot.
public static class TipPainter
{
    public const float Height = 28;

    public static Painting Paint(float width, float density) =>
        new Panel(6, 6) { EdgeWidth = 1.4f, Edge = 1 }.Paint(new SKSize(width, Height), density);

    public static Painting PaintTag(SKSize size, float density) => Easel.Paint(size, new Edges(1), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(size), 4);
        canvas.Fill(shape, Palette.Hex(0x121114));
        canvas.Stroke(shape, Palette.Gold300, 1);
    });
}
