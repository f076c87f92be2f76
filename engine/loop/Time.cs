namespace Salon.Engine;

/// The game's one clock, as its code reads it. Moves only when the host steps the game.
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

    /// For delays, time-outs and stopwatches outside the frame.
    public static TimeProvider Clock { get; internal set; } = TimeProvider.System;

    /// Seconds of game time since the start; stands still or runs slower with Scale.
    public static double Now { get; private set; }
    public static double RealNow { get; private set; }
    /// For time limits: the clock's own seconds, from any beginning. Now and RealNow leave out most of a stall.
    public static double ClockSeconds => Clock.GetElapsedTime(0).TotalSeconds;
    /// Length of this frame; inside a physics step, of the step.
    public static float Delta { get; private set; }
    public static float RealDelta { get; private set; }
    public static int FrameCount { get; private set; }
    public static double Scale { get => scale; set => scale = Math.Max(0, value); }

    /// Milliseconds since a moment that Clock.GetTimestamp() gave.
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
