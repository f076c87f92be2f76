using System.Numerics;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A disc or ring cut from a texture that fills the rectangle.
public sealed class MirelDiscImage : Graphic
{
    public const int Segments = 128;

    /// Half the badge's square, in badge units.
    const double HalfSquare = 1.125;

    /// cos(π / Segments). With it the polygon's sides reach the radius, not only its corners.
    const float SideReach = 0.9996988f;

    Texture? tex;
    float inner;
    float outer = 1;

    public override Texture? Texture => tex;

    /// Radii as fractions of half the rectangle's size.
    public float Inner => inner;
    public float Outer => outer;

    /// disc: inner and outer radius in badge units.
    public static MirelDiscImage Add(Node node, Texture texture, double[] disc) => node.Add<MirelDiscImage>(image =>
    {
        image.TakesPointer = false;
        image.tex = texture;
        image.inner = (float)(disc[0] / HalfSquare);
        image.outer = (float)(disc[1] / HalfSquare);
    });

    protected override void Fill(MeshBuilder mesh)
    {
        var area = Rect.Area;
        float rim = Math.Min(outer / SideReach, 1);
        if (inner <= 0)
            mesh.Add(area.Center, Color, new Vector2(0.5f, 0.5f));
        for (int i = 0; i < Segments; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2 * MathF.PI / Segments);
            AddPoint(mesh, area, rim * new Vector2(cos, sin));
            if (inner > 0)
                AddPoint(mesh, area, inner * new Vector2(cos, sin));
        }
        for (int i = 1; i <= Segments; i++)
            Join(mesh, i - 1, i % Segments);
    }

    void Join(MeshBuilder mesh, int last, int next)
    {
        if (inner <= 0)
        {
            mesh.AddTriangle(0, last + 1, next + 1);
            return;
        }
        mesh.AddTriangle(2 * last, 2 * next, 2 * next + 1);
        mesh.AddTriangle(2 * last, 2 * next + 1, 2 * last + 1);
    }

    void AddPoint(MeshBuilder mesh, Area area, Vector2 at) =>
        mesh.Add(area.Center + at * area.Size / 2, Color, new Vector2(0.5f + 0.5f * at.X, 0.5f - 0.5f * at.Y));
}
