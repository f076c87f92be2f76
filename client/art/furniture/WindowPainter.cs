/*
 * Paints a window's frame from the back: a dark halo and the shadow, the plate with its gold edge,
 * then the ornament inside. DrawFrame adds the ornament, an outer line with cut corners, an inner
 * line from Stepped and a diamond in each corner.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A window's frame: a plate with a stepped inner border.
public static class WindowPainter
{
    const float Cut = 22, FrameInset = 10, Step = 14, StepLine = 6.5f;

    static readonly Gradient body = new((0, Palette.Hex(0x222127)), (0.25f, Palette.Hex(0x141417)), (1, Palette.Hex(0x0C0C0E)));

    /// <summary>
    /// The slice of 40 has to hold all the corner work, or stretching would distort it: the plate's
    /// cut takes 22, and the steps end 10 + 14 = 24 from the side.
    /// </summary>
    public static Painting Paint(SKSize size, float density) =>
        Easel.PaintSliced(size, Light.Room(14, 20), new Edges(40), density, canvas =>
        {
            var box = SKRect.Create(size);
            using var plate = Shapes.Cut(box, Cut);
            canvas.Glow(plate, Palette.Black(0.55f), 20);
            canvas.DrawShadow(plate, 14, 0.6f);
            canvas.Fill(plate, Ink.Down(0, size.Height, body));
            using var edge = Shapes.CutInside(box, Cut, 0.8f);
            canvas.GoldLine(edge, 1.6f, 1);
            DrawFrame(canvas, box.Inset(FrameInset));
        });

    static void DrawFrame(SKCanvas canvas, SKRect box)
    {
        using var line = Shapes.Cut(box, 12);
        canvas.Stroke(line, Palette.Gold300.Faded(0.55f), 1.2f);
        using var stepped = Stepped(box);
        canvas.Stroke(stepped, Palette.Gold300.Faded(0.41f), 1);
        // A diamond 10 units in from both sides fits between the cut corner of the outer line and
        // the step of the inner one.
        foreach (var x in (ReadOnlySpan<float>)[box.Left + 10, box.Right - 10])
        {
            canvas.GoldDiamond(x, box.Top + 10, 2.6f);
            canvas.GoldDiamond(x, box.Bottom - 10, 2.6f);
        }
    }

    /// <summary>
    /// Runs clockwise and leaves a square out of each corner: with left and top at 0 it passes
    /// (6.5, 14), (14, 14) and (14, 6.5). A box under 2 * 14 = 28 in either direction would make
    /// its sides cross.
    /// </summary>
    static SKPath Stepped(SKRect box)
    {
        var (left, top, right, bottom) = (box.Left, box.Top, box.Right, box.Bottom);
        return Shapes.Polygon(
            left + Step, top + StepLine, right - Step, top + StepLine, right - Step, top + Step, right - StepLine, top + Step,
            right - StepLine, bottom - Step, right - Step, bottom - Step, right - Step, bottom - StepLine,
            left + Step, bottom - StepLine, left + Step, bottom - Step, left + StepLine, bottom - Step,
            left + StepLine, top + Step, left + Step, top + Step);
    }
}
