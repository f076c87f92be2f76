using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// Pulses and spins its node. The wave's peak is maxScale itself, so the two scales are its bounds only if maxScale is 1.
public sealed class PingPongEffect : Component
{
    public float speed = 1, minScale = 1, maxScale = 1;

    /// Degrees per second.
    public float rotSpeed;

    protected override void OnFrame()
    {
        var wave = maxScale <= 0 ? 0 : maxScale - MathF.Abs((float)(Math.Abs(Time.Now * speed) % (2 * maxScale)) - maxScale);
        Node.LocalScale = new Vector3(minScale + (maxScale - minScale) * wave);
        Node.LocalRotation = Quaternion.Normalize(Node.LocalRotation * Maths.Turn(rotSpeed * Time.Delta, Vector3.UnitZ));
    }
}
