using System.Buffers;
using System.Globalization;
using System.Text;

namespace Salon.Net;

public static partial class Json
{
    static readonly SearchValues<char> HexDigits = SearchValues.Create("0123456789abcdefABCDEF");

    sealed class Reader(string s)
    {
        int depth;

        public int Pos { get; private set; }

        public bool End => Pos >= s.Length;

        public void SkipWs()
        {
            while (!End && s[Pos] is ' ' or '\t' or '\n' or '\r')
            {
                Pos++;
            }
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
                    {
                        throw new WireFormatException($"JSON nested deeper than {MaxDepth}");
                    }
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
                    throw new WireFormatException($"unexpected '{next}' at {Pos}");
            }
        }

        char Peek() => End ? throw new WireFormatException("unexpected end of JSON") : s[Pos];

        void Expect(char wanted)
        {
            if (Peek() != wanted)
            {
                throw new WireFormatException($"expected '{wanted}' at {Pos}");
            }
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
                SkipWs();
                if (Peek() != '"')
                {
                    throw new WireFormatException($"expected key at {Pos}");
                }
                var key = String();
                SkipWs();
                Expect(':');
                SkipWs();
                members.Add(key, Value());
            }
            while (Another('}'));
            return members;
        }

        List<object?> Array()
        {
            var elements = new List<object?>();
            Expect('[');
            SkipWs();
            if (Peek() == ']')
            {
                Pos++;
                return elements;
            }
            do
            {
                SkipWs();
                elements.Add(Value());
            }
            while (Another(']'));
            return elements;
        }

        bool Another(char end)
        {
            SkipWs();
            var next = Peek();
            if (next != ',' && next != end)
            {
                throw new WireFormatException($"expected ',' or '{end}' at {Pos}");
            }
            Pos++;
            return next == ',';
        }

        string String()
        {
            Expect('"');
            var plain = s.AsSpan(Pos).IndexOfAny(Special);
            if (plain >= 0 && s[Pos + plain] == '"')
            {
                var start = Pos;
                Pos += plain + 1;
                return s.Substring(start, plain);
            }
            return EscapedString();
        }

        string EscapedString()
        {
            var text = new StringBuilder();
            while (true)
            {
                var rest = s.AsSpan(Pos);
                var plain = rest.IndexOfAny(Special);
                if (plain < 0)
                {
                    throw new WireFormatException("unexpected end of JSON");
                }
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
                        throw new WireFormatException($"control character in string at {Pos}");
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
            {
                throw new WireFormatException($"bad \\u escape at {start}");
            }
            Pos += digits.Length;
            return (char)ushort.Parse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        }

        object Number()
        {
            var start = Pos;
            if (s[Pos] == '-')
            {
                Pos++;
            }
            if (!IsDigit())
            {
                throw new WireFormatException($"bad number at {start}");
            }
            if (s[Pos] == '0')
            {
                Pos++;
            }
            else
            {
                SkipDigits();
            }
            if (!End && s[Pos] == '.')
            {
                Pos++;
                RequireDigits("bad fraction", start);
            }
            if (!End && s[Pos] is 'e' or 'E')
            {
                Pos++;
                if (!End && s[Pos] is '+' or '-')
                {
                    Pos++;
                }
                RequireDigits("bad exponent", start);
            }
            if (!double.TryParse(s.AsSpan(start, Pos - start), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
                || double.IsInfinity(number))
            {
                throw new WireFormatException($"bad number at {start}");
            }
            return number;
        }

        void RequireDigits(string complaint, int start)
        {
            if (!IsDigit())
            {
                throw new WireFormatException($"{complaint} at {start}");
            }
            SkipDigits();
        }

        void SkipDigits()
        {
            while (IsDigit())
            {
                Pos++;
            }
        }

        bool IsDigit() => !End && s[Pos] is >= '0' and <= '9';

        object? Literal(string word, object? value)
        {
            if (!s.AsSpan(Pos).StartsWith(word))
            {
                throw new WireFormatException($"bad literal at {Pos}");
            }
            Pos += word.Length;
            return value;
        }
    }
}
