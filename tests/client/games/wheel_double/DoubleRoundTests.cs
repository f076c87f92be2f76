/*
 * Follows a round of the double wheel from the spin through the result to Rebet, by hand and by
 * autoplay. A trial stakes, has the House give a result such as 4-7-2, and lets time pass in small
 * amounts, since much of what is checked depends on how long ago the rings stopped. The first ring
 * decides line bets, the second split bets, and the third multiplies the win. Old bets stay on the
 * table after a result and must be renewed with Rebet before the board takes chips again.
 */
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelDouble;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelDouble.DCAllBets.BetType;

namespace Salon.Client.Tests.Games.WheelDouble;

public class DoubleRoundTests
{
    const string Room = "DoubleChance";

    /// <summary>
    /// The panel covers the chart, so a hidden panel means that the chart is on show.
    /// </summary>
    static bool ShowsChart => ((DCGameManager)Table).panel.isHidden;

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Every_ring_stops_on_its_digit(int frames) => EveryRingStopsOnItsDigit(Room, SPLIT, frames);

    [Fact]
    public void The_wheel_comes_for_a_spin_and_Rebet_with_the_chart_four_seconds_after_it()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.PlaceOn(LINE, 10, 4);

        evening.TurnRingsTo("4-7-2");

        // First digit 4, second digit 7 and the number 47 they form light up together.
        Assert.Equal(["47", "4", "7"], Table.Numbers.Cells.Where(cell => cell.IsLit).Select(cell => cell.Number.Text));
        evening.Seconds(1);
        // A line pays nine times its stake and a third ring of 2 triples it: 10 × 9 × 3 = 270, on
        // top of the 990 left after staking.
        Assert.Equal(("47 3X YOU WON 270", 1260), (evening.Drawn.Sign, evening.Drawn.Balance));
        evening.Seconds(2.8);
        evening.PlaceOn(LINE, 10, 1);
        // 3.8 seconds have passed since the rings stopped, so the wheel is still there and Rebet
        // isn't. The next 0.4 takes the time past four seconds.
        Assert.Equal(("Please Click on Rebet button", false, false), (Alert, ShowsChart, TestHost.Sees("Rebet")));
        evening.Seconds(0.4);
        Assert.True(ShowsChart);
        evening.Press(Key.Delete);
        // Delete acts as Rebet here: the old line bet is charged once more, 1260 - 10 = 1250, and
        // the lit cells go dark.
        Assert.Equal((1250, 10), (Table.ShownBalance, StakeOn(LINE, 4)));
        Assert.DoesNotContain(Table.Numbers.Cells, cell => cell.IsLit);
    }

    /// <summary>
    /// One second lies before Rebet is offered and five seconds after it. Neither taking back nor
    /// adding may touch the old bets in either case.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void A_click_on_an_old_bet_stakes_nothing_before_Rebet(double after)
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.PlaceOn(STRAIGHT, 100, 1, 2);
        evening.TurnRingsTo("9-9-0");
        evening.Seconds(after);

        evening.RightClick(STRAIGHT, 1);
        evening.PlaceOn(STRAIGHT, 100, 1);

        // The two lost chips of 100 still count as the total, and the balance stays at 1000 - 200.
        Assert.Equal(("Please Click on Rebet button", 200, 800), (Alert, Table.totalBet, Table.ShownBalance));
    }

    [Fact]
    public void Refused_bets_are_told_as_a_problem_and_cost_nothing()
    {
        using var evening = SpinRefused(Room, LINE, 4);

        var row = evening.FirstRow();
        // A refused spin has no number to show, so its row lacks that key altogether.
        Assert.Equal((false, "0"), (row.ContainsKey("NUMBER"), row["WON"]));
        evening.Press(Key.Escape);
        evening.Click("Rebet");
        evening.Click("Clear");
        // Rebet followed by Clear must come out even. A refund that was missing or paid twice
        // would leave something other than 1000.
        Assert.Equal(1000, Table.ShownBalance);
    }

    [Fact]
    public void A_top_up_during_a_spin_comes_with_the_result()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.PlaceOn(LINE, 10, 4);
        evening.House.NextResult("0-0-0");
        evening.Click("Spin");
        evening.Seconds(2);

        evening.House.TopUp(200);
        evening.Seconds(1);

        Assert.Equal((990, false), (Table.ShownBalance, TestHost.Sees("Refresh")));
        evening.Until(() => Table.Shown is not null, 15);
        Assert.Equal(1190, Table.ShownBalance);
    }

    [Fact]
    public void Rebet_brings_the_autoplay_switch_back_as_it_was_set()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(LINE, 10, 4);
        evening.TurnRingsTo("0-0-0");
        evening.Click("Toggle");
        // With bets on the table, switching autoplay on takes the switch out of sight. It has to
        // return still set to on.
        Assert.False(TestHost.Sees("Toggle"));

        evening.RebetWhenOffered();

        Assert.True(TestHost.Shown("Toggle").Get<Toggle>()!.On);
    }

    [Fact]
    public void On_an_empty_table_autoplay_can_be_switched_off_again()
    {
        using var evening = Evening.At(Room);
        evening.Click("Toggle");
        evening.Step();
        evening.Click("Toggle");
        Assert.False(TestHost.Shown("Toggle").Get<Toggle>()!.On);
        evening.PlaceOn(LINE, 10, 4);
        evening.Click("Toggle");
        Assert.False(TestHost.Sees("Toggle"));

        evening.RightClick(LINE, 4);

        // Taking back the last bet empties the table, and that brings the hidden switch back.
        Assert.True(TestHost.Sees("Toggle"));
    }

    [Fact]
    public void A_refused_Rebet_switches_autoplay_off()
    {
        using var evening = Evening.At(Room, balance: 150);
        evening.PlaceOn(LINE, 100, 4);
        evening.TurnRingsTo("0-0-0");
        evening.Click("Toggle");
        // Only 50 of the 150 is left, so the old bet of 100 can't be renewed. The table is cleared
        // and autoplay ends with it.
        evening.RebetWhenOffered();
        Assert.Equal(("Insufficient Balance", 0), (Alert, Table.totalBet));
        Assert.False(TestHost.Shown("Toggle").Get<Toggle>()!.On);

        evening.PlaceOn(LINE, 10, 4);
        evening.TurnRingsTo("0-0-0");

        // The affordable round that follows must not wake autoplay up again.
        Assert.False(Table.isAutoSpinOn);
    }

    [Fact]
    public void Autoplay_that_is_switched_on_during_a_spin_begins_with_its_result() =>
        AutoplaySwitchedOnDuringASpinBeginsWithItsResult(Room, SPLIT);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Stop_leaves_the_table_ready_to_bet(bool duringSpin) => StopEndsAutoplayAfterTheResult(Room, SPLIT, duringSpin);

    [Theory]
    [InlineData("9-9-0", "99 TRY AGAIN")]
    [InlineData("4-9-0", "49 RETURNED 90")]
    [InlineData("4-9-1", "49 2X YOU WON 180")]
    public void The_sign_tells_what_a_round_has_brought_and_what_to_press_once_it_can_be_pressed(string result, string told)
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(LINE, 10, 4, 5, 6, 7, 8, 0, 1, 2, 3);
        evening.PlaceOn(SPLIT, 10, 3);

        evening.TurnRingsTo(result);

        evening.Seconds(3.8);
        // At 3.8 seconds the sign has the result alone. The hint to press Rebet joins it at 4.8,
        // when the button can be seen.
        Assert.Equal(told, evening.Drawn.Sign);
        evening.Seconds(1);
        Assert.Equal(told + " PRESS REBET", evening.Drawn.Sign);
        Assert.True(TestHost.Sees("Rebet"));
    }

    [Fact]
    public void Autoplay_that_runs_out_of_chips_clears_the_table_and_brings_the_chart_back()
    {
        using var evening = Evening.At(Room, balance: 250);
        evening.PlaceOn(LINE, 100, 4);
        evening.Click("Toggle");
        // Two results are enough: 250 pays for two spins of 100, and the third is refused with 50
        // left.
        evening.House.NextResult("0-0-0");
        evening.House.NextResult("0-0-0");
        evening.Click("Spin");

        evening.Until(() => !Table.isAutoSpinOn, 40);
        evening.Step();

        Assert.Equal(("Insufficient Balance", 0, 50), (Alert, Table.totalBet, Table.ShownBalance));
        Assert.Equal((true, false, "8"), (ShowsChart, TestHost.Shown("Toggle").Get<Toggle>()!.On, evening.Text("AutospinValue")));
    }
}
