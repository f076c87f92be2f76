/*
 * Poses the plaque, letters, wheel and rim at any time t, without stored state. The starts are
 * staggered: plaque at 0.1 s, letters from 0.42 s, wheel at 0.85 s, floating from 1.42 s and the
 * rim's light from 2 s. A bool result tells whether the piece is to be seen yet.
 */
namespace Salon.Client.Mirel.Core;

/// The hero intro: plaque, letters, wheel and rim; t counts from its start.
public static partial class BadgeMotion
{
    const double WheelStart = 0.85;
    const double SpinDecay = 1.4;
    /// <summary>
    /// One turn in 48 s, as 2π / 48; RimRate is one turn in 15 s.
    /// </summary>
    const double RotorRate = 0.1308996938995747;
    const double RimRate = 0.41887902047863906;
    const double LetterStart = 0.42;
    const double LetterStep = 0.03;

    /// The rim looks the same every 3 degrees.
    const double RimPeriodDeg = 3;

    public static bool Plaque(double t, out double sx, out double sy)
    {
        double u = 2 * (t - 0.1);
        // The curve would peak at about 1.0615, so the cap just trims it; the floor keeps the
        // scale above zero.
        sx = Math.Max(0.001, Math.Min(1.06, BackOut(u, 1.3)));
        sy = 0.35 + 0.65 * ExpoOut(u);
        return u > 0;
    }

    public static double LetterScale(double t, int index)
    {
        // Letter 10 starts at 0.42 + 0.03 * 10 = 0.72 s and takes 0.5 s to grow.
        double u = 2 * (t - LetterStart - LetterStep * index);
        return u <= 0 ? 0 : Math.Max(0.001, Math.Min(1.08, BackOut(u, 1.4)));
    }

    public static double RuleScaleX(double t, int letterCount)
    {
        // Waits until 0.1 s after the slot that follows the last letter: with 11 letters, 0.42 +
        // 0.33 + 0.1 = 0.85 s.
        double u = (t - LetterStart - LetterStep * letterCount - 0.1) / 0.45;
        return u <= 0 ? 0 : Math.Max(0.001, ExpoOut(u));
    }

    public static double FloatRamp(double t) => Clamp01((t - 1.42) / 0.8);

    /// <summary>
    /// The sine isn't 0 at 1.42 s, so without the ramp the badge would jump when it starts to
    /// float.
    /// </summary>
    public static double FloatY(double t) => Math.Sin(2 * Math.PI * t / 3.6) * 0.009980844843230162 * FloatRamp(t);

    public static bool Wheel(double t, out double apparent, out double shadowAlpha)
    {
        double u = (t - WheelStart) / 1.15;
        double size = u >= 1 ? ViewerDistance : ViewerDistance * (0.12 + 0.88 * BackOut(u, 1.25));
        // The wheel grows while it comes nearer from 2.2 units further away: apparent goes from
        // 0.12 * 22 / 24.2 = 0.109 to 1.
        apparent = size / (ViewerDistance + 2.2 * (1 - ExpoOut(u)));
        shadowAlpha = 0.55 * apparent * apparent;
        return u > 0;
    }

    public static double SpinAngle(double t)
    {
        double d = t - WheelStart;
        // 11.2 is 8 * SpinDecay, which makes SpinRate the derivative of this angle. Change them
        // together, or the blur won't match the turning.
        return RotorRate * d + (d < 0 ? 0 : 11.2 * (1 - Math.Exp(-d / SpinDecay)));
    }

    public static double SpinRate(double t)
    {
        double d = t - WheelStart;
        return RotorRate + (d < 0 ? 0 : 8 * Math.Exp(-d / SpinDecay));
    }

    /// <summary>
    /// Full from a rate of 2.7 and gone at 1.2, so the blur fades between about 1.6 and 2.8 s after
    /// WheelStart.
    /// </summary>
    public static double BlurAlpha(double rate) => Clamp01((rate - 1.2) / 1.5);

    public static double RimAngle(double t)
    {
        double d = t - WheelStart;
        return RimRate * d + (d < 0 ? 0 : 0.3909537524467298 * (1 - Math.Exp(-d / SpinDecay)));
    }

    public static double RimLayerDeg(double t) => PosMod(Deg(RimAngle(t)), RimPeriodDeg);

    /// A light that runs around the rim every 5 s.
    public static bool RimShine(double t, out double angle, out double env, out double spin, out double size)
    {
        angle = env = spin = size = 0;
        double d = t - 2;
        if (d < 0)
            return false;
        // A run lasts 2.4 s of each 5 s; for the rest u is 1 or more and nothing is shown.
        double u = (d - 5 * Math.Floor(d / 5)) / 2.4;
        if (u >= 1)
            return false;
        double c = 0.5 - 0.5 * Math.Cos(Math.PI * u);
        angle = 2 * Math.PI * c + 2.4;
        env = Math.Pow(Math.Sin(Math.PI * u), 0.6);
        spin = -4 * c;
        size = (0.17 + 0.05 * env) * 1.0070954451819638 / SceneUnit;
        return true;
    }
}
