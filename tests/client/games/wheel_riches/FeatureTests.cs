/*
 * Checks the bonus reel of the wheel of riches, and the waiting, leaving, top-ups and signs it
 * shares with free spins. A result is written as the base number and what follows it: 37-5 is the
 * bonus with times five, 38-4-17 two free spins that bring 4 and 17. Reach plays a round up to the
 * button that starts the feature, and the trial presses it. Most sums start from 1000 with 10
 * staked, so from 990.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using Salon.Tests;
using static Salon.Client.Tests.Games.WheelRiches.RichesWords;
using static Salon.Tests.WheelRiches.RichesWheelHabits;

namespace Salon.Client.Tests.Games.WheelRiches;

/// The bonus reel, and what it has in common with free spins.
public class FeatureTests
{
    /// <summary>
    /// Clicks a spot and returns the alert that stands afterwards, empty if there is none. The
    /// click is meant to be turned down, so it must not change the total bet.
    /// </summary>
    static string SaidToAClick(Evening evening)
    {
        evening.Click(Table.betRegions[36].Node);
        return Table.Alerts.Message;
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
        // The second figure is the balance before the bonus is paid. The first round gives 990 +
        // 200 = 1190, and the next stake of 10 makes it 1180.
        foreach (var (times, before) in ((int, int)[])[(20, 990), (3, 1180)])
        {
            evening.AwaitBetting();
            Reach(evening, $"37-{times}", "btnBonus");
            Assert.Equal((37, "BONUS"), (Table.baseWheel.NumberAtPointer, evening.Drawn.Brought));
            evening.Click("btnBonus");
            evening.Until(() => !Table.BonusLogic.spinning);
            // The reel rests at one and the same place for both multipliers, so slot 19 has to
            // carry the drawn one.
            Assert.Equal(-1895, Table.BonusLogic.reel.LocalPosition.Y, 0.01);
            Assert.Equal($"× {times}", Drawn.Read(TestHost.Shown("Slot 19").GetInChildren<Picture>()!.Sprite));
            // A stopped reel has not paid yet. The win of ten times the multiplier is in the
            // balance 2.4 seconds later.
            Assert.Equal(before, Table.ShownBalance);
            evening.Seconds(2.4);
            Assert.Equal(before + 10 * times, Table.ShownBalance);
        }
        Assert.Equal(["Bonus: x20", "Bonus: x3"], Column(3));
    }

    [Fact]
    public void A_spot_says_wait_while_the_wheel_turns_and_until_Rebet_is_there()
    {
        using var evening = WithABet();
        Reach(evening, "38-4-17", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.bfsWheel, 15);
        evening.Seconds(0.5);
        // Half a second into the free spins the click gets no answer. Two seconds later it is told
        // to wait, and that lasts beyond the last spin until Rebet appears.
        Assert.Equal("", SaidToAClick(evening));
        evening.Seconds(2);
        Assert.Equal("Please Wait!", SaidToAClick(evening));
        evening.Until(() => !Table.bIsWheelRotating, 40);
        Assert.Equal("Please Wait!", SaidToAClick(evening));
        evening.Until(() => TestHost.Sees("Rebet"));
        Assert.Equal("Please click on Rebet", Table.Alerts.Message);
        Assert.Equal("Please click on Rebet button", SaidToAClick(evening));
        Assert.Equal(10, Table.totalBet);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3.5)]
    [InlineData(6)]
    public void A_top_up_at_the_bonus_reel_counts_once(double after)
    {
        using var evening = WithABet();
        Reach(evening, "37-5", "btnBonus");
        evening.Click("btnBonus");
        evening.Seconds(after);
        evening.House.TopUp(500);
        evening.Seconds(0.1);
        evening.Until(() => TestHost.Sees("Rebet"), 15);
        // Whether Refresh is offered depends on the moment of the top-up. Either way the sum is
        // 990 + 50 + 500 = 1540.
        if (TestHost.Sees("Refresh"))
            evening.Click("Refresh");
        Assert.Equal(1540, Table.ShownBalance);
    }

    /// <summary>
    /// Bets lie on 17 and 4. The bonus pays both, so two chips fly. After free spins only the last
    /// one counts: 4 pays one chip, 9 none, although 4 had won before it.
    /// </summary>
    [Theory]
    [InlineData("17", 1)]
    [InlineData("37-5", 2)]
    [InlineData("38-17-4", 1)]
    [InlineData("38-4-9", 0)]
    public void Chips_that_were_paid_last_fly_to_the_balance(string result, int flying)
    {
        using var evening = WithABet();
        Place(evening, 10, RichesBoard.Straight, 4);
        PlayOut(evening, result);
        evening.Until(() => TestHost.Sees("Rebet"), 15);
        evening.Seconds(0.3);
        Assert.Equal(flying, Find.ByType<ChipMotion>()!.Air.Children.Count(part => part.Name == "Face"));
    }

    /// <summary>
    /// The win is complete however early the player goes: 990 + 50 = 1040, or 990 + 2 × 290 = 1570.
    /// </summary>
    [Theory]
    [InlineData("37-5", "btnBonus", 1, 1040)]
    [InlineData("38-17-17", "btnFreeSpin", 1, 1570)]
    [InlineData("38-17-17", "btnFreeSpin", 15, 1570)]
    public void Who_leaves_in_the_middle_has_the_whole_win(string result, string button, double after, int balance)
    {
        using var evening = WithABet();
        Reach(evening, result, button);
        evening.Click(button);
        evening.Seconds(after);
        // Taken before leaving, so that the balance of the session can still be read once the
        // table is gone.
        var session = Table.networkManager;
        evening.Click("Leave");
        evening.Seconds(5);
        Assert.Equal(balance, evening.House.Balance);
        Assert.Equal(balance, session.dRealChips);
    }

    [Fact]
    public void After_Tab_Escape_gives_Enter_back_to_the_reel()
    {
        using var evening = WithABet();
        Reach(evening, "37-5", "btnBonus");
        evening.Press(Key.Tab);

        evening.Press(Key.Escape);
        evening.Press(Key.Enter);

        // Enter must start the reel and not act on whatever Tab had selected, and the bet remains
        // 10.
        Assert.Equal((true, 10), (Table.BonusLogic.spinning, Table.betAmt));
    }

    [Theory]
    [InlineData("37-5", "btnBonus", "BONUS")]
    [InlineData("38-17-17", "btnFreeSpin", "FREE SPINS")]
    public void The_sign_asks_for_Spin_until_it_is_pressed(string result, string button, string title)
    {
        using var evening = WithABet();
        Assert.Equal("PLACE YOUR BETS", Table.lastWin!.Says);
        Reach(evening, result, button);
        Assert.Equal("PRESS SPIN", Table.lastWin.Says);
        evening.Press(Key.Enter);
        Assert.Equal(title, Table.lastWin.Says);
    }
}
