namespace Salon.Client.Roulette;

/// How the ball and the wheel move. ReleaseDelay: the least time on the rim, in seconds. SpeedAfterStop: the wheel's
/// speed at the start of every spin except the first.
public sealed record SpinTuning(float ReleaseDelay, float SpeedAfterStop)
{
    public float BallScale { get; init; } = 0.4f;

    public float TorqueFactor { get; init; } = 1;

    /// Replaces ReleaseDelay in the first spin after the player sits down.
    public float? FirstReleaseDelay { get; init; }

    /// The distance from its pocket at which the ball is released.
    public float ReleaseDistance { get; init; } = 0.4f;

    /// The fraction of its usual step that the released ball moves.
    public float OrbitShare { get; init; } = 1;

    public float LastTurnSeconds { get; init; } = 3;

    /// The fraction of the remaining way that the wheel covers per second in its last turn.
    public float LastTurnEasing { get; init; } = 1.5f;

    public float MiddleDegreesASecond { get; init; } = 30;

    /// If true, the centre piece doesn't turn between the start of a spin and its last turn.
    public bool MiddleRests { get; init; } = true;
}
