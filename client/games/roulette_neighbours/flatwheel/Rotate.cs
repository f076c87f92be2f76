using System.Numerics;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// Turns its node clockwise while rotateBaseCircle is true.
public sealed class Rotate : Component
{
    public bool rotateBaseCircle;

    /// Degrees a second. Reset to 0 at the start, so the caller has to set both this and rotateBaseCircle.
    public float innerCircleSpeed = 300;

    /// The node that RotateBaseCircle shrinks.
    public Node? scale;

    public IEnumerator<Wait> RotateBaseCircle()
    {
        yield return Wait.Seconds(1);
        scale?.ScaleTo(new Vector3(0.6f, 0.6f, 0.5f), 1.5);
    }

    protected override void OnStart() => innerCircleSpeed = 0;

    protected override void OnFrame()
    {
        if (rotateBaseCircle)
            Node.Rotation = Quaternion.Normalize(Node.Rotation * Maths.Turn(-innerCircleSpeed * Time.Delta, Vector3.UnitZ));
    }
}
