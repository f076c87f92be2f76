/*
 * Describes a sic bo table as a board of spots, each with its limits and a function that turns the
 * three dice into the multiple of the stake that is paid back. The payouts are odds to 1, so a
 * winning spot adds 1 for the stake itself, and a losing one returns 0. The spots are built once,
 * from the payouts, the pairs and the maxima of the totals, when the board is initialized.
 */
using System.Collections.Immutable;

namespace Salon.Rules;

/// The values are sent as "bettype".
public enum SicBoBet { OneDie, Double, Pair, Triple, AnyTriple, SmallOrBig, Total }

/// The payouts of sic bo, each to 1. OneDie: for a face on one, two and three dice. Totals: from 4 to 17.
public sealed record SicBoPayouts(
    ImmutableArray<double> OneDie, double Double, double Pair, double Triple, double AnyTriple, double Small, double Big,
    ImmutableArray<double> Totals);

public static class SicBoRules
{
    public const int LowestTotal = 4, TotalMin = 1;

    public static readonly ChipSet Chips = new(2, 5, 10, 25, 50, 100, 500, 1000);

    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 25,
        RedFrom = 50,
        SendFrom = 50,
        CountdownEnd = 60,
        DrawAt = 60,
        Length = 70,
    };

    public static readonly SicBoPayouts Payouts = new(
        [1, 2, 3], Double: 10, Pair: 5, Triple: 180, AnyTriple: 30, Small: 1, Big: 1, [60, 30, 18, 12, 8, 7, 6, 6, 7, 8, 12, 18, 30, 60]);

    /// No message contains these limits: they are built into every table.
    public static readonly ImmutableArray<int> TotalMaxima = [15, 30, 50, 75, 110, 130, 150, 150, 130, 110, 75, 50, 30, 15];

    /// The pairs of different faces, by their position: 1 and 2 first, 5 and 6 last.
    public static readonly ImmutableArray<(int Low, int High)> Pairs =
        [.. from low in ThreeDice.Faces from high in ThreeDice.Faces where low < high select (low, high)];

    /// <summary>
    /// Static fields are initialized in the order of the text, and the spread runs Spots at once,
    /// so Payouts, TotalMaxima and Pairs must stay above this field.
    /// </summary>
    public static readonly Board Board = new([.. Spots()], TableMin: 2, TableMax: 1000);

    static IEnumerable<Spot> Spots()
    {
        foreach (var face in ThreeDice.Faces)
        {
            // Two dice with the face pay OneDie[1], which is 2 to 1, so 3 times the stake comes
            // back.
            yield return new(
                (int)SicBoBet.OneDie, $"{face}", 2, 500, dice => dice.Showing(face) is > 0 and var n ? Payouts.OneDie[n - 1] + 1 : 0);
            yield return Spot(SicBoBet.Double, face, 100, Payouts.Double, dice => dice.Showing(face) >= 2);
            yield return Spot(SicBoBet.Triple, face, 25, Payouts.Triple, dice => dice.Showing(face) == 3);
        }
        foreach (var (position, (low, high)) in Pairs.Index())
            yield return Spot(SicBoBet.Pair, position, 200, Payouts.Pair, dice => dice.Contains(low) && dice.Contains(high));
        yield return Spot(SicBoBet.AnyTriple, 0, 50, Payouts.AnyTriple, IsTriple);
        // Three equal dice lose on both small and big: 2, 2, 2 adds up to 6 but doesn't win here.
        yield return Spot(SicBoBet.SmallOrBig, 0, 1000, Payouts.Small, dice => !IsTriple(dice) && dice.Sum() <= 10);
        yield return Spot(SicBoBet.SmallOrBig, 1, 1000, Payouts.Big, dice => !IsTriple(dice) && dice.Sum() >= 11);
        // Position 0 is a total of 4 and position 13 a total of 17, so TotalMaxima needs an entry
        // for each payout. Triples win here too.
        foreach (var (position, pays) in Payouts.Totals.Index())
            yield return Spot(SicBoBet.Total, position, TotalMaxima[position], pays, dice => dice.Sum() == position + LowestTotal)
                with
            { Min = TotalMin };
    }

    static Spot Spot(SicBoBet bet, int position, int max, double pays, Func<int[], bool> wins) =>
        new((int)bet, $"{position}", 2, max, dice => wins(dice) ? pays + 1 : 0);

    static bool IsTriple(int[] dice) => dice.Showing(dice[0]) == 3;
}
