using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text;

namespace Salon.Net;

public static partial class Json
{
    const int MaxDepth = 64;
    const double PlainDigitsBelow = 1e15;

    // What a string on the wire can't hold as it is: quote, backslash and everything below the space.
    static readonly SearchValues<char> Special =
        SearchValues.Create(['"', '\\', .. Enumerable.Range(0, ' ').Select(code => (char)code)]);

    public static object? Parse(string? text)
    {
        if (text is null)
        {
            throw new WireFormatException("null text");
        }
        var reader = new Reader(text);
        reader.SkipWs();
        var value = reader.Value();
        reader.SkipWs();
        return reader.End ? value : throw new WireFormatException($"trailing characters at {reader.Pos}");
    }

    public static string Serialize(object? value)
    {
        var text = new StringBuilder(256);
        Write(text, value);
        return text.ToString();
    }

    public static void Write(StringBuilder text, object? value)
    {
        switch (value)
        {
            case null:
                text.Append("null");
                break;
            case string characters:
                WriteString(text, characters);
                break;
            case bool flag:
                text.Append(flag ? "true" : "false");
                break;
            case double number:
                WriteNumber(text, number);
                break;
            case int or long:
                text.Append(CultureInfo.InvariantCulture, $"{value}");
                break;
            case JsonObject members:
                WriteObject(text, members);
                break;
            case IEnumerable elements:
                WriteArray(text, elements);
                break;
            default:
                throw new WireFormatException($"cannot serialize {value.GetType().Name}");
        }
    }

    public static void WriteString(StringBuilder text, string value)
    {
        text.Append('"');
        var rest = value.AsSpan();
        while (rest.IndexOfAny(Special) is var plain and >= 0)
        {
            text.Append(rest[..plain]);
            WriteEscape(text, rest[plain]);
            rest = rest[(plain + 1)..];
        }
        text.Append(rest).Append('"');
    }

    public static void WriteNumber(StringBuilder text, double value)
    {
        if (!double.IsFinite(value))
        {
            throw new WireFormatException("non-finite number");
        }
        if (Math.Truncate(value) == value && Math.Abs(value) < PlainDigitsBelow)
        {
            text.Append(CultureInfo.InvariantCulture, $"{(long)value}");
        }
        else
        {
            text.Append(Shortest(value));
        }
    }

    static string Shortest(double value)
    {
        var text = value.ToString("R", CultureInfo.InvariantCulture);
        if (Math.Abs(value) < PlainDigitsBelow || text.Contains('E'))
        {
            return text;
        }
        var sign = value < 0 ? "-" : "";
        var whole = text.Split('.')[0].Length - sign.Length;
        var digits = text.Replace(".", "").TrimStart('-').TrimEnd('0');
        var fraction = digits.Length > 1 ? $".{digits[1..]}" : "";
        return $"{sign}{digits[0]}{fraction}E+{whole - 1}";
    }

    static void WriteEscape(StringBuilder text, char character)
    {
        switch (character)
        {
            case '"':
                text.Append("\\\"");
                break;
            case '\\':
                text.Append("\\\\");
                break;
            case '\b':
                text.Append("\\b");
                break;
            case '\t':
                text.Append("\\t");
                break;
            case '\n':
                text.Append("\\n");
                break;
            case '\f':
                text.Append("\\f");
                break;
            case '\r':
                text.Append("\\r");
                break;
            default:
                text.Append(CultureInfo.InvariantCulture, $"\\u{(int)character:x4}");
                break;
        }
    }

    static void WriteObject(StringBuilder text, JsonObject members)
    {
        var separator = '{';
        foreach (var (key, value) in members.Items)
        {
            text.Append(separator);
            WriteString(text, key);
            text.Append(':');
            Write(text, value);
            separator = ',';
        }
        text.Append(separator == '{' ? "{}" : "}");
    }

    static void WriteArray(StringBuilder text, IEnumerable elements)
    {
        text.Append('[');
        var first = true;
        foreach (var element in elements)
        {
            if (!first)
            {
                text.Append(',');
            }
            first = false;
            Write(text, element);
        }
        text.Append(']');
    }
}
