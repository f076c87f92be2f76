/*
 * Pays money in at different moments of a timed round and checks that the balance has it in the
 * end, whether the player accepts it through Refresh or it joins by itself.
 */
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedTopUpTests : AtATimedTable
{
    [Theory]
    [InlineData(20, true)]
    [InlineData(51, false)]
    [InlineData(56, false)]
    [InlineData(61.5, false)]
    [InlineData(63, false)]
    [InlineData(68, true)]
    public void A_top_up_is_in_the_balance_sooner_or_later(double second, bool isOffered)
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        evening.Seconds(second - 1.1);
        evening.House.TopUp(100);
        evening.Frames(3);
        Assert.Equal(isOffered, TestHost.Sees("Refresh"));
        // By second 5 of the next round the lost 10 are settled. RefreshChips accepts an amount
        // still on offer and must not count one already added again: 1000 - 10 + 100 = 1090.
        evening.Until(() => Table.tot == 5, within: 70);
        Table.RefreshChips();
        Assert.Equal(1090, Table.ShownBalance);
    }

    [Fact]
    public void A_waiting_top_up_joins_the_balance_when_betting_closes()
    {
        using var evening = Evening.At(Room, balance: 1000, second: 20);
        evening.House.TopUp(100);
        evening.Frames(3);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("Accept Refresh Amount", Evening.AlertText);
        evening.Until(() => Table.tot == 50, within: 60);
        // The unaccepted amount is added just after closing at 50, not exactly on it.
        evening.Seconds(0.8);
        Assert.Equal(1100, Table.ShownBalance);
    }
}
