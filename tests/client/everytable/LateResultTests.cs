/*
 * Delays the house's answers or stalls the window at timed tables and checks that no round, stake
 * or balance goes wrong. HoldUpTheResult sets the delay after any bets are played, and Tidy waits
 * for a quiet table and clears it before further bets. At a table without a countdown nothing is
 * checked.
 */
using Salon.Engine;

namespace Salon.Client.Tests.EveryTable;

/// At every timed table, a stalled link brings the result only shortly before or after the next round has begun.
public class LateResultTests
{
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void A_late_result_costs_nobody_the_next_round(string room)
    {
        foreach (var late in (double[])[8, 10, 12])
        {
            PlayTheRoundAfter(room, late, hasStake: true);
            PlayTheRoundAfter(room, late, hasStake: false);
        }
    }

    /// Some tables close then, since they show stakes that were never charged.
    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Bets_whose_refusal_is_late_come_back_and_are_not_sent_again(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        foreach (var late in (double[])[12, 18, 22])
        {
            using var evening = Evening.At(room, second: 3);
            evening.House.RefuseNextBet();
            habits.PlayOneRound(evening);
            HoldUpTheResult(evening, late);
            // Runs until the house clock reads countdown + late + 20, whatever time the bets took;
            // with 30 and 12, that is 62 s.
            evening.Seconds(countdown + late + 20 - evening.House.Seconds);
            // If the table has closed, the player is no longer in the room, and the balance comes
            // from the session.
            var shown = Evening.Scene == room ? Evening.Table.ShownBalance : evening.Session.dRealChips;
            Assert.Equal((late, 10_000, true), (late, shown, Evening.Scene == room || Evening.Scene == "MainMenu"));
            // A further countdown gives the table time to send the refused bets again, which the
            // zero hands then rule out.
            evening.Seconds(countdown);
            Assert.Equal((late, 0), (late, evening.House.All.HandsOf(Evening.Player)));
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Who_freezes_over_every_draw_still_plays_every_round(string room)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        using var evening = Evening.At(room, second: 3);
        evening.Frame = TimeSpan.FromSeconds(1 / 30.0);
        for (var round = 1; round <= 4; round++)
        {
            habits.PlayOneRound(evening);
            // The 10 s stall begins about 2.5 s before the countdown ends and so lasts until about
            // 7.5 s after it.
            evening.Until(() => evening.House.IntoRound(room)!.Value.TotalSeconds > countdown - 2.5, countdown);
            evening.Stall(10);
            Tidy(evening, habits);
            Assert.Equal((room, round), (Evening.Scene, evening.House.All.HandsOf(Evening.Player)));
            Assert.Equal(evening.House.Balance, Evening.Table.ShownBalance);
        }
    }

    static void HoldUpTheResult(Evening evening, double seconds)
    {
        foreach (var answer in (string[])["PMR", "MR", "INVALID_BET"])
            evening.House.Delay(answer, seconds);
    }

    static void PlayTheRoundAfter(string room, double late, bool hasStake)
    {
        var habits = AllHabits.Of(room);
        if (habits.Countdown is not { } countdown)
            return;
        using var evening = Evening.At(room, second: 3);
        evening.Frame = TimeSpan.FromSeconds(1 / 30.0);
        if (hasStake)
            habits.PlayOneRound(evening);
        HoldUpTheResult(evening, late);
        evening.Until(() => IntoRound() < 1, countdown + 20);
        // Noted at the start of the next round, so the loop below ends only with a hand booked
        // after it.
        var (began, hands) = (evening.House.Seconds, evening.House.All.HandsOf(Evening.Player));
        if (hasStake)
            Tidy(evening, habits);
        habits.PlayOneRound(evening);

        while (evening.House.All.HandsOf(Evening.Player) == hands)
        {
            evening.Seconds(1);
            var left = countdown - IntoRound();
            // A missing ring is accepted. A visible one may be off by 2 s, and the last 2 s aren't
            // checked.
            if (evening.Drawn.Ring is { } ring && left > 2)
                Assert.True(Math.Abs(ring - left) <= 2, $"{Case()}, the ring says {ring} when {left} s are left");
            Assert.True(evening.House.Seconds < began + countdown + 5, $"{Case()}, the next round's bets were not played");
        }
        evening.Until(() => Evening.Table.ShownBalance == evening.House.Balance, 20, $"{Case()}, the right balance");

        double IntoRound() => evening.House.IntoRound(room)!.Value.TotalSeconds;
        string Case() => $"With a result {late} s late and {(hasStake ? "a" : "no")} stake";
    }

    /// Waits for the result and removes its bets.
    static void Tidy(Evening evening, Habits habits)
    {
        // Needs five looks at rest in a row, a second apart: any unrest sets the count back to 0,
        // so four quiet ones aren't enough.
        for (var quiet = 0; quiet < 5; quiet = Evening.Table.IsAtRest ? quiet + 1 : 0)
        {
            foreach (var name in habits.ResetButtons)
                Find.ByName(name)?.Get<Button>()?.Press();
            evening.Seconds(1);
        }
    }
}
