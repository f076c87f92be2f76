using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Balances and wins as the house tells them. Where one is missing, negative or of another type, the message is unreadable:
/// the table tells its player, and he signs in again.
public static class ToldAmounts
{
    /// most: for what can't be more than, say, a stake.
    public static double Amount(this INetObject told, string key, double most = double.MaxValue) =>
        told.AmountOrNone(key) is { } amount && amount <= most ? amount : throw new FormatException($"{key} is no amount.");

    /// For rooms that write the amount as a text.
    public static double AmountInText(this INetObject told, string key) =>
        Money.TryRead(told.GetClass(key) as string, out var amount) ? amount : throw new FormatException($"{key} is no amount.");

    public static double? AmountOrNone(this INetObject told, string key)
    {
        double? amount = told.GetClass(key) switch { double real => real, int whole => whole, _ => null };
        return amount is { } sum && Money.IsAmount(sum) ? sum : null;
    }
}
