/*
 * Holds the corners of one piece in order around its outline. CornerCut makes a shape from a quad
 * with Of, measures it with Reach, splits it with Beyond, softens strips with Fade and writes the
 * result as quads with AddTo. Beyond leaves its source unchanged and returns another pooled shape.
 * The pool is static and unsynchronized, so only one thread may cut at a time.
 */
using System.Numerics;

namespace Salon.Engine;

/// A convex shape while CornerCut cuts it. Shapes are pooled, so that cutting makes no garbage.
sealed class CutShape
{
    static readonly List<CutShape> store = [];
    static int lent;

    /// <summary>
    /// Each cut adds at most one point to a convex shape. CornerCut has up to 24 lines with at most
    /// two cuts each, so a quad reaches 4 + 48 = 52 points.
    /// </summary>
    readonly ScreenVertex[] points = new ScreenVertex[64];
    int count;

    public bool IsEmpty => count < 3;

    /// <summary>
    /// Shapes handed out before this call must no longer be used: the next ones overwrite them.
    /// </summary>
    public static void ReuseAll() => lent = 0;

    public static CutShape Of(ReadOnlySpan<ScreenVertex> corners)
    {
        var shape = Lend();
        foreach (ref readonly var corner in corners)
            shape.points[shape.count++] = corner;
        return shape;
    }

    static CutShape Lend()
    {
        if (lent == store.Count)
            store.Add(new());
        var shape = store[lent++];
        // A reused shape still has the points of its last use.
        shape.count = 0;
        return shape;
    }

    static float Distance(Vector3 line, in ScreenVertex point) => line.X * point.X + line.Y * point.Y + line.Z;

    public (float Least, float Most) Reach(Vector3 line)
    {
        // The corners suffice, since no point of a convex shape is further from a line than its
        // outermost corner.
        var (least, most) = (float.MaxValue, float.MinValue);
        for (var i = 0; i < count; i++)
        {
            var distance = Distance(line, points[i]);
            (least, most) = (Math.Min(least, distance), Math.Max(most, distance));
        }
        return (least, most);
    }

    /// The part that is at least this far inside the line.
    public CutShape Beyond(Vector3 line, float least)
    {
        var part = Lend();
        for (var i = 0; i < count; i++)
        {
            ref readonly var from = ref points[i];
            ref readonly var to = ref points[(i + 1) % count];
            var (here, there) = (Distance(line, from) - least, Distance(line, to) - least);
            // Corners on the line count as inside, so a side that only touches it from within adds
            // no extra point.
            if (here >= 0)
                part.points[part.count++] = from;
            // This side crosses the line. Distances of 3 and −1 put the new point 3/4 of the way
            // along.
            if (here >= 0 != there >= 0)
                part.points[part.count++] = IsFirst(from, to)
                    ? Between(from, to, here / (here - there))
                    : Between(to, from, there / (there - here));
        }
        return part;
    }

    /// Neighbours traverse a common side in opposite directions. Both must cut it at exactly the same point, or a gap shows.
    static bool IsFirst(in ScreenVertex one, in ScreenVertex other) => one.X < other.X || one.X == other.X && one.Y < other.Y;

    static ScreenVertex Between(in ScreenVertex from, in ScreenVertex to, float fraction) => new()
    {
        X = from.X + (to.X - from.X) * fraction,
        Y = from.Y + (to.Y - from.Y) * fraction,
        U = from.U + (to.U - from.U) * fraction,
        V = from.V + (to.V - from.V) * fraction,
        U2 = from.U2 + (to.U2 - from.U2) * fraction,
        V2 = from.V2 + (to.V2 - from.V2) * fraction,
        Color = Mixed(from.Color, to.Color, fraction),
    };

    static uint Mixed(uint from, uint to, float fraction)
    {
        // Blends the four bytes separately, so that no channel carries over into the next.
        var mixed = 0u;
        for (var shift = 0; from != to && shift < 32; shift += 8)
            mixed |= (uint)MathF.Round((from >> shift & 255) + ((float)(to >> shift & 255) - (from >> shift & 255)) * fraction) << shift;
        return from == to ? from : mixed;
    }

    /// Fades from full opacity inside the line to nothing outside.
    public void Fade(Vector3 line, float half)
    {
        for (var i = 0; i < count; i++)
        {
            ref var point = ref points[i];
            // With half = 0.5, a point on the line keeps half its opacity, and one half a pixel
            // inside keeps all of it.
            var alpha = (point.Color >> 24) * Math.Clamp((Distance(line, point) + half) / (2 * half), 0, 1);
            point.Color = point.Color & 0xFFFFFF | (uint)MathF.Round(alpha) << 24;
        }
    }

    public void AddTo(ref ScreenVertex[] quads, ref int quadCount)
    {
        // A fan around the first point, two triangles per quad: five points give (0, 1, 2, 3) and
        // (0, 3, 4, 4). Fewer than three points give nothing.
        for (var i = 1; i + 1 < count; i += 2, quadCount++)
        {
            // Resizing replaces the caller's array, hence the ref.
            if (quads.Length < (quadCount + 1) * 4)
                Array.Resize(ref quads, Math.Max(16, quads.Length * 2));
            var at = quadCount * 4;
            (quads[at], quads[at + 1], quads[at + 2], quads[at + 3]) =
                (points[0], points[i], points[i + 1], points[Math.Min(i + 2, count - 1)]);
        }
    }
}
