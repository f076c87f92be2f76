/*
 * Compares the drawn table with the house's records and with the expectations in Habits. The main
 * test forces each listed outcome in turn, checks sign, win, panel, money and strip after every
 * round, and finally compares the history window with the lines gathered on the way. The other
 * tests sample the countdown ring against the house clock and match the payouts in the rules and
 * on the felt with the promised ones. Drawn supplies what is visible; the private helpers turn it
 * into comparable values.
 */
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.GameServer;

namespace Salon.Client.Tests.EveryTable;

/// What the player sees matches the house's books.
public class DrawnTests
{
    const double Balance = 20_000;

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void Each_round_is_drawn_as_the_house_booked_it(string room)
    {
        var habits = AllHabits.Of(room);
        var betting = habits.Moments.First(moment => moment.Name == "betting");
        using var evening = Evening.At(room, Balance, betting.Second);
        var (lines, strip) = (new List<string>(), new List<string>());
        Assert.NotEmpty(habits.Outcomes);
        foreach (var outcome in habits.Outcomes)
        {
            var watch = new ResultWatch(evening);
            var isFirst = lines.Count == 0;
            if (isFirst)
                PlayBets(evening, habits, betting, outcome.Result);
            else
                PlayOneRound(evening, habits, outcome.Result);
            var hand = watch.AwaitEnd(2 * habits.LongestRound);
            // The list of outcomes must begin with a winning one, and the others must win nothing.
            Assert.Equal(isFirst, hand.Win > 0);

            var (win, drawn) = ((double)hand.Win, evening.Drawn);
            Assert.Equal(outcome.Sign, string.Join(" and ", watch.Results));
            Assert.Equal(win > 0 ? $"{win}" : "", string.Join(" and ", watch.Wins));
            Assert.Equal(outcome.Panel, string.Join(" and ", watch.Panels));
            // A table that clears its stake must show 0 here; the others still show the stake of
            // the round just played.
            Assert.Equal((evening.House.Balance, habits.ClearsStake ? 0 : (double)hand.Stake), (drawn.Balance, drawn.Stake));
            Assert.Contains(drawn.Hand, (string[])[$"{hand.Number}", "–", ""]);
            Assert.DoesNotContain(Find.AllByType<AudioSource>(), sound => sound is { IsPlaying: true, Loop: true });
            if (outcome.Strip != "")
                strip.Insert(0, outcome.Strip);
            // The newest cell is at the front. At a table whose strip lags, the latest cell isn't
            // expected yet, so it is skipped.
            AwaitStrip(evening, habits, [.. habits.StripLags ? strip.Skip(1) : strip]);
            lines.Add($"{lines.Count + 1}. {outcome.Hand ?? $"{hand.Number}"}: {outcome.History}, {(double)hand.Stake}, {win}");
        }

        evening.OpenWindow(TestHost.Sees("Btn_History") ? "Btn_History" : "History", habits.LongestRound);
        Assert.Equal(lines, LinesOf(evening.Drawn.History, habits.Foreseen));
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_countdown_ring_agrees_with_the_houses_clock(string room)
    {
        // A table may receive the second that much too late. The next round starts later than that after the end of the countdown.
        const double tolerance = 2, shortestPause = 6;

        using var evening = Evening.At(room);
        if (AllHabits.Of(room).Countdown is not { } countdown)
        {
            Assert.Null(evening.Drawn.Ring);
            return;
        }
        // 24 looks, 7.3 s apart, cover about 175 s at changing points of the round.
        for (var look = 0; look < 24; look++)
        {
            evening.Seconds(7.3);
            var left = countdown - evening.House.IntoRound(room)!.Value.TotalSeconds;
            // With a countdown of 30 s, the ring is checked while 2 to 28 s are left, and a
            // missing ring counts as -1 and fails. From 2 to 6 s after the end there must be no
            // ring; other moments are too close to a change to judge.
            if (left > tolerance && left < countdown - tolerance)
                Assert.InRange(evening.Drawn.Ring ?? -1, left - tolerance, left + tolerance);
            else if (left is < -tolerance and > -shortestPause)
                Assert.Null(evening.Drawn.Ring);
        }
    }

    [Theory]
    [ClassData(typeof(ChosenRooms))]
    public void The_house_pays_what_the_rules_say(string room)
    {
        var habits = AllHabits.Of(room);
        using var evening = Evening.At(room);
        var onFelt = Drawn.Read(evening.Drawn.In("Stage")).Split(' ').Select(OddsIn).OfType<double>();
        Assert.Empty(onFelt.Except(habits.Promises.Select(promise => promise.Returns)));

        evening.OpenWindow(TestHost.Sees("Btn_GameRules") ? "Btn_GameRules" : "Rules", habits.LongestRound);
        evening.Seconds(0.5);

        Assert.NotEmpty(habits.Promises);
        Assert.Equal(habits.Promises, evening.Drawn.Rules.Select(PromiseOf).OfType<Promise>());
    }

    /// <summary>
    /// Returns the payout including the stake: "35:1" gives 36, and so does "×36". Other words give
    /// null and are filtered out.
    /// </summary>
    static double? OddsIn(string word) => word switch
    {
        [.. var odds, ':', '1'] => Drawn.Number(odds) + 1,
        ['×', .. var times] => Drawn.Number(times),
        _ => null,
    };

    /// Returns null if the line gives no plain amount.
    static Promise? PromiseOf(IReadOnlyDictionary<string, string> line)
    {
        var (column, text) = line.LastOrDefault(cell => cell.Key is "PAYS" or "10 WINS" or "10 PAYS");
        // Amounts include the stake: "10 WINS" with 95 gives 95 / 10 + 1 = 10.5, and "10 PAYS"
        // with 105 gives the same 10.5. A line without such a column has a null text and ends in
        // the default.
        var returns = text?.Split(' ') switch
        {
            ["nothing"] => 0,
            [var odds, ":", "1"] => Drawn.Number(odds) + 1,
            [var times, "×"] => Drawn.Number(times),
            [['×', .. var times]] => Drawn.Number(times),
            [var won] when column == "10 WINS" => Drawn.Number(won) / 10 + 1,
            [var paid] when column == "10 PAYS" => Drawn.Number(paid) / 10,
            _ => default(double?),
        };
        return returns is { } amount ? new Promise(line.First().Value, amount) : null;
    }

    /// Some tables first move the strip into view. Below the expected cells there may be earlier rounds of other players.
    static void AwaitStrip(Evening evening, Habits habits, string[] expected)
    {
        var newest = Read();
        // Gives the strip at most 12 × 0.5 = 6 s to settle; the assertion then shows the last
        // reading.
        for (var tries = 0; tries < 12 && !newest.SequenceEqual(expected); tries++)
        {
            evening.Seconds(0.5);
            newest = Read();
        }
        Assert.Equal(expected, newest);

        string[] Read() => [.. habits.Strip(evening.Drawn).Take(expected.Length).Select(habits.Foreseen)];
    }

    /// <summary>
    /// Used only for the first round, since the sum of balance and stake must still equal the
    /// starting 20,000.
    /// </summary>
    static void PlayBets(Evening evening, Habits habits, Moment betting, string result)
    {
        betting.Play(evening);
        evening.Seconds(1);
        var drawn = evening.Drawn;
        Assert.Equal(Balance, drawn.Balance + drawn.Stake);
        if (habits.HasChips)
            Assert.Equal(drawn.Stake, drawn.Chips.Sum() + habits.HiddenStakes);
        habits.Arrange(evening, result);
        // With nothing selected, Enter can't press a button that was selected before.
        Selection.Current = null;
        evening.Press(Key.Enter);
    }

    /// <summary>
    /// The result is arranged before the bets at a table without a countdown, and after them at a
    /// timed one. Tidy runs first in both cases, so that earlier stakes don't mix with the new
    /// round.
    /// </summary>
    internal static void PlayOneRound(Evening evening, Habits habits, string result)
    {
        Tidy(evening, habits);
        var isTimed = habits.Countdown is not null;
        if (!isTimed)
            habits.Arrange(evening, result);
        habits.PlayOneRound(evening);
        if (isTimed)
            habits.Arrange(evening, result);
    }

    static void Tidy(Evening evening, Habits habits)
    {
        // Presses on for at least 8 s and then until the table is at rest, with no upper limit.
        for (var seconds = 0; seconds < 8 || !Evening.Table.IsAtRest; seconds++)
        {
            foreach (var name in habits.ResetButtons)
                Find.ByName(name)?.Get<Button>()?.Press();
            evening.Seconds(1);
        }
    }

    /// A round may have several rows. Its number and its amounts are in the first one.
    static List<string> LinesOf(IReadOnlyList<IReadOnlyDictionary<string, string>> rows, Func<string, string> foreseen)
    {
        var lines = new List<string>();
        for (var i = 0; i < rows.Count;)
        {
            var first = rows[i];
            var stake = first.ContainsKey("BET") ? "BET" : "PLAY";
            string[] known = ["NO.", "HAND", stake, "WON"];
            var result = first.Where(cell => !known.Contains(cell.Key)).Select(cell => cell.Value).ToList();
            // Rows without "NO." continue the round above, and their cells join its result. The
            // increment in the condition also moves the outer loop on.
            while (++i < rows.Count && !rows[i].ContainsKey("NO."))
                result.AddRange(rows[i].Values);
            var money = $"{Drawn.Number(first[stake])}, {Drawn.Number(first["WON"])}";
            lines.Add($"{first["NO."]}. {first["HAND"]}: {foreseen(string.Join(' ', result))}, {money}");
        }
        return lines;
    }
}
