using System.Text;

namespace Salon.Net;

public class NetObject : INetObject
{
    KeyedList<NetDataWrapper> data = new();

    internal ReadOnlySpan<KeyValuePair<string, NetDataWrapper>> Items => data.Items;

    public virtual bool ContainsKey(string key) => data.TryGet(key, out _);

    public virtual string[] GetKeys()
    {
        var keys = new string[data.Count];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = data.Items[i].Key;
        return keys;
    }

    public virtual int Size() => data.Count;

    public virtual object? GetClass(string key) => data.TryGet(key, out var wrapper) ? wrapper.Data : null;

    public NetDataType DataTypeOf(string key) =>
        data.TryGet(key, out var wrapper) ? wrapper.Type : throw new KeyNotFoundException(key);

    public virtual string GetDump()
    {
        var dump = new StringBuilder("{");
        foreach (var (key, wrapper) in data.Items)
            dump.Append($" {key}: ({wrapper.Type}) {NetDataWrapper.Format(wrapper)};");
        return dump.Append(" }").ToString();
    }

    public virtual bool GetBool(string key) => Get<bool>(key, NetDataType.BOOL);

    public virtual int GetInt(string key) => Get<int>(key, NetDataType.INT);

    public virtual double GetDouble(string key) => Get<double>(key, NetDataType.DOUBLE);

    public virtual string? GetUtfString(string key) => Get<string>(key, NetDataType.UTF_STRING);

    public virtual int[]? GetIntArray(string key) => Get<int[]>(key, NetDataType.INT_ARRAY);

    public virtual double[]? GetDoubleArray(string key) => Get<double[]>(key, NetDataType.DOUBLE_ARRAY);

    public virtual string?[]? GetUtfStringArray(string key) => Get<string?[]>(key, NetDataType.UTF_STRING_ARRAY);

    public virtual INetObject? GetNetObject(string key) => Get<INetObject>(key, NetDataType.NET_OBJECT);

    public virtual INetArray? GetNetArray(string key) => Get<INetArray>(key, NetDataType.NET_ARRAY);

    public virtual void PutBool(string key, bool value) => Put(key, NetDataType.BOOL, value);

    public virtual void PutInt(string key, int value) => Put(key, NetDataType.INT, value);

    public virtual void PutDouble(string key, double value) => Put(key, NetDataType.DOUBLE, value);

    public virtual void PutUtfString(string key, string? value) => Put(key, NetDataType.UTF_STRING, value);

    public virtual void PutNetArray(string key, INetArray? value) => Put(key, NetDataType.NET_ARRAY, value);

    public virtual void PutIntArray(string key, int[]? value) => Put(key, NetDataType.INT_ARRAY, value);

    public virtual void PutDoubleArray(string key, double[]? value) => Put(key, NetDataType.DOUBLE_ARRAY, value);

    public virtual void PutUtfStringArray(string key, string?[]? value) => Put(key, NetDataType.UTF_STRING_ARRAY, value);

    public virtual void PutNetObject(string key, INetObject? value) => Put(key, NetDataType.NET_OBJECT, value);

    void Put(string key, NetDataType type, object? value) => data.Set(key, new(type, value));

    internal void Append(string key, NetDataWrapper wrapper) => data.Append(key, wrapper);

    public static NetObject? CopyOf(INetObject? source) => ((NetObject?)source)?.DeepCopy();

    public NetObject DeepCopy()
    {
        var copy = new NetObject();
        foreach (var (key, wrapper) in data.Items)
            copy.Append(key, wrapper.Copy());
        return copy;
    }

    T? Get<T>(string key, NetDataType expected)
    {
        if (!data.TryGet(key, out var wrapper))
            return default;
        if (wrapper.Type != expected)
            throw new InvalidCastException($"NetObject key '{key}' holds {wrapper.Type}, requested {expected}");
        return (T?)wrapper.Data;
    }
}
