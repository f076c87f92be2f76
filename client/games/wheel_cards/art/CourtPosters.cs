/*
 * Draws the poster that the plain and the timed court card tables share: three cards fanned out in
 * front of a starburst. The two posters differ only in their subtitle.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCards;

public static class CourtPosters
{
    /// <summary>
    /// Timer copies Plain, so Plain must be initialised first.
    /// </summary>
    public static readonly Poster
        Plain = new("KIVO JQK", "", Felts.Ruby, DrawCourt),
        Timer = Plain with { Subtitle = "TIMER" };

    static void DrawCourt(SKCanvas canvas)
    {
        canvas.Starburst(0, 50, 160, 24, Palette.Gold300.Faded(0.2f));
        // The middle card comes last to lie over the other two. Step sets both shift and tilt: -1
        // gives 22 to the left and -13 degrees.
        foreach (var (card, step) in (ReadOnlySpan<(int, int)>)[(0, -1), (5, 1), (7, 0)])
        {
            using var place = canvas.At(step * 22, 92, step * 13);
            using var face = Shapes.Cut(new SKRect(-30, step == 0 ? -146 : -136, 30, 0), 6);
            Inlay.Draw(canvas, face, Ink.Down(-140, 0, CourtCards.Enamel(card)), () =>
            {
                canvas.Starburst(0, -80, 90, 16, CourtCards.Rays(card));
                canvas.Bust(card, step * 6, -27, step == 0 ? 1.5f : 1.36f);
            }, 1.4f);
            canvas.Index(card, step * 5 - 8, step == 0 ? -132 : -122, 17, new SKPoint(17, 0));
        }
    }
}
