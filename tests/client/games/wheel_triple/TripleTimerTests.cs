/*
 * Checks the timed three-ring table, where the clock and not the player closes the betting and
 * sends the bets. Tests choose the second of the round at which the player sits down, then wait
 * for a state such as TakesBets or Shown instead of counting frames. The cases about refusals,
 * stalls and coming back run in the shared digit trials. The rest cover the closing of the bets,
 * old bets and their Rebet, top-ups, and what history and the last results show.
 */
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelTriple;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelTriple.TripleWheelBets.BetType;

namespace Salon.Client.Tests.Games.WheelTriple;

public class TripleTimerTests
{
    const string Room = "TripleWheelTimer";

    [Fact]
    public void Who_sits_down_at_any_second_has_his_bet_played() => WhoSitsDownAtAnySecondHasHisBetPlayed(Room, INNER, 94, 80);

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Every_ring_stops_on_its_digit(int frames) => EveryRingStopsOnItsDigit(Room, INNER, frames);

    [Fact]
    public void Refused_bets_return_before_the_result() => RefusedBetsReturnBeforeTheResult(Room, INNER, 70);

    [Fact]
    public void Who_comes_back_sees_his_bets_played_once() => WhoComesBackSeesHisBetsPlayedOnce(Room, INNER, 70, "0-0-7-0");

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chip_after_a_round_without_a_hand_is_seen_as_a_chip(bool wasRefused) =>
        AChipAfterARoundWithoutAHandIsSeenAsAChip(Room, INNER, 70, "0-0-7-0", wasRefused);

    [Fact]
    public void The_plate_and_the_alert_box_never_speak_at_once()
    {
        using var evening = Evening.At(Room, balance: 1000, second: 20);

        // The second pass matters: it covers the change from the alert box back to the plate,
        // which the first pass never makes. 3000 exceeds the balance and speaks on the plate,
        // while 500 exceeds the limit of 100 and speaks in the box.
        for (var tries = 0; tries < 2; tries++)
        {
            evening.PlaceOn(TRIPLE, 3000, 57);
            Assert.Equal(("Insufficient Balance To Place Bet", ""), (Table.WinScreen!.Message, Alert));
            Assert.Empty(Evening.BadTexts());
            evening.PlaceOn(TRIPLE, 500, 57);
            Assert.Equal(("", "Maximum play amount is 100 Board Bet position"), (Table.WinScreen.Message, Alert));
        }
    }

