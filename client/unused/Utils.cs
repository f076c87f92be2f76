/*
 * Passes the number and its decimal places to Money.Cut.
 */
using Salon.Rules;

namespace Salon.Client.Session;

public static class Utils
{
    /// Truncated, not rounded.
    public static double getCustomRoundedNumber(double num, int nplaces) => Money.Cut(num, nplaces);
}
