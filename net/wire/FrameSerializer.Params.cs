namespace Salon.Net;

/// A parameter is sent as [tag, value], so that the other side gets back exactly the type that was put in.
public static partial class FrameSerializer
{
    public static JsonObject EncodeParams(INetObject? parameters)
    {
        if (parameters is not NetObject source)
            throw new WireFormatException("params must be a NetObject");
        var encoded = new JsonObject();
        foreach (var (key, wrapper) in source.Items)
            encoded.Append(key, Tagged(key, wrapper));
        return encoded;
    }

    public static NetObject DecodeParams(JsonObject encoded)
    {
        var decoded = new NetObject();
        foreach (var (key, value) in encoded.Items)
        {
            if (value is not object?[] pair || pair is not [string tag, var content])
                throw new WireFormatException($"value of '{key}' is not [type, value]");
            decoded.Append(key, Untagged(key, tag, content));
        }
        return decoded;
    }

    static object?[] Tagged(string key, NetDataWrapper wrapper)
    {
        var (type, data) = (wrapper.Type, wrapper.Data);
        if (data is null && type != NetDataType.UTF_STRING)
            throw new WireFormatException($"null value for '{key}'");
        return type switch
        {
            NetDataType.BOOL => ["b", data],
            NetDataType.INT => ["i", (double)(int)data!],
            NetDataType.DOUBLE => ["d", data],
            NetDataType.UTF_STRING => ["s", data],
            NetDataType.INT_ARRAY => ["ia", Boxed(Doubles((int[])data!))],
            NetDataType.DOUBLE_ARRAY => ["da", Boxed((double[])data!)],
            NetDataType.UTF_STRING_ARRAY => ["sa", data],
            NetDataType.NET_ARRAY => ["a", EncodeArray((INetArray)data!)],
            NetDataType.NET_OBJECT => ["o", EncodeParams((INetObject)data!)],
            _ => throw new WireFormatException($"unsupported type {type} for '{key}'"),
        };
    }

    static NetDataWrapper Untagged(string key, string tag, object? value) => tag switch
    {
        "b" => new(NetDataType.BOOL, As<bool>(value, key)),
        "i" => new(NetDataType.INT, AsInt(value, key)),
        "d" => new(NetDataType.DOUBLE, As<double>(value, key)),
        "s" when value is null or string => new(NetDataType.UTF_STRING, value),
        "s" => throw new WireFormatException($"'{key}' is not a string"),
        "ia" => new(NetDataType.INT_ARRAY, Each(value, key, AsInt)),
        "da" => new(NetDataType.DOUBLE_ARRAY, Each(value, key, As<double>)),
        "sa" => new(NetDataType.UTF_STRING_ARRAY, Each(value, key, As<string>)),
        "a" => new(NetDataType.NET_ARRAY, DecodeArray(AsList(value, key))),
        "o" => new(NetDataType.NET_OBJECT, DecodeParams(AsObject(value))),
        _ => throw new WireFormatException($"unknown type tag '{tag}' for '{key}'"),
    };

    static T[] Each<T>(object? value, string key, Func<object?, string, T> read) =>
        Array.ConvertAll(AsList(value, key), element => read(element, key));

    static object?[] EncodeArray(INetArray elements)
    {
        var encoded = new object?[elements.Size()];
        for (var i = 0; i < encoded.Length; i++)
            encoded[i] = EncodeParams(elements.GetNetObject(i));
        return encoded;
    }

    static NetArray DecodeArray(object?[] elements)
    {
        var decoded = new NetArray();
        foreach (var element in elements)
            decoded.AddNetObject(DecodeParams(AsObject(element)));
        return decoded;
    }

    static IEnumerable<double> Doubles(int[] values) => values.Select(value => (double)value);

    static object?[] Boxed(IEnumerable<double> values) => [.. values.Cast<object?>()];
}
