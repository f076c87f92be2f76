/*
 * Composes the game's poster from the table's own peacock, scaled down, with a card drawn over it.
 */
using Salon.Client.Art;
using Salon.Client.Cards;
using SkiaSharp;

namespace Salon.Client.CardsAndarBahar;

/// A peacock's wheel behind a single card.
public static class AndarBaharPoster
{
    public static readonly Poster Poster = new("ANDAR BAHAR", "TIMER", Felts.Sapphire, Draw);

    static void Draw(SKCanvas canvas)
    {
        canvas.Scales(new SKRect(-80, -70, 80, 70), 11, Spots.Gold.Faded(0.2f));
        using (canvas.At(0, 50, 0, 0.52f))
        {
            // DrawPeacock uses table coordinates, so this moves the wheel's foot from (676, 292)
            // to the local origin.
            canvas.Translate(-AndarBaharPrint.MiddleX, -AndarBaharPrint.FanY);
            AndarBaharPrint.DrawPeacock(canvas);
        }
        canvas.DrawCard(12, Suit.Hearts, 50, 0, 24);
    }
}
