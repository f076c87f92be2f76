namespace Salon.Rules.Cards;

/// Whole decks, shuffled. Each card is only chosen when it is drawn, so there is no order that could leak.
public sealed class Shoe
{
    readonly List<PlayingCard> cards;
    readonly Queue<PlayingCard> top;
    readonly Random chance;

    /// The cards of `top` are drawn first, in their order.
    public Shoe(int decks, Random chance, params IEnumerable<PlayingCard> top)
    {
        this.chance = chance;
        this.top = new(top);
        cards = new(decks * PlayingCard.Deck.Count);
        for (var deck = 0; deck < decks; deck++)
            cards.AddRange(PlayingCard.Deck);
        foreach (var card in this.top)
            cards.Remove(card);
    }

    public PlayingCard Draw()
    {
        if (top.TryDequeue(out var card))
            return card;
        if (cards.Count == 0)
            throw new InvalidOperationException("The shoe is empty.");
        var chosen = chance.Next(cards.Count);
        card = cards[chosen];
        cards[chosen] = cards[^1];
        cards.RemoveAt(cards.Count - 1);
        return card;
    }
}
