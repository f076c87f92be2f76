namespace Salon.Client.Roulette;

/// How ball and wheel move. ReleaseDelay: seconds that the ball runs on the rim at least. SpeedAfterStop: the wheel's
/// speed at the start of every spin but the first.
public sealed record SpinTuning(float ReleaseDelay, float SpeedAfterStop)
{
    public float BallScale { get; init; } = 0.4f;

    public float TorqueFactor { get; init; } = 1;

    /// In place of ReleaseDelay, in the first spin of a stay.
    public float? FirstReleaseDelay { get; init; }

    /// How near its pocket the ball is let go.
    public float ReleaseDistance { get; init; } = 0.4f;

    /// The share of its step by which the free ball goes on.
    public float OrbitShare { get; init; } = 1;

    public float LastTurnSeconds { get; init; } = 3;

    /// The share of the way left that the last turn makes in a second.
    public float LastTurnEasing { get; init; } = 1.5f;

    public float MiddleDegreesASecond { get; init; } = 30;

    /// The centre piece stands still from the start of a spin to its last turn.
    public bool MiddleRests { get; init; } = true;
}
