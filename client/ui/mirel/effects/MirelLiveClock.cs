using Salon.Engine;

namespace Salon.Client.Mirel;

/// The pulse shared by all "live" marks: up in 0.9 s, down in 0.9 s.
public static class MirelLiveClock
{
    static int frame = -1;
    static float value;

    static MirelLiveClock() => Statics.OnReset(() => frame = -1);

    public static float Value
    {
        get
        {
            if (frame == Time.FrameCount)
                return value;
            frame = Time.FrameCount;
            double a = Time.RealNow / 0.9;
            a -= 2 * Math.Floor(a / 2);
            value = MirelFx.InOutSine((float)(1 - Math.Abs(a - 1)));
            return value;
        }
    }
}
