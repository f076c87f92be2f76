/*
 * Builds the poster with a callback that paints a sunburst, then shrinks and shifts the canvas, so
 * that the cabinet and the ace cards over its drums can be drawn in the cabinet's own coordinates.
 */
using Salon.Client.Art;
using static Salon.Client.Slot.SlotCabinetPainter;

namespace Salon.Client.Slot;

/// The stepped front of the cinema, with three aces.
public static class SlotPoster
{
    public static readonly Poster Poster = new("THREE REEL", "SLOTS", Felts.Onyx, canvas =>
    {
        canvas.Sunburst(0, 30, 130, 26, Spots.Gold.Faded(0.5f));
        canvas.Scale(0.205f);
        canvas.Translate(-MiddleX, -320);
        Draw(canvas);
        foreach (var (index, suit) in ((Suit[])[Suit.Spades, Suit.Hearts, Suit.Clubs]).Index())
        {
            // Index() numbers the suits from 0 to 2, and that number picks the drum.
            var (x, ink) = (Drum(index).MidX, suit == Suit.Hearts ? Figures.Red : Figures.Night);
            canvas.FillCut(Figures.Box(x, LineY, 172, 270), 10, Figures.Paper);
            canvas.Text("A", x, LineY - 56, new TextStyle(TextStyle.Extra, 130), ink);
            canvas.SuitMark(suit, x, LineY + 62, 50, ink);
        }
    });
}
