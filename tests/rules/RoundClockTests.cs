/*
 * Drives a RoundClock by hand through rounds of 69 seconds, without waiting for real time. Advance
 * moves the clock, Correct and JumpToDraw bring it messages of the house, and TakeSend and TakeAsk
 * say whether bets or a question for the time are due. Both of these report an occasion once, so
 * the order of the calls matters: a test that asks has also used up the answer.
 */
using Salon.Rules;

namespace Salon.Rules.Tests;

public class RoundClockTests
{
    static readonly RoundCycle Cycle = RoundCycle.ERouletteTimer;

    /// <summary>
    /// A negative second stands for an unknown time. The mini timer changes at 25, 35 and 41, while
    /// the large one still shows red at 60 and closes at 61.
    /// </summary>
    [Theory]
    [InlineData(-1, RoundPhase.Unknown, RoundPhase.Unknown)]
    [InlineData(0, RoundPhase.Green, RoundPhase.Green)]
    [InlineData(24, RoundPhase.Green, RoundPhase.Green)]
    [InlineData(25, RoundPhase.Green, RoundPhase.Yellow)]
    [InlineData(30, RoundPhase.Yellow, RoundPhase.Yellow)]
    [InlineData(34, RoundPhase.Yellow, RoundPhase.Yellow)]
    [InlineData(35, RoundPhase.Yellow, RoundPhase.Red)]
    [InlineData(40, RoundPhase.Yellow, RoundPhase.Red)]
    [InlineData(41, RoundPhase.Yellow, RoundPhase.Closed)]
    [InlineData(50, RoundPhase.Red, RoundPhase.Closed)]
    [InlineData(60, RoundPhase.Red, RoundPhase.Closed)]
    [InlineData(61, RoundPhase.Closed, RoundPhase.Closed)]
    public void The_second_determines_the_phase(int second, RoundPhase timer, RoundPhase miniTimer)
    {
        Assert.Equal(timer, RoundCycle.ERouletteTimer.PhaseAt(second));
        Assert.Equal(miniTimer, RoundCycle.ERouletteMiniTimer.PhaseAt(second));
    }

    [Fact]
    public void Every_round_sends_bets_once_and_asks_for_the_time_twice()
    {
        var clock = new RoundClock(Cycle, 0);
        var sent = new List<int>();
        var asked = new List<int>();
        // Three rounds of 69 seconds in steps of 0.02 seconds, 50 to the second. Such small steps
        // show that an occasion isn't reported again while its second lasts.
        for (var step = 0; step < 3 * 69 * 50; step++)
        {
            clock.Advance(TimeSpan.FromSeconds(0.02));
            if (clock.TakeSend())
                sent.Add(clock.Second);
            if (clock.TakeAsk())
            {
                asked.Add(clock.Second);
                // The house agrees with the clock here, so the answer must not disturb the count.
                clock.Correct(clock.Second);
            }
        }
        Assert.Equal([52, 52, 52], sent);
        Assert.Equal([30, 49, 30, 49, 30, 49], asked);
    }

    /// <summary>
    /// The clock has sent its bets at 52 and is then told another second. Told 61, it has 69 − 61 =
    /// 8 seconds to the next round; told 3 at second 59, it is in that round already and takes bets
    /// at once. Told 53 at 55, it must not send the same bets twice.
    /// </summary>
    [Theory]
    [InlineData(59, 61, 8)]
    [InlineData(59, 3, 0)]
    [InlineData(66, 2, 0)]
    [InlineData(55, 53, 16)]
    public void After_any_correction_the_next_round_takes_and_sends_bets(int second, int told, int untilNextRound)
    {
        var clock = new RoundClock(Cycle, 52);
        Assert.True(clock.TakeSend());
        clock.Advance(TimeSpan.FromSeconds(second - 52));
        clock.Correct(told);
        Assert.Equal(untilNextRound == 0, clock.TakesBets);
        Assert.False(clock.TakeSend());

        clock.Advance(TimeSpan.FromSeconds(untilNextRound));
        Assert.True(clock.TakesBets);
        // Counts from the second the clock shows now, since the correction and the wait have moved
        // it.
        clock.Advance(TimeSpan.FromSeconds(52 - clock.Second));
        Assert.True(clock.TakeSend());
    }

