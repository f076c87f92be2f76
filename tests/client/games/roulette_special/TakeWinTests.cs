/*
 * Plays the roulette room where a win is credited only after the player takes it. Most tests start
 * from Win, which leaves a balance of 990 and an untaken 360, and then disturb what follows:
 * another draw, a lost answer, a cut link, a top-up or a player who leaves and returns. Taking the
 * win must bring the balance to 1350 exactly once. The later tests confirm bets early with BetOk
 * and check that they are sent once and settled by their own round.
 */
using Salon.Client.Tests.Games.Roulette;
using Salon.Client.RouletteSpecial;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteSpecial;

public sealed class TakeWinTests : IDisposable
{
    const string Room = "JoloRouletteTimer";

    /// <summary>
    /// The test framework builds a new instance for each case, so every case gets a fresh evening,
    /// and Dispose ends it.
    /// </summary>
    readonly Evening evening = Evening.At(Room, balance: 1000);

    static SpAmGameLogicTimer2 Table => Find.ByType<SpAmGameLogicTimer2>()!;

    public void Dispose() => evening.Dispose();

    /// <summary>
    /// While the win waits, chips on the cloth are refused and Rebet is hidden. The house then
    /// answers TAKE twice and OnWinTaken runs once more by hand, yet 360 is added once. The client
    /// shows 1340 against the house's 1350 because the rebet of 10 hasn't been sent yet.
    /// </summary>
    [Fact]
    public void A_win_bars_the_table_until_it_is_taken_and_is_taken_once()
    {
        Win();
        evening.Seconds(3);
        Assert.Equal(("Please click on Take Win button", 990, false), (Evening.AlertText, Table.ShownBalance, TestHost.Sees("Rebet")));
        evening.Seconds(1);
        Assert.Equal("00 YOU WON 360 TAKE YOUR WIN", evening.Drawn.Sign);
        Evening.Spot(OTHER, 1).Node.Get<SpAmAllBetsTimer2>()!.OnClick();
        Assert.Equal(990, Table.ShownBalance);
        evening.House.Repeat("TAKE");
        evening.TakeWin();
        Table.OnWinTaken();
        evening.Click("Rebet");
        evening.Seconds(1);
        Assert.Equal((1340, 1350, 1), (Table.ShownBalance, evening.House.Balance, Table.history.Rows.Count));
    }

    /// <summary>
    /// The later draw of 5 has the sign to itself at first, and the reminder follows. It names the
    /// 360 only for a player who stayed; one who came back reads TAKE YOUR WIN until the take tells
    /// the amount.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_win_that_is_taken_after_another_draw_is_named(bool hasLeft)
    {
        Win();
        if (hasLeft)
            evening.ComeBack();
        evening.PlayTo(5);
        evening.Seconds(1);
        Assert.Equal("5", evening.Drawn.Sign);
        evening.Seconds(5);
        Assert.EndsWith(hasLeft ? "TAKE YOUR WIN" : "TAKE YOUR 360", evening.Drawn.Sign);
        evening.TakeWin();
        evening.Seconds(1.5);
        Assert.Equal(("00 YOU WON 360", 1350), (evening.Drawn.Sign, evening.Drawn.Balance));
        evening.PlayTo(8);
        evening.Seconds(1);
        Assert.Equal("8", evening.Drawn.Sign);
    }

    [Fact]
    public void While_the_wheel_turns_nobody_is_told_to_take_a_win()
    {
        Win();
        evening.StartSpin(5);
        evening.Click("RaycastBlocker");
        Assert.Equal("Please wait", Evening.AlertText);
    }

    /// <summary>
    /// Betting closes within two seconds of count 39, so the win message has to outlast the change
    /// of sign that closing would otherwise bring.
    /// </summary>
    [Fact]
    public void A_win_that_is_taken_just_before_betting_closes_stays_readable()
    {
        Win();
        evening.Until(() => Table.tot == 39, 60);
        evening.TakeWin();
        evening.Until(() => !Table.TakesBets, 2);
        evening.Seconds(1.5);
        Assert.Equal("00 YOU WON 360", evening.Drawn.Sign);
    }

