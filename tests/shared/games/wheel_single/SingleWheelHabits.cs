/*
 * Describes how to play the single-digit wheel in three rooms: one untimed, one timed and a timed
 * target room with a board of its own. A result such as "7-2" is the number and then a bonus step.
 * The rooms share the results, moments and bets, and PromisesOf works out the pays for whichever
 * board it is given. The target room has its own transcript in PlayTarget, as wins there are taken
 * by hand.
 */
using Salon.Rules;
using Salon.Rules.WheelSingle;

namespace Salon.Tests.WheelSingle;

public static class SingleWheelHabits
{
    static readonly Moment[] moments = WheelPlay.Moments(Bets, "3-0", "7-2", "8-0", "1-1", "4-0", "9-0", "0-0");

    /// <summary>
    /// In "7-2" the 2 is shown as 3X: the game win of 900 gains a bonus of 1800, twice as much,
    /// which makes 2700.
    /// </summary>
    static readonly Outcome[] outcomes =
    [
        new("7-2", "7 3X") { Sign = "7", Panel = "YOU WON 2700 GAME WIN 900 BONUS WIN 1800 3X" },
        new("0-0", "0"),
    ];

    /// <summary>
    /// Each number stands at its own index, which lets SpotsOf label the field at position 3 with
    /// the fourth sign. Keep the order from 0 to 9.
    /// </summary>
    static readonly IEnumerable<Outcome> results = Enumerable.Range(0, 10).Select(number => new Outcome($"{number}-0", $"{number}"));

    static readonly Action<Evening> forTranscript =
        WheelTranscript.Of("7-1", evening => { evening.PlaceOn(10, 7); evening.PlaceOn(50, 10); });

    public static Habits[] All =>
    [
        new("SingleChance", WheelPlay.PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(results.Select(result => result.Sign)),
            Promises = PromisesOf(SingleWheelRules.Board),
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
        new("SingleChanceTimer", WheelPlay.PlayOneRound)
        {
            Answers = ["MR", "TIME"],
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(results.Select(result => result.Sign)),
            Promises = PromisesOf(SingleWheelRules.Board),
            Countdown = 40,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
        new("JoloTargetTimer", WheelPlay.PlayOneRound)
        {
            Answers = ["MR", "TAKE"],
            ResetButtons = ["Refresh", "Close", "Take", "Rebet", "Clear"],
            Promises = PromisesOf(SingleWheelRules.TargetBoard),
            Outcomes = [new("8-0", "8"), new("0-0", "0")],
            Results = results,
            Spots = WheelPlay.SpotsOf(results.Select(result => result.Sign)),
            Countdown = 40,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = PlayTarget,
            Moments = [.. moments, new("yellow", evening => { Bets(evening); evening.Seconds(1.4); }, Second: 24)],
        },
    ];

    /// The player confirms his bets and takes the win. The same bets are then sent when time runs out, and their win waits until he
    /// comes back. The last round is without a bet.
    static void PlayTarget(Evening evening)
    {
        evening.PlaceOn(10, 7);
        evening.PlaceOn(50, 10);
        // Confirms only the first bets; those repeated by Rebet further down are left for the
        // clock to send.
        evening.Click("Bet");
        evening.PlayTo("7-1");
        // PlayTo returns once the wheel has stopped. The next round has to open before Take and
        // then Rebet are clicked.
        evening.UntilOpened();
        evening.Click("Take");
        evening.Seconds(0.5);
        evening.Click("Rebet");
        evening.PlayTo("7-2");
        evening.UntilOpened();
        evening.ComeBack();
        evening.Click("Take");
        // UntilDrawn first waits for a round that is not yet drawn, so the result must be queued
        // before it. No chips are placed after Take.
        evening.House.NextResult("7-1");
        evening.UntilDrawn();
    }

    /// <summary>
    /// The board is a parameter because the target room has another one, while the positions and
    /// sample results stay the same.
    /// </summary>
    static Promise[] PromisesOf(Board board) =>
    [
        Promise.Of("Number", board, WheelPays.Straight, 7, 7, 0),
        Promise.Of("Odd", board, SingleWheelRules.Other, SingleWheelRules.OddField, 7, 0),
        Promise.Of("Even", board, SingleWheelRules.Other, SingleWheelRules.EvenField, 8, 0),
        .. WheelPlay.BonusPromises,
    ];

    static void Bets(Evening evening)
    {
        // Position 8 gets 10 here and 50 below, so it holds 60; position 10 lies beyond the single
        // numbers 0 to 9.
        evening.PlaceOn(10, 1, 8);
        evening.PlaceOn(5, 4);
        evening.PlaceOn(100, 7);
        evening.PlaceOn(50, 3, 8, 10);
    }
}
