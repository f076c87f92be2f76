using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// A hand as the house sends it after the deal or a split.
sealed record DealtHand(int Position, string[] Cards, string Total, BJResult Result, int[]? Actions)
{
    /// Some houses also list spots without a bet; these have no cards.
    public static List<DealtHand> ReadAll(NetObject message) =>
    [
        .. from deck in (message.GetNetArray("decksdata") ?? new NetArray()).Cast<INetObject>()
           where deck.GetUtfStringArray("cardslist") is not []
           select new DealtHand(deck.GetInt("deckposition"), CardsOf(deck, "cardslist"), deck.GetUtfString("cardssum") ?? "",
               ResultOf(deck, "result"), deck.GetIntArray("nextactions")),
    ];

    /// Returns the codes of a hand's cards. Every hand has at least two.
    public static string[] CardsOf(INetObject message, string key) => message.GetUtfStringArray(key) is { Length: >= 2 } codes
        ? [.. codes.Select(code => $"{PlayingCard.Parse(code)}")]
        : throw new FormatException($"{key} is no hand");

    public static BJResult ResultOf(INetObject message, string key) =>
        message.ContainsKey(key) && (BJResult)message.GetInt(key) is var result && Enum.IsDefined(result) ? result : BJResult.UNKNOWN;

    /// Records the hand at the table. Returns its BJDeckRegion.
    public BJDeckRegion RecordAt(BJGameLogic table)
    {
        var hand = table.HandAt(Position);
        hand.DeckInfo.cardsTotal = Total;
        hand.DeckInfo.result = Result;
        hand.DeckInfo.cards.Clear();
        hand.DeckInfo.cards.AddRange(Cards);
        hand.DeckInfo.SetActions(Actions);
        return hand;
    }
}
