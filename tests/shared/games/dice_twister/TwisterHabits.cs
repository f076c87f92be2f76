/*
 * Describes the plain and the timed twister table to the shared tests. Both rooms share one set of
 * bets, promises, spot texts and transcript throws, which the one-argument Of puts together. The
 * timed room is a copy with its own answers and countdown. The other Of ties a promise to a throw
 * that wins it.
 */
using Salon.Rules;
using Salon.Tests.Dice;

namespace Salon.Tests.DiceTwister;

public static class TwisterHabits
{
    /// <summary>
    /// The throw 4-2-6 wins all four: it shows a 4, is all even and adds up to 12, which is in the
    /// middle range and is total position 9. The transcript's other throws, 5-5-5 and 1-2-3, win
    /// none of them.
    /// </summary>
    static readonly (Enum, int)[] oneOfEachKind =
        [(TwisterBet.Face, 4), (TwisterBet.Range, 1), (TwisterBet.Parity, 0), (TwisterBet.Total, 9)];

    public static Habits[] All =>
        [Of("DiceTwister"), Of("DiceTwisterTimer") with { Answers = ["MR", "PMR"], Countdown = 45, SettlesWithoutHand = true }];

    /// Each has a throw with which it wins.
    static readonly Promise[] promises =
    [
        Of("Face on one die", TwisterBet.Face, 1, 1, 2, 3), Of("Face on two dice", TwisterBet.Face, 1, 1, 1, 3),
        Of("Face on three dice", TwisterBet.Face, 1, 1, 1, 1), Of("High or low", TwisterBet.Range, 0, 6, 6, 6),
        Of("Mid", TwisterBet.Range, 1, 3, 3, 4), Of("All even or all odd", TwisterBet.Parity, 0, 2, 4, 6),
        Of("Mix", TwisterBet.Parity, 2, 1, 2, 3), Of("Total 3 or 18", TwisterBet.Total, 0, 1, 1, 1),
        Of("Total 4 or 17", TwisterBet.Total, 1, 1, 1, 2), Of("Total 5 or 16", TwisterBet.Total, 2, 1, 2, 2),
        Of("Total 6 or 15", TwisterBet.Total, 3, 1, 2, 3), Of("Total 7 or 14", TwisterBet.Total, 4, 1, 2, 4),
        Of("Total 8 or 13", TwisterBet.Total, 5, 1, 2, 5), Of("Total 9 or 12", TwisterBet.Total, 6, 1, 2, 6),
        Of("Total 10 or 11", TwisterBet.Total, 7, 1, 3, 6),
    ];

    static Promise Of(string bet, TwisterBet type, int position, params int[] dice) =>
        Promise.Of(bet, TwisterRules.Board, type, position, dice);

    static Habits Of(string room) => RegionEvening.HabitsOf(room, TwisterBet.Face, Bets, promises,
        wins: new("4-2-6", "12") { Strip = "4 2 6 12", History = "4 2 6" },
        loses: new("2-3-4", "9") { Strip = "2 3 4 9", History = "2 3 4" })
        .WithTranscript(oneOfEachKind, "4-2-6", "5-5-5", "1-2-3") with
    { Spots = RegionEvening.SpotsOf<TwisterBet>(WordsOn) };

    /// <summary>
    /// Range runs from high to low, so 0 is HIGH and 2 is LOW. Position 9 of the totals reads 12,
    /// because the lowest total is 3.
    /// </summary>
    static string WordsOn(TwisterBet bet, int position) => bet switch
    {
        TwisterBet.Face => $"{position} PAY x2",
        TwisterBet.Range => ((string[])["HIGH 13 – 18 PAY x3.5", "MID 9 – 12 PAY x1.9", "LOW 3 – 8 PAY x3.5"])[position],
        TwisterBet.Parity => ((string[])["EVEN ALL THREE PAY x7", "ODD ALL THREE PAY x7", "MIX ODD & EVEN PAY x1.2"])[position],
        _ => $"{position + TwisterRules.LowestTotal} PAY x{TwisterRules.Payouts.Totals[position]}",
    };

    static void Bets(Evening evening)
    {
        evening.Place(TwisterBet.Face, 4, 50, 10, 5, 2);
        evening.Place(TwisterBet.Face, 1, 5);
        evening.Place(TwisterBet.Parity, 0, 50);
        // Listed as the totals themselves and turned into positions by the subtraction: 3 becomes
        // 0 and 16 becomes 13. Each gets 18 in four chips, and 12 is the one that 4-2-6 meets.
        foreach (var total in (int[])[3, 7, 10, 12, 16])
            evening.Place(TwisterBet.Total, total - TwisterRules.LowestTotal, 10, 5, 2, 1);
        evening.Place(TwisterBet.Range, 1, 50);
    }
}
