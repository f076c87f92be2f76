using System.Numerics;

namespace Salon.Engine;

/// Cuts everything below its node at its rectangle; the edges may be soft.
public sealed class ClipArea : Component
{
    const int RoundSteps = 5;

    /// Canvas units over which what is inside fades towards the edges.
    public Vector2 Softness { get; set; }
    /// Left, bottom, right, top: moves the edges inwards.
    public Vector4 Padding { get; set; }
    /// What is taken off the corners, too, at 45 degrees or round. Texts keep theirs.
    public float Corner { get; set { field = value; Scenes.TreeVersion++; } }
    public bool RoundCorners { get; set { field = value; Scenes.TreeVersion++; } }

    Area Inner
    {
        get
        {
            var area = Rect.Area;
            return Area.Between(area.Left + Padding.X, area.Bottom + Padding.Y, area.Right - Padding.Z, area.Top - Padding.W);
        }
    }

    internal Clip InPixels(Canvas root)
    {
        var toPixels = Node.ToPlane() * root.ToPixels;
        var a = Vector2.Transform(new(Inner.Left, Inner.Bottom), toPixels);
        var b = Vector2.Transform(new(Inner.Right, Inner.Top), toPixels);
        var (least, most) = (Vector2.Min(a, b), Vector2.Max(a, b));
        var soft = Softness * root.DrawnFactor;
        return new(MathF.Round(least.X), MathF.Round(least.Y), MathF.Round(most.X), MathF.Round(most.Y), soft.X, soft.Y);
    }

    /// The lines along which the corners are cut, in another node's coordinates, for ShapeCut.
    internal ReadOnlySpan<Vector3> CornerLines(Node other, Span<Vector3> room)
    {
        var (middle, half) = (Inner.Center, Inner.Size / 2);
        if (other.FromPlane(Vector2.Transform(middle, Node.ToPlane())) is not { } inside)
            return [];
        var steps = RoundCorners ? RoundSteps : 1;
        var count = 0;
        for (var corner = 0; corner < 4; corner++)
        {
            var outward = new Vector2(corner is 0 or 3 ? -1 : 1, corner < 2 ? -1 : 1);
            var from = Point(0);
            for (var step = 1; step <= steps; step++)
            {
                var to = Point((float)step / steps);
                var across = new Vector2(from.Y - to.Y, to.X - from.X);
                var line = new Vector3(across, -Vector2.Dot(across, from));
                room[count++] = Vector2.Dot(across, inside) + line.Z < 0 ? -line : line;
                from = to;
            }

            Vector2 Point(float share)
            {
                var angle = share * MathF.PI / 2;
                var kept = new Vector2(1 - MathF.Cos(angle), 1 - MathF.Sin(angle)) * Corner;
                return other.FromPlane(Vector2.Transform(middle + outward * (half - kept), Node.ToPlane())) ?? default;
            }
        }
        return room[..count];
    }

    internal const int MostLines = 4 * RoundSteps;
}
