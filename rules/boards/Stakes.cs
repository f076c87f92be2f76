using System.Collections;

namespace Salon.Rules;

/// The stakes on a board: one amount for each key, in the order in which the keys were first bet on.
public sealed class Stakes<TKey> : IReadOnlyCollection<KeyValuePair<TKey, double>>
    where TKey : notnull
{
    readonly OrderedDictionary<TKey, double> amounts = [];

    public int Count => amounts.Count;

    public double Total { get; private set; }

    /// Whether these stakes have been subtracted from the balance shown. Set by the table. Stakes that are only kept from
    /// the last round, for a rebet, aren't paid, and removing them refunds nothing.
    public bool IsPaid { get; set; }

    public IReadOnlyList<TKey> Keys => amounts.Keys;

    /// Returns 0 if there is no stake.
    public double this[TKey key] => amounts.TryGetValue(key, out var amount) ? amount : 0;

    /// Adds an amount to the stake on a key and returns the sum. A negative amount reduces it, as for an undo; a key with
    /// nothing left is removed.
    public double Add(TKey key, double amount)
    {
        var sum = this[key] + amount;
        if (sum <= 0)
        {
            Remove(key);
            return 0;
        }
        amounts[key] = sum;
        Total += amount;
        return sum;
    }

    /// Removes a key and returns its stake.
    public double Remove(TKey key)
    {
        if (!amounts.Remove(key, out var amount))
            return 0;
        Total = amounts.Count == 0 ? 0 : Total - amount;
        return amount;
    }

    public void Double()
    {
        for (var i = 0; i < amounts.Count; i++)
            amounts.SetAt(i, 2 * amounts.GetAt(i).Value);
        Total *= 2;
    }

    public void Clear()
    {
        amounts.Clear();
        Total = 0;
    }

    public OrderedDictionary<TKey, double>.Enumerator GetEnumerator() => amounts.GetEnumerator();

    IEnumerator<KeyValuePair<TKey, double>> IEnumerable<KeyValuePair<TKey, double>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
