namespace Salon.Engine;

/// The game's clock for game code. It only moves when the host steps the game.
public static class Time
{
    public const float StepLength = 0.02f;

    static double scale = 1;

    static Time() => Statics.OnReset(() =>
    {
        Clock = TimeProvider.System;
        scale = 1;
        Now = RealNow = 0;
        Delta = RealDelta = 0;
        FrameCount = 0;
    });

    /// For delays, timeouts and stopwatches outside the frame.
    public static TimeProvider Clock { get; internal set; } = TimeProvider.System;

    /// Game time since the start, in seconds; it slows down or stops with Scale.
    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    /// For time limits: the clock's own seconds, from an arbitrary start. Unlike Now and RealNow, it includes long stalls in full.
    public static double ClockSeconds => Clock.GetElapsedTime(0).TotalSeconds;
    /// The length of this frame, or of the step during a physics step.
    public static float Delta { get; private set; }
    public static float RealDelta { get; private set; }
    public static int FrameCount { get; private set; }
    public static double Scale { get => scale; set => scale = Math.Max(0, value); }

    /// Milliseconds since a timestamp from Clock.GetTimestamp().
    public static double MillisecondsSince(long timestamp) => Clock.GetElapsedTime(timestamp).TotalMilliseconds;

    internal static void Advance(double seconds)
    {
        FrameCount++;
        RealDelta = (float)seconds;
        Delta = (float)(seconds * scale);
        RealNow += seconds;
        Now += seconds * scale;
    }

    internal static float SwapDelta(float delta)
    {
        var old = Delta;
        Delta = delta;
        return old;
    }
}
