/*
 * Covers what sets the JoloTargetTimer room apart: bets can be confirmed before the clock closes
 * the table, and a win waits until Take is clicked. WithBet sits down early in the round and puts
 * 50 on 7; PlayTo or NextResult then fixes the draw. The waiting win is kept by the house and not
 * by the open table, so several tests leave, lose the link or play on before they take it. Until
 * then the shown balance stays without it.
 */
using Salon.Client.GameKit;
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.WheelSingle;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelSingle;

public class TargetTests
{
    const string Room = "JoloTargetTimer";

    /// <summary>
    /// Second 9 leaves time to bet and confirm before the table closes. The chip is charged but not
    /// yet confirmed, so 950 is shown and tests that need the bet sent early click Bet themselves.
    /// </summary>
    static Evening WithBet(double balance = 1000)
    {
        var evening = Evening.At(Room, balance, second: 9);
        evening.Frame = TimeSpan.FromSeconds(0.05);
        evening.PlaceOn(50, 7);
        return evening;
    }

    [Fact]
    public void Bet_sends_at_once_and_closes_the_table_for_this_round()
    {
        using var evening = WithBet();
        Assert.Equal((30, "50"), (evening.Drawn.Ring, TestHost.Text("tooltip")));
        evening.Click("Bet");
        Assert.Contains("MDOS", Assert.Single(evening.Sent("MD")));
        Assert.False(TestHost.Sees("Bet") || TestHost.Sees("Clear") || TestHost.Sees("Double"));
        Assert.Equal("Bets already placed", AlertAfter(() => evening.Click(WheelPlay.SpotAt(1))));
        Assert.Equal("Bets already placed", AlertAfter(() => evening.Click("AllOdd")));
        Assert.Equal("Bet are confirmed, cant cancel now !", AlertAfter(() => evening.Click(WheelPlay.SpotAt(7), MouseButton.Right)));
        Assert.Equal("BETS CONFIRMED", Table.lastWin!.Says);
        evening.UntilSecond(37);
        Assert.False(WheelPlay.CanPress("Leave") || WheelPlay.CanPress("History"));

        evening.PlayTo("1-0");

        // The clock has closed the betting in the meantime, and still no second request has gone
        // out for the bets already confirmed.
        Assert.Single(evening.Sent("MD"));
        evening.Until(() => Alert == "Please click on Prev button");
        Assert.Equal((950, true, true), (Table.ShownBalance, WheelPlay.CanPress("Leave"), WheelPlay.CanPress("Rebet")));
    }

    [Fact]
    public void A_win_blocks_the_table_until_it_is_taken_and_only_then_joins_the_balance()
    {
        using var evening = WithBet();
        evening.PlayTo("7-2");
        evening.Until(() => Alert == "Please click on Take Win button");
        var table = (SingleChanceTimerLogic2)Table;
        // The bonus number is also the index of its picture, so bonus 2 must show bonusImgs[2].
        // The casts are needed to reach members of this room's own table and wheel.
        Assert.Same(((SingleChanceSpin2)table.baseWheel).bonusImgs[2], table.ballRollingAnimation.Node.Get<Picture>()!.Sprite);
        evening.Press(Key.Delete);
        evening.Press(Key.Digit3);
        // Neither key has moved anything: the balance is still 950 and the win of 50 x 9 x 3 =
        // 1350 stands apart.
        Assert.Equal((950, 1350, true), (Table.ShownBalance, Table.lastWin!.Won, Table.IsRebet));

        // The answer to Take comes twice. Counting both would add 2700; the right sum is 950 +
        // 1350 - 50 for the new bet = 2250. The house still says 2300 because that bet has not
        // been sent.
        evening.House.Repeat("TAKE");
        evening.Click("Take");
        evening.Click("Rebet");
        evening.Seconds(1);

        Assert.Equal((2250, 2300, 1), (Table.ShownBalance, evening.House.Balance, Table.history.Rows.Count));
    }

    [Fact]
    public void A_win_that_is_taken_after_another_draw_is_named_before_and_when_it_is_taken()
    {
        using var evening = WithBet();
        evening.PlayTo("7-2");
        evening.PlayTo("3-0");
        evening.Seconds(1);
        // The draw of 3 had no bet on it, so it is shown without a win although 1350 is still
        // waiting from the 7.
        Assert.Equal(("3", null), (evening.Drawn.Result, evening.Drawn.Win));
        evening.Seconds(5);
        Assert.Equal("TAKE YOUR 1350", evening.Drawn.Sign);

        evening.Click("Take");
        evening.Seconds(1.5);

        // The sign names 7, the number that won, and not 3, the latest draw. The draw after that
        // must show no trace of the win.
        Assert.Equal("7 YOU WON 1350", evening.Drawn.Sign);
        evening.PlayTo("4-0");
        evening.Seconds(1);
        Assert.Equal(("4", null), (evening.Drawn.Result, evening.Drawn.Win));
    }

    [Fact]
    public void While_the_wheel_turns_nobody_asks_for_a_win_that_cannot_be_taken()
    {
        using var evening = WithBet();
        evening.PlayTo("7-2");
        evening.House.NextResult("3-0");
        // The old win is still open when the next wheel turns. Take is then dim and refuses, so
        // the sign must not ask for it until the wheel has stopped.
        evening.Until(() => Table.Turning is not null, 60);
        evening.Seconds(1);
        Assert.Equal(("NO MORE BETS", true), (evening.Drawn.Sign, ButtonFace.Of(TestHost.Shown("Take")).IsDimmed()));
        Assert.Equal("Please Wait!", AlertAfter(() => evening.Click("RaycastBlocker")));
        Assert.Equal("Please Wait!", AlertAfter(() => evening.Click("Take")));
        evening.Until(() => Table.Turning is null, 10);
        evening.Seconds(5);
        Assert.Equal("TAKE YOUR 1350", evening.Drawn.Sign);
    }

