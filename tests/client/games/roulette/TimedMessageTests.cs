/*
 * Checks that a timed round is shown and settled correctly when its messages come late, in the
 * wrong order or not at all, or when the window stalls. PMR carries the number, while the win
 * arrives separately, in most tests as the house sends it. The tests drop or hold back messages
 * through evening.House, send their own PMR with Told, and wait on Table.tot, the table's count
 * within the round. They then compare the shown balance, the house's balance, the sign and the
 * history.
 */
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Net;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// The number and the win of a timed round reach the table whenever they arrive.
public class TimedMessageTests
{
    /// <summary>
    /// Also feeds a test in FurnitureTests, so a change to this list changes what is tested there.
    /// </summary>
    public static TheoryData<string> Rooms =>
        ["ERouletteTimer", "ERouletteMiniTimer", "RouletteNeighboursTimer", "RouletteNeighboursMiniTimer"];

    static TimedRoulette Table => Find.ByType<TimedRoulette>()!;

    /// <summary>
    /// From 1000, the stake of 10 and the return of 360 give 1350. The history must join the number
    /// to the win that came first. The same bet then goes out again and loses to 0, which leaves
    /// 1340 on both sides.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void The_win_may_come_before_the_number(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        TellNumberLater(evening, by: 2.5);
        evening.Until(() => !Table.isWheelRotating, 21);
        evening.Seconds(1);
        var drawn = evening.Drawn;
        Assert.Equal(("32 YOU WON 360", 1350), (drawn.Sign, drawn.Balance));
        Assert.Equal((room, "1. 32: 10, 360"), (Evening.Scene, Assert.Single(Table.Lines())));
        evening.Until(() => Table.tot == 5, 70);
        evening.PlayRounds(0);
        Assert.Equal((room, 1340, 1340), (Evening.Scene, Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// After 15 seconds the win has long been entered. The late number may still turn the wheel and
    /// join the previous results, but must not add a second line to the history.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_number_that_comes_long_after_its_win_is_only_shown(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        TellNumberLater(evening, by: 15);
        evening.Until(() => !Table.isWheelRotating, 21);
        evening.Seconds(4);
        Assert.Equal((room, "32", 1350), (Evening.Scene, Table.previousResultsLabel.Tablets[^1].Text, Table.ShownBalance));
        Assert.Single(Table.Lines());
    }

    /// <summary>
    /// PMR is dropped and never replaced. The win must still be credited, and the history shows a
    /// dash where the number would be.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_win_whose_number_never_comes_is_settled_before_the_next_round(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, STRAIGHT, 32);
        evening.House.NextResult(32);
        evening.House.Drop("PMR");
        evening.Until(() => Table.ShownBalance == 1350, 70);
        evening.UntilBetting();
        Assert.Equal((room, "1. –: 10, 360"), (Evening.Scene, Assert.Single(Table.Lines())));
    }

    /// <summary>
    /// Sends the number at seven moments of the count, 41 to 47, and expects it to be still on view
    /// 2.9 seconds after it appears.
    /// </summary>
    [Fact]
    public void A_late_result_stays_for_three_seconds_though_betting_closes()
    {
        using var evening = Evening.At("ERouletteTimer");
        for (var second = 41; second < 48; second++)
        {
            evening.Until(() => Table.tot == second, 140);
            evening.House.Say("PMR", Told(("result", "32")));
            evening.Until(() => Table.winLabel.Result is not null, 10);
            evening.Seconds(2.9);
            // The second stands on both sides so that a failure names the moment at which it
            // happened. The same is done with the stall further down.
            Assert.Equal((second, "32"), (second, Table.winLabel.Result?.Text));
            // Moves on to another round, so that the next number does not meet the label of this
            // one.
            evening.Until(() => Table.tot == 5, 70);
        }
    }

    /// <summary>
    /// The number is held back until the count is at 2 in the next round. The phase is then already
    /// Green, yet the sign must not invite bets until the wheel has stopped.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_wheel_that_turns_into_the_next_round_is_what_the_sign_waits_for(string room)
    {
        using var evening = Evening.At(room, second: 30);
        evening.House.Drop("PMR");
        evening.Until(() => Table.tot == 2, 70);
        evening.House.Say("PMR", Told(("result", "32")));
        evening.Seconds(1);
        Assert.Equal(("WAIT FOR THE WHEEL", Rules.RoundPhase.Green), (evening.Drawn.Sign, Table.TimerLabel.Phase));
        evening.Until(() => !Table.isWheelRotating, 20);
        evening.Until(() => evening.Drawn.Sign == "PLACE YOUR BETS", 10);
    }

