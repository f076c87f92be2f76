using System.Globalization;

namespace Salon.Client.GameKit;

/// The format of amounts on all furniture: whole, or with two decimals.
public static class AmountText
{
    public static string Of(double amount) => amount.ToString(Form(amount), CultureInfo.InvariantCulture);

    internal static string Form(double amount) => Math.Round(amount, 2) % 1 == 0 ? "0" : "0.00";
}
