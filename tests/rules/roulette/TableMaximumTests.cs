using Salon.Rules.RouletteNeighbours;
using Salon.Rules.RouletteSpecial;

namespace Salon.Rules.Tests.Games.Roulette;

public class TableMaximumTests
{
    /// The tables rely on this: a bet is doubled completely or not at all, and never cut down to the table's maximum.
    [Fact]
    public void The_limits_of_the_numbers_keep_every_cloth_below_its_maximum()
    {
        RouletteCloth[] cloths =
            [RouletteCloth.European, NeighbourRules.Cloth, SpecialRules.American, SpecialRules.TimedAmerican, SpecialRules.Twelve];
        Assert.All(cloths, cloth => Assert.True(cloth.Numbers.Length * cloth.StraightMax < cloth.TableMax));
    }
}
