/*
 * Times the light sweeps over the words and the curtain's reveal and spinner. ShineU gives a
 * sweep's progress, which ShineEnv turns into brightness and BandCentre into a position.
 * WordReveal and RevealBand share one smooth curve, so a letter lights up as the band reaches it.
 * CurtainTau converts the intro's clock to the curtain's.
 */
namespace Salon.Client.Mirel.Core;

/// The light that sweeps over the words, and the curtain with its small wheel; tau counts from the curtain's start.
public static partial class BadgeMotion
{
    const double SweepTime = 1.1;
    const double SpinnerEnd = 1.15;
    const double SpinnerFade = 0.85;

    /// Progress of the sweep, 0 to 1, or -1 between two sweeps.
    public static double ShineU(double t, double cel, double delay, double period)
    {
        double d = t - cel - delay;
        if (d < 0)
            return -1;
        // With a period of 5, d = 5.55 is 0.55 s into the second sweep, so u = 0.5. A period below
        // SweepTime cuts sweeps short, and a period of 0 yields NaN, which ends as -1.
        double u = (d - period * Math.Floor(d / period)) / SweepTime;
        return u < 1 ? u : -1;
    }

    public static double ShineEnv(double u) => Math.Sqrt(Math.Max(0, Math.Sin(Math.PI * u)));

    public static double BandCentre(double u, double x0, double x1) => x0 + (x1 - x0) * Smooth(0, 1, u);

    /// pieceX01: the letter's position along the band's path, 0 to 1.
    public static void WordReveal(double tau, double pieceX01, out double light, out double glow)
    {
        light = glow = 0;
        // SmoothInverse finds when the band's centre gets to this letter: halfway along at tau =
        // 0.5.
        double d = tau - SmoothInverse(pieceX01);
        if (d <= 0)
            return;
        // Light is full after 0.22 s, while the glow starts at 0.25 and is gone after 0.5 s.
        light = EaseOutCubic(Math.Min(1, d / 0.22));
        double left = 1 - Math.Min(1, 2 * d);
        glow = 0.25 * left * left;
    }

    public static bool RevealBand(double tau, out double centre01, out double env)
    {
        centre01 = env = 0;
        if (tau < 0 || tau >= 1)
            return false;
        centre01 = Smooth(0, 1, tau);
        env = ShineEnv(tau);
        return true;
    }

    /// <summary>
    /// The first sweep comes one period after the reveal band ends at tau = 1.
    /// </summary>
    public static double CurtainShineU(double tau, double period) => ShineU(tau, period + 1, 0, period);

    public static double RevealStart(bool spinner) => spinner ? 1 : 0;

    /// <summary>
    /// Both cases end 1.85 s after RevealStart; the spinner shifts the two by 1 s, so they must
    /// change together.
    /// </summary>
    public static double HoldEnd(bool spinner) => spinner ? 2.85 : 1.85;

    public static double CurtainTau(double t, bool spinner) => HoldEnd(spinner) + t;

    /// <summary>
    /// 8.1 is 9 * 0.9, so SpinnerRate is this angle's derivative.
    /// </summary>
    public static double SpinnerAngle(double tau) => tau > 0 ? 8.1 * (1 - Math.Exp(-tau / 0.9)) : 0;

    public static double SpinnerRate(double tau) => tau >= 0 ? 9 * Math.Exp(-tau / 0.9) : 0;

    public static double SpinnerRimDeg(double tau) => PosMod(Deg(RimRate * Math.Max(0, tau)), RimPeriodDeg);

    public static bool SpinnerPose(double tau, out double scale, out double alpha)
    {
        scale = alpha = 0;
        // Written as a negation so that NaN is refused too.
        if (!(tau >= 0 && tau < SpinnerEnd))
            return false;
        scale = 0.6 + 0.4 * BackOut(tau / 0.3, 1.6);
        alpha = Clamp01(tau / 0.15);
        if (tau > SpinnerFade)
        {
            // The divisor is SpinnerEnd - SpinnerFade, so v runs from 0 to 1 while the wheel
            // shrinks by a tenth and fades out.
            double v = (tau - SpinnerFade) / 0.29999999999999993;
            scale *= 1 - 0.09999999999999998 * v * v;
            alpha *= 1 - v * v;
        }
        return true;
    }
}