    /// <summary>
    /// The stall makes the wheel run on into the new round, where tot is 0 again. The prompt to
    /// take the win must wait until the wheel has stopped, or it would give the result away.
    /// </summary>
    [Fact]
    public void A_late_wheel_is_not_talked_over()
    {
        evening.Place(10, STRAIGHT, 37);
        evening.StartSpin(37);
        evening.Stall(5);
        evening.Until(() => Table.tot == 0, 5);
        evening.Frames(3);
        Assert.Equal(("", true), (Evening.AlertText, Table.isWheelRotating));
        evening.Until(() => Evening.AlertText != "", 8);
        Assert.Equal("Please click on Take Win button", Evening.AlertText);
    }

    [Fact]
    public void A_win_outlives_the_link_and_then_gets_its_row()
    {
        Win();
        evening.House.CutLink();
        evening.UntilScene("Loading");
        evening.ComeTo(Room);
        evening.TakeWin();
        Assert.Equal(["1. 00: 10, 360"], Table.Lines());
        Assert.Equal(1350, Table.ShownBalance);
    }

    /// <summary>
    /// After the unanswered first press the button is hidden and the table isn't at rest. Five
    /// seconds later it can be pressed again, and the win is paid once.
    /// </summary>
    [Fact]
    public void Without_an_answer_the_button_comes_back()
    {
        Win();
        evening.House.Drop("TAKE");
        evening.TakeWin();
        Assert.False(TestHost.Sees("TakeWin") || Table.IsAtRest);
        evening.Seconds(5);
        evening.TakeWin();
        Assert.Equal((1350, true), (Table.ShownBalance, Table.IsAtRest));
    }

    [Fact]
    public void A_house_that_stays_silent_leads_to_the_sign_in()
    {
        Win();
        evening.House.Drop("TAKE");
        evening.TakeWin();
        evening.UntilScene("Loading", within: 30);
    }

    /// <summary>
    /// The four moments fall within betting, after the bets went out, just after the draw and three
    /// seconds into the next round. Each must end at 1000 − 10 + 360 + 100 = 1450, and the extra
    /// RefreshChips must not add the 100 again.
    /// </summary>
    [Theory]
    [InlineData(20)]
    [InlineData(45)]
    [InlineData(50.5)]
    [InlineData(62)]
    public void A_top_up_is_in_the_balance_once(double second)
    {
        evening.Place(10, STRAIGHT, 37);
        evening.House.NextResult(37);
        evening.Seconds(second - evening.House.Seconds);
        evening.House.TopUp(100);
        evening.Until(() => TestHost.Sees("TakeWin"), 60);
        evening.TakeWin();
        Table.RefreshChips();
        Assert.Equal(1450, Table.ShownBalance);
    }

    /// <summary>
    /// The top-up shows at once on what is left after the stake: 1000 − 10 + 100 = 1090, or 1100
    /// without a bet.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_top_up_after_betting_has_closed_counts_at_once(bool hasBet)
    {
        if (hasBet)
            evening.Place(10, STRAIGHT, 37);
        evening.Seconds(45 - evening.House.Seconds);
        evening.House.TopUp(100);
        evening.Seconds(1);
        Assert.Equal(("Refresh chips accepted", hasBet ? 1090 : 1100), (Evening.AlertText, evening.Drawn.Balance));
    }

