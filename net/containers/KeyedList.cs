using System.Diagnostics.CodeAnalysis;

namespace Salon.Net;

// Most objects on the wire have a handful of keys, where a look along the list beats hashing.
internal sealed class KeyedList<T>
{
    const int Searched = 8;

    KeyValuePair<string, T>[] items = [];
    Dictionary<string, int>? index;

    public int Count { get; private set; }

    public ReadOnlySpan<KeyValuePair<string, T>> Items => items.AsSpan(0, Count);

    public void Set(string key, T value)
    {
        ArgumentNullException.ThrowIfNull(key);
        var place = Find(key);
        if (place < 0)
        {
            place = Append(key);
        }
        items[place] = new(key, value);
    }

    public bool TryGet(string? key, [MaybeNullWhen(false)] out T value)
    {
        var place = Find(key);
        value = place < 0 ? default : items[place].Value;
        return place >= 0;
    }

    public IEnumerator<KeyValuePair<string, T>> GetEnumerator()
    {
        for (var i = 0; i < Count; i++)
        {
            yield return items[i];
        }
    }

    int Append(string key)
    {
        if (Count == items.Length)
        {
            Array.Resize(ref items, Math.Max(4, Count * 2));
        }
        if (Count == Searched)
        {
            index = new(StringComparer.Ordinal);
            for (var i = 0; i < Count; i++)
            {
                index.Add(items[i].Key, i);
            }
        }
        index?.Add(key, Count);
        return Count++;
    }

    int Find(string? key)
    {
        if (key is null)
        {
            return -1;
        }
        if (index is not null)
        {
            return index.TryGetValue(key, out var place) ? place : -1;
        }
        for (var i = 0; i < Count; i++)
        {
            if (items[i].Key == key)
            {
                return i;
            }
        }
        return -1;
    }
}
