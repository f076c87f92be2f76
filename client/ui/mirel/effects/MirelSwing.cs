/*
 * Derives its node's angle from the time since its first active frame, so uneven frames add up to
 * no drift.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Rotates its node clockwise, alternating between faster and slower.
public sealed class MirelSwing : Component
{
    double start = double.NaN;
    float z = float.NaN;

    protected override void OnFrame()
    {
        if (MirelLiteTier.Active)
            return;
        if (double.IsNaN(start))
            start = Time.RealNow;
        float angle = -(float)BadgeMotion.PosMod(BadgeMotion.SwingDeg(Time.RealNow - start), 360);
        // NaN equals nothing, so the first angle gets through; later, an unchanged one is not
        // written again.
        if (angle == z)
            return;
        z = angle;
        Node.LocalRotation = MirelFx.Turned(angle);
    }
}
