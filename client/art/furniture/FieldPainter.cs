using SkiaSharp;

namespace Salon.Client.Art;

/// A text field, sunk into the lacquer. Its rim lights up while the player is typing.
public static class FieldPainter
{
    const float Cut = 7;

    public static Painting Paint(SKSize size, bool lit, float density) =>
        Easel.PaintSliced(size, Light.Room(0, 5), new Edges(Cut + 4), density, canvas =>
        {
            using var shape = Shapes.Cut(SKRect.Create(size), Cut);
            if (lit)
                canvas.Glow(shape, Palette.Gold300.Faded(0.3f), 5);
            canvas.Recess(shape);
            using var edge = Shapes.CutInside(SKRect.Create(size), Cut, 0.6f);
            canvas.GoldLine(edge, lit ? 1.5f : 1.2f, lit ? 1 : 0.45f);
        });
}
