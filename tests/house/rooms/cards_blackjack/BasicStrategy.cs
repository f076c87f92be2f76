/*
 * Chooses the next blackjack move from the player's cards, the dealer's open card and the actions
 * the game allows at that moment.
 */
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;
using static Salon.Rules.CardsBlackjack.BJAction;

namespace Salon.GameServer.Tests.Games.CardsBlackjack;

/// The usual strategy for several decks, with a dealer who stands on soft 17, and doubling after a split.
static class BasicStrategy
{
    /// <summary>
    /// The order matters: splitting is tried before doubling, and hitting or standing is left for
    /// the rest. A hard 11 that may not be doubled thus becomes a hit, and a soft 18 stands against
    /// 8 but hits against 9.
    /// </summary>
    public static BJAction Move(IReadOnlyList<PlayingCard> cards, PlayingCard open, ICollection<BJAction> allowed)
    {
        var dealer = BlackjackRules.Count([open]).Total;
        var (total, isSoft) = BlackjackRules.Count(cards);
        if (allowed.Contains(SPLIT) && Splits(BlackjackRules.ValueOf(cards[0]), dealer))
            return SPLIT;
        if (allowed.Contains(DOUBLEDOWN) && Doubles(total, isSoft, dealer))
            return DOUBLEDOWN;
        var stands = isSoft
            ? total > 18 || total == 18 && dealer <= 8
            : total >= 17 || total >= 13 && dealer <= 6 || total == 12 && dealer is >= 4 and <= 6;
        return stands ? STAND : HIT;
    }

    /// <summary>
    /// Takes the value of one card of the pair. Fives and tens fall to the last case; two fives are
    /// then played as a hard 10.
    /// </summary>
    static bool Splits(int value, int dealer) => value switch
    {
        1 or 8 => true,
        2 or 3 or 7 => dealer <= 7,
        4 => dealer is 5 or 6,
        6 => dealer <= 6,
        9 => dealer is <= 6 or 8 or 9,
        _ => false,
    };

    static bool Doubles(int total, bool isSoft, int dealer) => (isSoft, total) switch
    {
        (true, 13 or 14) => dealer is 5 or 6,
        (true, 15 or 16) => dealer is >= 4 and <= 6,
        (true, 17 or 18) or (false, 9) => dealer is >= 3 and <= 6,
        (false, 10) => dealer <= 9,
        (false, 11) => dealer <= 10,
        _ => false,
    };
}
