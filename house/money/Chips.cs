using System.Globalization;

namespace Salon.GameServer;

/// <summary>Chips travel as doubles and are kept exactly, to the hundredth.</summary>
public static class Chips
{
    /// <summary>Beyond this, a double no longer tells every hundredth.</summary>
    public const decimal Most = 10_000_000_000_000;

    /// <summary>An amount that came from outside: above zero and in whole hundredths, or it is refused.</summary>
    public static decimal Exactly(double chips)
    {
        var amount = chips is > 0 and <= (double)Most ? Rounded(chips) : 0;
        return amount > 0 && (double)amount == chips ? amount : throw new BetRefused($"{chips} is no amount of chips");
    }

    public static decimal Rounded(double chips) => Math.Round((decimal)chips, 2, MidpointRounding.AwayFromZero);

    /// <summary>The text form in which results carry amounts.</summary>
    public static string Text(decimal chips) => chips.ToString("0.##", CultureInfo.InvariantCulture);
}
