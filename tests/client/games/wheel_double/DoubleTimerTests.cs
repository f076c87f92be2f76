/*
 * Plays the double wheel that runs by the clock, where rounds go on whether or not anyone has bet.
 * Trials enter at a chosen second, then stall the client or delay, refuse or repeat what the House
 * sends, and check that bets are charged and played once. Betting closes at second 50, the bets go
 * out after that, and the result follows. Several trials only hand this room's name, bet type and
 * seconds to shared checks in DigitTrials.
 */
using Salon.Client.Digits;
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelDouble;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelDouble.DCAllBets.BetType;

namespace Salon.Client.Tests.Games.WheelDouble;

public class DoubleTimerTests
{
    const string Room = "DoubleChanceTimer";

    /// <summary>
    /// The second of the round as the table counts it. It starts again at 0 with a new round, so
    /// waiting for 0 means waiting for the next one.
    /// </summary>
    static int Second => ((DCTimerGameLogic)Table).tot;

    [Fact]
    public void Who_sits_down_at_any_second_has_his_bet_played() => WhoSitsDownAtAnySecondHasHisBetPlayed(Room, SPLIT, 69, 50);

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Every_ring_stops_on_its_digit(int frames) => EveryRingStopsOnItsDigit(Room, SPLIT, frames);

    [Fact]
    public void Refused_bets_return_before_the_result() => RefusedBetsReturnBeforeTheResult(Room, SPLIT, 45);

    [Fact]
    public void Who_comes_back_sees_his_bets_played_once() => WhoComesBackSeesHisBetsPlayedOnce(Room, SPLIT, 45, "0-7-0");

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chip_after_a_round_without_a_hand_is_seen_as_a_chip(bool wasRefused) =>
        AChipAfterARoundWithoutAHandIsSeenAsAChip(Room, SPLIT, 45, "0-7-0", wasRefused);

