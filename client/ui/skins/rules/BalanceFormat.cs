/*
 * Turns balances into texts and back. Format gives the full amount, FormatDelta a signed change
 * and FormatCompact a short form with K, M or B from 100,000 on; both use Format. TryParse reads
 * full amounts, but not the short form.
 */
using System.Globalization;

namespace Salon.Client.Skins;

/// Formats amounts for the lobby's header. NaN is an unknown one.
public static class BalanceFormat
{
    public const string Unknown = "—";

    /// <summary>
    /// The last group size repeats: 1234567 becomes 1,234,567 or 12,34,567.
    /// </summary>
    public static readonly NumberFormatInfo International = Make([3]), Indian = Make([3, 2]);

    public static NumberFormatInfo Make(int[] groups)
    {
        // The invariant format is read-only, so a copy is changed.
        var format = (NumberFormatInfo)CultureInfo.InvariantCulture.NumberFormat.Clone();
        format.NumberGroupSizes = groups;
        return NumberFormatInfo.ReadOnly(format);
    }

    public static string Format(double value) => Format(value, International);

    public static string Format(double value, NumberFormatInfo format)
    {
        if (!double.IsFinite(value))
            return Unknown;
        // Rounds before choosing the pattern, so 4.999 gives "5", not "5.00", and -0.001 gives "0"
        // without a minus.
        var rounded = Math.Round(value, 2, MidpointRounding.AwayFromZero);
        return rounded == 0 ? "0" : rounded.ToString(double.IsInteger(rounded) ? "N0" : "N2", format);
    }

    public static string FormatDelta(double delta) => Format(Math.Abs(delta)) switch
    {
        Unknown => Unknown,
        var amount => (delta < 0 && amount != "0" ? "-" : "+") + amount,
    };

    /// Large amounts are truncated, never rounded up, so that players don't see more than they have.
    public static string FormatCompact(double value)
    {
        var size = Math.Abs(value);
        if (!double.IsFinite(value) || size < 1e5)
            return Format(value);
        return (value < 0 ? "-" : "") + size switch
        {
            < 1e6 => Truncate(size / 1e3, 1) + "K",
            < 1e9 => Truncate(size / 1e6, 2) + "M",
            _ => Truncate(size / 1e9, 2) + "B",
        };
    }

    public static string Truncate(double v, int decimals)
    {
        var (factor, pattern) = decimals == 1 ? (10, "0.#") : (100, "0.##");
        // The small addend makes up for binary error: 1.15 * 100 falls just under 115 and would be
        // cut to 1.14.
        return (Math.Floor(v * factor + 0.000001) / factor).ToString(pattern, International);
    }

    public static bool TryParse(string? text, out double value)
    {
        var bare = (text ?? "").Replace(",", "").Replace("$", "").Replace(" ", "");
        if (double.TryParse(bare, NumberStyles.Float, CultureInfo.InvariantCulture, out value) && double.IsFinite(value))
            return true;
        // Also undoes a parsed NaN or infinity.
        value = 0;
        return false;
    }
}
