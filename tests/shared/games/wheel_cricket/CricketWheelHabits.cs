/*
 * Describes how to play the cricket wheel in its untimed and its timed room. A result such as
 * "2-4" names the player at that index in team and then the multiplier itself. The shared
 * outcomes, promises and moments serve both rooms, and each adds its own "team" moment. Rounds and
 * bets run through WheelPlay, the transcript through WheelTranscript.
 */
using Salon.Rules;
using Salon.Rules.WheelCricket;

namespace Salon.Tests.WheelCricket;

public static class CricketWheelHabits
{
    static readonly Moment[] moments = WheelPlay.Moments(Bets, "5-1", "2-4", "7-1", "0-2", "4-6", "10-3", "3-1");

    /// <summary>
    /// For "2-4", team[2] is JORAV and the 4 is shown as 4X. The total of 275 is the sum of the
    /// chips in Bets, so a change there must be carried over here.
    /// </summary>
    static readonly Outcome[] outcomes =
    [
        new("2-4", "JORAV")
        {
            Strip = "2 4X",
            History = "JORAV Jorav (4X)",
            Panel = "YOU WON 3080 WINNING PLAYER JORAV TOTAL BET 275 4X",
        },
        new("4-6", "BEXO") { Strip = "4 6X", History = "BEXO Bexo (6X)" },
    ];

    /// <summary>
    /// A player's index is both the first part of a result and the position of his spot, so the
    /// order matters. The array must stay above results, which reads it on initialisation.
    /// </summary>
    static readonly string[] team =
        ["ORLIN", "TAVISH", "JORAV", "QUILL", "BEXO", "MABRY", "PELL", "ISOLA", "DUNMO", "FENWY", "RASKO"];

    static readonly IEnumerable<Outcome> results =
        team.Select((player, number) => new Outcome($"{number}-1", player) { Brought = $"{player} {number}" });

    static readonly Action<Evening> forTranscript =
        WheelTranscript.Of("7-2", evening => { evening.PlaceOn(10, 7); evening.PlaceOn(50, 12); });

    /// <summary>
    /// These promises use 1 as the last part, the plain score. The multiplied scores are promised
    /// separately from CricketBoard.Pays, and 5 is not among them.
    /// </summary>
    static readonly Promise[] promises =
    [
        Promise.Of("Player", CricketBoard.Board, WheelPays.Straight, 7, 7, 1),
        Promise.Of("Odd", CricketBoard.Board, CricketBoard.Parity, CricketBoard.Odd, 7, 1),
        Promise.Of("Even", CricketBoard.Board, CricketBoard.Parity, CricketBoard.Even, 8, 1),
        .. ((int[])[1, 2, 3, 4, 6]).Select(score => new Promise($"Score {score}X", CricketBoard.Pays.Times(score))),
    ];

    public static Habits[] All =>
    [
        new("KivoCricket", WheelPlay.PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(team.Select((player, number) => $"{player} {number} {player}")),
            Promises = promises,
            PlayForTranscript = forTranscript,
            Moments = [.. moments, new("team", SwitchTeam)],
        },
        new("KivoCricketTimer", WheelPlay.PlayOneRound)
        {
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(team.Select((player, number) => $"{player} {number} {player}")),
            Promises = promises,
            Countdown = 40,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments = [.. moments, new("team", evening => { Bets(evening); SwitchTeam(evening); }, Second: 3)],
        },
    ];

    static void SwitchTeam(Evening evening)
    {
        evening.Step();
        evening.Click("TeamSwitch");
        evening.Seconds(1);
    }

    static void Bets(Evening evening)
    {
        // Adds up to 275: 5, twice 10, 50 and twice 100. Position 2 holds two chips, 110 in all.
        evening.PlaceOn(5, 9);
        evening.PlaceOn(10, 0, 2);
        evening.PlaceOn(50, 5);
        evening.PlaceOn(100, 2, 11);
    }
}
