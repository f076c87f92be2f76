using System.Globalization;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// Reads the house's messages to a wheel table, whose values are nearly all texts. A value that is missing or can't be read is
/// null.
public static class MessageTexts
{
    public static string? TextOf(this NetObject message, string key)
    {
        try
        {
            return message.GetUtfString(key)?.Trim();
        }
        catch (InvalidCastException)
        {
            return null;
        }
    }

    public static int? WholeOf(this NetObject message, string key) =>
        int.TryParse(message.TextOf(key), CultureInfo.InvariantCulture, out var whole) ? whole : null;

    public static double? AmountOf(this NetObject message, string key) =>
        Money.TryRead(message.TextOf(key), out var amount) ? amount : null;

    /// The hand of the round, or NoHand.
    public static string HandOf(this NetObject message) => message.TextOf("handid") ?? WheelResult.NoHand;
}
