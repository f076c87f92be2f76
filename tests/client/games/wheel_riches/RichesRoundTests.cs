/*
 * Disturbs a round of the wheel of riches with clicks, repeated answers, top-ups and leaving, and
 * checks that the player's money comes out the same. The trials share one start, a table with 10
 * on number 17, and use Reach to get to the button of the bonus or the free spins. After that they
 * let time pass or send something, and compare the balance with a sum worked out from 990.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using Salon.Tests;
using static Salon.Tests.WheelRiches.RichesWheelHabits;

namespace Salon.Client.Tests.Games.WheelRiches;

/// What comes at an odd moment of a round.
public class RichesRoundTests
{
    /// <summary>
    /// Opens a table that has 990 left and runs at twenty frames a second. The caller owns the
    /// evening and has to dispose of it.
    /// </summary>
    static Evening WithABet()
    {
        var evening = Evening.At("WheelOfRiches", balance: 1000);
        evening.Frame = TimeSpan.FromSeconds(0.05);
        Lay(evening, 10, RichesBoard.Straight, 17);
        return evening;
    }

    /// <summary>
    /// The alert is read straight after the click, and an empty text means that the table said
    /// nothing.
    /// </summary>
    static string SaidToAClick(Evening evening)
    {
        evening.Click(Table.betRegions[36].Node);
        return Table.Alerts.Message;
    }

    [Fact]
    public void A_spot_says_wait_while_the_wheel_turns_and_nothing_until_Rebet_is_there()
    {
        using var evening = WithABet();
        Reach(evening, "38-4-17", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.bfsWheel, 15);
        evening.Seconds(0.5);
        Assert.Equal("", SaidToAClick(evening));
        evening.Seconds(2);
        Assert.Equal("Please Wait!", SaidToAClick(evening));
        evening.Until(() => !Table.bIsWheelRotating, 40);
        // Between the last spin and the arrival of Rebet the click gets no alert. Then the table
        // names Rebet unasked, and again when clicked.
        Assert.Equal("", SaidToAClick(evening));
        evening.Until(() => TestHost.Sees("Rebet"));
        Assert.Equal("Please click on Rebet", Table.Alerts.Message);
        Assert.Equal("Please click on Rebet button", SaidToAClick(evening));
        Assert.Equal(10, Table.totalBet);
    }

    [Fact]
    public void A_free_spin_that_is_told_again_late_does_not_pass_for_the_next()
    {
        using var evening = WithABet();
        Reach(evening, "38-17-4", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.lastWin!.Text == "290", 40);
        // With the real answer three seconds away, the repeated first one is all the waiting wheel
        // could take for the second spin.
        evening.House.Delay("MRFS", 3);
        evening.Until(() => Table.baseWheel.AwaitsNumber);
        var again = WheelWords.Told("freespinresult=17 freespinwin=290 realchips=1280");
        again.PutInt("remainingspins", 1);
        evening.House.Say("MRFS", again);
        evening.Step();
        evening.Step();
        Assert.True(Table.baseWheel.AwaitsNumber);
        evening.Until(() => TestHost.Sees("Rebet"), 30);
        // The number that was really drawn ends the feature, and only the first spin has paid: 990
        // + 290 = 1280.
        Assert.Equal(4, Table.baseWheel.NumberAtPointer);
        Assert.Equal((3, 1280), (Table.history.Rows.Count, Table.ShownBalance));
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
        // The offer depends on when the top-up came, so it is pressed only if it is there. Counted
        // once, the 500 gives 990 + 50 + 500.
        if (TestHost.Sees("Refresh"))
            evening.Click("Refresh");
        Assert.Equal(1540, Table.ShownBalance);
    }

    /// <summary>
    /// The later case leaves after fifteen seconds instead of one, and both must end at 990 + 580 =
    /// 1570.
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
        var session = Table.networkManager;
        evening.Click("Leave");
        evening.Seconds(5);
        // House and client are compared separately, as the client could be left behind with an
        // older balance.
        Assert.Equal(balance, evening.House.Balance);
        Assert.Equal(balance, session.dRealChips);
    }
}
