/*
 * Lays playing cards on a sapphire table and returns PNG bytes for the gallery: Paint shows
 * thirteen ranks of each suit small, Large shows three cards big, and both add a card back.
 */
using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class CardScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var table = new Tabletop(1280, 720, density);
        table.Put(TablePainter.Paint(new TableLook(Felts.Sapphire, _ => { }), density), 640, 360);
        for (var suit = Suit.Spades; suit <= Suit.Diamonds; suit++)
        {
            // Columns are 92 apart, so rank 13 sits at x 1164 and the back takes the next column
            // at 1256.
            for (var rank = 1; rank <= 13; rank++)
                table.Put(CardPainter.Paint(rank, suit, 84, density), 60 + 92 * (rank - 1), 160 + 126 * (int)suit);
        }
        table.Put(CardBackPainter.Paint(84, density), 1256, 160);
        return table.Png();
    }

    public static byte[] Large(float density, string folder)
    {
        using var table = new Tabletop(1280, 440, density);
        // The table keeps its centre at y 360, so a picture only 440 high cuts off its lower part.
        table.Put(TablePainter.Paint(new TableLook(Felts.Sapphire, _ => { }), density), 640, 360);
        var cards = new[] { (13, Suit.Spades), (12, Suit.Hearts), (11, Suit.Clubs) };
        for (var i = 0; i < 3; i++)
            table.Put(CardPainter.Paint(cards[i].Item1, cards[i].Item2, 300, density), 160 + 315 * i, 220);
        table.Put(CardBackPainter.Paint(300, density), 1105, 220);
        return table.Png();
    }
}
