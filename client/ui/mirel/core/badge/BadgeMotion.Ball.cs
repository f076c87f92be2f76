/*
 * Turns a finished BallPlan and a time into the ball's position, radius and contact flashes.
 * BallAt goes through four phases: the drop, the ride on the track, the free flight and the hops
 * that end at rest. Nothing is remembered between calls, so frames may be skipped or times asked
 * for in any order, but PlanBall must have filled the plan first.
 */
namespace Salon.Client.Mirel.Core;

/// Where the ball is, and what flashes when it touches something.
public static partial class BadgeMotion
{
    const double TrackHeight = 0.115;
    const double RestHeight = 0.58;
    const double RideRadius = 0.085;
    const double RestRadius = 0.08275909090909092;

    public static bool BallAt(BallPlan plan, double t, out double x, out double y, out double r)
    {
        x = y = r = 0;
        if (t < DropTime)
            return false;
        double z = TrackHeight;
        double radius = RideRadius;
        double qx;
        double qy;
        if (t < plan.Track)
        {
            double u = (t - DropTime) / DropDur;
            qx = plan.StartX;
            // u reaches 1 at plan.Track, where the ball has fallen exactly DropH and meets the
            // track at TopY.
            qy = plan.StartY - u * u * plan.DropH;
        }
        else if (t < LeaveTime)
        {
            // The angle still to cover before leaving: the integral of a speed that decays with
            // RideTau and ends at WLeave. It is 0 at LeaveTime, so the ride ends exactly at
            // LeaveS.
            double ahead = plan.WLeave * plan.RideTau * (Math.Exp((LeaveTime - t) / plan.RideTau) - 1);
            OnTrack(plan.LeaveS - ahead, out qx, out qy);
        }
        else if (t < plan.Hit)
        {
            double d = t - LeaveTime;
            double u = d / plan.Tf;
            qx = plan.Px + d * plan.Vx;
            qy = plan.Py + d * plan.Vy - Gravity / 2 * d * d;
            // 0.465 is RestHeight - TrackHeight, and 0.02636 below is 1 - RestRadius / RideRadius.
            // They must follow those constants, or height and size jump at the hit.
            z = TrackHeight + 0.46499999999999997 * EaseOutCubic(u);
            radius = RideRadius * (1 - 0.026363636363636256 * u);
        }
        else
        {
            // Starts at FallX, where the flight ended, and slides to RestX while the ball hops.
            qx = RestX + (plan.FallX - RestX) * Math.Exp(-8 * (t - plan.Hit));
            qy = FloorY + HopHeight(plan, t);
            z = RestHeight;
            radius = RestRadius;
        }
        // Projects scene units to badge units. At rest P(0.58) = 1.0271, so x = 1.0271 * 0.7299 /
        // 1.82 = 0.4119, the place stored in BadgeGeo.Ball.
        x = P(z) * qx / SceneUnit;
        y = (P(z) * qy - AxisLift) / SceneUnit;
        r = radius * P(z) / SceneUnit;
        return true;
    }

    /// 1 at the moment of contact, falling to 0 within 0.05 s.
    public static double Flick(double t, double h) => t >= h && t < h + 0.05 ? 1 - (t - h) / 0.05 : 0;

    public static double ImpactFlick(BallPlan plan, double t)
    {
        double flick = Flick(t, plan.Hit);
        // Each hop ends in a landing, and the last landing is plan.Settle. The loop stops at the
        // first flash found, so if two overlap, the earlier one counts.
        for (int i = 0; i < plan.Hops && flick == 0; i++)
            flick = Flick(t, plan.HopT0[i] + plan.HopD[i]);
        return flick;
    }

    public static double SettleGlint(BallPlan plan, double t, out double size, out double spinDeg)
    {
        double d = t - plan.Settle;
        // Rises to 1 within 0.12 s of settling, then decays exponentially.
        double strength = d > 0 ? Math.Min(1, d / 0.12) * Math.Exp(-4.5 * Math.Max(0, d - 0.12)) : 0;
        size = (0.7 + 0.3 * strength) * 0.13 / SceneUnit;
        spinDeg = Deg(-0.3 * Math.Max(0, d));
        return strength;
    }

    static double HopHeight(BallPlan plan, double t)
    {
        for (int i = 0; i < plan.Hops; i++)
        {
            double d = t - plan.HopT0[i];
            // The end is exclusive, so the instant of a landing belongs to the next hop.
            if (d >= 0 && d < plan.HopD[i])
                return plan.HopU[i] * d - Gravity / 2 * d * d;
        }
        return 0;
    }
}
