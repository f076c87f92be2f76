using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Gallery;

public sealed class CardPage : PaintingPage
{
    public override void Build(Node canvas)
    {
        foreach (var suit in Enum.GetValues<Suit>())
            for (var rank = 1; rank <= 13; rank++)
            {
                var value = rank;
                var (x, y) = (60 + 92 * (rank - 1), 120 + 130 * (int)suit);
                Put(canvas, $"{suit} {rank}", density => CardPainter.Paint(value, suit, 84, density), x, y);
            }
        Put(canvas, "card back", density => CardBackPainter.Paint(84, density), 60, 640);
    }
}

public sealed class CourtPage : PaintingPage
{
    public override void Build(Node canvas)
    {
        Put(canvas, "large king", density => CardPainter.Paint(13, Suit.Spades, 300, density), 160, 360);
        Put(canvas, "large queen", density => CardPainter.Paint(12, Suit.Hearts, 300, density), 480, 360);
        Put(canvas, "large knave", density => CardPainter.Paint(11, Suit.Clubs, 300, density), 800, 360);
        Put(canvas, "large back", density => CardBackPainter.Paint(300, density), 1120, 360);
    }
}
