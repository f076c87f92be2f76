/*
 * Describes the bingo table for the shared tests: its promises, places to bet, outcomes and
 * moments, and the rounds of its transcript. Bet fills in the stake of a ticket, Play arranges a
 * draw and starts it, and Guess arranges a card and answers the offer to double. The moments are
 * chains of these steps, each of which lets time pass for the table to show what came. Stakes stay
 * on the tickets between draws, so a later Play needs no new Bet.
 */
using Salon.Engine;
using Salon.Rules.Bingo;

namespace Salon.Tests.Bingo;

public static class BingoHabits
{
    /// Winning: three in a row on the second and the third ticket. Losing: no line on any ticket.
    public const string Winning = "3-9-15-17-24", Losing = "1-0-13-0-25";

    /// <summary>
    /// Reads the ticket column by column, each letter followed by the numbers below it, from the
    /// top row to the bottom one.
    /// </summary>
    static string WordsOn(int ticket) => string.Join(' ', "BINGO".Select((letter, column) =>
        $"{letter} {string.Join(' ', Enumerable.Range(0, BingoRules.Side).Select(row => BingoRules.Number(ticket, column, row)))}"));

    public static Habits[] All =>
    [
        new("Bingo", PlayOneRound)
        {
            // The range gives 3, 4 and 5 marks. The history of the winning outcome lists ticket
            // and stake in pairs, and these must match the amounts in Bets.
            LongestRound = 40,
            HasChips = false,
            StakesOldBetsOnChange = true,
            Promises = [.. Enumerable.Range(3, 3).Select(marks => new Promise($"{marks} in a row", BingoRules.Pays(marks)))],
            Spots = () => Enumerable.Range(0, BingoRules.Tickets).Select(ticket => (TestHost.Shown($"table{ticket + 1}"), WordsOn(ticket))),
            Outcomes =
            [
                new(Winning, "") { Hand = "Start", History = Winning + " 1-10,2-10,3-5,4-200,5-2 1 Taken -- 105" },
                new(Losing, "") { History = Losing + " 2-2" },
            ],
            ResetButtons = ["Refresh", "Close", "Jackpot", "Take", "Clear"],
            PlayForTranscript = evening =>
            {
                Bet(evening, 1, "5");
                Bet(evening, 2, "10");
                Play(evening, Winning + "-bonus");
                Guess(evening, "Big", "HQ");
                evening.Click("Take");
                evening.Seconds(0.5);
                // Plays the stakes of the first draw again; this time the guess is the last step,
                // without Take.
                Play(evening, Winning);
                Guess(evening, "Small", "D7");
            },
            Moments =
            [
                new("betting", evening => { Bets(evening); Write(evening, 6, "-1250"); evening.Seconds(0.5); }),
                new("draw", evening => { Bets(evening); Play(evening, Winning, 2); }),
                new("result", evening => { Bets(evening); Play(evening, Winning + "-bonus", 3.98); }),
                new("lost", evening => { Bets(evening); Play(evening, Losing); }),
                new("double-up", evening => { Bets(evening); Play(evening, Winning); Guess(evening, "Big", "HQ"); }),
                new("jackpot", evening => { Bets(evening); EarnJackpot(evening, Winning); evening.Seconds(1); }),
                new("history", PlayForHistory),
                new("top-up", evening => { evening.House.TopUp(250); evening.Seconds(0.3); }),
            ],
        },
    ];

    /// <summary>
    /// Unlike Write alone, this presses Enter after the amount. The moment "betting" uses Write for
    /// ticket 6, so its "-1250" is still being typed when the picture is taken.
    /// </summary>
    public static void Bet(Evening evening, int ticket, string amount)
    {
        Write(evening, ticket, amount);
        evening.Press(Key.Enter);
        evening.Press(Key.Escape);
    }

    /// <summary>
    /// The draw must be arranged before the click that asks for it. A shorter time than the default
    /// stops in the middle of the draw, as the moment "draw" does with 2 seconds.
    /// </summary>
    public static void Play(Evening evening, string draw, double seconds = 3.3)
    {
        evening.House.NextResult(draw);
        evening.Click("Start");
        evening.Seconds(seconds);
    }

    /// <summary>
    /// Needs a win that can still be doubled, so it follows a Play with a winning draw.
    /// </summary>
    public static void Guess(Evening evening, string guess, string card)
    {
        evening.House.NextResult(card);
        evening.Click(guess);
        evening.Seconds(1.7);
    }

    /// Plays nine bonuses that win nothing, and then this draw as the tenth.
    public static void EarnJackpot(Evening evening, string draw)
    {
        // Stakes must have been placed before. Each draw takes the default 3.3 seconds, so the ten
        // together take 33.
        for (var star = 1; star < 10; star++)
            Play(evening, Losing + "-bonus");
        Play(evening, draw + "-bonus");
    }

    static void Write(Evening evening, int ticket, string amount)
    {
        evening.Click($"input{ticket}");
        evening.Type(amount);
    }

    /// <summary>
    /// Arranges no result and doesn't wait for one; both are left to the caller.
    /// </summary>
    static void PlayOneRound(Evening evening)
    {
        evening.Click("table2");
        evening.Click("Start");
    }

    static void Bets(Evening evening)
    {
        // The index starts at 0 and the tickets at 1, so the fourth amount, 200, goes to ticket 4.
        foreach (var (index, amount) in ((string[])["10", "10", "5", "200", "2"]).Index())
            Bet(evening, index + 1, amount);
    }

    /// <summary>
    /// Three rounds that end differently: a loss, a win that is guessed on and taken, and a win
    /// whose guess is the last step.
    /// </summary>
    static void PlayForHistory(Evening evening)
    {
        Bets(evening);
        Play(evening, Losing);
        Play(evening, Winning);
        Guess(evening, "Small", "S3");
        evening.Click("Take");
        evening.Seconds(0.5);
        Play(evening, Winning);
        Guess(evening, "Big", "D7");
        evening.Click("History");
        evening.Seconds(0.6);
    }
}
