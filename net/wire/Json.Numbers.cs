using System.Globalization;

namespace Salon.Net;

public static partial class Json
{
    /// Any whole number of this length fits an int, and most numbers on the wire are that short.
    const int ShortWhole = 9;

    sealed partial class Reader
    {
        object Number()
        {
            var start = Pos;
            if (s[Pos] == '-')
                Pos++;
            if (!IsDigit())
                throw Bad("bad number", start);
            if (s[Pos] == '0')
                Pos++;
            else
                SkipDigits();
            if (Pos - start <= ShortWhole && (End || s[Pos] is not ('.' or 'e' or 'E')))
                return Whole(start);
            if (!End && s[Pos] == '.')
            {
                Pos++;
                RequireDigits("bad fraction", start);
            }
            if (!End && s[Pos] is 'e' or 'E')
            {
                Pos++;
                if (!End && s[Pos] is '+' or '-')
                    Pos++;
                RequireDigits("bad exponent", start);
            }
            if (!double.TryParse(s.AsSpan(start, Pos - start), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
                || double.IsInfinity(number))
                throw Bad("bad number", start);
            return number;
        }

        double Whole(int start)
        {
            var negative = s[start] == '-';
            var number = 0;
            for (var i = negative ? start + 1 : start; i < Pos; i++)
                number = number * 10 + (s[i] - '0');
            return negative ? -(double)number : number;
        }

        void RequireDigits(string complaint, int start)
        {
            if (!IsDigit())
                throw Bad(complaint, start);
            SkipDigits();
        }

        void SkipDigits()
        {
            while (IsDigit())
                Pos++;
        }

        bool IsDigit() => !End && s[Pos] is >= '0' and <= '9';
    }
}
