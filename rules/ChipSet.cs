using System.Collections.Immutable;

namespace Salon.Rules;

/// The chips of a table, and how a stake is laid out in them.
public sealed class ChipSet(params ImmutableArray<int> values)
{
    /// No stake needs as many; amounts from outside may be anything.
    const int MostChips = 200;

    public static readonly ChipSet Roulette = new(2, 5, 10, 50, 100, 500, 1000, 3000);

    /// From the smallest to the largest.
    public ImmutableArray<int> Values => values;

    /// The stack that shows an amount, largest chip first. A rest that is smaller than any chip, and an amount of
    /// nothing, is shown as one smallest chip.
    public List<double> Split(double amount)
    {
        var chips = new List<double>();
        var rest = Math.Min(amount, (double)MostChips * values[^1]);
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
