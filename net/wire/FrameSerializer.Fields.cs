namespace Salon.Net;

public static partial class FrameSerializer
{
    static T As<T>(object? value, string key) =>
        value is T wanted ? wanted : throw new WireFormatException($"'{key}' is not a {typeof(T).Name}");

    static object? Required(JsonObject frame, string key) =>
        frame.TryGet(key, out var value) ? value : throw new WireFormatException($"missing '{key}'");

    static string Str(JsonObject frame, string key) =>
        Required(frame, key) as string ?? throw new WireFormatException($"'{key}' is not a string");

    static int Int(JsonObject frame, string key) => AsInt(Required(frame, key), key);

    static short Short(JsonObject frame, string key)
    {
        var value = Int(frame, key);
        return value is >= short.MinValue and <= short.MaxValue
            ? (short)value
            : throw new WireFormatException($"'{key}' is out of range");
    }

    static NetObject Params(JsonObject frame) =>
        frame.TryGet("p", out var value) ? DecodeParams(AsObject(value)) : new NetObject();

    static int AsInt(object? value, string key)
    {
        if (value is not double number)
            throw new WireFormatException($"'{key}' is not a number");
        var whole = (int)number;
        return whole == number ? whole : throw new WireFormatException($"'{key}' is not an int32");
    }

    static object?[] AsList(object? value, string key) =>
        value as object?[] ?? throw new WireFormatException($"'{key}' is not an array");

    static JsonObject AsObject(object? value) =>
        value as JsonObject ?? throw new WireFormatException("'p' is not an object");
}
