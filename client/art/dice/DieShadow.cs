using System.Numerics;

namespace Salon.Client.Art;

/// How dark the felt is at a point beside the die, by how much of the lamp the die hides and how close it is.
sealed class DieShadow(RoundedCube cube)
{
    const int Points = 64;

    static readonly Vector3[] lamp = [.. Enumerable.Range(0, Points).Select(LampPoint)];

    public float At(Vector3 ground)
    {
        var seen = lamp.Count(direction => !cube.Hit(ground + direction * 0.02f, direction, out _)) / (float)Points;
        var near = Math.Clamp(cube.Distance(ground + new Vector3(0, 0.12f, 0)) / 0.6f, 0, 1);
        return 1 - (seen * 0.62f + 0.38f) * (0.45f + 0.55f * near);
    }

    /// The lamp is a disc, so shadows have soft edges.
    static Vector3 LampPoint(int index)
    {
        var (sin, cos) = MathF.SinCos(index * 2.4f);
        var radius = MathF.Sqrt((index + 0.5f) / Points) * 0.22f;
        return Vector3.Normalize(DieLight.Lamp + new Vector3(cos * radius, 0, sin * radius));
    }
}
