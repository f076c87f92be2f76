using System.Globalization;

namespace Salon.Rules;

public static class Money
{
    /// The house gives new chips to a player who has fewer than this, the least that casino war takes: a bet of 10, and as much
    /// again for a war.
    public const int RefillsBelow = 20;

    /// From this amount on, a double has no reliable decimals.
    const double TooMuch = 1e15;

    /// Reads an amount in the form that the house writes.
    public static bool TryRead(string? text, out double amount)
    {
        var read = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out amount);
        if (read && IsAmount(amount))
            return true;
        amount = 0;
        return false;
    }

    public static bool IsAmount(double amount) => amount is >= 0 and < TooMuch;

    /// Cuts off all digits after the given decimal place, without rounding.
    public static double Cut(double amount, int places)
    {
        if (!(Math.Abs(amount) < TooMuch))
            return amount;
        var shift = (decimal)Math.Pow(10, places);
        return (double)(Math.Truncate((decimal)amount * shift) / shift);
    }
}
