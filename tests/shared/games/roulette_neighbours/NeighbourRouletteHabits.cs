/*
 * Describes the three roulette rooms with neighbour bets to the shared tests. The first is spun by
 * hand and is written out; Timed builds the two countdown rooms, which differ in name, countdown
 * and length of spin. All take their pictures from Moments, which plays the stakes of Bets.
 */
using Salon.Rules.RouletteNeighbours;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Tests.RouletteNeighbours;

public static class NeighbourRouletteHabits
{
    static readonly string[] timedAnswers = ["MR", "PMR", "TIME"];

    static readonly Action<Evening> playForTranscript =
        RoulettePlay.ForTranscript([.. RoulettePlay.BetsOnTwo, (ZERO, 9), (NEIGHBOUR, 2)]);

    static readonly Outcome[] outcomes = [new("34", "34"), new("8", "8")];

    static readonly IEnumerable<Outcome> results = RoulettePlay.ResultsOf(NeighbourRules.Cloth);

    static readonly Promise[] promises = RoulettePlay.PromisesOf(NeighbourRules.Cloth);

    public static Habits[] All =>
    [
        new("RouletteNeighbours", RoulettePlay.PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            PlayForTranscript = playForTranscript,
            Outcomes = outcomes,
            Spots = RoulettePlay.Spots,
            Results = results,
            Promises = promises,
            Moments = [.. Moments(2.5), new("autoplay", Autoplay)],
        },
        Timed("RouletteNeighboursTimer", countdown: 50, spinSeconds: 6.5) with
        {
            LongestLoss = "31",
            // The light on a field repeats its number.
            Results = RoulettePlay.ResultsOf(NeighbourRules.Cloth, times: 2),
        },
        Timed("RouletteNeighboursMiniTimer", countdown: 35, spinSeconds: 2.5),
    ];

    /// <summary>
    /// Fills in what the timed rooms share; the caller can replace single values using "with", as
    /// the larger room does for its results.
    /// </summary>
    static Habits Timed(string room, int countdown, double spinSeconds) => new(room, RoulettePlay.PlayOneRound)
    {
        Answers = timedAnswers,
        TakesBets = () => RoulettePlay.Roulette.TakesBets,
        PlayForTranscript = playForTranscript,
        Outcomes = outcomes,
        Spots = RoulettePlay.Spots,
        Results = results,
        Promises = promises,
        Countdown = countdown,
        Moments = Moments(spinSeconds),
    };

    /// <summary>
    /// The first result, 34, must win with Bets: it is red and lies beside 17 on the wheel.
    /// RoulettePlay shows it in "deciding", and for "result" plays the other four before it comes.
    /// </summary>
    static Moment[] Moments(double spinSeconds) => RoulettePlay.Moments(Bets, spinSeconds, 34, 19, 8, 0, 11);

    static void Bets(Evening evening)
    {
        evening.Place(100, STRAIGHT, 20);
        evening.Place(100, OTHER, 1);
        evening.Place(50, STRAIGHT, 7);
        evening.Place(5, STRAIGHT, 26);
        evening.Place(10, NEIGHBOUR, 17);
    }

    static void Autoplay(Evening evening)
    {
        Bets(evening);
        evening.Click("Toggle");
        // Spin is clicked only if it is visible; otherwise this waits for the wheel to start by
        // itself.
        evening.PlayTo(17);
        evening.Seconds(1.5);
    }
}
