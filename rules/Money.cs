using System.Globalization;

namespace Salon.Rules;

public static class Money
{
    /// Reads an amount as the house writes it. Nothing but a finite amount of zero or more is money.
    public static bool TryRead(string? text, out double amount)
    {
        var read = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out amount);
        if (read && IsAmount(amount))
            return true;
        amount = 0;
        return false;
    }

    public static bool IsAmount(double amount) => double.IsFinite(amount) && amount >= 0;

    /// Cuts off, without rounding, what stands behind the given decimal place.
    public static double Cut(double amount, int places)
    {
        const double finestWithDecimals = 1e15;
        if (!(Math.Abs(amount) < finestWithDecimals))
            return amount;
        var shift = (decimal)Math.Pow(10, places);
        return (double)(Math.Truncate((decimal)amount * shift) / shift);
    }
}
