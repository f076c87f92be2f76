/*
 * Describes the plain and the timed sic bo table to the shared tests. One overload of Of builds a
 * promise from a bet and a winning throw, the other builds the habits of a room from the same
 * bets, promises and spot texts. All calls the latter for each room and changes only the countdown
 * settings of the timed one.
 */
using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Tests.DiceSicBo;

public static class SicBoHabits
{
    /// <summary>
    /// The number is a position on the cloth, whose meaning depends on the kind: a face for OneDie,
    /// but an offset for Total, where 9 means 13.
    /// </summary>
    static readonly (Enum, int)[] oneOfEachKind =
    [
        (SicBoBet.OneDie, 5), (SicBoBet.Double, 5), (SicBoBet.Pair, 10), (SicBoBet.Triple, 5), (SicBoBet.AnyTriple, 0),
        (SicBoBet.SmallOrBig, 1), (SicBoBet.Total, 9),
    ];

    public static Habits[] All => [Of("SicBo"), Of("SicBoTimer") with { Countdown = 60, SettlesWithoutHand = true }];

    /// Each has a throw with which it wins.
    static readonly Promise[] promises =
    [
        Of("Small or big", SicBoBet.SmallOrBig, 1, 6, 5, 4), Of("Face on one die", SicBoBet.OneDie, 1, 1, 2, 3),
        Of("Face on two dice", SicBoBet.OneDie, 1, 1, 1, 3), Of("Face on three dice", SicBoBet.OneDie, 1, 1, 1, 1),
        Of("Two faces", SicBoBet.Pair, 0, 1, 2, 6), Of("Double", SicBoBet.Double, 1, 1, 1, 6),
        Of("Any triple", SicBoBet.AnyTriple, 0, 1, 1, 1), Of("Triple", SicBoBet.Triple, 1, 1, 1, 1),
        Of("Total 4 or 17", SicBoBet.Total, 0, 1, 1, 2), Of("Total 5 or 16", SicBoBet.Total, 1, 1, 2, 2),
        Of("Total 6 or 15", SicBoBet.Total, 2, 1, 2, 3), Of("Total 7 or 14", SicBoBet.Total, 3, 1, 2, 4),
        Of("Total 8 or 13", SicBoBet.Total, 4, 1, 2, 5), Of("Total 9 or 12", SicBoBet.Total, 5, 1, 2, 6),
        Of("Total 10 or 11", SicBoBet.Total, 6, 1, 3, 6),
    ];

    /// <summary>
    /// The position must name a bet that the dice win. Total at position 6 stands for 10, which 1,
    /// 3 and 6 add up to.
    /// </summary>
    static Promise Of(string bet, SicBoBet type, int position, params int[] dice) =>
        Promise.Of(bet, SicBoRules.Board, type, position, dice);

    static Habits Of(string room) => RegionEvening.HabitsOf(room, SicBoBet.OneDie, Bets, promises,
        wins: new("5-3-5", "13") { Strip = "", History = "5 3 5" },
        loses: new("2-3-4", "9") { Strip = "", History = "2 3 4" })
        .WithTranscript(oneOfEachKind, "5-3-5", "5-5-5") with
    { Spots = RegionEvening.SpotsOf<SicBoBet>(WordsOn) };

    /// <summary>
    /// Faces count from 1, so OneDie subtracts 1 to find its word: position 3 gives "3 THREE".
    /// Totals count from 0 and add the lowest total, 4.
    /// </summary>
    static string WordsOn(SicBoBet bet, int position) => bet switch
    {
        SicBoBet.OneDie => $"{position} {((string[])["ONE", "TWO", "THREE", "FOUR", "FIVE", "SIX"])[position - 1]}",
        SicBoBet.Double => $"{position} {position}",
        SicBoBet.Pair => $"{SicBoRules.Pairs[position].Low} {SicBoRules.Pairs[position].High}",
        SicBoBet.Triple => $"{position} {position} {position}",
        SicBoBet.AnyTriple => "ANY TRIPLE 30:1",
        SicBoBet.SmallOrBig => position == 0 ? "SMALL 4 – 10 NO TRIPLE 1:1" : "BIG 11 – 17 NO TRIPLE 1:1",
        _ => $"{position + SicBoRules.LowestTotal} {SicBoRules.Payouts.Totals[position]}:1",
    };

    static void Bets(Evening evening)
    {
        // Big and total 13 both win with 5-3-5. The throw 2-3-4 adds up to 9 and misses both,
        // though the 50 on face 3 still meets one die.
        evening.Place(SicBoBet.SmallOrBig, 1, 100, 50, 25, 10, 2);
        evening.Place(SicBoBet.Total, 9, 10, 25, 2, 2, 2);
        evening.Place(SicBoBet.Total, 4, 10);
        evening.Place(SicBoBet.Triple, 1, 5, 2, 2);
        evening.Place(SicBoBet.Pair, 4, 10);
        evening.Place(SicBoBet.OneDie, 3, 50);
        evening.Place(SicBoBet.AnyTriple, 0, 5);
    }
}
