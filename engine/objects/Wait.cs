namespace Salon.Engine;

/// Yielded by a routine to say when it continues.
public readonly struct Wait
{
    internal enum Kinds : byte { Frame, Step, Seconds, RealSeconds, Condition, Routine }

    internal readonly Kinds Kind;
    internal readonly double Length;
    internal readonly object? Subject;

    Wait(Kinds kind, double length = 0, object? subject = null) => (Kind, Length, Subject) = (kind, length, subject);

    public static Wait Frame => default;
    public static Wait Step => new(Kinds.Step);
    public static Wait Seconds(double seconds) => new(Kinds.Seconds, seconds);
    public static Wait RealSeconds(double seconds) => new(Kinds.RealSeconds, seconds);
    /// Checked once a frame.
    public static Wait Until(Func<bool> condition) => new(Kinds.Condition, 0, condition);
    public static Wait For(Routine routine) => new(Kinds.Routine, 0, routine);
    public static Wait For(Tween tween) => Until(() => !tween.IsRunning);

    public static implicit operator Wait(Routine routine) => For(routine);
}
