using System.Globalization;

namespace Salon.Net;

internal readonly struct NetDataWrapper(NetDataType type, object? data)
{
    public NetDataType Type { get; } = type;
    public object? Data { get; } = data;

    public NetDataWrapper Copy() => new(Type, CopyData(Type, Data));

    public static object? CopyData(NetDataType type, object? data) => type switch
    {
        _ when data is null => null,
        NetDataType.INT_ARRAY => ((int[])data).Clone(),
        NetDataType.DOUBLE_ARRAY => ((double[])data).Clone(),
        NetDataType.UTF_STRING_ARRAY => ((string?[])data).Clone(),
        NetDataType.NET_ARRAY => NetArray.CopyOf((INetArray)data),
        NetDataType.NET_OBJECT => NetObject.CopyOf((INetObject)data),
        _ => data,
    };

    public static string Format(NetDataWrapper wrapper) => wrapper.Data switch
    {
        null => "null",
        double number => Text(number),
        int[] numbers => $"[{string.Join(',', numbers.Select(number => number.ToString(CultureInfo.InvariantCulture)))}]",
        double[] numbers => $"[{string.Join(',', numbers.Select(Text))}]",
        string?[] texts => $"[{string.Join(',', texts)}]",
        INetArray array => array.GetDump(),
        INetObject child => child.GetDump(),
        var other => Convert.ToString(other, CultureInfo.InvariantCulture)!,
    };

    static string Text(double number) => number.ToString("R", CultureInfo.InvariantCulture);
}
