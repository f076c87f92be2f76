using System.Globalization;

namespace Salon.GameServer;

/// Chips travel as doubles and are kept exactly, to the hundredth.
public static class Chips
{
    /// Beyond this, a double no longer tells every hundredth.
    public const decimal Most = 10_000_000_000_000;

    /// An amount that came from outside: above zero and in whole hundredths, or it is refused.
    public static decimal Exactly(double chips)
    {
        var amount = chips is > 0 and <= (double)Most ? Rounded(chips) : 0;
        return amount > 0 && (double)amount == chips ? amount : throw new BetRefused($"{chips} is no amount of chips");
    }

    public static decimal Rounded(double chips) => Math.Round((decimal)chips, 2, MidpointRounding.AwayFromZero);

    /// The text form in which results carry amounts.
    public static string Text(decimal chips) => chips.ToString("0.##", CultureInfo.InvariantCulture);
}
