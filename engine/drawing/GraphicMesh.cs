/*
 * Carries a graphic's mesh through three stages: corners in its own coordinates, placed in device
 * pixels with the final colours, and trimmed, cut to the clip area. Update, called before the mesh
 * is shown, repeats only the stages that a change affects: a move or new content runs Fill, Place,
 * Paint and Trim, a new tint or opacity only Paint and Trim, and a new clip only Trim. Shown and
 * QuadCount then give the result, and IsSeen tells whether it can be visible.
 */
using System.Numerics;
using Salon.Engine.Text;

namespace Salon.Engine;

/// A graphic's cached mesh: as quads in its own coordinates, and in the graphics card's format.
sealed class GraphicMesh
{
    /// Of larger meshes, only the visible part is drawn: a long history has more letters than fit into a frame.
    const int LargeMesh = 1000;

    /// <summary>
    /// Shared by all meshes, so its content has to be turned into corners before another graphic
    /// builds.
    /// </summary>
    static readonly MeshBuilder builder = new();

    Vertex[] corners = [];
    ScreenVertex[] placed = [], trimmed = [];
    /// <summary>
    /// A placeVersion of −1 means never placed. Buffers may be longer than needed; only the first
    /// four vertices per quad count.
    /// </summary>
    int quadCount, trimmedCount, meshVersion, placeVersion = -1, viewVersion;
    bool isTrimmed;
    (CornerCut? Corners, int Version, Clip Clip) trimmedBy;
    Matrix3x2 toPixels;
    bool moving, drifting, rising, isFeathered;
    Vector2 filledSize, featheredScale, least, most;
    float filledFactor, alpha;
    Color tint;

    public ScreenVertex[] Shown => isTrimmed ? trimmed : placed;
    public int QuadCount => isTrimmed ? trimmedCount : quadCount;

    public bool IsSeen(in Clip clip) =>
        QuadCount > 0 && alpha > 0 && tint.A > 0
            && most.X > clip.Left && least.X < clip.Right && most.Y > clip.Top && least.Y < clip.Bottom;

    /// Costs next to nothing if nothing has changed since the last frame.
    public void Update(Graphic graphic, Surroundings around)
    {
        var place = graphic.Node.PlaceVersion;
        var view = around.Root.ViewVersion;
        // A moving mesh is updated once more after its last move. Only then does the matrix stay
        // the same, which ends the movement and lets the edges snap to pixels again.
        if (moving || place != placeVersion || view != viewVersion || meshVersion != graphic.MeshVersion || !graphic.IsMeshValid)
        {
            var isNew = placeVersion < 0;
            (placeVersion, viewVersion) = (place, view);
            (alpha, tint) = (around.Alpha, graphic.DrawnTint);
            var now = Upright(graphic.Node.ToPlane() * around.Root.ToPixels);
            // The first placement has no earlier one to compare with and is no movement.
            moving = !isNew && now != toPixels;
            rising = moving && !IsWhole(now.M32 - toPixels.M32);
            // Shifts by whole pixels keep the mesh on the pixel grid: from 10 to 13 it may still
            // snap, from 10 to 10.4 it drifts.
            drifting = rising || moving && !IsWhole(now.M31 - toPixels.M31);
            // Replaced only after the comparisons above, but before Fill and Place, which use it.
            toPixels = now;
            Fill(graphic, around.Root.DrawnFactor);
            Place(graphic.PixelFit);
            Paint();
            Trim(graphic, around);
        }
        else if (alpha != around.Alpha || tint != graphic.DrawnTint)
        {
            (alpha, tint) = (around.Alpha, graphic.DrawnTint);
            Paint();
            // The trimmed vertices are copies with their own colours, so they have to be made
            // again after painting.
            Trim(graphic, around);
        }
        else if ((isTrimmed || around.Corners is not null) && trimmedBy != (around.Corners, around.Corners?.Version ?? 0, around.Clip))
            Trim(graphic, around);
    }

    void Trim(Graphic graphic, Surroundings around)
    {
        var quads = placed.AsSpan(0, quadCount * 4);
        trimmedBy = (around.Corners, around.Corners?.Version ?? 0, around.Clip);
        // Small meshes without cut corners are shown whole, straight from placed.
        isTrimmed = around.Corners is not null || quadCount > LargeMesh;
        if (isTrimmed)
            trimmedCount = around.Corners?.Cut(quads, ref trimmed) ?? Quads.InSight(quads, around.Clip, ref trimmed);
    }

    /// Removes the rounding errors of a finished rotation, which would keep the mesh off whole pixels.
    static Matrix3x2 Upright(Matrix3x2 place)
    {
        // IsUpright asks for exact zeros.
        if (MathF.Abs(place.M12) < 1e-5f && MathF.Abs(place.M21) < 1e-5f)
            place.M12 = place.M21 = 0;
        return place;
    }

