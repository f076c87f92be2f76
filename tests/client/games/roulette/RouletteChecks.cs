using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using Salon.Tests.Roulette;

namespace Salon.Client.Tests.Games.Roulette;

/// What is true of every roulette.
static class RouletteChecks
{
    /// A click fails where something else is in the way.
    public static void EverySpotTakesItsChipAndTheHousePays(string room, int spots, int result)
    {
        using var evening = Evening.At(room, balance: 1000, second: 1);
        var table = RoulettePlay.Roulette;
        var cloth = table.Kind.Cloth;
        foreach (var spot in cloth.Spots)
            evening.Lay(2, spot.Kind, spot.Position);
        Assert.Equal(spots, table.allBetsInfo.Count);
        Assert.Equal(1000 - 2 * spots, table.ShownBalance);
        evening.PlayRounds(result);

        var won = cloth.Spots.Where(spot => spot.Numbers.Contains(result)).Sum(spot => 2 * spot.Returns);
        Assert.Equal(1000 - 2 * spots + won, evening.House.Balance);
        Assert.Equal(evening.House.Balance, table.ShownBalance);
        foreach (var open in (Action[])[table.ShowHistory, table.ShowRules])
        {
            open();
            evening.Seconds(0.5);
            Assert.Empty(Evening.BadTexts());
        }
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }
}
