/*
 * Describes the three European roulette rooms to the shared tests: one spun by hand and two that
 * run on a countdown. They share outcomes, results, promises and the transcript, while each has
 * its own moments. Most of the playing is done by RoulettePlay; Bets adds a fixed layout of chips,
 * and PlayRounds places it and runs the wheel through given results. The delegates look up the
 * table when they run, so it must be on screen by then.
 */
using Salon.Engine;
using Salon.Rules;
using Salon.Tests.Roulette;

namespace Salon.Tests.RouletteEuropean;

public static class EuropeanRouletteHabits
{
    static readonly string[] timedAnswers = ["MR", "PMR", "TIME"];

    /// <summary>
    /// One delegate serves all three rooms, because ForTranscript checks for a timed table only
    /// when it is played. The zero bet at position 9 joins the eight bets that win on 2.
    /// </summary>
    static readonly Action<Evening> playForTranscript = RoulettePlay.ForTranscript([.. RoulettePlay.BetsOnTwo, (BetType.ZERO, 9)]);

    static readonly Outcome[] outcomes = [new("17", "17"), new("8", "8")];

    /// <summary>
    /// A query that runs again each time it is enumerated, so the rooms share the recipe and not a
    /// finished list.
    /// </summary>
    static readonly IEnumerable<Outcome> results = RoulettePlay.ResultsOf(RouletteCloth.European);

    static readonly Promise[] promises = RoulettePlay.PromisesOf(RouletteCloth.European);

    /// <summary>
    /// Builds new habits on each access from the shared static fields. In the timed room the
    /// "result" moment fixes 17 and then waits 65 seconds, past the countdown of 60, so the wheel
    /// turns without a click. The "alert" moment calls Bet directly, which skips the choice of a
    /// chip that Place would make.
    /// </summary>
    public static Habits[] All =>
    [
        new("ERoulette", RoulettePlay.PlayOneRound)
        {
            PlayForTranscript = playForTranscript,
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = results,
            Promises = promises,
            Moments =
            [
                new("betting", Bets),
                new("spin", evening => { Bets(evening); evening.StartSpin(17); evening.Seconds(2.2); }),
                new("close-up", evening => { Bets(evening); evening.PlayTo(17); evening.Frames(7); }),
                new("result", evening => { PlayRounds(evening, 17); evening.Seconds(2.5); }),
                new("lost", evening => { PlayRounds(evening, 18); evening.Seconds(2.5); }),
                new("history", evening => { PlayRounds(evening, 17, 9, 32, 0, 26, 3); evening.Click("History"); evening.Seconds(0.5); }),
                new("alert", evening => { evening.Bet(BetType.STRAIGHT, "5"); evening.Seconds(0.5); }),
                new("top-up", evening => { Bets(evening); evening.House.TopUp(250); evening.Seconds(0.5); }),
                new("keys", evening => { Bets(evening); for (var i = 0; i < 8; i++) evening.Press(Key.Tab); evening.Seconds(0.5); }),
            ],
        },
        new("ERouletteTimer", RoulettePlay.PlayOneRound)
        {
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = results,
            Promises = promises,
            Countdown = 60,
            Answers = timedAnswers,
            TakesBets = () => RoulettePlay.Roulette.TakesBets,
            PlayForTranscript = playForTranscript,
            Moments =
            [
                new("betting", Bets, Second: 3),
                new("red", evening => { Bets(evening); evening.Seconds(46); }, Second: 4),
                new("result", evening => { Bets(evening); evening.House.NextResult(17); evening.Seconds(65); }, Second: 3),
                new("menu", evening => { evening.Click("SoundButton"); evening.Seconds(1); }, Second: 35),
            ],
        },
        new("ERouletteMiniTimer", RoulettePlay.PlayOneRound)
        {
            Answers = timedAnswers,
            TakesBets = () => RoulettePlay.Roulette.TakesBets,
            PlayForTranscript = playForTranscript,
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = results,
            Promises = promises,
            Countdown = 40,
            Moments = [new("betting", Bets, Second: 3)],
        },
    ];

    /// <summary>
    /// Stakes 890 in all, of which 160 lie on 17. That number is black and in the second dozen, so
    /// when it comes the 500 on the first dozen and the 100 on red are lost.
    /// </summary>
    static void Bets(Evening evening)
    {
        evening.Place(10, BetType.STRAIGHT, 17);
        evening.Place(50, BetType.STRAIGHT, 17);
        evening.Place(100, BetType.STRAIGHT, 17);
        evening.Place(10, BetType.STRAIGHT, 0);
        evening.Place(5, BetType.SPLIT, 25);
        evening.Place(50, BetType.STREET, 2);
        evening.Place(500, BetType.DOZEN, 1);
        evening.Place(100, BetType.OTHER, 1);
        evening.Place(5, BetType.STRAIGHT, 34);
        evening.Place(10, BetType.LINE, 8);
        // Place picks a chip only if the table's current one differs, so the chip is clicked here
        // by itself first.
        evening.Click("50-Chip");
        evening.Place(50, BetType.LINE, 8);
        evening.Seconds(0.6);
    }

    static void PlayRounds(Evening evening, params int[] results)
    {
        Bets(evening);
        // This is the extension method of RoulettePlay and not a call to itself. It bets again
        // between results where the table offers Rebet, so Bets is needed only once.
        evening.PlayRounds(results);
        evening.Seconds(2);
    }
}
