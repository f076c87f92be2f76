namespace Salon.Net;

// A parameter travels as [tag, value], so that the other side gets back the very type that was put.
public static partial class FrameSerializer
{
    public static JsonObject EncodeParams(INetObject? parameters)
    {
        if (parameters is not NetObject source)
        {
            throw new WireFormatException("params must be a NetObject");
        }
        var encoded = new JsonObject();
        foreach (var (key, wrapper) in source.Items)
        {
            encoded.Add(key, Tagged(key, wrapper.Type, wrapper.Data));
        }
        return encoded;
    }

    public static NetObject DecodeParams(JsonObject encoded)
    {
        var decoded = new NetObject();
        foreach (var (key, value) in encoded.Items)
        {
            if (value is not List<object?> { Count: 2 } pair || pair[0] is not string tag)
            {
                throw new WireFormatException($"value of '{key}' is not [type, value]");
            }
            PutTagged(decoded, key, tag, pair[1]);
        }
        return decoded;
    }

    static object?[] Tagged(string key, NetDataType type, object? data)
    {
        if (data is null && type != NetDataType.UTF_STRING)
        {
            throw new WireFormatException($"null value for '{key}'");
        }
        return type switch
        {
            NetDataType.BOOL => ["b", data],
            NetDataType.INT => ["i", (double)(int)data!],
            NetDataType.DOUBLE => ["d", data],
            NetDataType.UTF_STRING => ["s", data],
            NetDataType.INT_ARRAY => ["ia", Doubles((int[])data!)],
            NetDataType.DOUBLE_ARRAY => ["da", new List<object>(Boxed((double[])data!))],
            NetDataType.UTF_STRING_ARRAY => ["sa", new List<string?>((string?[])data!)],
            NetDataType.NET_ARRAY => ["a", ((INetArray)data!).Cast<INetObject?>().Select(EncodeParams).ToList()],
            NetDataType.NET_OBJECT => ["o", EncodeParams((INetObject)data!)],
            _ => throw new WireFormatException($"unsupported type {type} for '{key}'"),
        };
    }

    static void PutTagged(NetObject target, string key, string tag, object? value)
    {
        switch (tag)
        {
            case "b":
                target.PutBool(key, As<bool>(value, key));
                break;
            case "i":
                target.PutInt(key, AsInt(value, key));
                break;
            case "d":
                target.PutDouble(key, As<double>(value, key));
                break;
            case "s":
                target.PutUtfString(key, value is null or string
                    ? (string?)value
                    : throw new WireFormatException($"'{key}' is not a string"));
                break;
            case "ia":
                target.PutIntArray(key, [.. AsList(value, key).Select(element => AsInt(element, key))]);
                break;
            case "da":
                target.PutDoubleArray(key, [.. AsList(value, key).Select(element => As<double>(element, key))]);
                break;
            case "sa":
                target.PutUtfStringArray(key, [.. AsList(value, key).Select(element => As<string>(element, key))]);
                break;
            case "a":
                target.PutNetArray(key, DecodeArray(AsList(value, key)));
                break;
            case "o":
                target.PutNetObject(key, DecodeParams(AsObject(value)));
                break;
            default:
                throw new WireFormatException($"unknown type tag '{tag}' for '{key}'");
        }
    }

    static NetArray DecodeArray(List<object?> elements)
    {
        var decoded = new NetArray();
        foreach (var element in elements)
        {
            decoded.AddNetObject(DecodeParams(AsObject(element)));
        }
        return decoded;
    }

    static List<double> Doubles(int[] values) => [.. values.Select(value => (double)value)];

    static IEnumerable<object> Boxed(double[] values)
    {
        foreach (var value in values)
        {
            yield return value;
        }
    }
}
