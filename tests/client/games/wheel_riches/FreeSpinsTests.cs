/*
 * Checks that free spins on the wheel of riches are asked for, shown and paid exactly as often as
 * they were granted. Number 38 grants them, and the numbers behind it in a result are what the
 * spins bring, one each. The client asks for each spin and the House answers with an MRFS message,
 * which the trials delay, repeat or drop. With 10 on 17, a spin that stops there pays 290.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;
using Salon.Tests;
using static Salon.Client.Tests.Games.WheelRiches.RichesWords;
using static Salon.Tests.WheelRiches.RichesWheelHabits;

namespace Salon.Client.Tests.Games.WheelRiches;

public class FreeSpinsTests
{
    /// <summary>
    /// Counts the requests that reached the House, which shows a surplus spin even if it paid
    /// nothing.
    /// </summary>
    static int FreeSpinsAsked(Evening evening) => evening.House.Heard.Count(line => line.Contains("freespin"));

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
        // Without a delay the answers are repeated instead, so a doubled answer must not be taken
        // for another spin.
        if (delay > 0)
            evening.House.Delay("MRFS", delay);
        else
            evening.House.Repeat("MRFS");
        Reach(evening, "38-17-4-17", "btnFreeSpin");
        Assert.Equal((38, "FREE SPINS"), (Table.baseWheel.NumberAtPointer, evening.Drawn.Brought));
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.bfsWheel, 15);
        Assert.Equal("3", TestHost.Text("Remaining"));
        evening.Until(() => Table.lastWin!.Won == 290, 40);
        // The first spin is paid as soon as it is told: 990 + 290. The third adds as much again
        // and the second nothing, which makes 1570.
        Assert.Equal(1280, Table.ShownBalance);
        evening.Seconds(2.6);
        // The win screen is up 2.6 seconds after the win and gone at 3.4, so it doesn't stay over
        // the next spin.
        Assert.True(TestHost.Sees("winScreen"));
        evening.Seconds(0.8);
        Assert.False(TestHost.Sees("winScreen"));
        evening.Until(() => TestHost.Sees("Rebet"), 40);
        // Leaves time for a spin too many, or a late answer, to show itself before the counts are
        // taken.
        evening.Seconds(20);

        Assert.Equal(3, FreeSpinsAsked(evening));
        Assert.Equal(1570, Table.ShownBalance);
        // Four rows: the round that granted the spins, with its stake of 10, and one for each spin
        // with its own win.
        Assert.Equal(["Free Spins: 3", "", "", ""], Column(3));
        Assert.Equal(["10", "-", "-", "-"], Column(4));
        Assert.Equal(["-", "290", "0", "290"], Column(5));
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
            // Builds one result behind 38 for each granted spin, so a count of 3 gives 38-1-1-1.
            Reach(evening, "38" + string.Concat(Enumerable.Repeat("-1", count)), "btnFreeSpin");
            evening.Click("btnFreeSpin");
            var wheel = Table.FreeSpinsLogic.freeSpins;
            evening.Seconds(1);
            evening.Until(() => wheel.ShowResult, 15);
            // The flame on the field repeats its number.
            Assert.Equal($"{count} {count}", evening.Drawn.Under(TestHost.Shown("Tip"), wheel.Node));
            // The granted spins have to run out before the next count can be tried at the same
            // table.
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
        // 990 + 2 × 290 + 500 = 2070, whether the 500 came by Refresh or with the end of the
        // spins.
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
        // The House has credited both wins although no answer arrived, so going back to the
        // sign-in costs the player nothing.
        Assert.Equal(1570, evening.House.Balance);
    }

    [Fact]
    public void A_free_spin_that_is_told_again_late_does_not_pass_for_the_next()
    {
        using var evening = WithABet();
        Reach(evening, "38-17-4", "btnFreeSpin");
        evening.Click("btnFreeSpin");
        evening.Until(() => Table.lastWin!.Won == 290, 40);
        // Holds back the true answer to the second spin, so that the wheel is waiting when the
        // first one is told again.
        evening.House.Delay("MRFS", 3);
        evening.Until(() => Table.baseWheel.AwaitsNumber);
        var again = WheelWords.Told("freespinresult=17 freespinwin=290 realchips=1280");
        // One spin remaining is the count after the first of two spins, which marks the message as
        // the old answer.
        again.PutInt("remainingspins", 1);
        evening.House.Say("MRFS", again);
        evening.Step();
        evening.Step();
        Assert.True(Table.baseWheel.AwaitsNumber);
        evening.Until(() => TestHost.Sees("Rebet"), 30);
        Assert.Equal(4, Table.baseWheel.NumberAtPointer);
        // The second spin brings its own 4 and no win: three rows, and 990 + 290 = 1280.
        Assert.Equal((3, 1280), (Table.history.Rows.Count, Table.ShownBalance));
    }
}
