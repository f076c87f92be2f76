using Salon.Rules.Cards;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Rules.CardsBlackjack;

/// The cards at one position, and the chips on them.
public sealed class BlackjackHand(int position, double stake)
{
    public int Position => position;

    public List<PlayingCard> Cards { get; init; } = [];

    public double Stake { get; internal set; } = stake;

    public double Insurance { get; internal set; }

    public bool IsSplit { get; internal set; }

    /// Whether the player has stood or doubled, or gets no more cards on a split ace.
    internal bool HasStood { get; set; }

    public int Total => Count(Cards).Total;

    public bool IsBlackjack => !IsSplit && Cards.Count == 2 && Total == Best;

    public bool IsOpen => !HasStood && Total < Best;

    /// Both totals of a soft hand, "7/17", as long as the player can still choose.
    public string TotalText => IsOpen && Count(Cards).IsSoft ? $"{Total - 10}/{Total}" : $"{Total}";

    /// The result as far as it is known without the dealer's cards.
    public BJResult OwnResult => IsBlackjack ? BJResult.BLACKJACK : Total > Best ? BJResult.BURST : BJResult.UNKNOWN;

    public BJResult ResultAgainst(BlackjackHand dealer)
    {
        if (dealer.IsBlackjack)
            return IsBlackjack ? BJResult.PUSH : BJResult.LOOSE;
        if (OwnResult != BJResult.UNKNOWN)
            return OwnResult;
        return dealer.Total > Best || Total > dealer.Total ? BJResult.WIN : Total == dealer.Total ? BJResult.PUSH : BJResult.LOOSE;
    }

    /// Returns what the hand pays back, including stake and insurance.
    public double ReturnAgainst(BlackjackHand dealer) => (dealer.IsBlackjack ? Insurance * InsuranceReturns : 0)
        + Stake * ResultAgainst(dealer) switch
        {
            BJResult.BLACKJACK => BlackjackReturns,
            BJResult.WIN => WinReturns,
            BJResult.PUSH => 1,
            _ => 0,
        };
}
