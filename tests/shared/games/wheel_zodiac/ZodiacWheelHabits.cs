/*
 * Describes the twelve-sign wheel, with and without a timer, for the tests that play it. A result
 * is the index of a sign and a bonus, so 8-1 is Lion with 2X. Both Habits draw on the same fields,
 * and the emblems supply the texts for results as well as spots.
 */
using Salon.Rules;
using Salon.Rules.WheelZodiac;

namespace Salon.Tests.WheelZodiac;

public static class ZodiacWheelHabits
{
    static readonly Moment[] moments = WheelPlay.Moments(Bets, "3-0", "8-1", "10-0", "0-2", "7-0", "11-0", "6-0");

    static readonly Outcome[] outcomes =
    [
        new("8-1", "Lion 2X")
        {
            Sign = "Lion",
            History = "Lion Leo (2X)",
            Panel = "YOU WON 2160 GAME WIN 1080 BONUS WIN 1080 2X",
        },
        new("0-0", "Scales") { History = "Scales Libra" },
    ];

    /// <summary>
    /// The position is the sign's number and must match the order of ZodiacRules.Signs, which
    /// NameOf reads by the same index. This field must also stay above results, whose initializer
    /// uses it at once.
    /// </summary>
    static readonly string[] emblems =
        ["Scales", "Goat", "Urn", "Fishes", "Ram", "Bull", "Twins", "Crab", "Lion", "Maiden", "Scorpion", "Bow"];

    /// <summary>
    /// One result without bonus for each sign. The upper-case name comes first here, but last in
    /// the texts for Spots.
    /// </summary>
    static readonly IEnumerable<Outcome> results = emblems.Select((emblem, sign) =>
        new Outcome($"{sign}-0", emblem) { Brought = $"{NameOf(sign)} {emblem}" });

    /// <summary>
    /// Sign 7 is the one drawn; the larger stake lies on 11, which is not.
    /// </summary>
    static readonly Action<Evening> forTranscript =
        WheelTranscript.Of("7-1", evening => { evening.PlaceOn(10, 7); evening.PlaceOn(50, 11); });

    static readonly Promise[] promises =
        [Promise.Of("Sign", ZodiacRules.Board, WheelPays.Straight, 8, 8, 0), .. WheelPlay.BonusPromises];

    public static Habits[] All =>
    [
        new("DorarWheel", WheelPlay.PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(emblems.Select((emblem, sign) => $"{emblem} {NameOf(sign)}")),
            Promises = promises,
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
        new("DorarWheelTimer", WheelPlay.PlayOneRound)
        {
            Answers = ["MR", "TIME"],
            Outcomes = outcomes,
            Results = results,
            Spots = WheelPlay.SpotsOf(emblems.Select((emblem, sign) => $"{emblem} {NameOf(sign)}")),
            Promises = promises,
            Countdown = 40,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments = moments,
        },
    ];

    /// <summary>
    /// The invariant culture keeps the capitals the same on every machine; Turkish rules, for one,
    /// would give the i in Libra a dot.
    /// </summary>
    static string NameOf(int sign) => ZodiacRules.Signs[sign].ToUpperInvariant();

    static void Bets(Evening evening)
    {
        evening.PlaceOn(2, 4);
        evening.PlaceOn(5, 5);
        evening.PlaceOn(10, 2, 11);
        evening.PlaceOn(50, 3, 11);
        evening.PlaceOn(100, 8);
    }
}
