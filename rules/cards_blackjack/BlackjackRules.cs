using Salon.Rules.Cards;

namespace Salon.Rules.CardsBlackjack;

public enum BJAction { NONE, DEAL, HIT, STAND, DOUBLEDOWN, SPLIT, SURRENDER, INSURANCE }

public enum BJResult { BLACKJACK, PUSH, WIN, LOOSE, BURST, UNKNOWN }

/// What table and house agree on.
public static class BlackjackRules
{
    public const int Decks = 6, Best = 21, DealerStands = 17, MinBet = 10, MaxBet = 10_000;

    /// Positions of hands. The second hand of a split lies one beyond its spot.
    public const int LeftSpot = 3, RightSpot = 9, Dealer = 15, Nobody = -1;

    /// The "status" of a move that was taken.
    public const int Accepted = 100;

    /// What comes back for a chip, the chip included.
    public const double BlackjackReturns = 2.5, WinReturns = 2, InsuranceReturns = 3;

    public static readonly IReadOnlyList<int> Spots = [LeftSpot, RightSpot];

    public static readonly ChipSet Chips = new(10, 50, 100, 500, 1000);

    /// An ace counts 1 here.
    public static int ValueOf(PlayingCard card) => Math.Min(10, card.Rank);

    /// A total is soft while an ace in it counts 11.
    public static (int Total, bool IsSoft) Count(IEnumerable<PlayingCard> cards)
    {
        var total = 0;
        var hasAce = false;
        foreach (var card in cards)
        {
            total += ValueOf(card);
            hasAce |= card.Rank == PlayingCard.Ace;
        }
        return hasAce && total + 10 <= Best ? (total + 10, true) : (total, false);
    }
}
