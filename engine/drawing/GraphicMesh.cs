using System.Numerics;
using Salon.Engine.Text;

namespace Salon.Engine;

/// What the drawing keeps of a graphic: its mesh as quads in its own coordinates, and the same as the card takes it.
sealed class GraphicMesh
{
    static readonly MeshBuilder builder = new();

    Vertex[] filled = [], cut = [], corners = [];
    ScreenVertex[] placed = [];
    int filledCount, quadCount, meshVersion, placeVersion = -1, viewVersion, shapeVersion;
    Matrix3x2 toPixels;
    bool moving, drifting, rising, isFeathered;
    Vector2 filledSize, least, most;
    float filledFactor, alpha;
    Color tint;

    public ScreenVertex[] Placed => placed;
    public int QuadCount => quadCount;

    public bool IsSeen(in Clip clip) =>
        quadCount > 0 && alpha > 0 && tint.A > 0 && most.X > clip.Left && least.X < clip.Right && most.Y > clip.Top && least.Y < clip.Bottom;

    /// Does next to nothing where nothing changed since the last frame.
    public void Update(Graphic graphic, Surroundings around)
    {
        var place = graphic.Node.PlaceVersion;
        var view = around.Root.ViewVersion;
        var shape = around.Corners?.Node.PlaceVersion ?? 0;
        if (moving || shape != shapeVersion || place != placeVersion || view != viewVersion || meshVersion != graphic.MeshVersion || !graphic.MeshServes)
        {
            var isNew = placeVersion < 0;
            (placeVersion, viewVersion, shapeVersion) = (place, view, shape);
            (alpha, tint) = (around.Alpha, graphic.DrawnTint);
            var now = graphic.Node.ToPlane() * around.Root.ToPixels;
            moving = !isNew && now != toPixels;
            rising = moving && !IsWhole(now.M32 - toPixels.M32);
            drifting = rising || moving && !IsWhole(now.M31 - toPixels.M31);
            toPixels = now;
            Fill(graphic, around.Root.DrawnFactor);
            Shape(graphic is Label ? null : around.Corners, graphic.Node);
            Place(graphic.PixelFit);
            Paint();
        }
        else if (alpha != around.Alpha || tint != graphic.DrawnTint)
        {
            (alpha, tint) = (around.Alpha, graphic.DrawnTint);
            Paint();
        }
    }

    static bool IsWhole(float way) => MathF.Abs(way - MathF.Round(way)) < 0.01f;

    void Fill(Graphic graphic, float factor)
    {
        var size = graphic.Node.Rect?.Size ?? Vector2.Zero;
        var turned = graphic.PixelFit == PixelFit.Edges && !IsUpright;
        var refitted = graphic is Label label && label.PaintFor(new Vector2(toPixels.M21, toPixels.M22).Length(), factor, moving);
        if (!refitted && meshVersion == graphic.MeshVersion && size == filledSize && factor == filledFactor && turned == isFeathered && graphic.MeshServes)
            return;
        (meshVersion, filledSize, filledFactor, isFeathered) = (graphic.MeshVersion, size, factor, turned);
        graphic.Build(builder);
        filledCount = Quads.From(builder, ref filled);
        if (turned && filledCount == 1)
            FeatherEdges();
    }

    void Shape(ClipArea? area, Node node)
    {
        (corners, quadCount) = (filled, filledCount);
        if (area is not null)
        {
            Span<Vector3> lines = stackalloc Vector3[ClipArea.MostLines];
            quadCount = ShapeCut.Cut(filled.AsSpan(0, filledCount * 4), area.CornerLines(node, lines), ref cut);
            corners = cut;
        }
        if (placed.Length < quadCount * 4)
            placed = new ScreenVertex[corners.Length];
    }

    void FeatherEdges()
    {
        filledCount = Feather.Quads;
        if (filled.Length < filledCount * 4)
            Array.Resize(ref filled, filledCount * 4);
        var across = new Vector2(toPixels.M11, toPixels.M12).Length();
        var up = new Vector2(toPixels.M21, toPixels.M22).Length();
        Feather.Edge(filled, new(1 / Math.Max(across, 1e-3f), 1 / Math.Max(up, 1e-3f)));
    }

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
        if (IsUpright && fit == PixelFit.Edges && !drifting)
            PixelFits.Edges(placed.AsSpan(0, vertices.Length));
        else if (IsUpright && fit is PixelFit.Letters or PixelFit.LargeLetters)
            PixelFits.Letters(placed.AsSpan(0, vertices.Length), fit == PixelFit.Letters ? GlyphAtlas.Steps : 1, level: !rising);
        Measure();
    }

    void Measure()
    {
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
            var own = corners[i].Color;
            Color32 color = plain ? own : (Color)((Vector4)(Color)own * over);
            placed[i].Color = color.R | (uint)color.G << 8 | (uint)color.B << 16 | (uint)color.A << 24;
        }
    }
}
