/*
 * Composes the poster from the table's own wings, swords and medal, scaled down over a sunburst.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using SkiaSharp;

namespace Salon.Client.CardsWar;

/// Swords and a medal between two wings.
public static class WarPoster
{
    public static readonly Poster Poster = new("CASINO WAR", "", Felts.Ruby, Draw);

    static void Draw(SKCanvas canvas)
    {
        canvas.Sunburst(0, 0, 110, 24, FeltPrint.Ink.Faded(0.2f));
        using (canvas.At(0, 0, 0, 0.2f))
        {
            // Puts the table's middle at x = 640 on the poster's origin, inside the scale of 0.2,
            // so 270 inwards is 54 on the poster.
            canvas.Translate(-640, -250);
            WarPrint.DrawWings(canvas, inwards: 270);
        }
        foreach (var degrees in (ReadOnlySpan<int>)[-32, 32])
            canvas.DrawPainting(WarEmblemPainter.PaintSword, 0, 0, degrees, 0.38f);
        canvas.DrawPainting(WarEmblemPainter.PaintMedal, 0, 0, 0, 0.42f);
    }
}
