using System.Globalization;

namespace Salon.Rules.Digits;

/// What the digit wheels have in common. A result is the digits of the rings from the outermost inwards, then the
/// multiplier's index.
public static class DigitSpots
{
    public const int MinBet = 2;

    /// The bets on this many spots fit into one message, whatever their amounts. The triple wheel has 1,110 spots.
    public const int MaxSpotsStaked = 1000;

    /// Returns a spot for each number below count. numberOf: returns the number that wins for a result.
    public static IEnumerable<Spot> Of(int type, int count, int max, Func<int[], int> numberOf) =>
        Enumerable.Range(0, count).Select(number => new Spot(
            type, number.ToString(CultureInfo.InvariantCulture), MinBet, max,
            result => numberOf(result) == number ? Pays(count) * (result[^1] + 1) : 0));

    /// Returns how many times the stake is paid back, before the multiplier, if there are that many numbers.
    public static int Pays(int count) => count * 9 / 10;

    /// Returns the digits of a result, read as one number.
    public static int Number(int[] result)
    {
        var number = 0;
        foreach (var digit in result.AsSpan(..^1))
            number = 10 * number + digit;
        return number;
    }

    /// Returns a result as it is written among the past ones: "472-1".
    public static string PastText(string result)
    {
        var numbers = ResultNumbers.Read(result);
        return ResultNumbers.Write(Number(numbers), numbers[^1]);
    }
}