    /// <summary>
    /// A single long step jumps over second 52. At 45 + 10 = 55 and 51 + 9 = 60 the bets still go
    /// out, but at 45 + 18 = 63 it is too late.
    /// </summary>
    [Theory]
    [InlineData(45, 10, true)]
    [InlineData(51, 9, true)]
    [InlineData(45, 18, false)]
    public void After_a_stall_bets_are_sent_late_if_the_house_still_accepts_them(int second, int stall, bool sends)
    {
        var clock = new RoundClock(Cycle, second);
        clock.Advance(TimeSpan.FromSeconds(stall));
        Assert.Equal(sends, clock.TakeSend());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_time_is_asked_for_only_once_and_an_outdated_answer_is_ignored(int late)
    {
        var clock = new RoundClock(Cycle, 29);
        clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(clock.TakeAsk());
        clock.Advance(TimeSpan.FromSeconds(late));
        // The answer 30 was right when the question was put, but it arrives late. With late = 2
        // the clock shows 32, ignores it and goes on to 33.
        clock.Correct(30);
        clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(31 + late, clock.Second);
        // Had this turned the clock back to 28, it would reach 30 again two seconds later and ask
        // a second time.
        clock.Correct(28);
        clock.Advance(TimeSpan.FromSeconds(2));
        Assert.False(clock.TakeAsk());
    }

    /// The clock keeps its own fraction of a second, so that it then counts in step with the house.
    [Theory]
    [InlineData(30)]
    [InlineData(0)]
    public void A_clock_that_is_a_second_ahead_waits(int second)
    {
        var clock = new RoundClock(Cycle, second);
        clock.Advance(TimeSpan.FromSeconds(0.4));
        // The second before 0 is 68, the last one of the previous round. A plain −1 would mean an
        // unknown time.
        var told = (second + Cycle.Length - 1) % Cycle.Length;
        clock.Correct(told);
        clock.Correct(told);
        // The clock stood at 30.4 and is held for one second, though it was told twice: 30.4 + 1.5
        // − 1 = 30.9. A restart at 29.0 would lose the fraction and show 30 instead of 31 after
        // the last step.
        clock.Advance(TimeSpan.FromSeconds(1.5));
        Assert.Equal(second, clock.Second);
        clock.Advance(TimeSpan.FromSeconds(0.1));
        Assert.Equal(second + 1, clock.Second);
    }

    /// <summary>
    /// The jump drops the 0.9 and begins a full second, so bets open exactly 8 seconds later. At 55
    /// the bets of this round were still due, and the draw cancels them.
    /// </summary>
    [Theory]
    [InlineData(30)]
    [InlineData(55)]
    [InlineData(63)]
    public void A_jump_to_the_draw_sends_nothing_before_the_next_round(int resultComesAt)
    {
        var clock = new RoundClock(Cycle, 0);
        clock.Advance(TimeSpan.FromSeconds(resultComesAt + 0.9));
        Assert.True(clock.JumpToDraw());
        Assert.False(clock.TakeSend());
        clock.Advance(TimeSpan.FromSeconds(7.5));
        Assert.False(clock.TakesBets);
        clock.Advance(TimeSpan.FromSeconds(0.5));
        Assert.True(clock.TakesBets);
    }

    /// <summary>
    /// Told 20 at second 23, the clock stays at 23, even when it hears it twice in the same round.
    /// One round later it is at 23 again, and the same message now sets it to 20.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(12)]
    [InlineData(30)]
    public void A_message_that_would_turn_the_count_back_is_believed_when_the_next_round_says_the_same(int late)
    {
        foreach (var told in (int[])[Cycle.DrawAt, 20])
        {
            var clock = new RoundClock(Cycle, told);
            Pass(late);
            var second = clock.Second;
            Tell();
            Tell();
            Assert.Equal(second, clock.Second);
            Pass(Cycle.Length);
            Tell();
            Assert.Equal(told, clock.Second);

            // Goes second by second, so that the clock passes through the round normally and not
            // in one long stall.
            void Pass(int seconds)
            {
                for (; seconds > 0; seconds--)
                    clock.Advance(TimeSpan.FromSeconds(1));
            }

            void Tell()
            {
                if (told == Cycle.DrawAt)
                    clock.JumpToDraw();
                else
                    clock.Correct(told);
            }
        }
    }

    [Fact]
    public void Bets_that_were_sent_early_are_not_sent_again()
    {
        var clock = new RoundClock(Cycle, 10);
        Assert.True(clock.SendNow());
        Assert.False(clock.SendNow());
        Assert.False(clock.TakesBets);
        // Reaches second 52, where the bets would have been due.
        clock.Advance(TimeSpan.FromSeconds(42));
        Assert.False(clock.TakeSend());
    }

    [Fact]
    public void Without_knowing_the_second_no_bets_are_taken_until_the_house_sends_it()
    {
        var clock = new RoundClock(Cycle, -1);
        Assert.False(clock.TakesBets);
        clock.Correct(12);
        Assert.True(clock.TakesBets);
        // Bets are open up to second 60, and 60 − 12 = 48.
        Assert.Equal(48, clock.SecondsLeft);
    }
}
