namespace Salon.Engine;

/// Turns triangles into quads, drawn as 0 1 2 and 0 2 3: two successive triangles with a common edge share a quad.
static class Quads
{
    public static int From(MeshBuilder mesh, ref Vertex[] corners)
    {
        var vertices = mesh.VertexSpan;
        var indices = mesh.IndexSpan;
        var room = CountOf(indices) * 4;
        if (corners.Length < room)
            corners = new Vertex[Math.Max(room, corners.Length * 3 / 2)];
        var count = 0;
        for (var i = 0; i + 3 <= indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            var fourth = Fourth(indices, i);
            if (fourth >= 0)
                i += 3;
            var at = count++ * 4;
            corners[at] = vertices[a];
            corners[at + 1] = vertices[b];
            corners[at + 2] = vertices[c];
            corners[at + 3] = vertices[fourth < 0 ? c : fourth];
        }
        return count;
    }

    static int CountOf(ReadOnlySpan<int> indices)
    {
        var count = 0;
        for (var i = 0; i + 3 <= indices.Length; i += 3, count++)
            if (Fourth(indices, i) >= 0)
                i += 3;
        return count;
    }

    /// The corner that the next triangle adds, if it shares an edge with this one; otherwise -1.
    static int Fourth(ReadOnlySpan<int> indices, int at)
    {
        if (at + 6 > indices.Length)
            return -1;
        var (a, c) = (indices[at], indices[at + 2]);
        var (d, e, f) = (indices[at + 3], indices[at + 4], indices[at + 5]);
        if (d == c && f == a)
            return e;
        return d == a && e == c ? f : -1;
    }

    /// Copies the quads that are visible within the clip and the screen.
    public static int InSight(ReadOnlySpan<ScreenVertex> quads, in Clip clip, ref ScreenVertex[] seen)
    {
        var sight = clip.Within(new(0, 0, Screen.Width, Screen.Height, 0, 0));
        if (seen.Length < quads.Length)
            seen = new ScreenVertex[quads.Length];
        var count = 0;
        for (var at = 0; at + 4 <= quads.Length; at += 4)
        {
            var quad = quads.Slice(at, 4);
            if (Math.Max(Math.Max(quad[0].Y, quad[1].Y), Math.Max(quad[2].Y, quad[3].Y)) > sight.Top
                && Math.Min(Math.Min(quad[0].Y, quad[1].Y), Math.Min(quad[2].Y, quad[3].Y)) < sight.Bottom)
                quad.CopyTo(seen.AsSpan(count++ * 4));
        }
        return count;
    }
}
