namespace Salon.Client.Wheel;

/// How a wheel turns. A unit of speed is 20 degrees a second.
public sealed record SpinPlan
{
    /// Where the wheel stands still for good.
    public const float Rest = 0.05f;

    /// 1 is clockwise, -1 the other way round.
    public int Sense { get; init; } = 1;

    /// Speed lost in each second of the free turn.
    public float SpeedLost { get; init; } = 1;

    public float Slowest { get; init; } = 5;

    /// The share of the remaining angle that the wheel makes up in a second, while it settles.
    public float SettleRate { get; init; } = 1.5f;

    /// Degrees that remain at OnNear.
    public float NearAt { get; init; } = 3.45f;

    /// Degrees that remain at OnStop. The wheel creeps on to its rest after that.
    public float StopsAt { get; init; } = Rest;
}
