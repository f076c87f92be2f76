/*
 * Tests the behaviour that five timed tables share when messages or frames come late: unsent or
 * refused bets return, late results spare new bets, and a missing result leads back to the
 * sign-in. The tests seat a player at a chosen second of the round and move the house's clock with
 * UntilSecond, Stall or Delay. Where the house's own answer must not arrive, they drop its MR
 * message and may say a hand-written one instead. What the player sees is then compared with the
 * table's state and the house's balance.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.Wheel;

/// What the timed tables with one wheel have in common.
public class TimedWheelTests
{
    public static TheoryData<string> Rooms =>
        ["SingleChanceTimer", "JoloTargetTimer", "DorarWheelTimer", "RavoZedaviroTimer", "KivoCricketTimer"];

    /// The window freezes until after the draw, or until the next round is open.
    [Theory]
    [MemberData(nameof(Rooms))]
    public void Bets_that_a_stall_kept_from_being_sent_come_back_with_a_word_before_the_result_shows(string room)
    {
        // With a round of 49 seconds, as at the card and cricket tables, a freeze from second 30
        // ends at second 43 or at second 6 of the next round.
        foreach (var stall in (double[])[13, 25])
        {
            using var evening = Evening.At(room, balance: 1000, second: 20);
            evening.PlaceOn(50, 7);
            evening.UntilSecond(30);
            evening.House.NextResult("7-1");
            evening.Stall(stall);
            evening.Seconds(1);
            Assert.Equal(
                ("Alert ! " + TableLogic.UnsentAlert, "", 1000, 0),
                (evening.Drawn.Alert, Bets, evening.Drawn.Balance, evening.Drawn.Stake));

            evening.Until(() => Table.Shown is not null, 10);
            evening.Seconds(1);
            Assert.Equal(AllHabits.Of(room).Results.ElementAt(7).Sign, evening.Drawn.Result);
            // The bet was on the drawn 7, yet there is no win and the house still holds 1000, so
            // the bet never counted there.
            Assert.Equal((null, 1000), (evening.Drawn.Win, evening.House.Balance));

            evening.AwaitBetting();
            evening.PlaceOn(50, 7);
            evening.PlayTo("1-1");
            // The next round must work as usual: 50 on 7 loses to 1, which leaves 950.
            Assert.Equal(950, evening.House.Balance);
        }
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void Bets_that_reached_the_house_after_the_draw_come_back_with_a_word(string room)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        evening.PlaceOn(50, 7);
        // The bets must be on their way before the answer is dropped, or this would test unsent
        // bets instead of refused ones.
        evening.Until(() => Table.isWaitingForResponse, 20);
        evening.House.Drop("MR");
        evening.UntilSecond(Table.Cycle!.PayAt + 1);
        // A hand id of 0 with a wheel result means that the round was drawn without these bets.
        // The chips come back, but the wheel still turns to the result.
        evening.House.Say("MR", Told("handid=0 comment=0 wheelresult=7 result=7 bonus=1 winamount=0 realchips=1000"));
        evening.Seconds(1);
        Assert.Equal(
            ("Alert ! " + TableLogic.UnsentAlert, "", 1000, 0),
            (evening.Drawn.Alert, Bets, evening.Drawn.Balance, evening.Drawn.Stake));
        Assert.NotNull(Table.Turning);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_hand_without_a_stake_has_none_in_the_history(string room)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        evening.PlaceOn(50, 7);
        evening.PlayTo("1-1");
        evening.House.Drop("MR");
        evening.UntilSecond(Table.Cycle!.PayAt + 1);
        evening.House.Say("MR", Told("handid=9 comment=0 wheelresult=7 result=7 bonus=1 winamount=0 realchips=950"));
        evening.Until(() => Table.Shown?.Hand == "9", 15);
        // Rows run from the oldest: the first round staked 50, and hand 9 came without a bet, so
        // its stake must not repeat the earlier 50.
        Assert.Equal(["50", "0"], Table.history.Rows.Select(row => row[^2].Text));
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void Chips_that_come_back_from_a_stall_fly_to_the_balance(string room)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        evening.PlaceOn(50, 7);
        evening.UntilSecond(30);
        evening.House.NextResult("1-1");
        evening.Stall(13);
        evening.Until(() => Bets == "", 2);
        evening.Seconds(0.3);
        // One bet gives one chip, and 0.3 seconds after the table was cleared it must still be in
        // the air.
        Assert.Single(Find.ByType<ChipMotion>()!.Air.Children);
    }

    /// These two tables open their rounds by themselves.
    [Theory]
    [InlineData("JoloTargetTimer")]
    [InlineData("KivoCricketTimer")]
    public void A_result_that_comes_far_too_late_leaves_new_bets_alone(string room)
    {
        using var evening = Evening.At(room, balance: 1000, second: 38);
        // With a 49-second round, second 38 to second 3 takes 14 seconds, so the delay carries the
        // old result into the new round, after the new bet is placed.
        evening.House.Delay("MR", 14);
        evening.UntilSecond(3);
        evening.PlaceOn(50, 7);
        evening.Until(() => Table.Turning is not null, 10);
        Assert.Equal("7:50", Bets);
        evening.Until(() => Table.Turning is null, 10);
        // The late result must neither settle nor remove the new bet: its 50 are staked in the
        // round that follows.
        Assert.Equal(50, evening.PlayTo("1-1").Stake);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_player_who_comes_back_to_his_bets_and_hears_no_result_signs_in_again(string room)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        evening.PlaceOn(50, 7);
        evening.Until(() => Table.isWaitingForResponse, 20);
        Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        // The player is back at the table before the result is dropped, so it is the new visit
        // that waits in vain and ends in the Loading scene.
        evening.House.Drop("MR");
        evening.UntilScene("Loading", within: 45);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_result_stands_for_three_seconds(string room)
    {
        using var evening = Evening.At(room, second: 20);
        evening.PlaceOn(50, 7);
        evening.PlayTo("1-1");
        // Looks every 0.1 seconds, the last time about 2.8 seconds after PlayTo returns, which
        // stays just inside the three seconds.
        for (var seconds = 0.0; seconds < 2.9; seconds += 0.1)
        {
            Assert.NotNull(Table.lastWin!.Result);
            evening.Seconds(0.1);
        }
    }
}
