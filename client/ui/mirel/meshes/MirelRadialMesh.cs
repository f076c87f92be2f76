/*
 * Draws concentric rings of points around the node's origin, as a full circle or a sector, with
 * alpha blending between rings. Create prepares the node, and SetRings replaces the shape and asks
 * for a new mesh. Fill adds all points ring by ring before it joins neighbouring rings, and the
 * indices in Join depend on that order.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Concentric rings, each with its own alpha, for glows, shadows and arcs. Its units don't depend on its rectangle.
public sealed class MirelRadialMesh : Graphic
{
    /// <summary>
    /// Twice the HalfSquare of MirelDiscImage. It only sizes the rectangle; the radii are used as
    /// they are.
    /// </summary>
    const float BadgeSquare = 2.25f;

    Texture? tex;
    /// <summary>
    /// Shared by all points, so the texture contributes the colour of a single spot, which whiteUv
    /// has to place on white.
    /// </summary>
    Vector2 uv = new(0.5f, 0.5f);
    float[] radii = [0, 1];
    float[] alphas = [1, 1];
    int segments = 128;
    float from;
    float to;
    float falloff;

    public override Texture? Texture => tex;

    bool IsSector => from < to;

    public static MirelRadialMesh Create(string name, NodeRect parent, Texture? texture, Vector2 whiteUv, Material? material)
    {
        var rect = MirelWidgets.Rect(name, parent);
        MirelWidgets.Centre(rect, Vector2.Zero, new Vector2(BadgeSquare));
        return rect.Node.Add<MirelRadialMesh>(mesh =>
        {
            mesh.TakesPointer = false;
            mesh.tex = texture;
            if (texture is not null)
                mesh.uv = whiteUv;
            if (material is not null)
                mesh.Material = material;
        });
    }

    /// A sector if sectorFrom is below sectorTo (radians); its alpha grows from 0 with the given power.
    public void SetRings(float[] r, float[] a, int segs, float sectorFrom, float sectorTo, float falloffPow)
    {
        // The arrays are kept, not copied, so later changes by the caller appear at the next Fill.
        // Each radius needs an alpha at the same index, and fewer than two radii draw nothing.
        radii = r;
        alphas = a;
        segments = Math.Max(segs, 3);
        from = sectorFrom;
        to = sectorTo;
        falloff = falloffPow;
        MeshChanged();
    }

    protected override void Fill(MeshBuilder mesh)
    {
        // A sector needs one more spoke for its far edge, while a full circle returns to its
        // first: 4 segments take 5 spokes or 4.
        int spokes = IsSector ? segments + 1 : segments;
        for (int ring = 0; ring < radii.Length; ring++)
            for (int i = 0; i < spokes; i++)
                AddPoint(mesh, ring, (float)i / segments);
        for (int ring = 1; ring < radii.Length; ring++)
            for (int i = 0; i < segments; i++)
                Join(mesh, (ring - 1) * spokes, ring * spokes, i, IsSector ? i + 1 : (i + 1) % segments);
    }

    static void Join(MeshBuilder mesh, int innerRing, int outerRing, int last, int next)
    {
        mesh.AddTriangle(innerRing + last, outerRing + last, outerRing + next);
        mesh.AddTriangle(innerRing + last, outerRing + next, innerRing + next);
    }

    void AddPoint(MeshBuilder mesh, int ring, float share)
    {
        float angle = IsSector ? from + share * (to - from) : share * 2 * MathF.PI;
        // With a falloff of 2, the middle of a sector has a weight of 0.25. Full circles and a
        // falloff of 0 stay even all round.
        float weight = IsSector && falloff > 0 ? MathF.Pow(share, falloff) : 1;
        Color32 colour = Color;
        var (sin, cos) = MathF.SinCos(angle);
        // Clamped before scaling, so that an alpha above 1 can't overflow the byte.
        colour = colour with { A = (byte)MathF.Round(Math.Clamp(alphas[ring] * weight, 0, 1) * colour.A) };
        mesh.Add(radii[ring] * new Vector2(cos, sin), colour, new Vector2(uv.X, 1 - uv.Y));
    }
}
