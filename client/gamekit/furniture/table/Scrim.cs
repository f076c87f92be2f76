using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Darkens the felt while a window is open, but not the rails.
sealed class Scrim : Graphic
{
    const int ArcSteps = 20;
    const float Bead = 1.5f;

    static readonly Vector2[] upper = [.. TablePlan.UpperEdge];

    static readonly Vector2[] lower = [.. Swell()];

    static readonly float[] breaks = [.. upper.Concat(lower).Select(point => point.X).Distinct().Order()];

    protected override void Fill(MeshBuilder mesh)
    {
        // The edges fade out over one pixel.
        var fade = 1 / Math.Max(0.5f, Canvas?.ScaleFactor ?? 1);
        AddBand(mesh, (upper, Bead - fade, 0), (upper, Bead, 1));
        AddBand(mesh, (upper, Bead, 1), (lower, -Bead, 1));
        AddBand(mesh, (lower, -Bead, 1), (lower, fade - Bead, 0));
    }

    /// Fills the area between two edges, each moved down by some units and with an alpha of its own.
    void AddBand(MeshBuilder mesh, (Vector2[] Edge, float Down, float Alpha) from, (Vector2[] Edge, float Down, float Alpha) to)
    {
        for (var i = 0; i < breaks.Length; i++)
        {
            var x = breaks[i];
            var first = mesh.Add(InRect(x, At(from.Edge, x) + from.Down), Color.WithAlpha(Color.A * from.Alpha));
            mesh.Add(InRect(x, At(to.Edge, x) + to.Down), Color.WithAlpha(Color.A * to.Alpha));
            if (i == 0)
                continue;
            mesh.AddTriangle(first - 2, first, first + 1);
            mesh.AddTriangle(first + 1, first - 1, first - 2);
        }
    }

    Vector2 InRect(float x, float y) => new(Rect.Area.Left + x, Rect.Area.Top - y);

    static float At(Vector2[] edge, float x)
    {
        var i = 1;
        while (i < edge.Length - 1 && x > edge[i].X)
            i++;
        var (from, to) = (edge[i - 1], edge[i]);
        return from.Y + (to.Y - from.Y) * Math.Clamp((x - from.X) / (to.X - from.X), 0, 1);
    }

    /// Returns the lower rail's upper edge, with its arc around the main button.
    static IEnumerable<Vector2> Swell()
    {
        var rise = TablePlan.MainButtonY - TablePlan.LowerRail;
        var reach = MathF.Sqrt(TablePlan.MainButtonSwell * TablePlan.MainButtonSwell - rise * rise);
        yield return new(0, TablePlan.LowerRail);
        for (var i = 0; i <= ArcSteps; i++)
        {
            var x = reach * (2f * i / ArcSteps - 1);
            yield return new(
                TablePlan.MainButtonX + x,
                TablePlan.MainButtonY - MathF.Sqrt(TablePlan.MainButtonSwell * TablePlan.MainButtonSwell - x * x));
        }
        yield return new(TablePlan.Width, TablePlan.LowerRail);
    }
}
