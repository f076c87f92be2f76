using System.Globalization;

namespace Salon.Engine;

/// Converts numbers to text where no format is given: at most 15 significant digits, a decimal point, no grouping.
public static class NumberText
{
    public static string Of(double value) => value.ToString("G15", CultureInfo.InvariantCulture);
    public static string Of(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
