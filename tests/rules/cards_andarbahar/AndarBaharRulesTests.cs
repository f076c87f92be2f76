/*
 * Deals 200,000 rounds against the queen of hearts to check how a deal ends and what the spots
 * return.
 */
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Rules.Tests.Games.CardsAndarBahar;

public class AndarBaharRulesTests
{
    [Fact]
    public void Neither_side_returns_more_than_its_stake_or_less_than_four_fifths()
    {
        var chance = new Random(3);
        var deals = Enumerable.Range(0, 200_000).Select(_ => AndarBaharDeal.Against(PlayingCard.Parse("HQ"), chance, [])).ToList();
        // A deal ends with the first card of the rank it is played against, so its last card must
        // be its one queen.
        Assert.All(deals.Take(1000),
            deal => Assert.Equal(deal.Cards[^1], Assert.Single(deal.Cards, card => card.Rank == PlayingCard.Queen)));
        // Bahar should win about 51.5 % of the deals.
        Assert.InRange(deals.Count(deal => deal.Winner == BetPos.Bahar) / 200_000.0, 0.511, 0.519);
        Assert.All(AndarBaharRules.Board.Spots, spot => Assert.InRange(deals.Average(deal => spot.Returns([(int)deal.Winner])), 0.8, 1));
    }
}
