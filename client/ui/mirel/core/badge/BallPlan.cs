namespace Salon.Client.Mirel.Core;

/// The ball's path through the badge's intro, planned once for each size of the badge.
/// Positions are in scene units from the wheel's axis, times in seconds of the badge's clock.
public sealed class BallPlan
{
    public const int MaxHops = 6;

    public double DropH { get; internal set; }
    public double StartX { get; internal set; }
    public double StartY { get; internal set; }
    public double TopX { get; internal set; }
    public double TopY { get; internal set; }

    /// When the ball reaches the track, how it moves on it and how it leaves it.
    public double Track { get; internal set; }
    public double WLeave { get; internal set; }
    public double RideTau { get; internal set; }
    public double LeaveS { get; internal set; }

    public double Px { get; internal set; }
    public double Py { get; internal set; }
    public double Vx { get; internal set; }
    public double Vy { get; internal set; }
    public double Tf { get; internal set; }
    public double FallX { get; internal set; }

    public double Hit { get; internal set; }
    public double Settle { get; internal set; }
    public double Cel { get; internal set; }

    public int Hops { get; internal set; }
    public double[] HopT0 { get; } = new double[MaxHops];
    public double[] HopU { get; } = new double[MaxHops];
    public double[] HopD { get; } = new double[MaxHops];

    public double IntroEnd => Cel + 1.8;
}
