using System.Numerics;

namespace Salon.Client.Art;

/// A cube with half edge 1 and rounded edges, turned about the vertical axis: distance, normal and a ray's first hit.
readonly struct RoundedCube(float yaw)
{
    public const float Rounding = 0.24f;

    /// From the centre to the rounded corner.
    static readonly float ReachSquared = MathF.Pow(MathF.Sqrt(3) * (1 - Rounding) + Rounding, 2);

    readonly Matrix4x4 turn = Matrix4x4.CreateRotationY(yaw), back = Matrix4x4.CreateRotationY(-yaw);

    public Vector3 Inside(Vector3 point) => Vector3.Transform(point, back);

    public Vector3 Outside(Vector3 direction) => Vector3.TransformNormal(direction, turn);

    public float Distance(Vector3 point) => LocalDistance(Inside(point));

    static float LocalDistance(Vector3 point)
    {
        var corner = Vector3.Abs(point) - new Vector3(1 - Rounding);
        return Vector3.Max(corner, default).Length() + MathF.Min(MathF.Max(corner.X, MathF.Max(corner.Y, corner.Z)), 0) - Rounding;
    }

    /// On flat parts the normal points along one axis, on rounded ones away from the edge's core.
    public static Vector3 LocalNormal(Vector3 point)
    {
        var core = Vector3.Clamp(point, new Vector3(Rounding - 1), new Vector3(1 - Rounding));
        return Vector3.Normalize(point - core);
    }

    public bool Hit(Vector3 from, Vector3 direction, out Vector3 at)
    {
        const float Close = 0.002f;
        at = default;
        var (origin, along) = (Inside(from), Vector3.TransformNormal(direction, back));

        // Only the part of the ray inside the cube's bounding sphere has to be searched.
        var middle = -Vector3.Dot(origin, along);
        var half = ReachSquared - (origin + along * middle).LengthSquared();
        if (half <= 0)
            return false;
        half = MathF.Sqrt(half);
        for (var way = MathF.Max(middle - half, 0); way < middle + half;)
        {
            var distance = LocalDistance(origin + along * way);
            if (distance < Close)
            {
                at = from + direction * way;
                return true;
            }
            way += distance;
        }
        return false;
    }
}
