using Salon.Engine;

namespace Salon.Client.Mirel;

/// Turns its node evenly; positive is counter-clockwise.
public sealed class MirelRotate : Component
{
    public float DegreesPerSecond { get; set; }

    protected override void OnFrame()
    {
        if (!MirelLiteTier.Active)
            Node.LocalRotation *= MirelFx.Turned(DegreesPerSecond * Time.RealDelta);
    }
}
