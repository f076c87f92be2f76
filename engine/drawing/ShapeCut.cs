/*
 * Clips each quad against the lines in turn and splits what is left into quads. Cut loads four
 * corners into shape, Along trims them by one line into next and swaps the two, and the result is
 * fanned out from corner 0. Both buffers are static, so only one cut may run at a time.
 */
using System.Numerics;

namespace Salon.Engine;

/// Cuts quads along straight lines; what remains are quads again.
static class ShapeCut
{
    /// <summary>
    /// A line adds at most one corner to a convex shape, so a quad has room for 28 lines.
    /// </summary>
    const int MostCorners = 32;

    static Vertex[] shape = new Vertex[MostCorners], next = new Vertex[MostCorners];

    /// What lies on the side of a line where X·x + Y·y + Z is positive stays. Answers how many quads there are.
    public static int Cut(ReadOnlySpan<Vertex> corners, ReadOnlySpan<Vector3> lines, ref Vertex[] cut)
    {
        var count = 0;
        for (var quad = 0; quad + 4 <= corners.Length; quad += 4)
        {
            var size = 4;
            corners.Slice(quad, 4).CopyTo(shape);
            foreach (var line in lines)
                size = Along(line, size);
            // Five corners give 0 1 2 3 and 0 3 4 4, the last one repeated; fewer than three give
            // nothing.
            for (var i = 1; i + 1 < size; i += 2, count++)
            {
                if (cut.Length < (count + 1) * 4)
                    Array.Resize(ref cut, Math.Max(16, cut.Length * 2));
                var at = count * 4;
                (cut[at], cut[at + 1], cut[at + 2], cut[at + 3]) = (shape[0], shape[i], shape[i + 1], shape[Math.Min(i + 2, size - 1)]);
            }
        }
        return count;
    }

    static int Along(Vector3 line, int size)
    {
        var count = 0;
        for (var i = 0; i < size; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % size]);
            var (here, there) = (Side(line, from), Side(line, to));
            if (here >= 0)
                next[count++] = from;
            // The signs differ here, so the divisor isn't zero: 3 and -1 put the new corner at
            // 0.75 of the edge.
            if (here >= 0 != there >= 0)
                next[count++] = Between(from, to, here / (here - there));
        }
        (shape, next) = (next, shape);
        return count;
    }

    static float Side(Vector3 line, Vertex vertex) => line.X * vertex.Place.X + line.Y * vertex.Place.Y + line.Z;

    static Vertex Between(Vertex from, Vertex to, float share) => new(
        Vector2.Lerp(from.Place, to.Place, share), Color.Lerp(from.Color, to.Color, share),
        Vector2.Lerp(from.Uv, to.Uv, share), Vector2.Lerp(from.Uv2, to.Uv2, share));
}
