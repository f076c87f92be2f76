/*
 * Draws a ring from four concentric circles of points: the middle two carry the colour, the
 * innermost and outermost are transparent, and the blending between them softens the edges. Fill
 * goes round spoke by spoke, and JoinSpokes ties each spoke to the one before.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A thin ring with a soft edge of one screen pixel, whatever the canvas's scale.
public sealed class MirelMeshRing : Graphic
{
    public const int Segments = 160;

    float width = 1.5f;
    bool foil;

    public static MirelMeshRing Create(NodeRect parent, float diameter, float width, Color colour, bool foil)
    {
        var rect = MirelWidgets.Rect("Ring", parent);
        rect.SizeDelta = new Vector2(diameter);
        return rect.Node.Add<MirelMeshRing>(ring =>
        {
            ring.TakesPointer = false;
            ring.Color = colour;
            ring.width = width;
            ring.foil = foil;
        });
    }

    protected override void Fill(MeshBuilder mesh)
    {
        var area = Rect.Area;
        float radius = Math.Min(area.Width, area.Height) / 2;
        if (radius <= 0)
            return;
        // A screen pixel in canvas units: 0.5 at a scale of 2. Without a canvas the scale counts
        // as 1.
        float pixel = 1 / Math.Max(Canvas?.ScaleFactor ?? 1, 0.05f);
        float inside = Math.Max(radius - Math.Max(width, pixel), 0);
        float soft = pixel / 2;
        // A radius of 30 and width of 1.5 at scale 1 give 28, 29, 29.5 and 30.5. The Max calls
        // keep the radii in order for very small rings.
        ReadOnlySpan<float> radii = [Math.Max(inside - soft, 0), inside + soft, Math.Max(inside + soft, radius - soft), radius + soft];

        // A ring thinner than a pixel is drawn one pixel wide, but fainter.
        float alpha = Math.Clamp(Math.Min(width / pixel, 1) * Color.A, 0, 1);
        // The last spoke repeats the first one's position, which closes the ring without wrapping
        // the indices.
        for (int i = 0; i <= Segments; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / Segments);
            var colour = Tint(sin);
            for (int ring = 0; ring < 4; ring++)
                mesh.Add(area.Center + radii[ring] * new Vector2(cos, sin), colour with { A = ring is 1 or 2 ? alpha : 0 });
            if (i > 0)
                JoinSpokes(mesh, i * 4);
        }
    }

    /// <summary>
    /// The sine is 1 at the top and -1 at the bottom, so the foil gradient runs from 0 at the top
    /// to 1 at the bottom.
    /// </summary>
    Color Tint(float sin) => foil
        ? Color * MirelTheme.Evaluate(MirelTheme.FoilStops, MirelTheme.FoilColors, 0.5f - 0.5f * sin)
        : Color;

    static void JoinSpokes(MeshBuilder mesh, int spoke)
    {
        // Four circles leave three bands. For spoke 4 the first band is 0, 1, 5 and 5, 4, 0.
        for (int here = spoke; here < spoke + 3; here++)
        {
            mesh.AddTriangle(here - 4, here - 3, here + 1);
            mesh.AddTriangle(here + 1, here, here - 4);
        }
    }
}
