/*
 * Plays rounds at a timed European roulette table and compares what the player is shown with what
 * the house holds. A test opens its own evening at a given second of the round, lays chips through
 * the table, sets the coming result where the number matters, and lets the clock run. The waits go
 * by the table's second, tot: in Room betting closes at 50, the result follows, and the count
 * starts again from 0. Room, Table and NextRound are inherited from AtATimedTable.
 */
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Rules;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedRoundTests : AtATimedTable
{
    /// <summary>
    /// The rows sit on both sides of each change: 29 and 30 for yellow, 49 and 50 for red. Up to 59
    /// the seconds left are 60 - second; at 64 there is no count at all, hence null.
    /// </summary>
    [Theory]
    [InlineData(0, 60, RoundPhase.Green)]
    [InlineData(29, 31, RoundPhase.Green)]
    [InlineData(30, 30, RoundPhase.Yellow)]
    [InlineData(49, 11, RoundPhase.Yellow)]
    [InlineData(50, 10, RoundPhase.Red)]
    [InlineData(59, 1, RoundPhase.Red)]
    [InlineData(64, null, RoundPhase.Closed)]
    public void The_ring_shows_the_round(int second, int? left, RoundPhase phase)
    {
        using var evening = Evening.At(Room, second: second, stay: 0.2);
        Assert.Equal((left, phase), (Table.TimerLabel.SecondsLeft, Table.TimerLabel.Phase));
        Assert.Equal(second < 50, Table.BetAcceptFlag);
        var burning = Table.TimerLabel.Node.Child("Lit")!.Get<Picture>()!.FillAmount;
        // The lit part shrinks evenly, so second 30 gives 1 - 30/60 = 0.5. Past 60 the formula
        // would turn negative, and an empty ring is expected instead.
        Assert.Equal(second > 60 ? 0 : 1 - second / 60f, burning, tolerance: 1e-4);
    }

    [Theory]
    [InlineData(Room, 69)]
    [InlineData(ShortRoom, 49)]
    public void Bets_go_out_by_themselves_and_are_paid(string room, int cycle)
    {
        using var evening = Evening.At(room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        Assert.Equal(990, Table.ShownBalance);
        evening.House.All.NextResult(room, "32");
        evening.Until(() => Table.winLabel.Won is not null, within: cycle);
        // The win has to show at least 2 s before the round is over: before 67 of 69 s, or before
        // 47 of 49 s.
        Assert.True(Table.tot < cycle - 2, "The wheel stops before the balance is compared.");
        evening.Seconds(1);

        var drawn = evening.Drawn;
        // A straight pays 36 times its chip: 1000 - 10 + 360 = 1350.
        Assert.Equal(("32 YOU WON 360", 1350), (drawn.Sign, drawn.Balance));
        Assert.Equal(["32"], drawn.Strip);
        Assert.Equal(["1. 32: 10, 360"], Table.Lines());
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }

    [Fact]
    public void After_a_round_without_a_bet_the_sign_invites_again()
    {
        using var evening = Evening.At(Room, second: 45);
        evening.Until(() => Table.winLabel.Result is not null, within: 30);
        evening.Seconds(1);
        // No result was set, so the sign is compared with the newest entry of the strip. Won stays
        // null because nothing was staked.
        Assert.Equal((evening.Drawn.Strip[0], null), (evening.Drawn.Sign, Table.winLabel.Won));
        evening.Until(() => Table.tot == 4, within: 10);
        Assert.Equal("PLACE YOUR BETS", evening.Drawn.Sign);
    }

    [Fact]
    public void Old_bets_are_offered_once_more_and_go_if_nobody_wants_them()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        // Three zeros in a row make the bet on 32 lose each time, so the balance can move by
        // stakes only.
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");

        NextRound(evening);
        Assert.Equal(("Please click on Replay button", true), (Evening.AlertText, TestHost.Sees("Rebet")));
        Table.Rebet();
        Assert.Equal(980, Table.ShownBalance);

        NextRound(evening);
        Assert.Equal(980, Table.ShownBalance);
        // By second 53 betting is over. Bets that were offered but not replayed are gone by then,
        // and they have cost nothing.
        evening.Until(() => Table.tot == 53, within: 60);
        Assert.Equal(("980.00", 0.0), (Evening.LabelText("Balance"), Table.totalBet));
        NextRound(evening);
        Assert.Equal(["0", "0", "0"], evening.Drawn.Strip);
        Assert.Equal(("980.00", 980.0), (Evening.LabelText("Balance"), evening.House.Balance));
        Assert.False(TestHost.Sees("Rebet"));
    }

    [Fact]
    public void A_new_chip_replaces_the_old_bets()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        NextRound(evening);
        Table.AddChip5();
        Evening.PressSpot(OTHER, 1);
        // Only the new chip counts in the total: 1000 - 10 - 5 = 985, with 5 on the table and not
        // 15.
        Assert.Equal(("985.00", "5"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
    }

    [Fact]
    public void Betting_is_closed_in_the_red()
    {
        using var evening = Evening.At(Room, second: 48);
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        Table.ShowHistory();
        evening.Seconds(1.5);
        Assert.Equal((false, false, false), (TestHost.Sees("HistoryWindow"), TestHost.Sees("Clear"), TestHost.Sees("Double")));
        // Taking a chip back after closing is refused without a word, while laying one brings the
        // alert. The total of 10 below proves that neither had any effect.
        Evening.Spot(OTHER, 1).RCRemoveBet();
        Assert.Equal("", Evening.AlertText);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("No More Play Please", Evening.AlertText);
        Assert.Equal(10, Table.totalBet);
    }

    [Theory]
    [InlineData(55, 1)]
    [InlineData(64, 0)]
    public void Late_comers_wait_for_the_next_round(double second, int results)
    {
        using var evening = Evening.At(Room, second: second);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("No More Play Please", Evening.AlertText);
        NextRound(evening);
        Assert.True(Table.BetAcceptFlag);
        Assert.Single(Table.previousResultsLabel.Tablets);
        // Who sits down at 55 still sees this round's draw; who comes at 64 has missed it. The
        // strip holds one result either way.
        Assert.Equal(results, Table.winLabel.Result is null ? 0 : 1);
    }
}
