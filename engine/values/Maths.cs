/*
 * Small stateless helpers for interpolation, limited steps and rotation; callers use degrees, and
 * radians stay inside.
 */
using System.Numerics;

namespace Salon.Engine;

public static class Maths
{
    public const float DegreesToRadians = MathF.PI / 180;

    public static float Lerp(float from, float to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static float MoveTowards(float from, float to, float most) =>
        MathF.Abs(to - from) <= most ? to : from + MathF.Sign(to - from) * most;

    /// <summary>
    /// Math.Max makes equal points return at once even if most is negative; normalizing their zero
    /// difference would give NaN.
    /// </summary>
    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float most) =>
        Vector3.Distance(from, to) <= Math.Max(0, most) ? to : from + Vector3.Normalize(to - from) * most;

    public static float Angle(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        // Vectors of almost no length give 0 instead of a division by zero. The clamp catches
        // rounding such as 1.0000001, for which Acos returns NaN.
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) / DegreesToRadians;
    }

    public static Quaternion Turn(float degrees, Vector3 axis) =>
        Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * DegreesToRadians);
}
