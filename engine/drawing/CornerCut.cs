/*
 * Turns the rounded or slanted corners of a clip area into lines and cuts meshes along them. Fit
 * has to run first; it rebuilds the lines only if the area's place, the view or the corner style
 * has changed. Cut then takes each quad through all lines in turn: what lies inside stays, a strip
 * one pixel wide along the line is split off and faded, and the rest is dropped. Pieces are
 * CutShapes from a pool that is reused for each quad.
 */
using System.Numerics;

namespace Salon.Engine;

/// Cuts off the corners of a clip area: cuts quads along lines, in device pixels, and fades their edges over one pixel.
sealed class CornerCut
{
    const int RoundSteps = 6;
    const float Half = 0.5f;

    readonly List<Vector3> lines = [];
    (int, int, float, bool) madeFor;

    /// Changes whenever the lines do.
    public int Version { get; private set; }

    public void Fit(ClipArea area, Canvas root)
    {
        var wanted = (area.Node.PlaceVersion, root.ViewVersion, area.Corner, area.RoundCorners);
        if (wanted == madeFor)
            return;
        madeFor = wanted;
        Version++;
        lines.Clear();
        var toPixels = area.Node.ToPlane() * root.ToPixels;
        var (middle, half) = (area.Inner.Center, area.Inner.Size / 2);
        var inside = Vector2.Transform(middle, toPixels);
        // Corners larger than half the area would overlap.
        var size = Math.Min(area.Corner, Math.Min(half.X, half.Y));
        var steps = area.RoundCorners ? RoundSteps : 1;
        for (var corner = 0; corner < 4; corner++)
        {
            var outward = new Vector2(corner % 2 * 2 - 1, corner / 2 * 2 - 1);
            for (var step = 0; step < steps; step++)
                lines.Add(LineThrough(Point((float)step / steps), Point((step + 1f) / steps), inside));

            // Runs from the vertical side (0) to the horizontal side (1). With half = (100, 50)
            // and size 20, it goes from (100, 30) to (80, 50) off the middle.
            Vector2 Point(float fraction)
            {
                var (sine, cosine) = MathF.SinCos(fraction * MathF.PI / 2);
                return Vector2.Transform(middle + outward * (half - new Vector2(1 - cosine, 1 - sine) * size), toPixels);
            }
        }
    }

    /// X·x + Y·y + Z is a point's distance from the line, positive on the side of `inside`.
    static Vector3 LineThrough(Vector2 a, Vector2 b, Vector2 inside)
    {
        // The unit length makes the line's result a distance in pixels, which the fade relies on.
        var across = Vector2.Normalize(new(a.Y - b.Y, b.X - a.X));
        var line = new Vector3(across, -Vector2.Dot(across, a));
        return Vector2.Dot(across, inside) + line.Z < 0 ? -line : line;
    }

    /// Returns the number of quads that remain.
    public int Cut(ReadOnlySpan<ScreenVertex> quads, ref ScreenVertex[] cut)
    {
        var count = 0;
        for (var at = 0; at + 4 <= quads.Length; at += 4)
        {
            CutShape.ReuseAll();
            Cut(CutShape.Of(quads.Slice(at, 4)), 0, ref cut, ref count);
        }
        return count;
    }

    void Cut(CutShape shape, int from, ref ScreenVertex[] cut, ref int count)
    {
        for (var i = from; i < lines.Count && !shape.IsEmpty; i++)
        {
            var line = lines[i];
            var (least, most) = shape.Reach(line);
            if (least >= Half)
                continue;
            if (most > -Half)
            {
                // The strip from half a pixel outside the line to half a pixel inside. It goes on
                // with the next line only, or this one would fade it twice.
                var edge = shape.Beyond(-line, -Half).Beyond(line, -Half);
                edge.Fade(line, Half);
                Cut(edge, i + 1, ref cut, ref count);
            }
            shape = shape.Beyond(line, Half);
        }
        shape.AddTo(ref cut, ref count);
    }
}
