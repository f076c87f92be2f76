using System.Collections;

namespace Salon.Net;

public sealed class JsonObject : IEnumerable<KeyValuePair<string, object?>>
{
    readonly KeyedList<object?> items = new();

    internal ReadOnlySpan<KeyValuePair<string, object?>> Items => items.Items;

    public void Add(string key, object? value) => items.Set(key, value);

    public bool TryGet(string? key, out object? value) => items.TryGet(key, out value);

    public IEnumerator<KeyValuePair<string, object?>> GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
