/*
 * Describes the three-digit wheel, with and without a timer, as data for the tests that play it.
 * All builds one Habits for each variant and gives both the same outcomes, results, promises and
 * bets, so a change to a shared member reaches both. A result is written as three digits and a
 * bonus: 4-7-2-1 reads 472 with 2X, and a final 0 adds no multiplier. LastResults and Spots turn
 * what the game shows into text, while Bets and PlayOneRound act on an Evening.
 */
using Salon.Client.WheelTriple;
using Salon.Engine;
using Salon.Rules.WheelTriple;
using Salon.Tests.Digits;
using static Salon.Client.WheelTriple.TripleWheelBets.BetType;

namespace Salon.Tests.WheelTriple;

public static class TripleWheelHabits
{
    static readonly DigitMoments with = new(Bets);

    static readonly Outcome[] outcomes =
    [
        new("4-7-2-1", "472 2X") { Strip = "472 72 2 2X" },
        new("1-2-3-0", "123") { Strip = "123 23 3" },
    ];

    static readonly IEnumerable<Outcome> results = DigitMoments.ResultsOf(digits: 3);

    /// <summary>
    /// The three bets follow the digits 0-4-7 from the right: 7 is the last digit, 47 the last two,
    /// and 47 as a triple stands for 047.
    /// </summary>
    static readonly Action<Evening> forTranscript = WheelTranscript.Of("0-4-7-1", evening =>
    {
        evening.PlaceOn(TRIPLE, 10, 47);
        evening.PlaceOn(COMBO, 10, 47);
        evening.PlaceOn(INNER, 10, 7);
    });

    /// <summary>
    /// Each number is the tail of the same result 4-7-2-0: 2, then 72, then 472. Only the first of
    /// the shared bonus promises is taken here.
    /// </summary>
    static readonly Promise[] promises =
    [
        Promise.Of("Single", TripleRules.Board, TripleRules.SingleType, 2, 4, 7, 2, 0),
        Promise.Of("Double", TripleRules.Board, TripleRules.DoubleType, 72, 4, 7, 2, 0),
        Promise.Of("Triple", TripleRules.Board, TripleRules.TripleType, 472, 4, 7, 2, 0),
        WheelPlay.BonusPromises[0],
    ];

    public static Habits[] All =>
    [
        new("TripleWheel", PlayOneRound)
        {
            ResetButtons = ["Refresh", "Close", "Stop", "Rebet", "Clear"],
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            HiddenStakes = 2,
            Strip = LastResults,
            PlayForTranscript = forTranscript,
            Moments =
            [
                new("betting", Bets),
                new("spin", with.Spin(seconds: 1.5)),
                new("result", with.Rounds(1.4, "1-4-7-0", "6-6-1-1", "0-3-5-0", "9-0-8-0", "4-7-2-1")),
                new("history", with.History("0-3-5-0", "4-7-2-1", "9-0-8-0")),
                new("autoplay", evening => { evening.Click("Toggle"); with.Spin(seconds: 5)(evening); }),
                new("alert", evening => { Bets(evening); evening.PlaceOn(TRIPLE, 500, 455); evening.Seconds(0.5); }),
            ],
        },
        new("TripleWheelTimer", PlayOneRound)
        {
            LongestRound = 110,
            Outcomes = outcomes,
            Results = results,
            Spots = Spots,
            Promises = promises,
            HiddenStakes = 2,
            Strip = LastResults,
            Countdown = 90,
            Answers = ["MR", "TIME"],
            TakesBets = WheelTranscript.TakesBets,
            PlayForTranscript = forTranscript,
            Moments =
            [
                new("betting", Bets, Second: 3 * 94 + 20),
                new("limit", evening => { evening.PlaceOn(TRIPLE, 100, 54, 54); evening.Seconds(1); }, Second: 20),
                new("red", evening => { Bets(evening); evening.Until(() => !Evening.Digits.TakesBets); evening.Seconds(1); }, Second: 70),
                new("result", with.Rounds(1.4, "4-7-2-1"), Second: 70),
            ],
        },
    ];

    /// Returns the columns below the wheel: all three digits, the last two, the last, the multiplier.
    static IReadOnlyList<string> LastResults(Drawn drawn)
    {
        // The list is sorted once by Top, and the filter below keeps that order, so Read gets each
        // column from the greatest Top down. A thing belongs to a column if its centre is less
        // than a third of the ground's width away: within 30 for a width of 90.
        var things = drawn.In("LastResults").OrderByDescending(thing => thing.Place.Top).ToList();
        return
        [
            .. from ground in things
               where ground.Name == "Ground"
               orderby ground.Place.Left
               select Drawn.Read(things.Where(thing => Math.Abs(thing.Place.Center.X - ground.Place.Center.X) < ground.Place.Width / 3)),
        ];
    }

    /// <summary>
    /// The test for a lower-case t comes first and so wins over the bet type; such spots go by
    /// their name without the t at its ends. Otherwise the position is padded to the bet's digits:
    /// 7 becomes 07 for COMBO and 47 becomes 047 for TRIPLE.
    /// </summary>
    static IEnumerable<(Node, string)> Spots() =>
        from spot in Find.AllByType<TripleWheelBets>()
        let position = spot.Cells[0].Spot.Position
        select (spot.Node, spot.betType switch
        {
            _ when spot.Name.Contains('t') => spot.Name.Trim('t'),
            INNER => position,
            COMBO => position.PadLeft(2, '0'),
            TRIPLE => position.PadLeft(3, '0'),
            _ => "",
        });

    static void PlayOneRound(Evening evening) => DigitMoments.PlayOneRound(evening, INNER);

    /// <summary>
    /// The order matters around Hundred4: triple 47 is placed before that click, and the triples
    /// after it all lie from 400 to 499. The alert moment adds 455 after calling this.
    /// </summary>
    static void Bets(Evening evening)
    {
        evening.PlaceOn(TRIPLE, 2, 47);
        evening.Click("Hundred4");
        evening.PlaceOn(INNER, 100, 2);
        evening.PlaceOn(INNER, 1000, 8);
        evening.PlaceOn(INNER, 50, 5, 8);
        evening.PlaceOn(COMBO, 50, 56, 87, 87, 87);
        evening.PlaceOn(COMBO, 20, 18, 72);
        evening.PlaceOn(ROW, 10, 3);
        evening.PlaceOn(TRIPLE, 100, 454);
        evening.PlaceOn(TRIPLE, 2, 401, 440, 481);
        evening.PlaceOn(TRIPLE, 5, 413, 472);
        evening.PlaceOn(TRIPLECOL, 5, 406);
        evening.Seconds(0.8);
    }
}
