namespace Salon.Engine.Audio;

public enum AudioBus
{
    Effects,
    /// Effects that run on under others: a rolling ball, a turning wheel.
    Loops,
    Music,
    Voice,
}

/// How a clip behaves among others.
public sealed record AudioManner(AudioBus Bus)
{
    public static readonly AudioManner Plain = new(AudioBus.Effects);

    /// Pitch and level differ a little each time. Nothing that sings may do so.
    public bool Varies { get; init; }

    /// Seconds from one start of the clip to the next, at least.
    public double Spacing { get; init; } = 0.03;

    /// Begins only when whoever speaks has said the last note.
    public bool WaitsItsTurn { get; init; }

    /// Goes with something seen: begun late, it joins where it would be by now.
    public bool KeepsTime { get; init; }

    public Ducking? Ducking { get; init; }
}

/// What a clip keeps down until its last note.
/// Music: decibels, below zero.
/// Loops: decibels, below zero.
/// Rise: seconds in which they come back.
public sealed record Ducking(float Music, float Loops = 0, double Rise = 0.7);
