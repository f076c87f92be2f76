using Salon.Rules.Cards;

namespace Salon.Rules.CardsBlackjack;

public enum BJAction { NONE, DEAL, HIT, STAND, DOUBLEDOWN, SPLIT, SURRENDER, INSURANCE }

public enum BJResult { BLACKJACK, PUSH, WIN, LOOSE, BURST, UNKNOWN }

/// The rules that the table and the house share.
public static class BlackjackRules
{
    public const int Decks = 6, Best = 21, DealerStands = 17, MinBet = 10, MaxBet = 10_000;

    /// Positions of hands. The second hand of a split is one position after its spot.
    public const int LeftSpot = 3, RightSpot = 9, Dealer = 15, Nobody = -1;

    /// The "status" of a move that was accepted.
    public const int Accepted = 100;

    /// What is paid back for each chip, including the chip.
    public const double BlackjackReturns = 2.5, WinReturns = 2, InsuranceReturns = 3;

    public static readonly IReadOnlyList<int> Spots = [LeftSpot, RightSpot];

    public static readonly ChipSet Chips = new(10, 50, 100, 500, 1000);

    /// Returns the value of a card, with an ace as 1.
    public static int ValueOf(PlayingCard card) => Math.Min(10, card.Rank);

    /// Returns the total of the cards. It is soft if an ace in it counts 11.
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
