using System.Collections.Immutable;

namespace Salon.Rules;

/// How much of the stakes lies on each number, when every stake is spread evenly over the numbers that it covers. So
/// one limit holds for a number, however the chips lie.
public sealed class StraightShares(double maximum)
{
    readonly double[] shares = new double[RouletteLayout.DoubleZero + 1];

    public double this[int number] => shares[number];

    public void Add(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
            shares[number] += stake / numbers.Length;
    }

    public void TakeOff(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
            shares[number] = Math.Max(0, shares[number] - stake / numbers.Length);
    }

    public void Clear() => Array.Clear(shares);

    public void Double()
    {
        for (var number = 0; number < shares.Length; number++)
            shares[number] *= 2;
    }

    public bool WouldPassMaximum(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
        {
            var share = (decimal)Money.Cut(shares[number], 2);
            var more = (decimal)Money.Cut(stake / numbers.Length, 2);
            if (share + more > (decimal)maximum)
                return true;
        }
        return false;
    }

    public bool MayDouble()
    {
        foreach (var share in shares)
        {
            if ((decimal)share * 2 > (decimal)maximum)
                return false;
        }
        return true;
    }

    /// For bets that somebody else has checked chip by chip, as WouldPassMaximum does.
    public bool PassMaximum()
    {
        const double cutAwayByTheCheck = 0.02;
        return shares.Any(share => share > maximum + cutAwayByTheCheck);
    }
}
