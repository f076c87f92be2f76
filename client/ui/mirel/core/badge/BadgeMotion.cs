namespace Salon.Client.Mirel.Core;

/// The badge's motion as functions of time: seconds in, poses in badge units out.
/// Easing functions and small helpers are here; intro, ball, burst and shine have their own files.
public static partial class BadgeMotion
{
    const double ViewerDistance = 22;

    /// Scene units per badge unit, and the height of the wheel's axis above the badge's centre.
    const double SceneUnit = 1.82;
    const double AxisLift = 0.05;

    public static double P(double z) => ViewerDistance / (ViewerDistance - z);

    public static double Deg(double rad) => rad * 57.29577951308232;

    public static double Clamp01(double v) => v < 0 ? 0 : v > 1 ? 1 : v;

    public static double PosMod(double a, double m) => (a % m + m) % m;

    /// Overshoots by an amount that grows with k, then comes back.
    public static double BackOut(double u, double k)
    {
        double v = u >= 0 ? Math.Min(u, 1) - 1 : -1;
        return 1 + v * v * ((k + 1) * v + k);
    }

    public static double ExpoOut(double u)
    {
        if (u <= 0)
            return 0;
        return u >= 1 ? 1 : 1 - Math.Pow(2, -10 * u);
    }

    public static double EaseOutCubic(double u)
    {
        double left = 1 - u;
        return 1 - left * left * left;
    }

    public static double Smooth(double a, double b, double x)
    {
        double s = Clamp01((x - a) / (b - a));
        return s * s * (3 - 2 * s);
    }

    public static double SmoothInverse(double y) => 0.5 - Math.Sin(Math.Asin(1 - 2 * Clamp01(y)) / 3);

    public static double SwingDeg(double t) => 36 * t + 26.73803043943842 * (1 - Math.Cos(2 * Math.PI * t / 7));
}
