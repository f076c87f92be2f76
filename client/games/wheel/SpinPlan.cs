namespace Salon.Client.Wheel;

/// How a wheel turns. A unit of speed is 20 degrees a second.
public sealed record SpinPlan
{
    /// Degrees from its number at which the wheel comes to rest.
    public const float Rest = 0.05f;

    /// 1 is clockwise, -1 is counterclockwise.
    public int Sense { get; init; } = 1;

    /// Speed lost per second of the free turn.
    public float SpeedLost { get; init; } = 1;

    public float Slowest { get; init; } = 5;

    /// The fraction of the remaining angle that the wheel covers per second while it settles.
    public float SettleRate { get; init; } = 1.5f;

    /// Degrees left when OnNear is called.
    public float NearAt { get; init; } = 3.45f;

    /// Degrees left when OnStop is called. The wheel then creeps on until it rests.
    public float StopsAt { get; init; } = Rest;
}
