using System.Numerics;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// Where the cards of a hand lie, from its middle. The more they are, the closer they lie.
static class HandLayout
{
    /// So much room a hand has between its neighbours.
    const float SplitRoom = 208, LongestRow = 320;

    /// Centred; a long split hand grows away from its twin. outwards: the way in which the split has moved it, -1, 0 or 1.
    public static Vector2 OfPlayer(int index, int cards, float cardOffset, int outwards)
    {
        var step = StepOf(cards, cardOffset);
        var beyond = Math.Max(0, CardWidth + (cards - 1) * step - SplitRoom);
        return new((index - (cards - 1) / 2f) * step + outwards * beyond / 2, 0);
    }

    /// They grow to the right until they would touch his glove.
    public static Vector2 OfDealer(int index, int cards, float cardOffset) =>
        new((index - 0.5f - Math.Max(0, cards - 5)) * StepOf(cards, cardOffset), 0);

    static float StepOf(int cards, float cardOffset) => Math.Min(cardOffset, (LongestRow - CardWidth) / Math.Max(1, cards - 1));
}
