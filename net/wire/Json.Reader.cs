using System.Buffers;
using System.Globalization;
using System.Text;

namespace Salon.Net;

public static partial class Json
{
    static readonly SearchValues<char> HexDigits = SearchValues.Create("0123456789abcdefABCDEF");

    /// One-character strings, such as the type tags, are shared instead of allocated for each line.
    static readonly string[] Letters = [.. Enumerable.Range(0, 128).Select(code => ((char)code).ToString())];

    sealed partial class Reader(string s)
    {
        int depth;

        public int Pos { get; private set; }

        public bool End => Pos >= s.Length;

        public void SkipWs()
        {
            if (!End && s[Pos] <= ' ')
                SkipMore();
        }

        void SkipMore()
        {
            while (!End && s[Pos] is ' ' or '\t' or '\n' or '\r')
                Pos++;
        }

        public object? Value()
        {
            var next = Peek();
            switch (next)
            {
                case '"':
                    return String();
                case '-' or (>= '0' and <= '9'):
                    return Number();
                case '{' or '[':
                    if (++depth > MaxDepth)
                        throw new WireFormatException("JSON nested deeper than " + MaxDepth);
                    object nested = next == '{' ? Object() : Array();
                    depth--;
                    return nested;
                case 'f':
                    return Literal("false", false);
                case 'n':
                    return Literal("null", null);
                case 't':
                    return Literal("true", true);
                default:
                    throw Bad("unexpected", next, Pos);
            }
        }

        // Formatted here, because a method that contains the formatting is slower even when nothing fails.
        static WireFormatException Bad(string complaint, int place) => new($"{complaint} at {place}");

        static WireFormatException Bad(string complaint, char character, int place) =>
            new($"{complaint} '{character}' at {place}");

        static WireFormatException Ended() => new("unexpected end of JSON");

        char Peek() => End ? throw Ended() : s[Pos];

        void Expect(char wanted)
        {
            if (Peek() != wanted)
                throw Bad("expected", wanted, Pos);
            Pos++;
        }

        JsonObject Object()
        {
            var members = new JsonObject();
            Expect('{');
            SkipWs();
            if (Peek() == '}')
            {
                Pos++;
                return members;
            }
            do
            {
                if (Peek() != '"')
                    throw Bad("expected key", Pos);
                var key = String();
                SkipWs();
                Expect(':');
                SkipWs();
                members.Add(key, Value());
            }
            while (Another('}'));
            return members;
        }

        object?[] Array()
        {
            Expect('[');
            SkipWs();
            if (Peek() == ']')
            {
                Pos++;
                return [];
            }
            var first = Value();
            if (!Another(']'))
                return [first];
            // Nearly all arrays are a tag and its value, and need no list.
            var second = Value();
            if (!Another(']'))
                return [first, second];
            List<object?> elements = [first, second, Value()];
            while (Another(']'))
                elements.Add(Value());
            return [.. elements];
        }

        bool Another(char end)
        {
            SkipWs();
            var next = Peek();
            if (next != ',' && next != end)
                throw Bad("expected ',' or", end, Pos);
            Pos++;
            if (next == end)
                return false;
            SkipWs();
            return true;
        }

        string String()
        {
            Expect('"');
            var rest = s.AsSpan(Pos);
            var plain = 0;
            while (plain < rest.Length && rest[plain] is >= ' ' and not ('"' or '\\'))
                plain++;
            if (plain == rest.Length || rest[plain] != '"')
                return EscapedString();
            Pos += plain + 1;
            return plain == 1 && char.IsAscii(rest[0]) ? Letters[rest[0]] : new(rest[..plain]);
        }

        string EscapedString()
        {
            var text = new StringBuilder();
            while (true)
            {
                var rest = s.AsSpan(Pos);
                var plain = rest.IndexOfAny(Special);
                if (plain < 0)
                    throw Ended();
                text.Append(rest[..plain]);
                Pos += plain;
                switch (s[Pos])
                {
                    case '"':
                        Pos++;
                        return text.ToString();
                    case '\\':
                        text.Append(Escape());
                        break;
                    default:
                        throw Bad("control character in string", Pos);
                }
            }
        }

        char Escape()
        {
            var start = Pos++;
            var letter = Peek();
            Pos++;
            return letter switch
            {
                '"' or '/' or '\\' => letter,
                'b' => '\b',
                'f' => '\f',
                'n' => '\n',
                'r' => '\r',
                't' => '\t',
                'u' => CodeUnit(start),
                _ => throw new WireFormatException($"bad escape '\\{letter}' at {start}"),
            };
        }

        char CodeUnit(int start)
        {
            var digits = s.AsSpan(Pos, Math.Min(4, s.Length - Pos));
            if (digits.Length < 4 || digits.ContainsAnyExcept(HexDigits))
                throw Bad("bad \\u escape", start);
            Pos += digits.Length;
            return (char)ushort.Parse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        }

        object? Literal(string word, object? value)
        {
            if (!s.AsSpan(Pos).StartsWith(word))
                throw Bad("bad literal", Pos);
            Pos += word.Length;
            return value;
        }
    }
}
