using System.Globalization;

namespace Salon.Rules.Digits;

/// What the digit wheels share. A result is the digits of the rings from the outermost inwards, then the multiplier's index.
public static class DigitSpots
{
    public const int MinBet = 2;

    /// A line on the wire has room for the bets of this many spots, whatever lies on them. The triple wheel has 1,110.
    public const int MostSpotsStaked = 1000;

    /// A spot for each of so many numbers. numberOf: which of them a result makes win.
    public static IEnumerable<Spot> Of(int type, int count, int max, Func<int[], int> numberOf) =>
        Enumerable.Range(0, count).Select(number => new Spot(
            type, number.ToString(CultureInfo.InvariantCulture), MinBet, max,
            result => numberOf(result) == number ? Pays(count) * (result[^1] + 1) : 0));

    /// How many times the stake comes back, before the multiplier, on one of so many numbers.
    public static int Pays(int count) => count * 9 / 10;

    /// The digits of a result, read as one number.
    public static int Number(int[] result)
    {
        var number = 0;
        foreach (var digit in result.AsSpan(..^1))
            number = 10 * number + digit;
        return number;
    }

    /// A result as it stands among the past ones: "472-1".
    public static string PastText(string result)
    {
        var numbers = ResultNumbers.Read(result);
        return ResultNumbers.Write(Number(numbers), numbers[^1]);
    }
}
