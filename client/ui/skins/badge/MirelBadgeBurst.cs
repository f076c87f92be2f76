/*
 * Draws the ripples and sparks into one mesh, rebuilt as time moves on. SetTime stores the time
 * and asks for a new mesh, and the engine then calls Fill, which works out each shape from that
 * time alone. Ripples use a single white point of the atlas and sparks its star cell, so both fit
 * in one mesh with one texture.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Two ripples and a spray of stars when the badge's ball comes to rest, as one mesh.
public sealed class MirelBadgeBurst : Graphic
{
    const int RingSegments = 128;

    readonly Spark[] sparks = BadgeMotion.Sparks();
    readonly Vector2 white = MirelBadgeArt.FxWhite;
    /// Left, bottom, right, top.
    readonly Vector4 star = MirelBadgeArt.FxUV(BadgeGeo.Star);
    Texture? tex;
    /// <summary>
    /// Before zero, so nothing is drawn until SetTime gives a live time.
    /// </summary>
    double k = -1;

    public override Texture? Texture => tex;

    public static MirelBadgeBurst Create(NodeRect parent, Texture? fx, Material mat) =>
        BadgeParts.Square("Sparks", parent).Node.Add<MirelBadgeBurst>(
            burst => (burst.TakesPointer, burst.tex, burst.Color, burst.Material) = (false, fx, MirelTheme.Gold300, mat));

    public static bool Live(double t) => t is >= 0 and < 1.8;

    /// Seconds since the ball came to rest.
    public void SetTime(double t)
    {
        // The old time counts too: going from 1.79 to 1.85 needs one more rebuild, which empties
        // the mesh. After that, later times cost nothing.
        if (t != k && (Live(k) || Live(t)))
            MeshChanged();
        k = t;
    }

    protected override void Fill(MeshBuilder mesh)
    {
        if (!Live(k))
            return;
        for (var i = 0; i < 2; i++)
            if (BadgeMotion.Ripple(k, i, out var radius, out var alpha))
                AddRing(mesh, (float)radius, Tint(alpha));
        foreach (var spark in sparks)
            if (BadgeMotion.SparkAt(spark, k, out var x, out var y, out var size, out var alpha, out var spin))
                AddStar(mesh, BadgeParts.Point(x, y), (float)size / 2, (float)spin, Tint(alpha));
    }

    Color32 Tint(double alpha) => Color.WithAlpha(Color.A * (float)Math.Clamp(alpha, 0, 1));

    void AddRing(MeshBuilder mesh, float radius, Color32 colour)
    {
        // The mesh may already hold another ring, so indices count from here.
        var first = mesh.VertexCount;
        for (var j = 0; j < RingSegments; j++)
        {
            // Each step adds an outer vertex and then an inner one at 0.965 of the radius, so even
            // offsets are outside and odd ones inside.
            var (sin, cos) = MathF.SinCos(j * MathF.Tau / RingSegments);
            Add(mesh, radius * new Vector2(cos, sin), colour, white.X, white.Y);
            Add(mesh, 0.965f * radius * new Vector2(cos, sin), colour, white.X, white.Y);
        }
        for (var j = 0; j < RingSegments; j++)
        {
            // The remainder closes the ring: for j = 127, here is first + 254 and next is first +
            // 0.
            var (here, next) = (first + 2 * j, first + 2 * ((j + 1) % RingSegments));
            mesh.AddTriangle(here, next, next + 1);
            mesh.AddTriangle(here, next + 1, here + 1);
        }
    }

    void AddStar(MeshBuilder mesh, Vector2 centre, float half, float spin, Color32 colour)
    {
        var (sin, cos) = MathF.SinCos(spin);
        // Half the star's width and height as turned vectors; adding or subtracting them gives the
        // four corners, so spin is in radians.
        var (right, up) = (half * new Vector2(cos, sin), half * new Vector2(-sin, cos));
        // The corners go left bottom, left top, right top, right bottom, and each takes the
        // matching corner of the atlas cell.
        var first = Add(mesh, centre - right - up, colour, star.X, star.Y);
        Add(mesh, centre - right + up, colour, star.X, star.W);
        Add(mesh, centre + right + up, colour, star.Z, star.W);
        Add(mesh, centre + right - up, colour, star.Z, star.Y);
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first + 2, first + 3, first);
    }

    /// The atlas counts from the bottom, a mesh from the top.
    static int Add(MeshBuilder mesh, Vector2 place, Color32 colour, float u, float v) => mesh.Add(place, colour, new(u, 1 - v));
}
