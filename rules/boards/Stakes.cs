using System.Collections;

namespace Salon.Rules;

/// What lies on a board: one amount a key, in the order in which the keys were first bet on.
public sealed class Stakes<TKey> : IReadOnlyCollection<KeyValuePair<TKey, double>>
    where TKey : notnull
{
    readonly OrderedDictionary<TKey, double> amounts = [];

    public int Count => amounts.Count;

    public double Total { get; private set; }

    /// Whether the balance shown is already without these stakes. The table sets it; stakes that are only kept from the
    /// last round, for a rebet, are not paid, and taking them away refunds nothing.
    public bool IsPaid { get; set; }

    public IReadOnlyList<TKey> Keys => amounts.Keys;

    /// 0 where nothing lies.
    public double this[TKey key] => amounts.TryGetValue(key, out var amount) ? amount : 0;

    /// Lays an amount beside what lies there, and answers the sum. A negative amount takes off, as an undo does; a key
    /// with nothing left is gone.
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

    /// Answers what lay there.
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
