/*
 * Checks that bets repeat correctly from spin to spin, by autoplay or by rebet, down to a balance
 * of 0. The tests place one stake, set the results that the house will draw and follow
 * isWheelRotating, the history and the balances. The autoplay tests reach the table as an
 * OnDemandRoulette, while the rebet test, which includes timed rooms, goes through RoulettePlay.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// Autoplay at the roulettes that have it, and rebets at all of them.
public class SeriesTests
{
    static OnDemandRoulette Table => Find.ByType<OnDemandRoulette>()!;

    /// <summary>
    /// From 1000, the lost 10 leaves 990, and the top-up of 100 makes 1090. The series must end
    /// with one row in the history, back at rest, with Rebet and Toggle on view and Stop gone.
    /// </summary>
    [Theory]
    [InlineData("ERoulette", "Toggle")]
    [InlineData("SpecialRoulette12", "Toggle")]
    [InlineData("RouletteNeighbours", "Stop")]
    public void A_series_that_is_stopped_during_a_spin_ends_with_its_result(string room, string stop)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, STRAIGHT, 17);
        evening.Click("Toggle");
        evening.StartSpin(5);
        evening.Seconds(1);
        evening.Click(stop);
        evening.House.TopUp(100);
        var offersTooEarly = false;
        evening.Until(() =>
        {
            // Looks at the buttons on each check while the wheel turns, as an offer that showed
            // only for a moment would be missed afterwards.
            offersTooEarly |= Table.isWheelRotating && (TestHost.Sees("Rebet") || TestHost.Sees("Refresh"));
            return !Table.isWheelRotating;
        });
        Assert.False(offersTooEarly);
        evening.Seconds(5);
        Assert.Equal((true, true, false), (TestHost.Sees("Rebet"), TestHost.Sees("Toggle"), TestHost.Sees("Stop")));
        Assert.Equal((1, 1090, true), (Table.history.Rows.Count, evening.Drawn.Balance, Table.IsAtRest));
    }

    /// <summary>
    /// From 200, the first 100 loses to 5 and the second spin stakes the remaining 100. With 17 it
    /// returns 36 times the stake, so 3600 is the whole balance.
    /// </summary>
    [Theory]
    [InlineData("ERoulette")]
    [InlineData("SpecialRoulette12")]
    [InlineData("RouletteNeighbours")]
    public void A_series_may_stake_the_whole_balance(string room)
    {
        using var evening = Evening.At(room, balance: 200);
        evening.Place(100, STRAIGHT, 17);
        evening.Click("Toggle");
        evening.StartSpin(5);
        evening.House.NextResult(17);
        evening.Until(() => Table.history.Rows.Count == 2, 30);
        Assert.Equal(3600, evening.House.Balance);
    }

    [Theory]
    [InlineData("ERoulette")]
    [InlineData("SpecialRoulette12")]
    [InlineData("RouletteNeighbours")]
    public void The_close_up_shows_also_the_result_of_a_spin_that_follows_at_once(string room)
    {
        using var evening = Evening.At(room);
        evening.Place(10, STRAIGHT, 17);
        evening.PlayTo(5);
        // Rebet follows the result without a pause, so the second spin starts while the table may
        // still be busy with the first.
        evening.Click("Rebet");
        evening.StartSpin(6);
        evening.Until(() => !Table.isWheelRotating);
        Assert.True(TestHost.Sees("CloseUpOn"));
    }

    [Theory]
    [InlineData("ERoulette")]
    [InlineData("ERouletteTimer")]
    [InlineData("ERouletteMiniTimer")]
    [InlineData("RouletteNeighbours")]
    [InlineData("RouletteNeighboursTimer")]
    [InlineData("RouletteNeighboursMiniTimer")]
    [InlineData("SpecialRoulette12")]
    [InlineData("Roulette12")]
    [InlineData("SpecialAmRouletteTimer")]
    [InlineData("JoloRouletteTimer")]
    public void A_rebet_may_take_the_whole_balance(string room)
    {
        using var evening = Evening.At(room, balance: 200);
        evening.Place(100, STRAIGHT, 7);
        evening.PlayRounds(5, 7);
        // Both stakes of 100 use up the 200, so the balance ends as the return alone. The factor
        // is read from the cloth because it is not the same in all rooms.
        var won = 100 * RoulettePlay.Roulette.Kind.Cloth.Find(STRAIGHT, 7)!.Returns;
        evening.Until(() => RoulettePlay.Roulette.ShownBalance == won, 5);
        Assert.Equal(won, evening.House.Balance);
    }
}
