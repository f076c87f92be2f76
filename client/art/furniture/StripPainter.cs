using SkiaSharp;

namespace Salon.Client.Art;

/// The board with the last results.
public static class StripPainter
{
    public static Painting Paint(SKSize size, float density) =>
        new Panel(8, 7) { Gloss = 0.6f, Edge = 0.85f }.Paint(size, density);

    /// An empty cell for a future result.
    public static Painting PaintSocket(SKSize size, float density) => Easel.Paint(size, density, canvas =>
    {
        using var socket = Shapes.CutInside(SKRect.Create(size), 5, 1);
        canvas.Recess(socket, 0.6f);
        using var diamond = Shapes.Diamond(size.Width / 2, size.Height / 2, 2.6f);
        canvas.Fill(diamond, Palette.Gold700.Faded(0.7f));
    });
}
