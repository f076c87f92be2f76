/*
 * Holds the special roulette cloths to a range of expected returns and checks the American wheel's
 * order.
 */
using Salon.Rules.RouletteSpecial;

namespace Salon.Rules.Tests.Games.RouletteSpecial;

public class SpecialRulesTests
{
    [Fact]
    public void No_spot_returns_more_than_all_or_less_than_four_fifths()
    {
        foreach (var cloth in (RouletteCloth[])[SpecialRules.American, SpecialRules.TimedAmerican, SpecialRules.Twelve])
            foreach (var spot in cloth.Spots)
            {
                // A new book for each spot keeps earlier bets out of its average.
                var book = new BetBook(cloth.StraightMax);
                Assert.Null(cloth.Accept(book, spot.Kind, spot.Position, 10));
                // For a stake of 10, this means 80 to 100 percent.
                Assert.InRange(cloth.Numbers.Average(number => cloth.PaysBack(book, number)), 8, 10);
            }
    }

    [Fact]
    public void The_american_wheel_has_each_number_once() => Assert.Equal(SpecialRules.American.Numbers, WheelOrder.American.Order());
}
