using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public sealed class OnDemandTests : IDisposable
{
    readonly Sitting<ERGameLogic> sitting = new("ERoulette", balance: 1000);

    ERGameLogic Table => sitting.Table;

    public void Dispose()
    {
        sitting.Dispose();
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void A_round_from_chip_to_win()
    {
        Spin(win: true);
        Assert.Equal("<color=#11F02EFF> You Won  : 360</color>", sitting.Text("Win"));
        Assert.Equal("1350.00", sitting.Text("Balance"));
        Assert.Equal("     17\n", sitting.Text("Strip"));
        Assert.Equal(("\n17", "\n10", "\n360"), (sitting.Text("BallColumn"), sitting.Text("PlayColumn"), sitting.Text("WonColumn")));
        Assert.True(sitting.Shows("Rebet"));
        Assert.False(sitting.Shows("Spin"));
    }

    [Fact]
    public void A_rebet_beyond_the_balance_switches_autoplay_off()
    {
        Table.AddChip1k();
        sitting.Bet(OTHER, 1);
        sitting.House.NextResult("ERoulette", "0");
        sitting.Press(Key.Enter);
        Settled();
        Table.m_Toggle!.On = true;
        Table.Rebet();
        Assert.Equal(("Insufficient Balance", false), (sitting.Alert, Table.m_Toggle.On));
    }

    [Fact]
    public void Only_the_last_fifteen_results_stay_in_the_strip()
    {
        for (var round = 0; round < 16; round++)
        {
            Spin(win: round == 0);
            Table.Rebet();
        }
        Assert.Equal(string.Concat(Enumerable.Repeat("<color=#11F02EFF>   0</color>\n", 15)), sitting.Text("Strip"));
    }

    [Fact]
    public void The_bets_of_the_last_round_are_staked_again_or_make_way()
    {
        Spin(win: false);
        Table.Rebet();
        Assert.Equal("980.00", sitting.Text("Balance"));
        Table.ClearAllBet();
        Assert.Equal("990.00", sitting.Text("Balance"));

        Spin(win: false);
        sitting.Bet(OTHER, 1);
        Assert.Equal(("970.00", "10"), (sitting.Text("Balance"), sitting.Text("Total")));
    }

    [Fact]
    public void A_spin_with_the_old_bets_is_paid_once()
    {
        Spin(win: false);
        sitting.House.NextResult("ERoulette", "0");
        Table.sendBetsInfo();
        Table.sendBetsInfo();
        Assert.Equal("980.00", sitting.Text("Balance"));
        Settled();
        Assert.Equal("980.00", sitting.Text("Balance"));
    }

    [Fact]
    public void Bets_that_the_house_refuses_come_back()
    {
        sitting.House.RefuseNextBet("ann");
        Bet();
        sitting.Press(Key.Enter);
        sitting.Host.Frames(3);
        Assert.Equal("Internal server problem occured please try again", sitting.Alert);
        Assert.Equal(("1000.00", 0.0, false), (sitting.Text("Balance"), Table.totalBet, Table.BIsWheelRotating()));
        Spin(win: true);
        Assert.Equal("1350.00", sitting.Text("Balance"));
    }

    [Fact]
    public void A_top_up_waits_to_be_taken()
    {
        sitting.TopUp(500);
        sitting.TopUp(200);
        sitting.Host.Frames(3);
        Assert.True(sitting.Shows("Refresh"));
        Table.AddChip10();
        sitting.Bet(OTHER, 1);
        Assert.Equal("Accept Refresh Amount", sitting.Alert);
        Table.RefreshChips();
        Assert.Equal("1700.00", sitting.Text("Balance"));
        Assert.False(sitting.Shows("Refresh"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_top_up_in_a_round_is_in_the_balance_after_it(bool isRefused)
    {
        Bet();
        if (isRefused)
            sitting.House.RefuseNextBet("ann");
        sitting.House.DelayNextAnswer("ann", TimeSpan.FromSeconds(1), "MR");
        sitting.House.NextResult("ERoulette", "0");
        sitting.Press(Key.Enter);
        sitting.TopUp(100);
        sitting.Host.Seconds(2);
        sitting.TopUp(5);
        sitting.Host.Frames(3);
        sitting.Host.Until(() => !Table.BIsWheelRotating());
        Table.RefreshChips();
        Assert.Equal(isRefused ? "1105.00" : "1095.00", sitting.Text("Balance"));
        Assert.Equal(sitting.HouseBalance, Table.dBalance);
    }

    [Fact]
    public void Autoplay_spins_as_often_as_it_was_told()
    {
        Assert.Equal("10", sitting.Text("AutospinValue"));
        Bet();
        Table.m_Toggle!.On = true;
        Table.autoSpinPlus();
        sitting.Press(Key.Enter);
        Assert.Equal("9", sitting.Text("AutospinValue"));
        sitting.TopUp(50);
        sitting.Host.Until(() => !Table.m_Toggle.On, within: 200);
        Assert.Equal("10", sitting.Text("AutospinValue"));
        Assert.Equal("\n1\n\n2\n\n3\n\n4\n\n5\n\n6\n\n7\n\n8\n\n9\n\n10", sitting.Text("NoColumn"));
        Assert.Equal(sitting.HouseBalance, Table.dBalance);
    }

    [Fact]
    public void A_top_up_helps_the_player_who_ran_out_of_chips_in_autoplay()
    {
        Table.AddChip500();
        sitting.Bet(STRAIGHT, 17);
        sitting.Bet(STRAIGHT, 17);
        Table.m_Toggle!.On = true;
        sitting.House.NextResult("ERoulette", "0");
        sitting.Press(Key.Enter);
        Settled();
        sitting.TopUp(300);
        sitting.Host.Seconds(4);
        Assert.False(Table.m_Toggle.On);
        Assert.True(sitting.Shows("Refresh"));
        Table.RefreshChips();
        Assert.Equal("300.00", sitting.Text("Balance"));
    }

    [Fact]
    public void Windows_put_the_buttons_aside()
    {
        Bet();
        Table.ShowHistory();
        Table.ShowRules();
        Assert.Equal((false, true, false), (sitting.Shows("HistoryWindow"), sitting.Shows("RulesWindow"), sitting.Shows("Spin")));
        Table.HideRules();
        Assert.Equal((false, true), (sitting.Shows("RulesWindow"), sitting.Shows("Spin")));
    }

    [Fact]
    public void A_lost_link_leads_to_the_sign_in()
    {
        Bet();
        sitting.House.CutLink("ann");
        sitting.Host.Until(() => Scenes.Active.Name == "Loading", within: 1);
        Assert.False(sitting.Session.loginFlag);
    }

    [Fact]
    public void A_result_that_never_comes_leads_to_the_sign_in()
    {
        Bet();
        sitting.House.DropNextAnswer("ann", "MR");
        sitting.Press(Key.Enter);
        sitting.Host.Seconds(29);
        Assert.False(Table.IsAtRest);
        sitting.Host.UntilScene("Loading", within: 2);
    }

    [Fact]
    public void Results_without_a_hand_sign_nobody_out()
    {
        for (var round = 0; round < 2; round++)
        {
            Bet();
            sitting.House.DropNextAnswer("ann", "MR");
            Table.sendBetsInfo();
            sitting.Host.Frames(3);
            var result = new Net.NetObject();
            foreach (var (key, value) in new[] { ("wheelresult", "5"), ("winamount", "0"), ("handid", "0"), ("realchips", "900") })
                result.PutUtfString(key, value);
            sitting.Host.House.Say("MR", result);
            Settled();
        }
        Assert.Equal(("ERoulette", "\n-----\n\n-----"), (Evening.Scene, sitting.Text("HandColumn")));
    }

    [Fact]
    public void Double_pulses_and_the_centre_piece_turns_between_rounds()
    {
        Bet();
        sitting.Host.Seconds(0.3);
        Assert.True(Table.doubleButton.LocalScale.X > 1.1);
        Spin(win: false);
        var middle = Find.ByName("Object004")!;
        var before = middle.LocalRotation;
        sitting.Host.Seconds(1);
        Assert.NotNull(middle.Get<Solid>());
        Assert.NotEqual(before, middle.LocalRotation);
        Assert.True(Table.IsAtRest);
    }

    [Fact]
    public void A_repeated_answer_spins_once()
    {
        sitting.House.RepeatNextAnswer("ann", "MR");
        Spin(win: true);
        sitting.Host.Seconds(10);
        Assert.Equal(("1350.00", "\n1"), (sitting.Text("Balance"), sitting.Text("NoColumn")));
    }

    void Bet()
    {
        Table.AddChip10();
        sitting.Bet(STRAIGHT, 17);
    }

    void Spin(bool win)
    {
        if (Table.totalBet == 0)
            Bet();
        sitting.House.NextResult("ERoulette", win ? "17" : "0");
        Table.sendBetsInfo();
        Settled();
    }

    void Settled()
    {
        Assert.True(Table.BIsWheelRotating());
        sitting.Host.Until(() => !Table.BIsWheelRotating(), within: 10);
    }
}
