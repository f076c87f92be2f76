using System.Numerics;

namespace Salon.Engine;

/// Gives a rotated quad edges that fade over a pixel, since the card draws slanted edges without smoothing.
static class Feather
{
    public const int Quads = 5;

    /// Replaces the first quad by a smaller one with four thin ones around it. pixel: a pixel's size in the corners' coordinates.
    public static void Edge(Vertex[] corners, Vector2 pixel)
    {
        ReadOnlySpan<Vertex> edge = [corners[0], corners[1], corners[2], corners[3]];
        Span<Vertex> inner = stackalloc Vertex[4], outer = stackalloc Vertex[4];
        var width = Vector2.Distance(edge[0].Place, edge[3].Place);
        var height = Vector2.Distance(edge[0].Place, edge[1].Place);
        var fraction = new Vector2(
            Math.Min(0.5f, pixel.X / 2 / Math.Max(width, 1e-6f)),
            Math.Min(0.5f, pixel.Y / 2 / Math.Max(height, 1e-6f)));
        for (var i = 0; i < 4; i++)
        {
            // Adjacent corners along the width and along the height.
            var (beside, above) = (edge[3 - i], edge[i ^ 1]);
            inner[i] = edge[i] with
            {
                Place = edge[i].Place + (beside.Place - edge[i].Place) * fraction.X + (above.Place - edge[i].Place) * fraction.Y,
                Uv = edge[i].Uv + (beside.Uv - edge[i].Uv) * fraction.X + (above.Uv - edge[i].Uv) * fraction.Y,
            };
            outer[i] = edge[i] with
            {
                Place = 2 * edge[i].Place - inner[i].Place,
                Color = edge[i].Color with { A = 0 },
            };
        }
        inner.CopyTo(corners);
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            var at = 4 + i * 4;
            (corners[at], corners[at + 1], corners[at + 2], corners[at + 3]) = (inner[i], outer[i], outer[next], inner[next]);
        }
    }
}
