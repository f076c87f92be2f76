using System.Numerics;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// Positions of a hand's cards, relative to its centre. The more cards there are, the closer together they are.
static class HandLayout
{
    /// The width available to a hand between its neighbours.
    const float SplitRoom = 208, LongestRow = 320;

    /// Centres the row; a long split hand grows away from its twin. outwards: the direction of the split, -1, 0 or 1.
    public static Vector2 OfPlayer(int index, int cards, float cardOffset, int outwards)
    {
        var step = StepOf(cards, cardOffset);
        var beyond = Math.Max(0, CardWidth + (cards - 1) * step - SplitRoom);
        return new((index - (cards - 1) / 2f) * step + outwards * beyond / 2, 0);
    }

    /// The dealer's cards grow to the right until they would touch the glove.
    public static Vector2 OfDealer(int index, int cards, float cardOffset) =>
        new((index - 0.5f - Math.Max(0, cards - 5)) * StepOf(cards, cardOffset), 0);

    static float StepOf(int cards, float cardOffset) => Math.Min(cardOffset, (LongestRow - CardWidth) / Math.Max(1, cards - 1));
}
