/*
 * Draws the upper and the lower rail from back to front: shadow, lacquer, light, then bead and
 * inner line. An edge is a function that adds its points to a path builder; Filled closes it into
 * a body and Open leaves it as a line, so the body and its bead share one shape.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The two rails of black lacquer that hold the felt between them.
public static class Rails
{
    /// <summary>
    /// Edges run this far past the table's sides, so that line ends and the closing sides of the
    /// bodies stay out of the picture.
    /// </summary>
    const float Beyond = 20, LineInset = 6;

    /// <summary>
    /// The plan's edge with its two end points moved outwards by Beyond; the points between them
    /// are kept.
    /// </summary>
    static readonly SKPoint[] upperEdge =
        [new(-Beyond, TablePlan.UpperRail), .. TablePlan.UpperEdge[1..^1], new(TablePlan.Width + Beyond, TablePlan.UpperRail)];

    internal static readonly Gradient Body = new(
        (0, Palette.Hex(0x222127)), (0.2f, Palette.Hex(0x141417)), (0.6f, Palette.Hex(0x0B0B0D)), (1, Palette.Hex(0x070708)));

    internal static readonly Gradient LampSpot = new(
        (0, Palette.LampLight.Faded(0.13f)), (0.5f, Palette.LampLight.Faded(0.04f)), (1, Palette.LampLight.Faded(0)));

    /// The gold bead is brightest below the lamp.
    public static readonly Gradient Bead = new(
        (0, Palette.Gold700), (0.2f, Palette.Gold300), (0.36f, Palette.Gold50), (0.5f, Palette.Gold300),
        (0.7f, Palette.Gold500), (0.88f, Palette.Gold700), (1, Palette.Gold900));

    public static void Draw(SKCanvas canvas)
    {
        using var upper = Filled(path => Line(path, upperEdge), -Beyond);
        // The shadow is shifted right and down, and is drawn before the body, which covers all but
        // its rim.
        using (canvas.At(5, 10))
            canvas.Fill(upper, ((Ink)Palette.Black(0.62f)).Blurred(9));
        DrawBody(canvas, upper, 0, TablePlan.UpperRail);
        DrawBead(canvas, path => Line(path, upperEdge), path => Line(path, Outline.Beside(upperEdge, LineInset, closed: false)));

        using var lower = Filled(path => Swell(path, 0), TablePlan.Height + Beyond);
        canvas.Fill(lower, ((Ink)Palette.Black(0.5f)).Blurred(5));
        DrawBody(canvas, lower, TablePlan.LowerRail, TablePlan.Height);
        DrawBead(canvas, path => Swell(path, 0), path => Swell(path, LineInset));
    }

    static void DrawBody(SKCanvas canvas, SKPath shape, float top, float bottom)
    {
        canvas.Fill(shape, Ink.Down(top, bottom, Body));
        canvas.Fill(shape, Ink.Round(420, top - 30, 520, LampSpot));
    }

    static void DrawBead(SKCanvas canvas, Action<SKPathBuilder> edge, Action<SKPathBuilder> inner)
    {
        using var bead = Open(edge);
        // The dark stroke is wider than the gold one over it, which leaves a dark border of 1.2
        // units on both sides.
        canvas.Stroke(bead, Palette.Black(0.8f), 5);
        canvas.Stroke(bead, Ink.Across(0, TablePlan.Width, Bead), 2.6f);
        using var line = Open(inner);
        canvas.Stroke(line, Palette.Gold500.Faded(0.45f), 0.9f);
    }

    static void Line(SKPathBuilder path, SKPoint[] points)
    {
        path.MoveTo(points[0]);
        foreach (var point in points.AsSpan(1))
            path.LineTo(point);
    }

    /// The lower edge, which curves around the main button.
    static void Swell(SKPathBuilder path, float inset)
    {
        // The arc is where a circle around the main button rises above the rail's edge. Without
        // inset, y is 616 and the radius 66, so rise is 44 and reach about 49.2: the arc goes from
        // about -138 to -42 degrees, over the top at y 594. A larger inset lowers the line and
        // shrinks the circle, which keeps the inner line parallel. The radius must exceed rise, or
        // the root is not a number.
        float y = TablePlan.LowerRail + inset, radius = TablePlan.MainButtonSwell - inset;
        var rise = TablePlan.MainButtonY - y;
        var reach = MathF.Sqrt(radius * radius - rise * rise);
        var start = MathF.Atan2(-rise, -reach) * 180 / MathF.PI;
        var end = MathF.Atan2(-rise, reach) * 180 / MathF.PI;
        path.MoveTo(-Beyond, y);
        path.LineTo(TablePlan.MainButtonX - reach, y);
        // False continues the contour from the line before instead of starting a new one, which
        // Filled needs for a single closed body.
        path.ArcTo(Shapes.Around(TablePlan.MainButtonX, TablePlan.MainButtonY, radius), start, end - start, false);
        path.LineTo(TablePlan.Width + Beyond, y);
    }

    static SKPath Open(Action<SKPathBuilder> edge)
    {
        using var path = new SKPathBuilder();
        edge(path);
        return path.Detach();
    }

    /// <summary>
    /// The edge must run from left to right and end beyond the right side; the two corners at
    /// height "outside" then lead back without crossing it.
    /// </summary>
    static SKPath Filled(Action<SKPathBuilder> edge, float outside)
    {
        using var path = new SKPathBuilder();
        edge(path);
        path.LineTo(TablePlan.Width + Beyond, outside);
        path.LineTo(-Beyond, outside);
        path.Close();
        return path.Detach();
    }
}
