using Salon.Rules;

namespace Salon.Client.Session;

public static class Utils
{
    /// Cut towards zero, not rounded.
    public static double getCustomRoundedNumber(double num, int nplaces) => Money.Cut(num, nplaces);
}
