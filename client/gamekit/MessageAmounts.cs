using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Reads balances and wins from the house's messages. If one is missing, negative or of the wrong type, the message is
/// unreadable: the table informs the player, and he signs in again.
public static class MessageAmounts
{
    /// most: the upper limit, for amounts that can't exceed, for example, the stake.
    public static double Amount(this INetObject message, string key, double most = double.MaxValue) =>
        message.AmountOrNone(key) is { } amount && amount <= most ? amount : throw new FormatException($"{key} is no amount.");

    /// For rooms that send the amount as text.
    public static double AmountInText(this INetObject message, string key) =>
        Money.TryRead(message.GetClass(key) as string, out var amount) ? amount : throw new FormatException($"{key} is no amount.");

    public static double? AmountOrNone(this INetObject message, string key)
    {
        double? amount = message.GetClass(key) switch { double real => real, int whole => whole, _ => null };
        return amount is { } sum && Money.IsAmount(sum) ? sum : null;
    }
}