    static bool IsWhole(float way) => MathF.Abs(way - MathF.Round(way)) < 0.01f;

    void Fill(Graphic graphic, float factor)
    {
        var size = graphic.Node.Rect?.Size ?? Vector2.Zero;
        // Only slanted edges need feathering; upright ones are fitted to whole pixels in Place.
        var turned = graphic.PixelFit == PixelFit.Edges && !IsUpright && graphic is not SolidView;
        var refitted = graphic is Label label && label.PaintFor(new Vector2(toPixels.M21, toPixels.M22).Length(), factor, moving);
        // The corners can stay if content, size, factor and feathering are as before. Place then
        // only transforms them again.
        if (!refitted && meshVersion == graphic.MeshVersion && size == filledSize && factor == filledFactor
            && turned == isFeathered && graphic.IsMeshValid && (!turned || IsFeatherValid))
            return;
        (meshVersion, filledSize, filledFactor, isFeathered) = (graphic.MeshVersion, size, factor, turned);
        featheredScale = Scale;
        graphic.Build(builder);
        quadCount = Quads.From(builder, ref corners);
        // Only a single quad is feathered. It becomes five: a smaller one and four fading edges.
        if (turned && quadCount == 1)
            FeatherEdges();
        // The old content may go, because Update places and paints all vertices after Fill.
        if (placed.Length < quadCount * 4)
            placed = new ScreenVertex[corners.Length];
    }

    void FeatherEdges()
    {
        quadCount = Feather.Quads;
        if (corners.Length < quadCount * 4)
            Array.Resize(ref corners, quadCount * 4);
        // The size of a pixel in the graphic's units: at 2 pixels per unit it is 0.5.
        Feather.Edge(corners, Vector2.One / featheredScale);
    }

    /// Pixels per unit, horizontally and vertically.
    Vector2 Scale => Vector2.Max(new(1e-3f),
        new(new Vector2(toPixels.M11, toPixels.M12).Length(), new Vector2(toPixels.M21, toPixels.M22).Length()));

    /// At another scale, the faded edges are no longer a pixel wide.
    bool IsFeatherValid => quadCount != Feather.Quads || Scale / featheredScale is { X: > 0.8f and < 1.25f, Y: > 0.8f and < 1.25f };

    /// <summary>
    /// Neither rotated nor mirrored. M22 is negative because y points up in the graphic and down on
    /// the screen.
    /// </summary>
    bool IsUpright => toPixels is { M12: 0, M21: 0, M11: > 0, M22: < 0 };

    void Place(PixelFit fit)
    {
        var vertices = corners.AsSpan(0, quadCount * 4);
        for (var i = 0; i < vertices.Length; i++)
        {
            ref var to = ref placed[i];
            var place = Vector2.Transform(vertices[i].Place, toPixels);
            (to.X, to.Y) = (place.X, place.Y);
            (to.U, to.V) = (vertices[i].Uv.X, vertices[i].Uv.Y);
            (to.U2, to.V2) = (vertices[i].Uv2.X, vertices[i].Uv2.Y);
        }
        // Snapping during a slow movement would make the edges hop from pixel to pixel.
        if (IsUpright && fit == PixelFit.Edges && !drifting)
            PixelFits.Edges(placed.AsSpan(0, vertices.Length));
        else if (IsUpright && fit is PixelFit.Letters or PixelFit.LargeLetters)
            PixelFits.Letters(placed.AsSpan(0, vertices.Length), fit == PixelFit.Letters ? GlyphAtlas.Steps : 1, level: !rising);
        // Comes after the fitting, which moves vertices.
        Measure();
    }

    void Measure()
    {
        // Without quads, least stays above most; IsSeen checks the number of quads first.
        least = new(float.MaxValue);
        most = new(float.MinValue);
        foreach (ref readonly var vertex in placed.AsSpan(0, quadCount * 4))
        {
            var place = new Vector2(vertex.X, vertex.Y);
            least = Vector2.Min(least, place);
            most = Vector2.Max(most, place);
        }
    }

    void Paint()
    {
        var over = (Vector4)tint * new Vector4(1, 1, 1, alpha);
        var plain = over == Vector4.One;
        for (var i = 0; i < quadCount * 4; i++)
        {
            // Starts from the graphic's own colour each time, so repeated painting doesn't
            // multiply the tint again.
            var own = corners[i].Color;
            Color32 color = plain ? own : (Color)((Vector4)(Color)own * over);
            // Red is in the lowest byte and alpha in the highest, where CutShape.Fade expects it:
            // opaque red is 0xFF0000FF.
            placed[i].Color = color.R | (uint)color.G << 8 | (uint)color.B << 16 | (uint)color.A << 24;
        }
    }
}