    [Fact]
    public void Betting_closes_ten_seconds_before_the_end_and_the_bets_go_out_once()
    {
        using var evening = Evening.At(Room, second: 70);
        evening.PlaceOn(COMBO, 10, 47);
        // The history window is left open on purpose, because the end of betting has to close it.
        evening.Click("History");
        evening.Until(() => !Table.TakesBets);
        // One more frame lets the table react to the closing before the alert and the clock are
        // read.
        evening.Step();
        Assert.Equal(("Betting Time is over, Please wait!", 10), (Alert, Table.TimerLabel!.SecondsLeft));
        // Both must be false: no window is open any more and the player cannot leave. The bets
        // have not gone out yet at this moment.
        Assert.False(Table.IsWindowOpened || TestHost.Shown("Leave").Get<Button>()!.Interactable);
        Assert.Empty(evening.SentBets());

        // The pick is called directly and not clicked, so the refusal has to come from the bet
        // itself and not just from a locked button.
        evening.Seconds(2);
        ((TripleWheelBets)Evening.DigitSpot(COMBO, "t5")).makeBetRandom(5);

        Assert.Equal(("No More Play Please", 10), (Alert, Table.totalBet));
        evening.Seconds(20);
        // The list holds exactly one entry, so the bets were neither lost at the closing nor sent
        // a second time.
        Assert.Equal(["3/47:10"], evening.SentBets());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Bets_that_a_stall_kept_back_return_before_the_result(int draws) =>
        BetsThatAStallKeptBackReturnBeforeTheResult(Room, INNER, 70, draws);

    [Fact]
    public void Who_sits_down_in_the_red_zone_is_told_that_he_is_late()
    {
        // The short stay keeps the evening close to the moment of sitting down, so the alert is
        // read while it still shows.
        using var evening = Evening.At(Room, second: 82, stay: 0.2);

        Assert.Equal("Betting Time is over, Please wait!", Alert);
    }

    [Fact]
    public void Old_bets_beyond_the_balance_are_never_offered()
    {
        // The lost 100 leaves 50, too little to repeat the bet.
        using var evening = Evening.At(Room, balance: 150, second: 70);
        evening.PlaceOn(COMBO, 100, 47);
        evening.TurnRingsTo("0-0-0-0");
        evening.Until(() => Table.TakesBets, 20);
        // Each frame is looked at on its own, since a button that flashed up for a single frame
        // would slip through one check at the end.
        for (var frame = 0; frame < 60; frame++)
        {
            evening.Step();
            Assert.False(TestHost.Sees("Rebet"));
        }
        evening.PlaceOn(COMBO, 10, 5);
        // Only the new chip counts: 50 − 10 = 40.
        Assert.Equal((10, 40), (Table.totalBet, Table.ShownBalance));
    }

    /// <summary>
    /// The first loss leaves 9,990. With Rebet a second stake of 10 goes out and 9,980 remains;
    /// without it the second round is sent empty and costs nothing.
    /// </summary>
    [Theory]
    [InlineData(true, "3/47:10", 9980)]
    [InlineData(false, "", 9990)]
    public void Old_bets_are_played_again_only_after_Rebet_and_charged_once(bool rebets, string sent, double balance)
    {
        using var evening = Evening.At(Room, second: 70);
        evening.PlaceOn(COMBO, 10, 47);
        evening.TurnRingsTo("0-0-0-0");
        evening.Until(() => TestHost.Sees("Rebet"));
        if (rebets)
            evening.Click("Rebet");
        evening.Seconds(1);
        Assert.Equal((!rebets, rebets ? "" : "Please click on Rebet button"), (TestHost.Sees("Rebet"), Alert));

        evening.TurnRingsTo("0-0-0-0");

        // The second sending is checked by its index, because a round without bets is sent as
        // well. Table and house must agree on the balance, which shows that the stake was charged
        // once.
        Assert.Equal((sent, balance, balance), (evening.SentBets()[1], Table.ShownBalance, evening.House.Balance));
        // A round without bets adds no row to the history.
        Assert.Equal(rebets ? 2 : 1, Table.history.Rows.Count);
    }

    /// <summary>
    /// The top-up comes at three different delays after the bet, and the outcome must be the same
    /// for each.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(13)]
    [InlineData(18)]
    public void A_top_up_that_is_not_taken_counts_once_from_the_result_on(double after)
    {
        using var evening = Evening.At(Room, second: 70);
        evening.PlaceOn(COMBO, 10, 47);
        evening.House.NextResult("0-0-0-0");
        evening.Seconds(after);

        evening.House.TopUp(500);
        evening.Until(() => Table.Shown is not null, 30);

        // 10,000 − 10 + 500 gives 10,490. The result has already brought the money in, so Refresh
        // must be gone, or it could be counted twice.
        Assert.Equal((10_490, false), (Table.ShownBalance, TestHost.Sees("Refresh")));
    }

    [Fact]
    public void A_stake_that_nobody_has_told_is_no_0_in_the_history()
    {
        using var evening = Evening.At(Room, second: 83);
        // The house's own result is dropped, so the table hears only the message below. It reports
        // a win although no bet was placed here, and the stake is therefore unknown.
        evening.House.Drop("MR");

        evening.House.Say("MR", Told(
            ("comment", "0"), ("wheel1result", 1), ("wheel2result", 2), ("wheel3result", 3), ("winamount", "90"), ("handid", "7"),
            ("realchips", "90")));
        evening.Until(() => Table.Shown is not null, 10);

        // An unknown stake shows as a dash, so that it cannot be mistaken for a stake of zero.
        Assert.Equal(["–", "90"], Table.history.Rows[0][^2..].Select(cell => cell.Text));
    }

    [Fact]
    public void The_same_hand_twice_leads_to_the_sign_in()
    {
        using var evening = Evening.At(Room, second: 70);
        evening.PlaceOn(COMBO, 10, 47);
        evening.House.Repeat("MR");

        evening.UntilScene("Loading", within: 17);
    }

    [Fact]
    public void The_last_five_past_results_stand_newest_first()
    {
        // The results are given oldest first. Six are told and five fit, so 1-1-1 drops out. Each
        // entry shows three, two and one digits with leading zeros kept, and 2X if the last part
        // is 1.
        using var evening = SitDownAfter(Room, 94, "1-1-1-0", "0-0-5-0", "0-4-7-1", "9-0-5-0", "2-2-2-0", "0-0-0-1");

        Assert.Equal(["000 00 0 2X", "222 22 2", "905 05 5", "047 47 7 2X", "005 05 5"], evening.LastResults());
    }
}
