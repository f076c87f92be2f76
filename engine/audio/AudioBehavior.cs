namespace Salon.Engine.Audio;

public enum AudioBus
{
    Effects,
    /// Effects that keep running in the background: a rolling ball, a turning wheel.
    Loops,
    Music,
    Voice,
}

/// How a clip behaves alongside other sounds.
public sealed record AudioBehavior(AudioBus Bus)
{
    public static readonly AudioBehavior Plain = new(AudioBus.Effects);

    /// Varies pitch and level slightly each time. Don't use it for musical sounds.
    public bool Varies { get; init; }

    /// Minimum time between two starts of the clip, in seconds.
    public double Spacing { get; init; } = 0.03;

    /// Waits until the current voice has finished speaking.
    public bool WaitsItsTurn { get; init; }

    /// Belongs to something visible: if it starts late, it skips ahead to stay in sync.
    public bool KeepsTime { get; init; }

    public Ducking? Ducking { get; init; }
}

/// How far a clip lowers other sounds until its last note.
/// Music: in decibels, negative.
/// Loops: in decibels, negative.
/// Rise: the time they take to return to full volume, in seconds.
public sealed record Ducking(float Music, float Loops = 0, double Rise = 0.7);
