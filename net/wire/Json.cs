/*
 * Converts between JSON text and plain C# values. Parse runs a Reader over the text, while
 * Serialize rents a TextBuilder and lets Write choose a writer by the runtime type of the value.
 * Objects and arrays call Write again for each member, so nested values land in the same
 * TextBuilder in document order. A value that can't be written ends in a WireFormatException, and
 * a caller's TextBuilder then keeps what was appended before it.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;

namespace Salon.Net;

public static partial class Json
{
    const int MaxDepth = 64;
    const double PlainDigitsBelow = 1e15;

    /// Characters that must be escaped in a string: quote, backslash and everything below the space.
    static readonly SearchValues<char> Special =
        SearchValues.Create(['"', '\\', .. Enumerable.Range(0, ' ').Select(code => (char)code)]);

    public static object? Parse(string? text)
    {
        if (text is null)
            throw new WireFormatException("null text");
        var reader = new Reader(text);
        reader.SkipWs();
        var value = reader.Value();
        reader.SkipWs();
        // Only whitespace may follow the one value, so a second value or stray bracket after it is
        // refused.
        return reader.End ? value : throw new WireFormatException($"trailing characters at {reader.Pos}");
    }

    public static string Serialize(object? value)
    {
        using var text = new TextBuilder();
        Write(text, value);
        // The text is copied out before the using returns the rented buffer to the pool.
        return text.ToString();
    }

    public static void Write(TextBuilder text, object? value)
    {
        switch (value)
        {
            case null:
                text.Append("null");
                break;
            // Must stay above the IEnumerable case, as must JsonObject: a string is enumerable too
            // and would be written as an array of characters.
            case string characters:
                WriteString(text, characters);
                break;
            case bool flag:
                text.Append(flag ? "true" : "false");
                break;
            case double number:
                WriteNumber(text, number);
                break;
            case int whole:
                WriteWhole(text, whole);
                break;
            case long whole:
                WriteWhole(text, whole);
                break;
            case JsonObject members:
                WriteObject(text, members);
                break;
            case object?[] elements:
                WriteArray(text, elements);
                break;
            case IEnumerable elements:
                WriteArray(text, elements.Cast<object?>().ToArray());
                break;
            default:
                throw new WireFormatException("cannot serialize " + value.GetType().Name);
        }
    }

    public static void WriteString(TextBuilder text, string value)
    {
        text.Append('"');
        var rest = value.AsSpan();
        // Copies each plain run in one piece, then escapes the character that ended it. In a"b the
        // index is 1: a is copied, the quote escaped, and b is left for the final Append.
        while (rest.IndexOfAny(Special) is var plain and >= 0)
        {
            text.Append(rest[..plain]);
            WriteEscape(text, rest[plain]);
            rest = rest[(plain + 1)..];
        }
        text.Append(rest);
        text.Append('"');
    }

    public static void WriteNumber(TextBuilder text, double value)
    {
        if (!double.IsFinite(value))
            throw new WireFormatException("non-finite number");
        // Whole numbers of this size fit a long exactly, so 2.0 is written as 2, while 2.5 goes to
        // Shortest.
        if (Math.Truncate(value) == value && Math.Abs(value) < PlainDigitsBelow)
            WriteWhole(text, (long)value);
        else
            text.Append(Shortest(value));
    }

    static void WriteWhole(TextBuilder text, long value)
    {
        // The longest long, its minimum, takes a sign and 19 digits: exactly 20 characters.
        Span<char> digits = stackalloc char[20];
        value.TryFormat(digits, out var length, default, CultureInfo.InvariantCulture);
        text.Append(digits[..length]);
    }

    static string Shortest(double value)
    {
        var text = value.ToString("R", CultureInfo.InvariantCulture);
        // Beyond this, only large values that came out without an exponent are rebuilt with one.
        if (Math.Abs(value) < PlainDigitsBelow || text.Contains('E'))
            return text;
        var sign = value < 0 ? "-" : "";
        // Counted before the trailing zeros are trimmed, since they belong to the exponent:
        // 1234567890123450 has 16 whole digits and becomes 1.23456789012345E+15.
        var whole = text.Split('.')[0].Length - sign.Length;
        var digits = text.Replace(".", "").TrimStart('-').TrimEnd('0');
        var fraction = digits.Length > 1 ? $".{digits[1..]}" : "";
        return $"{sign}{digits[0]}{fraction}E+{whole - 1}";
    }

    static void WriteEscape(TextBuilder text, char character)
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
                text.Append($"\\u{(int)character:x4}");
                break;
        }
    }

    static void WriteObject(TextBuilder text, JsonObject members)
    {
        // Doubles as the opening brace before the first member. If it is still a brace after the
        // loop, there were no members and nothing has been opened yet.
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

    static void WriteArray(TextBuilder text, ReadOnlySpan<object?> elements)
    {
        text.Append('[');
        for (var i = 0; i < elements.Length; i++)
        {
            if (i > 0)
                text.Append(',');
            Write(text, elements[i]);
        }
        text.Append(']');
    }
}
