/*
 * Plays the on-demand roulette through ERGameLogic and reads the results from the labels, from the
 * simple round to refused bets, top-ups, autoplay and a lost connection. Each test gets its own
 * evening with a balance of 1000, and the house is told beforehand which result, refusal, delay or
 * loss comes next. Spin is the usual path: it bets if nothing is staked, fixes the result, sends
 * the bets and waits in Settled until the wheel stops. Dispose ends the evening and fails the test
 * if an error was logged.
 */
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public sealed class OnDemandTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no chips are carried over from one test to
    /// the next.
    /// </summary>
    readonly Evening evening = Evening.At("ERoulette", balance: 1000);

    static ERGameLogic Table => Find.ByType<ERGameLogic>()!;

    public void Dispose()
    {
        // The evening ends before the log is read, so errors logged while it closes count as well.
        evening.Dispose();
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void A_round_from_chip_to_win()
    {
        Spin(win: true);
        // The 360 is the whole payment for 10 on 17, stake included: 1000 - 10 + 360 = 1350.
        Assert.Equal("<color=#11F02EFF> You Won  : 360</color>", Evening.LabelText("Win"));
        Assert.Equal("1350.00", Evening.LabelText("Balance"));
        Assert.Equal("     17\n", Evening.LabelText("Strip"));
        Assert.Equal(
            ("\n17", "\n10", "\n360"),
            (Evening.LabelText("BallColumn"), Evening.LabelText("PlayColumn"), Evening.LabelText("WonColumn")));
        Assert.True(TestHost.Sees("Rebet"));
        Assert.False(TestHost.Sees("Spin"));
    }

    [Fact]
    public void A_rebet_beyond_the_balance_switches_autoplay_off()
    {
        // The chip takes the whole balance of 1000, and after the 0 there is too little left to
        // stake 1000 again.
        Table.AddChip1k();
        Evening.PressSpot(OTHER, 1);
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        Settled();
        Table.m_Toggle!.On = true;
        Table.Rebet();
        Assert.Equal(("Insufficient Balance", false), (Evening.AlertText, Table.m_Toggle.On));
    }

    [Fact]
    public void Only_the_last_fifteen_results_stay_in_the_strip()
    {
        // Sixteen results are drawn, 17 first and then fifteen times 0. The 17 has to drop out at
        // the front.
        for (var round = 0; round < 16; round++)
        {
            Spin(win: round == 0);
            Table.Rebet();
        }
        Assert.Equal(string.Concat(Enumerable.Repeat("<color=#11F02EFF>   0</color>\n", 15)), Evening.LabelText("Strip"));
    }

    [Fact]
    public void The_bets_of_the_last_round_are_staked_again_or_make_way()
    {
        Spin(win: false);
        // The lost round leaves 990. Rebet takes 10 again and clearing gives them back, without a
        // round being played.
        Table.Rebet();
        Assert.Equal("980.00", Evening.LabelText("Balance"));
        Table.ClearAllBet();
        Assert.Equal("990.00", Evening.LabelText("Balance"));

        Spin(win: false);
        // After the second loss the balance is 980. A fresh chip replaces the old bets, so the
        // total is 10 and not 20.
        Evening.PressSpot(OTHER, 1);
        Assert.Equal(("970.00", "10"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
    }

    [Fact]
    public void A_spin_with_the_old_bets_is_paid_once()
    {
        Spin(win: false);
        evening.House.All.NextResult("ERoulette", "0");
        // The old bets are sent again without Rebet, which takes the balance from 990 to 980. The
        // second call falls into the running round and must change nothing.
        Table.sendBetsInfo();
        Table.sendBetsInfo();
        Assert.Equal("980.00", Evening.LabelText("Balance"));
        Settled();
        Assert.Equal("980.00", Evening.LabelText("Balance"));
    }

    [Fact]
    public void Bets_that_the_house_refuses_come_back()
    {
        evening.House.All.RefuseNextBet("ann");
        Bet();
        evening.Press(Key.Enter);
        evening.Frames(3);
        Assert.Equal("Internal server problem occured please try again", Evening.AlertText);
        Assert.Equal(("1000.00", 0.0, false), (Evening.LabelText("Balance"), Table.totalBet, Table.BIsWheelRotating()));
        // The refusal has emptied the cloth, so Spin bets anew. Ending at 1350 proves that the
        // refused 10 were returned in full.
        Spin(win: true);
        Assert.Equal("1350.00", Evening.LabelText("Balance"));
    }

    [Fact]
    public void A_top_up_waits_to_be_taken()
    {
        evening.House.TopUp(500);
        evening.House.TopUp(200);
        evening.Frames(3);
        Assert.True(TestHost.Sees("Refresh"));
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        // The press is turned down until the top-up is taken, so no chip leaves the balance: 1000
        // + 500 + 200 = 1700.
        Assert.Equal("Accept Refresh Amount", Evening.AlertText);
        Table.RefreshChips();
        Assert.Equal("1700.00", Evening.LabelText("Balance"));
        Assert.False(TestHost.Sees("Refresh"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_top_up_in_a_round_is_in_the_balance_after_it(bool isRefused)
    {
        Bet();
        if (isRefused)
            evening.House.All.RefuseNextBet("ann");
        // The delay holds the answer back for a second, so that the 100 arrive before it and the 5
        // after it.
        evening.House.All.DelayNextAnswer("ann", TimeSpan.FromSeconds(1), "MR");
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        evening.House.TopUp(100);
        evening.Seconds(2);
        evening.House.TopUp(5);
        evening.Frames(3);
        evening.Until(() => !Table.BIsWheelRotating());
        Table.RefreshChips();
        // Both top-ups count once: 1000 + 100 + 5 = 1105 if the bet was refused, and 10 less if it
        // was played and lost.
        Assert.Equal(isRefused ? "1105.00" : "1095.00", Evening.LabelText("Balance"));
        Assert.Equal(evening.House.Balance, Table.dBalance);
    }

    [Fact]
    public void Autoplay_spins_as_often_as_it_was_told()
    {
        Assert.Equal("10", Evening.LabelText("AutospinValue"));
        Bet();
        Table.m_Toggle!.On = true;
        // The count is already 10 and stays there: the first spin shows 9, and the history ends
        // with round 10.
        Table.autoSpinPlus();
        evening.Press(Key.Enter);
        Assert.Equal("9", Evening.LabelText("AutospinValue"));
        evening.House.TopUp(50);
        evening.Until(() => !Table.m_Toggle.On, within: 200);
        Assert.Equal("10", Evening.LabelText("AutospinValue"));
        Assert.Equal("\n1\n\n2\n\n3\n\n4\n\n5\n\n6\n\n7\n\n8\n\n9\n\n10", Evening.LabelText("NoColumn"));
        // Nobody takes the 50 by hand here; the balance must agree with the house once autoplay
        // has ended.
        Assert.Equal(evening.House.Balance, Table.dBalance);
    }

    [Fact]
    public void A_top_up_helps_the_player_who_ran_out_of_chips_in_autoplay()
    {
        Table.AddChip500();
        // Two presses stake the whole 1000 on 17. The 0 loses them, so autoplay cannot stake them
        // again and has to stop even though 300 are on offer.
        Evening.PressSpot(STRAIGHT, 17);
        Evening.PressSpot(STRAIGHT, 17);
        Table.m_Toggle!.On = true;
        evening.House.All.NextResult("ERoulette", "0");
        evening.Press(Key.Enter);
        Settled();
        evening.House.TopUp(300);
        evening.Seconds(4);
        Assert.False(Table.m_Toggle.On);
        Assert.True(TestHost.Sees("Refresh"));
        Table.RefreshChips();
        Assert.Equal("300.00", Evening.LabelText("Balance"));
    }

    [Fact]
    public void Windows_put_the_buttons_aside()
    {
        Bet();
        Table.ShowHistory();
        Table.ShowRules();
        Assert.Equal((false, true, false), (TestHost.Sees("HistoryWindow"), TestHost.Sees("RulesWindow"), TestHost.Sees("Spin")));
        Table.HideRules();
        Assert.Equal((false, true), (TestHost.Sees("RulesWindow"), TestHost.Sees("Spin")));
    }

    [Fact]
    public void A_lost_link_leads_to_the_sign_in()
    {
        Bet();
        evening.House.All.CutLink("ann");
        evening.Until(() => Scenes.Active.Name == "Loading", within: 1);
        Assert.False(evening.Session.loginFlag);
    }

    [Fact]
    public void A_result_that_never_comes_leads_to_the_sign_in()
    {
        Bet();
        evening.House.All.DropNextAnswer("ann", "MR");
        evening.Press(Key.Enter);
        // The table still waits after 29 seconds and must have given up by 31, which pins the time
        // limit from both sides.
        evening.Seconds(29);
        Assert.False(Table.IsAtRest);
        evening.UntilScene("Loading", within: 2);
    }

    [Fact]
    public void Results_without_a_hand_sign_nobody_out()
    {
        for (var round = 0; round < 2; round++)
        {
            Bet();
            // The real answer is dropped, and the test lets the house say one of its own with the
            // hand id 0.
            evening.House.All.DropNextAnswer("ann", "MR");
            Table.sendBetsInfo();
            evening.Frames(3);
            var result = new Net.NetObject();
            foreach (var (key, value) in new[] { ("wheelresult", "5"), ("winamount", "0"), ("handid", "0"), ("realchips", "900") })
                result.PutUtfString(key, value);
            evening.House.Say("MR", result);
            // The second result has the same hand id as the first. It must not be taken for a
            // repetition, or the wheel would not stop within the time Settled allows.
            Settled();
        }
        Assert.Equal(("ERoulette", "\n-----\n\n-----"), (Evening.Scene, Evening.LabelText("HandColumn")));
    }

    [Fact]
    public void Double_pulses_and_the_centre_piece_turns_between_rounds()
    {
        Bet();
        evening.Seconds(0.3);
        // The button is caught while it is enlarged, so this depends on the 0.3 seconds before it.
        Assert.True(Table.doubleButton.LocalScale.X > 1.1);
        Spin(win: false);
        var middle = Find.ByName("Object004")!;
        var before = middle.LocalRotation;
        evening.Seconds(1);
        Assert.NotNull(middle.Get<Solid>());
        Assert.NotEqual(before, middle.LocalRotation);
        Assert.True(Table.IsAtRest);
    }

    [Fact]
    public void A_repeated_answer_spins_once()
    {
        evening.House.All.RepeatNextAnswer("ann", "MR");
        Spin(win: true);
        // Ten more seconds give the second answer time to do harm. Paid twice, the balance would
        // be 1710, and the history would have a second row.
        evening.Seconds(10);
        Assert.Equal(("1350.00", "\n1"), (Evening.LabelText("Balance"), Evening.LabelText("NoColumn")));
    }

    void Bet()
    {
        // The chip has to be chosen first, as a spot pressed without one takes no bet.
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 17);
    }

    void Spin(bool win)
    {
        // Bets that a test has placed or staked again are kept; a second Bet would raise the stake
        // and spoil the sums.
        if (Table.totalBet == 0)
            Bet();
        // The result is fixed before the bets go out, because the house answers them with it.
        evening.House.All.NextResult("ERoulette", win ? "17" : "0");
        Table.sendBetsInfo();
        Settled();
    }

    void Settled()
    {
        // Without this check a spin that never started would pass, since the wait below would end
        // at once.
        Assert.True(Table.BIsWheelRotating());
        evening.Until(() => !Table.BIsWheelRotating(), within: 10);
    }
}