    [Fact]
    public void Betting_closes_at_50_and_the_bets_go_out_once_though_a_stall_jumps_over_54()
    {
        using var evening = Evening.At(Room, second: 47);
        evening.PlaceOn(LINE, 10, 4);
        evening.Until(() => Second == 50);
        evening.PlaceOn(LINE, 10, 4);
        // The second chip comes too late: the ring on the spot still reads 10, and nothing has
        // been sent yet at this moment.
        Assert.Equal(("No More Play Please", 10, 0), (Alert, evening.Drawn.Ring, evening.SentBets().Count));

        // Six seconds in one go carry the table from 50 past 54, so a step tied to exactly that
        // second would be missed.
        evening.Stall(6);
        evening.TurnRingsTo("4-0-1");

        Assert.Equal(["5/4:10"], evening.SentBets());
        Assert.Equal(("180", 10_170), (Table.WinScreen!.Message, Table.ShownBalance));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Bets_that_a_stall_kept_back_return_before_the_result(int draws) =>
        BetsThatAStallKeptBackReturnBeforeTheResult(Room, SPLIT, 45, draws);

    [Theory]
    [InlineData(6)]
    [InlineData(12)]
    public void A_late_wheel_is_what_the_sign_waits_for_and_stays_for_four_seconds(double late)
    {
        using var evening = Evening.At(Room, second: 45);
        evening.PlaceOn(LINE, 10, 4);
        // Holding back the result makes the wheel run into the next round.
        evening.House.Delay("MR", late);
        evening.Until(() => Table.Turning is not null, 30);
        // Betting is open again while the rings still turn, which is the overlap this trial needs.
        evening.Until(() => Table.BetAcceptFlag, 5);
        evening.Seconds(1);
        Assert.Equal("WAIT FOR THE WHEEL", evening.Drawn.Sign);
        evening.Until(() => Table.Turning is null, 15);
        // The four seconds count from the late stop and not from the start of the round: no chart
        // at 3.8, chart at 4.3.
        evening.Seconds(3.8);
        Assert.False(((DCGameManager)Table).panel.isHidden);
        evening.Seconds(0.5);
        Assert.True(((DCGameManager)Table).panel.isHidden);
    }

    /// The plate is still visible when the round opens, especially after a slow frame.
    [Fact]
    public void A_win_delays_the_hint_of_the_new_round_but_never_swallows_it()
    {
        using var evening = Evening.At(Room, second: 47);
        // All ten digits are covered for 100, so any result pays one line of 90. That is less than
        // the stake and is told as returned.
        evening.PlaceOn(LINE, 10, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9);
        evening.House.NextResult("7-3-0");
        evening.Until(() => Table.Turning is not null, 20);
        // The slow frame pushes the stop of the wheel later, and the plate with the win reaches
        // further into the new round.
        evening.Stall(1);
        evening.Until(() => Table.Turning is null, 20);
        evening.Seconds(1.2);
        Assert.Equal([90, 90], evening.Drawn.Wins);
        Assert.Contains("RETURNED", Drawn.Read(evening.Drawn.In<MessagePlate>()));

        // The hint may wait for the plate to go, but it has to appear within two seconds.
        evening.Until(() => Alert == "Please click on Rebet button", 2);
    }

    [Fact]
    public void Rebet_in_the_first_second_is_charged_once()
    {
        using var evening = Evening.At(Room, second: 47);
        evening.PlaceOn(LINE, 10, 4);
        evening.TurnRingsTo("0-0-0");

        evening.RebetWhenOffered();
        evening.Seconds(3);

        // One lost bet and one renewed bet make 10,000 - 20 = 9980. A second charge within the
        // three seconds would show as 9970.
        Assert.Equal((false, 9980, true), (TestHost.Sees("Rebet"), Table.ShownBalance, ((DCGameManager)Table).panel.isHidden));
    }

    [Fact]
    public void Old_bets_beyond_the_balance_are_cleared_and_block_nothing()
    {
        using var evening = Evening.At(Room, balance: 150, second: 47);
        evening.PlaceOn(LINE, 100, 4);
        evening.TurnRingsTo("0-0-0");
        // At the start of the new round the old bet of 100 meets a balance of 50. It is dropped,
        // so there is no Rebet to press and the board is free for new chips.
        evening.Until(() => Second == 0);
        evening.Seconds(0.5);
        Assert.Equal(("Please Place The Bet", false), (Alert, TestHost.Sees("Rebet")));

        evening.PlaceOn(LINE, 10, 1);

        Assert.Equal((10, 40), (Table.totalBet, Table.ShownBalance));
    }

    /// <summary>
    /// Before closing, Refresh is offered and, left unpressed, is taken by the table itself, so
    /// second 59 shows 10,500. At 55 nothing is offered and the 500 comes with the result.
    /// </summary>
    [Theory]
    [InlineData(45, true, 10_500)]
    [InlineData(55, false, 10_000)]
    public void A_top_up_is_taken_by_itself_when_betting_closes_or_left_to_the_result(int second, bool isOffered, int before)
    {
        using var evening = Evening.At(Room, second: 40);
        evening.Until(() => Second == second, 20);
        evening.House.TopUp(500);
        evening.Seconds(0.5);
        Assert.Equal(isOffered, TestHost.Sees("Refresh"));

        evening.Until(() => Second == 59, 20);
        Assert.Equal(before, Table.ShownBalance);
        evening.TurnRingsTo("0-0-0");

        Assert.Equal((10_500, "-----", 0), (Table.ShownBalance, evening.Text("HandIdLabel"), Table.history.Rows.Count));
        // A seat without chips still sends one message, with an empty list, and gets neither a
        // hand number nor a row in the history.
        Assert.Equal([""], evening.SentBets());
    }

    [Fact]
    public void The_chart_has_the_last_five_past_results_oldest_first()
    {
        using var evening = SitDownAfter(Room, 69, "0-5-0", "2-3-1", "9-9-2", "4-0-2", "0-8-1", "6-1-0");

        // Five of the six results fit, without 0-5-0 and in reverse of the order given above. The
        // third ring reads N, 2X or 3X for 0, 1 or 2, and 0-8 keeps its zero as 08.
        Assert.Equal(["6 1 61 N", "0 8 08 2X", "4 0 40 3X", "9 9 99 3X", "2 3 23 2X"], evening.LastResults());
    }
}
