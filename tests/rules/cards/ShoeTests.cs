/*
 * Checks how playing cards are read and written, and how a shoe deals them. Fixed seeds make the
 * shuffles repeatable.
 */
using Salon.Rules.Cards;

namespace Salon.Rules.Tests.Games.Cards;

public class ShoeTests
{
    [Fact]
    public void Every_card_is_read_as_it_is_written()
    {
        Assert.Equal(new PlayingCard(CardSuit.Hearts, 10), PlayingCard.Parse("HT"));
        Assert.Equal("HT", $"{PlayingCard.Parse("H10")}");
        // Parsing the joined deck must give the same 52 cards in the same order, with | as
        // separator.
        Assert.Equal(PlayingCard.Deck, PlayingCard.ParseAll(string.Join('|', PlayingCard.Deck)));
        Assert.Equal(52, PlayingCard.Deck.Select(card => card.ToString()).Distinct().Count());
    }

    /// <summary>
    /// The suit comes first, so TH is no card. One bad code spoils the whole text, as in the last
    /// row.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("TH")]
    [InlineData("H11")]
    [InlineData("H1")]
    [InlineData("HA --x")]
    public void Other_texts_are_not_cards(string codes) => Assert.False(PlayingCard.AreCards(codes));

    [Fact]
    public void A_shoe_deals_from_the_top_and_each_card_once_per_deck()
    {
        // The three given cards lie on top but are taken out of the 104, not added to them. That
        // is why the counts still come to two per card.
        var shoe = new Shoe(2, new Random(1), PlayingCard.ParseAll("SA HT SA"));
        var dealt = Enumerable.Range(0, 104).Select(_ => shoe.Draw()).ToList();
        Assert.Equal("SA HT SA", string.Join(' ', dealt.Take(3)));
        Assert.All(dealt.CountBy(card => card), count => Assert.Equal(2, count.Value));
        Assert.Throws<InvalidOperationException>(() => shoe.Draw());
    }

    [Fact]
    public void All_cards_are_equally_likely()
    {
        var chance = new Random(2);
        // The third card of a fresh shoe is examined, since a poor shuffle may favor cards beyond
        // the first. Each should come 52,000 / 52 = 1,000 times.
        var thirds = Enumerable.Range(0, 52_000).Select(_ => new Shoe(1, chance)).Select(shoe => (shoe.Draw(), shoe.Draw(), shoe.Draw()));
        var counts = thirds.CountBy(cards => cards.Item3).ToList();
        Assert.Equal(52, counts.Count);
        Assert.All(counts, count => Assert.InRange(count.Value, 880, 1120));
    }
}
