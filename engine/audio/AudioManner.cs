namespace Salon.Engine.Audio;

public enum AudioBus
{
    Effects,
    /// <summary>Effects that run on under others: a rolling ball, a turning wheel.</summary>
    Loops,
    Music,
    Voice,
}

/// <summary>How a clip behaves among others.</summary>
public sealed record AudioManner(AudioBus Bus)
{
    public static readonly AudioManner Plain = new(AudioBus.Effects);

    /// <summary>Pitch and level differ a little each time. Nothing that sings may do so.</summary>
    public bool Varies { get; init; }

    /// <summary>Seconds from one start of the clip to the next, at least.</summary>
    public double Spacing { get; init; } = 0.03;

    /// <summary>Begins only when whoever speaks has said the last note.</summary>
    public bool WaitsItsTurn { get; init; }

    /// <summary>Goes with something seen: begun late, it joins where it would be by now.</summary>
    public bool KeepsTime { get; init; }

    public Ducking? Ducking { get; init; }
}

/// <summary>What a clip keeps down until its last note.</summary>
/// <param name="Music">Decibels, below zero.</param>
/// <param name="Loops">Decibels, below zero.</param>
/// <param name="Rise">Seconds in which they come back.</param>
public sealed record Ducking(float Music, float Loops = 0, double Rise = 0.7);
