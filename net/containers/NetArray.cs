using System.Collections;

namespace Salon.Net;

public class NetArray : INetArray
{
    readonly List<NetDataWrapper> items = [];

    public virtual void AddNetObject(INetObject? value) => items.Add(new(NetDataType.NET_OBJECT, value));

    public virtual INetObject? GetNetObject(int index)
    {
        var element = items[index];
        return element.Type == NetDataType.NET_OBJECT
            ? (INetObject?)element.Data
            : throw new InvalidCastException($"NetArray element {index} holds {element.Type}");
    }

    public virtual int Size() => items.Count;

    public virtual string GetDump() =>
        $"[{string.Join(", ", items.Select(element => $"({element.Type}) {NetDataWrapper.Format(element)}"))}]";

    public virtual void CopyTo(Array array, int index)
    {
        foreach (var element in items)
            array.SetValue(element.Data, index++);
    }

    public virtual int Count => items.Count;

    public virtual object SyncRoot => this;

    bool ICollection.IsSynchronized => false;

    public virtual IEnumerator GetEnumerator()
    {
        foreach (var element in items)
            yield return element.Data;
    }

    public virtual object? RemoveElementAt(int index)
    {
        if (index < 0 || index >= items.Count)
            return null;
        var removed = items[index].Data;
        items.RemoveAt(index);
        return removed;
    }

    public static NetArray? CopyOf(INetArray? source)
    {
        if (source is null)
            return null;
        var copy = new NetArray();
        foreach (var element in ((NetArray)source).items)
            copy.items.Add(element.Copy());
        return copy;
    }
}
