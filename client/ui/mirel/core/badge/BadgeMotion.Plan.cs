/*
 * Works out the ball's whole path in advance, so that BallAt only has to evaluate it. PlanBall
 * fills a new BallPlan in a fixed order: the drop sets Track, ChooseRide needs Track to pick the
 * exit, FallFrom turns that exit into a flight, and PlanHops needs the flight's end for the hops.
 * Times are seconds of the badge's clock and lengths are scene units.
 */
namespace Salon.Client.Mirel.Core;

/// Plans the ball's path: it drops onto the track, does some laps, and leaves at the angle and speed
/// that bring it closest to its resting place.
public static partial class BadgeMotion
{
    const double TrackRadius = 1.6471;
    /// <summary>
    /// 140 degrees, on the upper left of the track.
    /// </summary>
    const double LandingAngle = 2.443460952792061;
    const double DropTime = 2.15;
    const double LeaveTime = 4.6;
    const double MinDrop = 0.95;
    const double Gravity = 11;
    const double Restitution = 0.65;
    const double SlowestHop = 0.16;
    const double FloorY = 0.33833863636363637;
    const double RestX = 0.7298948454545455;
    const double WantedLeaveRate = 1.6;
    const int AngleSteps = 720;

    public static readonly double[] RideTaus = [0.8, 1.0, 1.2, 1.5, 2.0];
    /// <summary>
    /// The time of a free fall through MinDrop: sqrt(2 * 0.95 / 11) = 0.4156. A longer drop takes
    /// the same time, so the ball just moves faster.
    /// </summary>
    public static readonly double DropDur = 0.41560470729681676;
    /// <summary>
    /// RideRadius in badge units: 0.085 * P(TrackHeight) / SceneUnit.
    /// </summary>
    public static readonly double RideR = 0.04694871041683926;

    /// viewTopR: from the badge's centre to the top of what is visible, in badge units.
    public static BallPlan PlanBall(double viewTopR)
    {
        var plan = new BallPlan();
        OnTrack(LandingAngle, out double topX, out double topY);
        // Inverts the projection of BallAt to start the ball 1.2 radii above the visible top;
        // 1.00525 is P(TrackHeight).
        double fromView = ((RideR * 1.2 + viewTopR) * SceneUnit + AxisLift) / 1.0052547406899701 - topY;
        plan.TopX = topX;
        plan.TopY = topY;
        // A view size that is NaN or infinite falls back to MinDrop, as does a drop that would be
        // too short.
        plan.DropH = double.IsFinite(fromView) && fromView > MinDrop ? fromView : MinDrop;
        plan.StartX = topX;
        plan.StartY = topY + plan.DropH;
        plan.Track = DropTime + DropDur;

        ChooseRide(plan);
        // FallFrom counts clockwise speed as positive, while the ball rides towards growing
        // angles, hence the minus sign.
        FallFrom(plan.LeaveS, -plan.WLeave,
            out double px, out double py, out double vx, out double vy, out double tf, out double x);
        plan.Px = px;
        plan.Py = py;
        plan.Vx = vx;
        plan.Vy = vy;
        plan.Tf = tf;
        plan.FallX = x;
        plan.Hit = tf + LeaveTime;

        PlanHops(plan);
        plan.Cel = plan.Settle + 0.02;
        return plan;
    }

    public static void OnTrack(double s, out double x, out double y)
    {
        x = TrackRadius * Math.Cos(s);
        y = TrackRadius * Math.Sin(s) + AxisLift;
    }

    /// tf and x are NaN if the ball never reaches the floor.
    public static void FallFrom(
        double s, double w,
        out double px, out double py, out double vx, out double vy, out double tf, out double x)
    {
        OnTrack(s, out px, out py);
        vx = TrackRadius * w * Math.Sin(s);
        vy = -TrackRadius * w * Math.Cos(s);
        // The later root of py + vy * t - Gravity / 2 * t² = FloorY, the moment when the ball
        // comes down.
        tf = (vy + Math.Sqrt(vy * vy + 2 * Gravity * (py - FloorY))) / Gravity;
        x = px + vx * tf;
    }

    /// <summary>
    /// Tries 3 lap counts, 5 decay times and 721 exit angles, and keeps the cheapest. The values
    /// set first remain only if no candidate has a finite cost.
    /// </summary>
    static void ChooseRide(BallPlan plan)
    {
        plan.LeaveS = Math.PI / 2;
        plan.WLeave = WantedLeaveRate;
        plan.RideTau = 1;
        double ride = LeaveTime - plan.Track;
        double best = double.PositiveInfinity;
        for (int laps = 0; laps <= 2; laps++)
        {
            double penalty = laps == 1 ? 0 : 0.3;
            foreach (double tau in RideTaus)
            {
                // Angle covered per unit of exit speed, so dividing the wanted angle by it gives
                // that speed. With tau = 1 the ride of 2.034 s gives about 6.65.
                double reach = tau * (Math.Exp(ride / tau) - 1);
                for (int n = 0; n <= AngleSteps; n++)
                {
                    double s = (0.05 + 0.9 * n / AngleSteps) * Math.PI;
                    // One lap and an exit at the top need 2π + 310 degrees = 11.69 radians, so
                    // with tau = 1 w is 11.69 / 6.65 = 1.76.
                    double w = (2 * Math.PI * laps + PosMod(s - LandingAngle, 2 * Math.PI)) / reach;
                    FallFrom(s, -w, out _, out _, out _, out _, out _, out double x);
                    // A miss of 0.01 costs as much as a speed that is off by 0.2; any lap count
                    // other than 1 adds 0.3.
                    double cost = penalty + 0.5 * Math.Abs(w - WantedLeaveRate) + 10 * Math.Abs(x - RestX);
                    // A NaN cost fails this comparison, so exits that never reach the floor drop
                    // out.
                    if (cost < best)
                    {
                        best = cost;
                        plan.LeaveS = s;
                        plan.WLeave = w;
                        plan.RideTau = tau;
                    }
                }
            }
        }
    }

    /// <summary>
    /// Each hop starts with 0.65 of the previous speed and lasts 2 * speed / Gravity: a speed of 2
    /// gives 0.364 s, then 1.3 gives 0.236 s. The limit of MaxHops also keeps the writes inside the
    /// arrays.
    /// </summary>
    static void PlanHops(BallPlan plan)
    {
        double speed = Restitution * Math.Abs(plan.Vy - Gravity * plan.Tf);
        double time = plan.Hit;
        while (speed > SlowestHop && plan.Hops < BallPlan.MaxHops)
        {
            double length = 2 * speed / Gravity;
            plan.HopT0[plan.Hops] = time;
            plan.HopU[plan.Hops] = speed;
            plan.HopD[plan.Hops] = length;
            plan.Hops++;
            time += length;
            speed *= Restitution;
        }
        plan.Settle = time;
    }
}
