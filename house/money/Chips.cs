using System.Globalization;

namespace Salon.GameServer;

/// Chips are sent as doubles but stored exactly, to the hundredth.
public static class Chips
{
    /// Above this, a double can't represent every hundredth.
    public const decimal Most = 10_000_000_000_000;

    /// Converts an amount that came from outside. Refuses it unless it is above zero and in whole hundredths.
    public static decimal Exactly(double chips)
    {
        var amount = chips is > 0 and <= (double)Most ? Rounded(chips) : 0;
        return amount > 0 && (double)amount == chips ? amount : throw new BetRefused($"{chips} is no amount of chips");
    }

    public static decimal Rounded(double chips) => Math.Round((decimal)chips, 2, MidpointRounding.AwayFromZero);

    /// Formats an amount as it is written in results.
    public static string Text(decimal chips) => chips.ToString("0.##", CultureInfo.InvariantCulture);
}
