/*
 * Checks the SingleChanceTimer room, where the clock and not the player closes the betting, sends
 * the bets and turns the wheel. WithBet sits down at second 20 with 50 on 7, and the tests then
 * let the clock run to a second, a notice or a draw. Wins join the balance with the result,
 * without being taken. What matters most is that each stake is charged, given back or paid once,
 * also after refusals, repeated results or an absence.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelSingle;

public class TimedTests
{
    const string Room = "SingleChanceTimer";

    /// <summary>
    /// The bet is charged but not sent, since nothing here has to confirm it; the room sends it
    /// after the betting has closed.
    /// </summary>
    static Evening WithBet(double balance = 1000)
    {
        var evening = Evening.At(Room, balance, second: 20);
        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.PlaceOn(50, 7);
        return evening;
    }

    [Fact]
    public void Betting_closes_with_two_notices_and_the_bets_go_out_once()
    {
        using var evening = WithBet();
        evening.Click("Rules");
        evening.Until(() => !Table.BetAcceptFlag, 15);
        // An open window is shut by the close of betting. The bets have not gone out at this
        // moment; they follow later, as one request.
        Assert.Equal(("Betting Time is over Now!", false, 0), (Alert, TestHost.Sees("RulesWindow"), evening.Sent("MD").Count));
        evening.Seconds(1.7);
        Assert.Equal("Please wait!!", Alert);
        evening.Click("FullBlocker");
        Assert.Equal("No More Play Please", Alert);
        Assert.All((Action[])[Table.ClearAllBet, Table.DoubleBet, Table.Rebet], move =>
            Assert.Equal("No More Play Please", AlertAfter(move)));

        evening.PlayTo("7-0");

        Assert.Contains("MDOS", Assert.Single(evening.Sent("MD")));
        Assert.Equal((1400, true), (Table.ShownBalance, Table.winScreen!.Panel.IsUp));
    }

    [Fact]
    public void Bets_that_are_not_repeated_leave_at_the_next_close_without_a_refund()
    {
        using var evening = WithBet();
        evening.PlayTo("1-0");
        evening.Until(() => Alert == "Please click on Repeat button");
        evening.Seconds(0.2);
        Assert.Equal("PRESS REPEAT", Table.lastWin!.Says);

        evening.PlayTo("7-0");

        // The second request goes out without bets, as the old chips were not paid for again.
        // Their removal gives nothing back for the same reason, so 950 stays.
        Assert.DoesNotContain("MDOS", evening.Sent("MD")[1]);
        Assert.Equal(("", 950, "-----", 1), (Bets, Table.ShownBalance, evening.Text("HandIdLabel"), Table.history.Rows.Count));
        evening.Until(() => Alert == "Please Place The Bet");
    }

    /// <summary>
    /// The repeat costs 50. From 100 exactly 50 is left, which is enough; from 99 only 49 is, and a
    /// top-up of 1 closes the gap without a click on Refresh.
    /// </summary>
    [Theory]
    [InlineData(100, 0, "7:50")]
    [InlineData(99, 0, "")]
    [InlineData(99, 1, "7:50")]
    public void Repeat_is_offered_as_long_as_the_balance_covers_it(double balance, double topUp, string bets)
    {
        using var evening = WithBet(balance);
        evening.PlayTo("1-0");
        if (topUp > 0)
            evening.House.TopUp(topUp);
        evening.UntilSecond(4);
        Assert.Equal((bets, bets != ""), (Bets, WheelPlay.CanPress("Rebet")));
    }

    [Fact]
    public void Refused_bets_are_given_back_once_and_the_rounds_go_on()
    {
        using var evening = WithBet();
        evening.House.RefuseNextBet();
        evening.Until(() => Alert.StartsWith("ERROR - Server response: "), 30);
        // Here a refusal returns the stake and clears the table, unlike in SingleChance, where the
        // chips stay. The next draw of 7 therefore pays nothing and the balance remains 1000.
        Assert.Equal((1000, false), (Table.ShownBalance, Table.baseWheel.IsTurning));

        evening.PlayTo("7-0");
        Assert.Equal(("", 1000), (Bets, Table.ShownBalance));
    }

    [Theory]
    [InlineData(Room, 34, "Please wait!!", "No More Play Please")]
    [InlineData(Room, 43, "", "Please Wait!")]
    [InlineData("DorarWheelTimer", 43, "", "Please Wait!")]
    public void Who_sits_down_while_betting_is_closed_is_asked_to_wait(string room, int second, string notice, string atClick)
    {
        using var evening = Evening.At(room, second: second, stay: 2);
        Assert.Equal(notice, Alert);
        // The table is covered by a different blocker before and after second 41, and each refuses
        // in its own words.
        Assert.Equal(atClick, AlertAfter(() => evening.Click(second > 41 ? "raycastBlocker" : "FullBlocker")));
    }

    [Fact]
    public void An_unreadable_result_of_a_round_without_bets_is_no_error_of_the_house()
    {
        using var evening = Evening.At(Room, second: 38);
        // The field 12 lies beyond the numbers 0 to 9. Sitting down at second 38 is too late to
        // bet, so no stake depends on this result.
        evening.House.Say("MR", Told("handid=0 comment=0 wheelresult=12 realchips=10000"));
        evening.Seconds(0.2);
        Assert.Equal(("Please Wait Network is not Responding", false), (Alert, Table.baseWheel.IsTurning));
    }

    [Fact]
    public void A_top_up_that_was_not_taken_is_in_the_result_s_balance_and_offered_no_more()
    {
        using var evening = WithBet();
        evening.House.TopUp(300);
        evening.PlayTo("1-0");
        // The offer was never accepted, yet the result's balance holds it: 950 + 300 = 1250. Had
        // the offer stayed, it could have been counted twice.
        Assert.Equal((1250, false), (Table.ShownBalance, TestHost.Sees("Refresh")));
    }

    [Fact]
    public void A_result_that_comes_twice_is_settled_once()
    {
        using var evening = WithBet();
        evening.House.Repeat("MR");
        evening.PlayTo("7-0");
        evening.UntilSecond(10);
        // Waiting until second 10 gives the repeated result time to do harm. There must still be
        // one tablet, one history row and one win: 950 + 450 = 1400.
        Assert.Equal(("7", 1, 1400), (Cells, Table.history.Rows.Count, Table.ShownBalance));
    }

    [Fact]
    public void Who_comes_back_finds_the_past_results_and_his_bet_still_running()
    {
        using var evening = WithBet();
        evening.PlayTo("3-2");
        // The lost bet is charged again here, which brings 950 down to 900; the win of 450 then
        // gives the 1350 below.
        evening.AwaitBetting();
        evening.House.NextResult("7-0");
        // Betting is closed by second 35, so the player leaves while his bet is already in play.
        evening.UntilSecond(35);
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        Assert.Equal(("3(3X)", false), (Cells, Table.IsAtRest));

        evening.Until(() => Table.Shown is not null, 15);
        Assert.Equal((1350, 50), (Table.ShownBalance, Table.history.Rows[0][3].Amount));
    }
}
