/*
 * Describes how to play the two-digit wheel in its untimed and its timed room. A result such as
 * "4-7-2" gives the two digits of the number and then a bonus step. Bets feeds the DigitMoments
 * instance, which builds most of the pictures, and both rooms share the outcomes, promises and
 * transcript. Chart reads the strip from the drawn rows, and Spots labels the betting spots.
 */
using Salon.Client.WheelDouble;
using Salon.Engine;
using Salon.Rules.WheelDouble;
using Salon.Tests.Digits;
using static Salon.Client.WheelDouble.DCAllBets.BetType;

namespace Salon.Tests.WheelDouble;

public static class DoubleWheelHabits
{
    static readonly DigitMoments with = new(Bets);

    /// <summary>
    /// In "4-7-2" the digits 4 and 7 form 47 and the 2 is shown as 3X. A final 0 has no multiplier,
    /// which the strip writes as N.
    /// </summary>
    static readonly Outcome[] outcomes =
    [
        new("4-7-2", "47 3X") { Strip = "4 7 47 3X" },
        new("1-2-0", "12") { Strip = "1 2 12 N" },
    ];

    static readonly IEnumerable<Outcome> results = DigitMoments.ResultsOf(digits: 2);

    /// <summary>
    /// The three bets fit the result: 47 is the whole number, 7 its last digit and 4 its first. The
    /// action checks for a timed room when it runs, so both entries can use it.
    /// </summary>
    static readonly Action<Evening> forTranscript = WheelTranscript.Of("4-7-2", evening =>
    {
        evening.PlaceOn(STRAIGHT, 10, 47);
        evening.PlaceOn(SPLIT, 10, 7);
        evening.PlaceOn(LINE, 10, 4);
    });

    /// <summary>
    /// After the bet type come the position and then the three parts of the result: 47 is checked
    /// against 4-7-0. The final 0 keeps the multiplier out, as the bonus has promises of its own.
    /// </summary>
    static readonly Promise[] promises =
    [
        Promise.Of("Bahar", DoubleRules.Board, DoubleRules.BaharType, 4, 4, 7, 0),
        Promise.Of("Andar", DoubleRules.Board, DoubleRules.AndarType, 7, 4, 7, 0),
        Promise.Of("Number", DoubleRules.Board, DoubleRules.NumberType, 47, 4, 7, 0),
        .. WheelPlay.BonusPromises,
    ];

    public static Habits[] All =>
    [
        new("DoubleChance", PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            Strip = Chart,
            PlayForTranscript = forTranscript,
            Moments =
            [
                new("betting", Bets),
                new("sliding", with.Spin(seconds: 0.25)),
                new("spin", with.Spin(seconds: 2.5)),
                new("result", with.Rounds(1.4, "4-7-2")),
                new("chart", with.Rounds(5.4, "9-0-0", "1-3-1", "0-6-0", "5-8-0", "2-1-2")),
                new("history", with.History("0-6-0", "4-7-2", "2-1-0")),
            ],
        },
        new("DoubleChanceTimer", PlayOneRound)
        {
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            Strip = Chart,
            Countdown = 60,
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments =
            [
                new("betting", Bets, Second: 3 * 69 + 20),
                new("limit", evening => { evening.PlaceOn(SPLIT, 3000, 4, 4); evening.Seconds(1); }, Second: 20),
                new("red", evening => { Bets(evening); evening.Seconds(12); }, Second: 40),
                new("result", with.Rounds(1.4, "4-7-2"), Second: 40),
            ],
        },
    ];

    /// Returns the rows drawn in place of the wheel: both digits, the number, the multiplier. The newest row is at the bottom.
    static IReadOnlyList<string> Chart(Drawn drawn) =>
    [
        .. from thing in drawn.In("Row")
           where thing.Node.GetInParents<ResultChart>() is not null
           group thing by thing.Node.Parent!.Parent into row
           orderby row.Max(thing => thing.Place.Top)
           select Drawn.Read(row),
    ];

    /// <summary>
    /// The first cell stands for the whole spot, so a spot needs at least one. A STRAIGHT position
    /// is padded to two digits, "7" becoming "07", while SPLIT and LINE keep one digit and other
    /// types have no label.
    /// </summary>
    static IEnumerable<(Node, string)> Spots() =>
        from spot in Find.AllByType<DCAllBets>()
        let position = spot.Cells[0].Spot.Position
        select (spot.Node, spot.betType switch { STRAIGHT => position.PadLeft(2, '0'), SPLIT or LINE => position, _ => "" });

    static void PlayOneRound(Evening evening) => DigitMoments.PlayOneRound(evening, SPLIT);

    static void Bets(Evening evening)
    {
        evening.PlaceOn(SPLIT, 50, 2, 7, 7);
        // A position is listed once for each chip wanted there: 25 twice and 89 three times, which
        // asks for 150 on 89.
        evening.PlaceOn(STRAIGHT, 50, 18, 25, 25, 89, 89, 89);
        evening.PlaceOn(LINE, 500, 8);
        evening.PlaceOn(STRAIGHT, 1000, 66);
        evening.PlaceOn(STRAIGHT, 5, 3, 92);
        evening.PlaceOn(STRAIGHT, 2, 31);
        evening.PlaceOn(STREET, 10, 7);
        evening.PlaceOn(LINE, 20, 1);
        evening.PlaceOn(STRAIGHT, 20, 47, 54);
        // The wait belongs to the bets because the "betting" moments use this method alone,
        // without a pause of their own.
        evening.Seconds(0.8);
    }
}
