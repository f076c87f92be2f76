using Salon.Rules.Cards;

namespace Salon.Rules.Slot;

/// Key: its name in messages. Pays: how many times the stake is paid back, including the stake.
public sealed record SlotHand(string Key, int Pays);

/// The winning hands on three reels. Each reel is a deck of its own, so the same card may come three times.
public static class SlotHands
{
    public const int MinBet = 1, MaxBet = 10_000, Reels = 3;

    public static readonly SlotHand
        Aces = new("Trio-AAA", 100),
        CourtsOfOneSuit = new("Trio-KtoJ-Same", 150),
        NumbersOfOneSuit = new("Trio-Tto2-Same", 100),
        Courts = new("Trio-KtoJ-Any", 40),
        Numbers = new("Trio-Tto2-Any", 25),
        RoyalFlush = new("RoyalFlush", 100),
        StraightFlush = new("StrtFlush", 40),
        Straight = new("Strt", 7),
        Color = new("Color", 3),
        Pair = new("Pair", 1);

    public static readonly IReadOnlyList<SlotHand> All =
        [Aces, CourtsOfOneSuit, NumbersOfOneSuit, Courts, Numbers, RoyalFlush, StraightFlush, Straight, Color, Pair];

    /// Returns the best hand in the cards, in any order, or null if they lose.
    public static SlotHand? Of(IReadOnlyList<PlayingCard> cards)
    {
        int[] ranks = [.. cards.Select(card => card.Rank).Order()];
        var isOneSuit = cards.All(card => card.Suit == cards[0].Suit);
        if (ranks[0] == ranks[2])
            return Trio(ranks[0], isOneSuit);
        if (ranks is [PlayingCard.Ace, PlayingCard.Queen, PlayingCard.King])
            return isOneSuit ? RoyalFlush : Straight;
        if (ranks[1] == ranks[0] + 1 && ranks[2] == ranks[1] + 1)
            return isOneSuit ? StraightFlush : Straight;
        return isOneSuit ? Color : ranks[0] == ranks[1] || ranks[1] == ranks[2] ? Pair : null;
    }

    /// Returns the reels that make the hand, such as "0-2".
    public static string Highlight(IReadOnlyList<PlayingCard> cards) => Of(cards) switch
    {
        null => "",
        var hand when hand != Pair => "0-1-2",
        _ => cards[0].Rank == cards[1].Rank ? "0-1" : cards[1].Rank == cards[2].Rank ? "1-2" : "0-2",
    };

    static SlotHand Trio(int rank, bool isOneSuit) => rank switch
    {
        PlayingCard.Ace => Aces,
        >= PlayingCard.Jack => isOneSuit ? CourtsOfOneSuit : Courts,
        _ => isOneSuit ? NumbersOfOneSuit : Numbers,
    };
}
