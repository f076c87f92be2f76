using Salon.Client.Art;
using Salon.Engine;
using Salon.Rules.Cards;

namespace Salon.Client.Trials;

public sealed record CardStruct(string Symbol, string Suit, int Weight)
{
    public string NodeName => "PlayingCards_" + Symbol + Suit;
}

public sealed class CardDefinition : Component
{
    public CardStruct? Data;
}

public class CardDeck : Component
{
    public sealed record DeckItem(CardStruct Card);

    public DeckItem[] deckItems = [];

    /// The cards still to deal. The last one is the top.
    public List<CardStruct> liveCards = [];

    public virtual void Initialize()
    {
    }

    public void Reset() => liveCards = [.. deckItems.Select(item => item.Card)];

    /// Good enough for a sample, but slightly biased. The house has its own shoe.
    public virtual void Shuffle()
    {
        for (var i = 0; i < liveCards.Count; i++)
        {
            var j = Random.Shared.Next(liveCards.Count);
            (liveCards[i], liveCards[j]) = (liveCards[j], liveCards[i]);
        }
    }

    public CardStruct? Pop()
    {
        if (IsEmpty())
            return null;
        var top = liveCards[^1];
        liveCards.RemoveAt(liveCards.Count - 1);
        return top;
    }

    public bool IsEmpty() => liveCards.Count == 0;
}

public sealed class DeckStandard : CardDeck
{
    static readonly (string Name, CardSuit Suit)[] suits =
        [("Heart", CardSuit.Hearts), ("Spades", CardSuit.Spades), ("Diamond", CardSuit.Diamonds), ("Club", CardSuit.Clubs)];

    /// In the order of a new deck, each with the playing card that shows it.
    public static IEnumerable<(CardStruct Card, PlayingCard Face)> All =>
        from suit in suits
        from rank in Enumerable.Range(PlayingCard.Ace, PlayingCard.King)
        select (new CardStruct(CardPainter.Name(rank), suit.Name, rank), new PlayingCard(suit.Suit, rank));

    public override void Initialize() => deckItems = [.. All.Select(each => new DeckItem(each.Card))];
}
