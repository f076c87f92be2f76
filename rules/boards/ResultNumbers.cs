/*
 * Converts between numbers and their dash-separated text; Read relies on TryRead and turns its
 * null into a FormatException.
 */
using System.Globalization;

namespace Salon.Rules;

/// The numbers of a result, written "7-1" or "4-2-6".
public static class ResultNumbers
{
    public static string Write(params IEnumerable<int> numbers) => string.Join('-', numbers);

    public static int[] Read(string result) => TryRead(result) ?? throw new FormatException($"'{result}' is no result.");

    public static int[]? TryRead(string? result)
    {
        var parts = (result ?? "").Split('-');
        var numbers = new int[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            // NumberStyles.None admits only digits, so signs and spaces fail, as does the single
            // empty part of a null text.
            if (!int.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }
        return numbers;
    }
}
