/*
 * Paints a blurred gold circle, then a thinner, sharper one over it, and leaves 20 units around
 * the circle as room for the blur.
 */
using Salon.Client.Art;

namespace Salon.Client.Cards;

/// A ring of gold light around a spot.
public static class SpotLightPainter
{
    public static Painting Paint(float radius, float density) =>
        Figures.PaintInPlace(Shapes.Around(0, 0, radius), new Edges(20), density, canvas =>
        {
            using (var glow = ((Ink)Palette.Gold300.Faded(0.85f)).Blurred(5).Paint(7))
                canvas.DrawCircle(0, 0, radius, glow);
            canvas.StrokeCircle(0, 0, radius, Palette.Gold50, 2.6f);
        });
}