    /// <summary>
    /// The stall begins when betting has closed but the bets are not yet out. Although 32 is drawn,
    /// they neither win nor cost anything: the 10 comes back, the cloth is empty and the house
    /// still has 1000. The alert must come while the wheel is turning, before the result could be
    /// taken for a loss.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void Bets_that_a_stall_kept_from_going_out_come_back_before_the_result(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, STRAIGHT, 32);
        evening.House.NextResult(32);
        evening.Until(() => !Table.TakesBets, 60);
        evening.Stall(12.1);
        evening.Frames(3);
        Assert.Equal((Client.GameKit.TableLogic.UnsentAlert, true), (Evening.AlertText, Table.isWheelRotating));
        Assert.Equal((1000, 0, 0), (Table.ShownBalance, Table.totalBet, evening.Drawn.Chips.Sum()));
        evening.Until(() => Table.tot == 5, 70);
        Assert.Equal((room, 1000, 1000), (Evening.Scene, Table.ShownBalance, evening.House.Balance));
    }

    /// The window freezes once the bets have been sent, until after the draw, or until far into the next round or the one after.
    [Theory]
    [MemberData(nameof(Rooms))]
    public void After_a_long_stall_every_result_is_seen(string room)
    {
        foreach (var stall in (double[])[15, 30, 40, 50, 65, 80, 130])
        {
            using var evening = Evening.At(room, balance: 1000);
            var told = 0;
            // Counts the numbers that the house sends and passes the frames on unchanged. The
            // previous results must hold as many tablets in the end, so none may be lost in the
            // stall.
            evening.House.Relay = frame =>
            {
                told += frame.Contains("\"PMR\"") ? 1 : 0;
                return frame;
            };
            evening.Place(10, STRAIGHT, 2);
            evening.UntilSent();
            // These results are for the rounds after the staked one. The expected 1350 is the
            // return on 2 with no further stake lost, so the bet must not go out again.
            for (var next = 10; next < 16; next++)
                evening.House.NextResult(next);
            evening.Stall(stall);
            // Waiting for 25 alone could end in the very round in which the window wakes. Passing
            // 52 or 36 first carries the check beyond it.
            evening.Until(() => Table.tot == 52 || Table.tot == 36, 70);
            evening.Until(() => Table.tot == 25, 70);
            Assert.Equal((stall, room, 1350, 1350), (stall, Evening.Scene, Table.ShownBalance, evening.House.Balance));
            Assert.Equal((stall, told), (stall, Table.previousResultsLabel.Tablets.Count));
        }
    }

    /// <summary>
    /// The messages are dropped only after the return, so the player has bets at the house but
    /// learns neither number nor win. The table must not wait for ever: it goes to Loading within
    /// 45 seconds.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void Who_comes_back_and_hears_nothing_of_his_bets_signs_in_again(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, STRAIGHT, 2);
        evening.UntilSent();
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.House.Drop("PMR");
        evening.House.Drop("MR");
        evening.UntilScene("Loading", within: 45);
    }

    /// <summary>
    /// The table that is opened anew did not place these bets, so it can credit the 360 but shows a
    /// dash for the stake.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void Who_comes_back_to_his_bets_sees_a_dash_for_their_stake(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Place(10, STRAIGHT, 2);
        evening.UntilSent();
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.Until(() => Table.ShownBalance == 1350, 40);
        Assert.Equal((1350, "1. 2: –, 360"), (Table.ShownBalance, Assert.Single(Table.Lines())));
    }

    /// <summary>
    /// From 101, the lost 100 leaves 1, so the bets cannot be laid again. That failure must not
    /// wipe the number 5 from the table.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    [InlineData("SpecialAmRouletteTimer")]
    [InlineData("JoloRouletteTimer")]
    public void The_result_stays_when_the_balance_does_not_cover_its_bets_again(string room)
    {
        using var evening = Evening.At(room, balance: 101);
        evening.Place(100, STRAIGHT, 17);
        evening.PlayTo(5);
        evening.UntilBetting();
        evening.Seconds(2);
        Assert.Equal((0, 0, "5"), (Table.totalBet, evening.Drawn.Stake, evening.Drawn.Result));
        Assert.Equal(5, Table.WinningNumber);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void The_count_never_steps_back(string room)
    {
        using var evening = Evening.At(room);
        var before = int.MaxValue;
        evening.BeforeFrame += () =>
        {
            // A missing count is taken as the highest number, so it may stand before the first
            // count but not follow a running one. After 5, a 4 passes and a 6 fails; after 1 or 0
            // any number passes, as the next round begins.
            var left = Table.TimerLabel.SecondsLeft ?? int.MaxValue;
            Assert.True(left <= before || before <= 1, $"{before} is followed by {left}");
            before = left;
        };
        evening.Seconds(140);
    }

    /// A bet on 32 wins, and the number arrives later than usual by that many seconds.
    static void TellNumberLater(Evening evening, double by)
    {
        evening.Place(10, STRAIGHT, 32);
        evening.House.NextResult(32);
        // Holds back the house's own number. The delay is counted from the moment when the house
        // has paid, not from the start of the round.
        evening.House.Drop("PMR");
        evening.Until(() => evening.House.Balance == 1350, 70);
        evening.Seconds(by);
        evening.House.Say("PMR", Told(("result", "32")));
        // Returns only when the wheel turns, or a caller that waits for it to stop would be done
        // at once.
        evening.Until(() => Table.isWheelRotating, 1);
    }

    static NetObject Told(params (string Key, string Value)[] values)
    {
        var told = new NetObject();
        foreach (var (key, value) in values)
            told.PutUtfString(key, value);
        return told;
    }
}
