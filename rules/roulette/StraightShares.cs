using System.Collections.Immutable;

namespace Salon.Rules;

/// How much is staked on each number, with every stake divided evenly among the numbers that it covers. So one limit
/// applies to a number, however the chips are placed.
public sealed class StraightShares(double maximum)
{
    readonly double[] doublearrbets = new double[RouletteLayout.DoubleZero + 1];

    public double this[int number] => doublearrbets[number];

    public void updateBetamounts(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
            doublearrbets[number] += stake / numbers.Length;
    }

    public void clearBetamountsArray(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
            doublearrbets[number] = Math.Max(0, doublearrbets[number] - stake / numbers.Length);
    }

    public void initmaxbets() => Array.Clear(doublearrbets);

    public void doubleStriaghtBets()
    {
        for (var number = 0; number < doublearrbets.Length; number++)
            doublearrbets[number] *= 2;
    }

    public bool checkMaxBetForStraightBets(ImmutableArray<int> numbers, double stake)
    {
        foreach (var number in numbers)
        {
            var share = (decimal)Money.Cut(doublearrbets[number], 2);
            var more = (decimal)Money.Cut(stake / numbers.Length, 2);
            if (share + more > (decimal)maximum)
                return true;
        }
        return false;
    }

    /// Returns whether every number's amount can be doubled within the limit.
    public bool isStriaghtPlayReached()
    {
        foreach (var share in doublearrbets)
        {
            if ((decimal)share * 2 > (decimal)maximum)
                return false;
        }
        return true;
    }

    /// Returns whether a number is above its limit. Allows for bets that were checked chip by chip with
    /// checkMaxBetForStraightBets, which cuts off decimals.
    public bool PassMaximum()
    {
        const double cutAwayByTheCheck = 0.02;
        return doublearrbets.Any(share => share > maximum + cutAwayByTheCheck);
    }
}
