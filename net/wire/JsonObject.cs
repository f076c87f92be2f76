/*
 * Holds the members of a JSON object in a KeyedList; Json.WriteObject reads them through Items.
 * Add together with IEnumerable permits collection initializers.
 */
using System.Collections;

namespace Salon.Net;

public sealed class JsonObject : IEnumerable<KeyValuePair<string, object?>>
{
    KeyedList<object?> items = new();

    internal ReadOnlySpan<KeyValuePair<string, object?>> Items => items.Items;

    public void Add(string key, object? value) => items.Set(key, value);

    internal void Append(string key, object? value) => items.Append(key, value);

    public bool TryGet(string? key, out object? value) => items.TryGet(key, out value);

    public IEnumerator<KeyValuePair<string, object?>> GetEnumerator()
    {
        // A span can't be kept across a yield, so Items is fetched anew each time.
        for (var i = 0; i < items.Count; i++)
            yield return items.Items[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
