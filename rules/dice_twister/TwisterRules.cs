using System.Collections.Immutable;

namespace Salon.Rules;

/// The values are sent as "bettype".
public enum TwisterBet { Face = 1, Range, Parity, Total }

/// How many times a stake is paid back. Face: on one, two and three dice. Ranges: high, mid, low. Parities: all even, all
/// odd, mixed. Totals: from 3 to 18.
public sealed record TwisterPayouts(
    ImmutableArray<double> Face, ImmutableArray<double> Ranges, ImmutableArray<double> Parities, ImmutableArray<double> Totals)
{
    /// The keys in "PAYOUTDETAILS" for everything except the totals, in the order of All.
    public static readonly ImmutableArray<string> Keys =
    [
        "ONEOFAKINDBETSPAY", "TWOOFAKINDBETSPAY", "THREEOFAKINDBETSPAY", "HIGHBETSPAY", "MIDBETSPAY", "LOWBETSPAY",
        "ALLEVENBETSPAY", "ALLODDBETSPAY", "MIXBETSPAY",
    ];

    public List<double> All() => [.. Face, .. Ranges, .. Parities, .. Totals];
}

public static class TwisterRules
{
    public const int LowestTotal = 3, Min = 1, Max = 5000, MaxFaces = 5;

    /// No message contains this limit: it is built into every table.
    public const int TotalMax = 2500;

    public static readonly ChipSet Chips = new(1, 2, 5, 10, 50, 100, 500, 1000, 3000);

    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 35,
        RedFrom = 40,
        SendFrom = 40,
        CountdownEnd = 45,
        DrawAt = 45,
        Length = 55,
    };

    public static readonly TwisterPayouts Payouts = new(
        [2, 3, 4], [3.5, 1.9, 3.5], [7, 7, 1.2], [200, 65, 33, 20, 13, 9, 8, 7, 7, 8, 9, 13, 20, 33, 65, 200]);

    /// The names used in results, by position.
    public static readonly ImmutableArray<string> RangeFlags = ["hi", "mid", "low"], ParityFlags = ["even", "odd", "mix"];

    public static readonly Board Board = new([.. Spots()], Min, Max);

    public static int RangeOf(int total) => total >= 13 ? 0 : total >= 9 ? 1 : 2;

    public static int ParityOf(int[] dice) => dice.Count(int.IsOddInteger) switch { 0 => 0, 3 => 1, _ => 2 };

    static IEnumerable<Spot> Spots()
    {
        foreach (var face in ThreeDice.Faces)
            yield return Spot(TwisterBet.Face, face, dice => dice.Showing(face) is > 0 and var n ? Payouts.Face[n - 1] : 0);
        foreach (var (range, pays) in Payouts.Ranges.Index())
            yield return Spot(TwisterBet.Range, range, dice => RangeOf(dice.Sum()) == range ? pays : 0);
        foreach (var (parity, pays) in Payouts.Parities.Index())
            yield return Spot(TwisterBet.Parity, parity, dice => ParityOf(dice) == parity ? pays : 0);
        foreach (var (position, pays) in Payouts.Totals.Index())
            yield return Spot(TwisterBet.Total, position, dice => dice.Sum() == position + LowestTotal ? pays : 0) with { Max = TotalMax };
    }

    static Spot Spot(TwisterBet bet, int position, Func<int[], double> returns) => new((int)bet, $"{position}", Min, Max, returns);
}
