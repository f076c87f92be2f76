using Salon.Client.Tests.Games.Wheel;
using Salon.Client.WheelRiches;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using Salon.Tests;
using static Salon.Tests.WheelRiches.RichesWheelHabits;

namespace Salon.Client.Tests.Games.WheelRiches;

public class RichesTests
{
    const string Room = "WheelOfRiches";

    /// With 10 on number 17, and 990 left.
    static Evening WithABet()
    {
        var evening = Evening.At(Room, balance: 1000);
        Lay(evening, 10, RichesBoard.Straight, 17);
        return evening;
    }

    static int FreeSpinsAsked(Evening evening) => evening.House.Heard.Count(line => line.Contains("freespin"));

    static string[] Column(Evening evening, string label) => evening.Text(label)[1..].Split("\n\n");

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_wheel_stops_on_every_number_and_settles_once(int framesASecond)
    {
        using var evening = WithABet();
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesASecond);
        for (var number = 0; number < RichesBoard.Numbers; number++)
        {
            evening.AwaitBetting();
            PlayOut(evening, $"{number}");
            Assert.Equal(number, Table.baseWheel.NumberAtPointer);
            Assert.Equal(number + 1, Table.history.Rows.Count);
            Assert.Equal(evening.House.Balance, Table.ShownBalance);
        }
        Assert.Equal(Math.Round(Table.baseWheel.Angle * 39 / 360), Find.ByType<WheelofRichesCursorDetection>()!.Ticks);
        Assert.Equal(15, evening.Text("previousResultsLabel").Count(letter => letter == '\n'));
        Assert.StartsWith("<color=#FFFF00>35</color>\n<color=#00FFFF>34</color>\n", evening.Text("previousResultsLabel"));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_bonus_is_paid_only_when_its_reel_has_stopped_on_it(int framesASecond)
    {
        using var evening = WithABet();
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesASecond);
        foreach (var (times, before) in ((int, int)[])[(20, 990), (3, 1180)])
        {
            evening.AwaitBetting();
            Reach(evening, $"37-{times}", "btnBonus");
            Assert.Equal(37, Table.baseWheel.NumberAtPointer);
            evening.Click("btnBonus");
            evening.Until(() => !Table.BonusLogic.spinning);
            Assert.Equal(-1895, Table.BonusLogic.reel.LocalPosition.Y, 0.01);
            Assert.Equal($"{times}", TestHost.Shown("Slot 19").GetInChildren<Picture>()!.Sprite!.Name);
            Assert.Equal(before, Table.ShownBalance);
            evening.Seconds(2.4);
            Assert.Equal(before + 10 * times, Table.ShownBalance);
        }
        Assert.Equal(["Bonus: x20", "Bonus: x3"], Column(evening, "LblWinningHand"));
    }

    [Theory]
    [InlineData(60, 0)]
    [InlineData(5, 0)]
    [InlineData(20, 0)]
    [InlineData(144, 0)]
    [InlineData(60, 20)]
    public void Exactly_the_granted_spins_are_played_also_when_an_answer_is_late(int framesASecond, double delay)
    {
        using var evening = WithABet();
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesASecond);
        if (delay > 0)
            evening.House.Delay("MRFS", delay);
        else
            evening.House.Repeat("MRFS");
        Reach(evening, "38-17-4-17", "btnFreeSpin");
        Assert.Equal(38, Table.baseWheel.NumberAtPointer);
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.bfsWheel, 15);
        Assert.Equal("Free Spins Remaining: 3", TestHost.Text("Remaining"));
        evening.Until(() => Table.lastWin!.Text == "290", 40);
        Assert.Equal(1280, Table.ShownBalance);
        evening.Seconds(2.6);
        Assert.True(TestHost.Sees("winScreen"));
        evening.Seconds(0.8);
        Assert.False(TestHost.Sees("winScreen"));
        evening.Until(() => TestHost.Sees("Rebet"), 40);
        evening.Seconds(20);

        Assert.Equal(3, FreeSpinsAsked(evening));
        Assert.Equal(1570, Table.ShownBalance);
        Assert.Equal(["Free Spins: 3", "17", "4", "17"], Column(evening, "LblWinningHand"));
        Assert.Equal(["-", "290", "0", "290"], Column(evening, "m_lWonLabel"));
        Assert.Equal(["10", "-", "-", "-"], Column(evening, "m_lPlayLabel"));
        Assert.False(Table.freeSpinsTitle.Active);
    }

    [Fact]
    public void The_small_wheel_rests_with_the_granted_count_under_its_pointer()
    {
        using var evening = WithABet();
        evening.Frame = TimeSpan.FromSeconds(0.05);
        foreach (var count in RichesBoard.FreeSpinCounts.Distinct())
        {
            evening.AwaitBetting();
            Reach(evening, "38" + string.Concat(Enumerable.Repeat("-1", count)), "btnFreeSpin");
            evening.Click("btnFreeSpin");
            var wheel = Table.FreeSpinsLogic.freeSpins;
            evening.Seconds(1);
            evening.Until(() => wheel.ShowResult, 15);
            Assert.Equal($"{count}", wheel.NumberPositions.Children.Single(segment => segment.Up.Y > 0.999).Name);
            evening.Until(() => !Table.bIsWheelRotating, 260);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    [InlineData(25)]
    [InlineData(38)]
    public void A_top_up_during_free_spins_is_in_the_balance_at_their_end(double after)
    {
        using var evening = WithABet();
        Reach(evening, "38-17-17", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.Seconds(after);
        evening.House.TopUp(500);
        evening.Seconds(0.1);
        evening.Until(() => TestHost.Sees("Rebet"), 60);
        if (TestHost.Sees("Refresh"))
            evening.Click("Refresh");
        Assert.Equal(2070, Table.ShownBalance);
    }

    [Fact]
    public void A_free_spin_that_is_never_answered_ends_at_the_sign_in_with_nothing_lost()
    {
        using var evening = WithABet();
        evening.House.Drop("MRFS");
        Reach(evening, "38-17-17", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.UntilScene("Loading", within: 50);
        Assert.Equal(1570, evening.House.Balance);
    }

    [Fact]
    public void Refused_bets_turn_no_wheel_and_stay_to_be_spun_again()
    {
        using var evening = WithABet();
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        evening.Seconds(0.5);
        Assert.False(Table.baseWheel.IsTurning);
        PlayOut(evening, "17");
        Assert.Equal(1280, Table.ShownBalance);
    }

    [Fact]
    public void The_room_sets_payouts_and_limit_and_a_growing_bet_counts_twice()
    {
        using var evening = WithABet();
        string[] keys = ["straight", "split", "onerow", "corner", "tworow", "dozen", "column", "evenodd", "redblack"];
        evening.House.Say("PAYOUT", WheelWords.Told(string.Join(' ', keys.Select((key, i) => $"{key}={i + 1}"))));
        evening.House.Say("PAYOUT", WheelWords.Told("straight=35 split=many"));
        evening.House.Say("betdetails", WheelWords.Told("maxbet=25"));
        evening.Seconds(0.1);
        Assert.Equal("10.00 20.00 30.00 40.00 50.00 60.00 70.00 80.00 80.00 90.00",
            string.Join(' ', Table.payoutLabels.Select(label => label.Text)));
        Lay(evening, 10, RichesBoard.Straight, 17);
        Assert.Equal("Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!", Table.Alerts.Message);
        Lay(evening, 10, RichesBoard.Outside, 5);
        Assert.Equal(20, Table.totalBet);
    }

    [Fact]
    public void The_tooltip_follows_the_stake_under_the_pointer()
    {
        using var evening = WithABet();
        evening.Press(Key.D);
        evening.Step();
        Assert.Equal("20", TestHost.Text("tooltip"));
        evening.Click(Table.betRegions[17].Node, MouseButton.Right);
        evening.Step();
        Assert.False(TestHost.Sees("tooltip"));
    }

    [Fact]
    public void Enter_at_an_empty_table_tells_the_minimum()
    {
        using var evening = Evening.At(Room);
        evening.Press(Key.Enter);
        Assert.Equal("Minimum bet amount is: 2", Table.Alerts.Message);
    }
}
