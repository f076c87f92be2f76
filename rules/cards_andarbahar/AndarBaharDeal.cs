using Salon.Rules.Cards;

namespace Salon.Rules.CardsAndarBahar;

/// The house card, and the cards dealt to Bahar and Andar in turn until one had the same rank.
public sealed record AndarBaharDeal(PlayingCard HouseCard, IReadOnlyList<PlayingCard> Cards)
{
    public BetPos Winner => SideOf(Cards.Count - 1);

    /// Deals from one deck. top: the cards that come first.
    public static AndarBaharDeal Against(PlayingCard houseCard, Random chance, IEnumerable<PlayingCard> top)
    {
        var shoe = new Shoe(1, chance, top.Prepend(houseCard));
        shoe.Draw();
        List<PlayingCard> cards = [shoe.Draw()];
        while (cards[^1].Rank != houseCard.Rank)
            cards.Add(shoe.Draw());
        return new(houseCard, cards);
    }

    public static AndarBaharDeal Parse(string text)
    {
        var cards = PlayingCard.ParseAll(text);
        return new(cards[0], cards[1..]);
    }

    public IEnumerable<PlayingCard> RowOf(BetPos side) => Cards.Where((_, index) => SideOf(index) == side);

    public override string ToString() => string.Join(' ', Cards.Prepend(HouseCard));

    static BetPos SideOf(int index) => index % 2 == 0 ? BetPos.Bahar : BetPos.Andhar;
}
