using Salon.Engine;

namespace Salon.Client.Mirel;

/// Rotates its node at a constant speed; positive is counter-clockwise.
public sealed class MirelRotate : Component
{
    public float DegreesPerSecond { get; set; }

    protected override void OnFrame()
    {
        if (!MirelLiteTier.Active)
            Node.LocalRotation *= MirelFx.Turned(DegreesPerSecond * Time.RealDelta);
    }
}
