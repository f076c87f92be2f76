using System.Globalization;

namespace Salon.Engine;

/// The one way a number becomes text where no format is asked for: at most 15 significant digits, point, no grouping.
public static class NumberText
{
    public static string Of(double value) => value.ToString("G15", CultureInfo.InvariantCulture);
    public static string Of(float value) => value.ToString("G7", CultureInfo.InvariantCulture);
}
