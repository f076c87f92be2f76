/*
 * Paints a round lens as two pictures of the same size, so that a magnified picture can lie
 * between them. PaintShadow gives the dark disc and its shadow, and Frame gives the glass and the
 * brass ring. Both draw through Easel.Paint, but only Frame moves the origin to the centre.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A round brass frame with a hint of glass, for a magnified view of the wheel.
public static class LensPainter
{
    const float FrameWidth = 6;

    static readonly Gradient glass = new(
        (0, Palette.White(0.16f)), (0.32f, Palette.White(0.02f)), (0.7f, Palette.White(0)), (1, Palette.Black(0.35f)));

    /// Drawn below the magnified picture.
    public static Painting PaintShadow(float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), Light.Room(16), density, canvas =>
        {
            using var outline = Shapes.Circle(radius, radius, radius);
            canvas.DrawShadow(outline, 14, 0.7f);
            canvas.FillCircle(radius, radius, radius - 1, Palette.Hex(0x0B0B0D));
        });

    public static Painting Frame(float radius, float density) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), new Edges(2), density, canvas =>
        {
            canvas.Translate(radius, radius);
            canvas.FillCircle(0, 0, radius - FrameWidth, Ink.Lit(0, 0, radius, glass));
            // Reaches from radius - 8.5 to radius - 5.5, so the ring drawn next covers its outer
            // half unit.
            canvas.StrokeCircle(0, 0, radius - FrameWidth - 1, Palette.Black(0.6f), 3);
            // A stroke is centred on its radius: at radius - 3 and 6 wide, it fills the band from
            // radius - 6 to radius.
            canvas.StrokeCircle(0, 0, radius - FrameWidth / 2, Ink.Swept(0, 0, Gradient.Turned), FrameWidth);
            canvas.StrokeCircle(
                0, 0, radius - FrameWidth / 2, Ink.Lit(0, 0, radius, new Gradient(Palette.White(0.3f), Palette.Black(0.4f))), FrameWidth);
            canvas.StrokeCircle(0, 0, radius - 0.5f, Palette.Gold900, 1);
            canvas.StrokeCircle(0, 0, radius - FrameWidth, Palette.Gold900, 0.9f);
        });
}
