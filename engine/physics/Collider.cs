using System.Numerics;

namespace Salon.Engine;

/// A volume that detects moving bodies. The components of both nodes are notified when one enters, stays or leaves.
public abstract class Collider : Component
{
    (Collider? Mover, int MoverPlace, int Place) seen;

    public Vector3 Center { get; set; }

    public Vector3 WorldCenter => Node.ToWorld(Center);

    /// The distance from a point in the volume's own coordinates to its surface; 0 inside.
    protected internal abstract float DistanceTo(Vector3 local);

    /// Its radius when it is the moving one.
    protected internal abstract float Reach { get; }

    /// Whether this volume or the mover has moved since the last call.
    internal bool HasMoved(Collider mover)
    {
        var now = (mover, mover.Node.PlaceVersion, Node.PlaceVersion);
        if (seen == now)
            return false;
        seen = now;
        return true;
    }

    internal bool Touches(Collider mover)
    {
        var scale = Math.Max(1e-6f, MathF.Abs(Node.Scale.X));
        return DistanceTo(Node.ToLocal(mover.WorldCenter) - Center) * scale <= mover.Reach * MathF.Abs(mover.Node.Scale.X);
    }

    protected override void OnEnable() => Physics.Add(this);
    protected override void OnDisable() => Physics.Remove(this);
}

public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
    protected internal override float Reach => Radius;
    protected internal override float DistanceTo(Vector3 local) => Math.Max(0, local.Length() - Radius);
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;
    protected internal override float Reach => Math.Max(Size.X, Math.Max(Size.Y, Size.Z)) / 2;
    protected internal override float DistanceTo(Vector3 local) => Vector3.Max(Vector3.Abs(local) - Size / 2, Vector3.Zero).Length();
}

/// Upright along its local y axis.
public sealed class CylinderCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
    public float Height { get; set; } = 1;
    protected internal override float Reach => Radius;

    protected internal override float DistanceTo(Vector3 local)
    {
        var outward = Math.Max(0, new Vector2(local.X, local.Z).Length() - Radius);
        var upward = Math.Max(0, MathF.Abs(local.Y) - Height / 2);
        return new Vector2(outward, upward).Length();
    }
}
