/*
 * Draws a blurred and a sharp gold line just outside a control, as a sliced rectangle with cut
 * corners or as a ring, both through Draw.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The bright outline of the control with the keyboard focus.
public static class FocusPainter
{
    const float Gap = 3, Cut = 9, Glow = 4;

    /// <summary>
    /// The margin is 3 + 3 * 4 = 15 units, which gives the blurred line room to fade out beyond the
    /// gap.
    /// </summary>
    public static Painting Paint(SKSize size, float density) =>
        Easel.PaintSliced(size, new Edges(Gap + 3 * Glow), new Edges(Cut), density, canvas =>
        {
            var box = SKRect.Create(size);
            box.Inflate(Gap, Gap);
            using var line = Shapes.Cut(box, Cut);
            Draw(canvas, line);
        });

    public static Painting PaintRound(float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), new Edges(Gap + 3 * Glow), density, canvas =>
        {
            using var thing = Shapes.Circle(radius, radius, radius + 1);
            using var line = Shapes.Circle(radius, radius, radius + Gap);
            // Keeps the glow off the control: nothing is drawn within one unit beyond its radius.
            canvas.ClipPath(thing, SKClipOperation.Difference, true);
            Draw(canvas, line);
        });

    static void Draw(SKCanvas canvas, SKPath line)
    {
        canvas.Stroke(line, ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(Glow), 4);
        canvas.Stroke(line, Palette.Gold50, 1.6f);
    }
}