    /// <summary>
    /// The bet uses up the whole balance of 50. With a win of 450 waiting the old chips stay on
    /// view, since it will cover them; after a loss they are removed. In neither case can Prev be
    /// pressed yet.
    /// </summary>
    [Theory]
    [InlineData("7-0", 450)]
    [InlineData("1-0", 0)]
    public void Prev_is_offered_if_the_win_covers_the_old_bets_once_it_is_taken(string result, double left)
    {
        using var evening = WithBet(balance: 50);
        evening.PlayTo(result);
        evening.Until(() => Table.BetAcceptFlag, 10);
        evening.Seconds(1);
        Assert.Equal((false, left > 0 ? "7:50" : ""), (WheelPlay.CanPress("Rebet"), Bets));
        if (left == 0)
            return;
        // The delay keeps the answer out long enough to try a repeat and a new chip, which must
        // both wait. Once it is in, 450 - 50 leaves 400.
        evening.House.Delay("TAKE", 2);
        evening.Click("Take");
        evening.Press(Key.Delete);
        evening.Click(WheelPlay.SpotAt(1));
        Assert.Equal(("Please Wait!", false, "7:50"), (Alert, WheelPlay.CanPress("Rebet"), Bets));
        evening.Seconds(2.1);
        evening.Click("Rebet");
        Assert.Equal((left - 50, "7:50"), (Table.ShownBalance, Bets));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_late_answer_to_take_win_leaves_new_bets_charged(bool confirms)
    {
        using var evening = WithBet();
        evening.PlayTo("7-0");
        evening.Until(() => Table.TakesBets);
        evening.House.Delay("TAKE", 3);
        evening.Click("Take");
        // Unlike with an empty balance, the 950 in hand covers the repeat, so it goes through
        // while the answer is still out. The answer must not wipe out that charge: 950 + 450 - 50
        // = 1350, whether the new bet is sent or not.
        evening.Click("Rebet");
        if (confirms)
            evening.Click("Bet");
        evening.Seconds(4);
        Assert.Equal(1350, Table.ShownBalance);
    }

    [Fact]
    public void A_win_outlives_the_link_and_further_rounds_and_is_taken_once()
    {
        using var evening = WithBet();
        evening.House.NextResult("7-1");
        // The bet has to be confirmed before the link is cut, so that the house holds it and can
        // play it without the player.
        evening.Click("Bet");
        evening.House.CutLink();
        evening.UntilScene("Loading", within: 30);
        evening.Seconds(40);
        evening.ComeTo(Room);
        evening.PlayTo("2-0");
        // The win is offered but not yet counted, and the history gets its row only when the win
        // is taken.
        Assert.Equal((950, true, 0), (Table.ShownBalance, TestHost.Sees("Take"), Table.history.Rows.Count));

        evening.Click("Take");
        evening.Seconds(1);

        Assert.Equal((1850, "1", 900), (evening.Drawn.Balance, evening.Text("HandIdLabel"), evening.Drawn.Win));
        Assert.Equal(["1", "1", "", "50", "900"], Table.history.Rows[0].Select(cell => cell.Text));
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        // Sitting down once more brings no second offer, and the balance is still 950 + 900 =
        // 1850.
        Assert.Equal((false, 1850), (TestHost.Sees("Take"), evening.House.Balance));
    }

    [Fact]
    public void Who_comes_back_to_his_confirmed_bets_can_lay_no_more_until_the_next_round()
    {
        using var evening = WithBet();
        evening.Click("Bet");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        evening.PlaceOn(5, 1);
        // The confirmed bet is charged but not shown after the return, so an empty table does not
        // mean that bets are open.
        Assert.Equal(("Bets already placed", "", 950), (Alert, Bets, Table.ShownBalance));

        evening.PlayTo("1-0");
        evening.AwaitBetting();
        evening.PlaceOn(5, 1);
        Assert.Equal("1:5", Bets);
    }

    [Fact]
    public void Who_comes_back_to_his_bets_and_hears_no_result_finds_the_win_after_signing_in_again()
    {
        using var evening = WithBet();
        evening.House.NextResult("7-0");
        evening.Click("Bet");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        // The result is dropped only after the player has sat down again, so the table waits for a
        // draw that it never hears of and ends at the sign-in.
        evening.House.Drop("MR");
        evening.UntilScene("Loading", within: 70);
        evening.ComeTo(Room);
        Assert.True(TestHost.Sees("Take"));
    }

    [Fact]
    public void A_top_up_during_the_turn_counts_at_once_and_stays()
    {
        using var evening = WithBet();
        evening.House.NextResult("1-0");
        evening.Until(() => Table.Turning is not null, 40);
        evening.House.TopUp(200);
        evening.Seconds(0.5);
        // The 200 is added while the wheel still turns, without a click on Refresh. AwaitBetting
        // then has the old bet charged again: 1150 - 50 = 1100.
        Assert.Equal(("Refresh chips accepted", 1150), (Alert, Table.ShownBalance));
        evening.AwaitBetting();
        Assert.Equal(1100, Table.ShownBalance);
    }
}
