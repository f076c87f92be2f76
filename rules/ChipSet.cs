using System.Collections.Immutable;

namespace Salon.Rules;

/// The chips of a table, and how a stake is divided into them.
public sealed class ChipSet(params ImmutableArray<int> values)
{
    /// No real stake needs this many, but amounts from outside can be anything.
    const int MaxChips = 200;

    public static readonly ChipSet Roulette = new(2, 5, 10, 50, 100, 500, 1000, 3000);

    /// The values from the smallest to the largest.
    public ImmutableArray<int> Values => values;

    /// Returns the stack for an amount, largest chip first. A remainder smaller than any chip is shown as one smallest
    /// chip, and so is an amount of 0.
    public List<double> Split(double amount)
    {
        var chips = new List<double>();
        var rest = Math.Min(amount, (double)MaxChips * values[^1]);
        for (var i = values.Length - 1; i >= 0; i--)
        {
            for (; rest >= values[i]; rest -= values[i])
                chips.Add(values[i]);
        }
        if (rest > 0 || chips.Count == 0)
            chips.Add(values[0]);
        return chips;
    }
}
