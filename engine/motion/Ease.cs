/*
 * Turns a tween's linear progress from 0 to 1 into a curved one, by a pure formula chosen by the
 * Ease value.
 */
namespace Salon.Engine;

public enum Ease
{
    /// <summary>
    /// OutQuad has to stay first: a Tween's ease field starts at the enum's zero value, so this is
    /// the curve of a tween on which Eased was never called.
    /// </summary>
    OutQuad, Linear, InQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InSine, OutSine, InOutSine,
    InBack, OutBack, InOutBack, OutBounce, InBounce, OutExpo,

    /// A single flash: quickly to the end, where it stays.
    OutFlash,
}

public static class Eases
{
    /// <summary>
    /// overshoot matters only to the three Back curves, which use it to leave the range 0 to 1 on
    /// the way.
    /// </summary>
    public static float At(this Ease ease, float t, float overshoot = 1.70158f) => ease switch
    {
        Ease.Linear => t,
        Ease.InQuad => t * t,
        Ease.OutQuad or Ease.OutFlash => t * (2 - t),
        Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - Cube(1 - t),
        Ease.InOutCubic => t < 0.5f ? 4 * Cube(t) : 1 - 4 * Cube(1 - t),
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => 0.5f - 0.5f * MathF.Cos(MathF.PI * t),
        Ease.InBack => InBack(t, overshoot),
        Ease.OutBack => 1 - InBack(1 - t, overshoot),
        Ease.InOutBack => t < 0.5f ? InBack(2 * t, overshoot * 1.525f) / 2 : 1 - InBack(2 - 2 * t, overshoot * 1.525f) / 2,
        Ease.OutBounce => OutBounce(t),
        Ease.InBounce => 1 - OutBounce(1 - t),
        Ease.OutExpo => t >= 1 ? 1 : 1 - MathF.Pow(2, -10 * t),
        _ => t,
    };

    static float Cube(float x) => x * x * x;
    static float InBack(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    static float OutBounce(float t)
    {
        const float n = 7.5625f, d = 2.75f;
        if (t < 1 / d)
            return n * t * t;
        // The shift of t happens before the last factor is read, so both factors use the shifted
        // value: t = 0.5 becomes -0.045 and gives about 0.766.
        if (t < 2 / d)
            return n * (t -= 1.5f / d) * t + 0.75f;
        if (t < 2.5f / d)
            return n * (t -= 2.25f / d) * t + 0.9375f;
        return n * (t -= 2.625f / d) * t + 0.984375f;
    }
}
