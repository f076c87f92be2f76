using System.Diagnostics.CodeAnalysis;

namespace Salon.Net;

/// Most objects on the wire have only a few keys, so a linear search is faster than hashing.
internal struct KeyedList<T>()
{
    const int Searched = 8;

    KeyValuePair<string, T>[] items = [];
    Dictionary<string, int>? index;

    public int Count { get; private set; }

    public readonly ReadOnlySpan<KeyValuePair<string, T>> Items => items.AsSpan(0, Count);

    public void Set(string key, T value)
    {
        ArgumentNullException.ThrowIfNull(key);
        var place = Find(key);
        if (place < 0)
            Append(key, value);
        else
            items[place] = new(key, value);
    }

    /// Use it only when the key is known to be new.
    public void Append(string key, T value)
    {
        if (Count == items.Length)
            Array.Resize(ref items, Math.Max(4, Count * 2));
        if (Count == Searched)
            BuildIndex();
        index?.Add(key, Count);
        items[Count++] = new(key, value);
    }

    public readonly bool TryGet(string? key, [MaybeNullWhen(false)] out T value)
    {
        var place = Find(key);
        value = place < 0 ? default : items[place].Value;
        return place >= 0;
    }

    void BuildIndex()
    {
        index = new(StringComparer.Ordinal);
        for (var i = 0; i < Count; i++)
            index.Add(items[i].Key, i);
    }

    readonly int Find(string? key)
    {
        if (key is null)
            return -1;
        if (index is not null)
            return index.TryGetValue(key, out var place) ? place : -1;
        for (var i = 0; i < Count; i++)
        {
            if (items[i].Key == key)
                return i;
        }
        return -1;
    }
}
