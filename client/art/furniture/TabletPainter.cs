using SkiaSharp;

namespace Salon.Client.Art;

/// The small coloured plate that carries a result's number.
public static class TabletPainter
{
    public static readonly SKSize Small = new(26, 26), Row = new(28, 26), Newest = new(44, 40), Sign = new(44, 44);

    public static Painting Paint(SKSize size, SKColor color, float density) => Easel.PaintSliced(size, new Edges(1), new Edges(7), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(size), 5);
        canvas.Fill(shape, color);
        using var edge = Shapes.CutInside(SKRect.Create(size), 5, 0.5f);
        canvas.Stroke(edge, Palette.White(0.16f), 1);
    });

    /// The newest result: larger, with a gold edge and a glow.
    public static Painting PaintGilded(SKSize size, SKColor color, float density) => Easel.PaintSliced(size, Light.Room(3, 5), new Edges(11), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(size), 7);
        canvas.Glow(shape, Palette.Gold300.Faded(0.35f), 5);
        canvas.Shade(shape, 3);
        canvas.Fill(shape, color);
        canvas.GoldLine(shape, 1.8f, 1);
    });
}