    /// <summary>
    /// Confirming locks the bets against adding and removing, and the lock holds after leaving and
    /// sitting down again. One message in the whole evening shows that the normal sending time
    /// doesn't send them a second time.
    /// </summary>
    [Fact]
    public void Confirmed_bets_go_out_at_once_and_stand_also_for_who_comes_back()
    {
        evening.Place(10, STRAIGHT, 37);
        evening.Seconds(0.3);
        evening.Click("BetOk");
        Assert.Equal(1, BetsSent);
        evening.Bet(STRAIGHT, "5");
        Assert.Equal("Bet are confirmed, cant change now !", Evening.AlertText);
        evening.Click(Evening.Spot(STRAIGHT, 37).Node, MouseButton.Right);
        Assert.Equal("Bet are confirmed, cant cancel now !", Evening.AlertText);

        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        evening.Place(10, STRAIGHT, 5);
        Assert.Equal(("Bet are confirmed, cant change now !", 990), (Evening.AlertText, Table.ShownBalance));
        evening.PlayTo(37);
        evening.TakeWin();
        Assert.Equal((1, 1350), (BetsSent, Table.ShownBalance));
        Assert.Equal(["1. 00: 10, 360"], Table.Lines());
    }

    /// <summary>
    /// Second 49.5 is half a second before the draw, so the table has hardly loaded when the result
    /// arrives.
    /// </summary>
    [Fact]
    public void Who_comes_back_in_the_last_second_hears_his_result()
    {
        evening.Place(10, STRAIGHT, 37);
        evening.Seconds(0.3);
        evening.Click("BetOk");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.Seconds(49.5 - evening.House.Seconds);
        evening.SitDown(Room);
        evening.PlayTo(37);
        evening.TakeWin();
        Assert.Equal(1350, Table.ShownBalance);
    }

    /// <summary>
    /// Returns in steps of a tenth of a second, from two seconds before the draw to one second
    /// after it, to catch a result that is lost or paid twice while the table loads. Each of the 31
    /// rounds adds 360 − 10 = 350.
    /// </summary>
    [Fact]
    public void Who_comes_back_around_the_draw_takes_his_win_once()
    {
        evening.Frame = TimeSpan.FromSeconds(0.05);
        for (var tenths = -20; tenths <= 10; tenths++)
        {
            var due = evening.House.Balance + 350;
            evening.UntilBetting();
            evening.Place(10, STRAIGHT, 37);
            evening.House.NextResult(37);
            evening.Seconds(0.3);
            evening.Click("BetOk");
            evening.Click("Leave");
            evening.UntilScene("MainMenu");
            evening.Until(() => evening.House.Seconds % 59 >= 50 + tenths / 10.0, 59);
            evening.SitDown(Room);
            evening.Until(() => TestHost.Sees("TakeWin"), 12, $"Take Win for who came {tenths} tenths after the draw");
            evening.TakeWin();
            evening.Until(() => Table.TakesBets, 12);
            // The step is part of both tuples only so that a failure names the moment at which it
            // happened.
            Assert.Equal((tenths, due, due, true), (tenths, evening.House.Balance, Table.ShownBalance, Table.IsAtRest));
            Assert.Equal((tenths, "1. 00: 10, 360"), (tenths, Assert.Single(Table.Lines())));
        }
    }

    /// <summary>
    /// A delay of 20 seconds moves the old result to about second 70, after the new bets were
    /// confirmed at about 62. They must stay unsettled at 990 until their own draw.
    /// </summary>
    [Fact]
    public void Confirmed_bets_are_not_settled_by_the_late_result_of_the_round_before()
    {
        evening.House.Delay("MR", 20);
        evening.Seconds(62);
        evening.Place(10, STRAIGHT, 37);
        evening.Seconds(0.3);
        evening.Click("BetOk");
        evening.Seconds(25);
        Assert.Equal((990, false), (Table.ShownBalance, TestHost.Sees("Rebet")));
        evening.PlayTo(37);
        evening.TakeWin();
        Assert.Equal(1350, Table.ShownBalance);
    }

    /// <summary>
    /// Counts over the whole evening, including what was sent before the player left and came back.
    /// </summary>
    int BetsSent => evening.House.Heard.Count(line => line.Contains("MDOS"));

    void Win()
    {
        evening.Place(10, STRAIGHT, 37);
        evening.PlayTo(37);
    }
}
