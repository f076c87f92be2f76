/*
 * Paints blackjack's poster from the table's own fan and dealer's arm, so a change to either shows
 * here too.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

/// A glove places an ace and a king on the fan.
public static class BlackjackPoster
{
    public static readonly Poster Poster = new("BLACKJACK", "", Felts.Emerald, Draw);

    static void Draw(SKCanvas canvas)
    {
        canvas.Sunburst(0, 60, 150, 26, FeltPrint.Ink.Faded(0.2f));
        // The scope ends with the fan, so its shift and 0.78 scale don't reach the cards and the
        // arm.
        using (canvas.At(0, 84, 0, 0.78f))
            BlackjackPrint.DrawFan(canvas, 0, 0);
        canvas.DrawCard(1, Suit.Spades, 56, -22, 16, -13);
        canvas.DrawCard(13, Suit.Hearts, 56, 10, 18, 8);
        canvas.DrawPainting(density => DealerArmPainter.Paint(1, density), 58, -44, 36, 0.44f);
    }
}
