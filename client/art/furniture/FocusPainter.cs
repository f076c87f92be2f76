using SkiaSharp;

namespace Salon.Client.Art;

/// The line of light round what the keyboard has reached.
public static class FocusPainter
{
    const float Gap = 3, Cut = 9, Glow = 4;

    public static Painting Paint(SKSize size, float density) => Easel.PaintSliced(size, new Edges(Gap + 3 * Glow), new Edges(Cut), density, canvas =>
    {
        var box = SKRect.Create(size);
        box.Inflate(Gap, Gap);
        using var line = Shapes.Cut(box, Cut);
        using (var light = ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(Glow).Paint(4))
            canvas.DrawPath(line, light);
        canvas.Stroke(line, Palette.Gold50, 1.6f);
    });
}
