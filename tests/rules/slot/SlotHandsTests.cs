/*
 * Checks how three cards are ranked, which of them are highlighted, and what the paytable returns
 * on average.
 */
using Salon.Rules.Cards;
using Salon.Rules.Slot;

namespace Salon.Rules.Tests.Games.Slot;

public class SlotHandsTests
{
    /// <summary>
    /// The highlight lists card positions from 0, and is empty without a hand. An ace ends a
    /// straight at either side: A-2-3 or Q-K-A.
    /// </summary>
    [Theory]
    [InlineData("SA SA SA", "Trio-AAA", "0-1-2")]
    [InlineData("HJ HJ HJ", "Trio-KtoJ-Same", "0-1-2")]
    [InlineData("DT DT DT", "Trio-Tto2-Same", "0-1-2")]
    [InlineData("SK HK SK", "Trio-KtoJ-Any", "0-1-2")]
    [InlineData("S2 H2 C2", "Trio-Tto2-Any", "0-1-2")]
    [InlineData("HQ HA HK", "RoyalFlush", "0-1-2")]
    [InlineData("C3 CA C2", "StrtFlush", "0-1-2")]
    [InlineData("SA HK HQ", "Strt", "0-1-2")]
    [InlineData("D9 D9 D2", "Color", "0-1-2")]
    [InlineData("S9 H9 D2", "Pair", "0-1")]
    [InlineData("S9 H2 D9", "Pair", "0-2")]
    [InlineData("S2 H9 D9", "Pair", "1-2")]
    [InlineData("SK HA D2", null, "")]
    public void The_best_hand_counts(string codes, string? hand, string highlight)
    {
        var cards = PlayingCard.ParseAll(codes);
        Assert.Equal((hand, highlight), (SlotHands.Of(cards)?.Key, SlotHands.Highlight(cards)));
    }

    [Fact]
    public void It_returns_about_92_percent()
    {
        var deck = PlayingCard.Deck;
        // Each card is drawn from the full deck, so one can repeat. Losing hands must count as 0,
        // or they would not lower the average.
        var returns = from a in deck from b in deck from c in deck select SlotHands.Of([a, b, c])?.Pays ?? 0;
        Assert.InRange(returns.Average(), 0.91, 0.93);
    }
}
