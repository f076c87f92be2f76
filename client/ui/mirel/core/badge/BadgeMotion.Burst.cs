/*
 * Computes the glow, rings and sparks of the burst from k alone. Sparks builds a fixed list, and
 * SparkAt poses one of its entries for a given k, so no spark is moved step by step. With the
 * delays that Sparks gives, all of it is over by k = 1.8, the time that BallPlan.IntroEnd adds to
 * Cel.
 */
namespace Salon.Client.Mirel.Core;

/// The burst that celebrates the settled ball; k counts from that moment.
public static partial class BadgeMotion
{
    const int SparkCount = 22;
    const double BurstRadius = 1.1466;
    /// <summary>
    /// Equal to P(0.15), the perspective factor at the sparks' depth; change it if ViewerDistance
    /// changes.
    /// </summary>
    const double SparkPerspective = 1.0068649885583523;

    public static double DialGlow(double k) =>
        k < 0 || k >= 1.8 ? 0 : Smooth(0, 0.15, k) * 0.04 * Math.Exp(-2.4 * Math.Max(0, k - 0.15));

    /// The second ring starts 0.2 s after the first.
    public static bool Ripple(double k, int i, out double radius, out double alpha)
    {
        radius = alpha = 0;
        // Any index other than 0 is treated as the second ring.
        double u = i == 0 ? k : k - 0.2;
        if (u < 0 || u >= 1)
            return false;
        radius = (0.16 + 0.82 * EaseOutCubic(u)) * BurstRadius * 1.0064043915827996 / SceneUnit;
        alpha = 0.75 * Math.Pow(1 - u, 1.6);
        return true;
    }

    /// Always the same sparks, alternating between up and down.
    public static Spark[] Sparks()
    {
        // A multiplicative generator: the seed must not be 0, or it would stay 0, and long keeps
        // the product from overflowing. The first step gives 7 * 16807 = 117649. The order of the
        // Next calls below decides which spark gets which value.
        long seed = 7;
        double Next()
        {
            seed = seed * 16807 % 2147483647;
            return seed / 2147483647.0;
        }
        var sparks = new Spark[SparkCount];
        for (int i = 0; i < sparks.Length; i++)
        {
            double middle = i % 2 == 0 ? Math.PI / 2 : -Math.PI / 2;
            // Spreads up to 0.95 radians to either side of straight up or down.
            double direction = middle + (Next() - 0.5) * 1.9;
            double speed = (0.55 + 0.45 * Next()) * BurstRadius * 1.35;
            double size = 0.05 + 0.07 * Next();
            double delay = 0.12 * Next();
            double spin = 6 * Next();
            sparks[i] = new Spark(direction, speed, size, delay, spin);
        }
        return sparks;
    }

    public static bool SparkAt(
        Spark s, double k,
        out double x, out double y, out double size, out double alpha, out double spin)
    {
        x = y = size = alpha = spin = 0;
        double u = (k - s.Delay) / 1.3;
        if (u < 0 || u >= 1)
            return false;
        // Distance covered over a life of 1.3 s by a speed that starts at V and decays by exp(-3.2
        // u).
        double dist = (1 - Math.Exp(-3.2 * u)) * s.V / 3.2 * 1.3;
        double dx = dist * Math.Cos(s.Th);
        double dy = dist * Math.Sin(s.Th) - 0.12 * u * u;
        double fromCentre = Math.Sqrt(dx * dx + dy * dy);
        // Fades in, fades out with age, and fades near the edge too: 0.894348 and 1.100736 are 78%
        // and 96% of BurstRadius and must follow it.
        alpha = Smooth(0, 0.08, u) * (1 - Smooth(0.55, 1, u)) * (1 - Smooth(0.894348, 1.100736, fromCentre));
        spin = s.Spin + 2 * u;
        size = (1 - 0.4 * u) * s.Size * SparkPerspective / SceneUnit;
        x = dx * SparkPerspective / SceneUnit;
        // The burst is centred on the wheel's axis, so the lift is added before the projection and
        // the badge's offset taken off after it.
        y = ((dy + AxisLift) * SparkPerspective - AxisLift) / SceneUnit;
        return true;
    }
}
