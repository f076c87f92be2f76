/*
 * Checks the geometry of the graphics that build their own meshes: discs, radial glows, thin
 * rings, horizontal fades and drifting dust. A test creates the graphic in a scene, has
 * KitScene.MeshOf build its mesh directly, and compares vertex counts, index order, positions and
 * alphas. The expected indices fix the order in which vertices are emitted, so a reordering fails
 * here even if the picture looks the same.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class MeshTests
{
    static NodeRect Square(KitScene scene, float side) =>
        MirelWidgets.Centre(MirelWidgets.Rect("Square", scene.Root), Vector2.Zero, new(side, side));

    [Fact]
    public void Discs_and_rings_are_cut_from_the_whole_texture()
    {
        using var scene = new KitScene();
        var disc = MirelDiscImage.Add(Square(scene, 225).Node, Texture.White, BadgeGeo.RotorDisc);
        Assert.Equal((0, 0.875f / 1.125f), (disc.Inner, disc.Outer));
        var mesh = KitScene.MeshOf(disc);
        // A full disc is a fan: one centre vertex and 128 on the rim, with the last triangle
        // leading back to vertex 1.
        Assert.Equal((129, 128), (mesh.VertexCount, mesh.TriangleCount));
        // The radius is 112.5 * 0.875 / 1.125 = 87.5. The vertices lie slightly further out, at
        // 87.5 / cos(180° / 128) = 87.526, so that the straight edges touch the true circle and do
        // not cut inside it.
        Assert.Equal(87.526f, mesh[1].Place.X, 2);
        Assert.Equal([0, 1, 2], mesh.Indices.Take(3));
        Assert.Equal([0, 128, 1], mesh.Indices.TakeLast(3));

        mesh = KitScene.MeshOf(MirelDiscImage.Add(Square(scene, 225).Node, Texture.White, BadgeGeo.BaseDisc));
        // With a hole there is no centre vertex, but 128 pairs joined by 128 quads. The last quad
        // reuses vertices 0 and 1, so no seam vertices are needed.
        Assert.Equal((256, 256), (mesh.VertexCount, mesh.TriangleCount));
        Assert.Equal([0, 2, 3, 0, 3, 1], mesh.Indices.Take(6));
        Assert.Equal([254, 0, 1, 254, 1, 255], mesh.Indices.TakeLast(6));
        // Vertex 64 opens pair 32 of 128, a quarter turn, which is the top of the ring. Its V is
        // near 0 there, so V runs downwards while Y runs upwards.
        Assert.Equal(0.5f, mesh[64].Uv.X, 3);
        Assert.True(mesh[64].Place.Y > 0 && mesh[64].Uv.Y < 0.1f);
    }

    [Fact]
    public void Rings_are_closed_and_sectors_fade_in()
    {
        using var scene = new KitScene();
        var radial = MirelRadialMesh.Create("Glow", scene.Root, null, Vector2.Zero, null);
        radial.SetRings([0, 0.5f, 1], [1, 1, 0], 2, 0, 0, 0);
        var mesh = KitScene.MeshOf(radial);
        // Two segments give three vertices per ring, hence 9 for three rings. Three quads,
        // including the closing one, in each of two gaps make 12 triangles.
        Assert.Equal((9, 12), (mesh.VertexCount, mesh.TriangleCount));
        // The third quad of the first gap, which leads from the last vertex of each ring back to
        // its first.
        Assert.Equal([2, 5, 3, 2, 3, 0], mesh.Indices.Skip(12).Take(6));

        radial.SetRings([1], [1], 96, -1.25f, 0, 1.6f);
        mesh = KitScene.MeshOf(radial);
        // A single ring has no neighbour to be joined to, so it yields vertices but no triangles.
        // That is enough to read the alphas.
        Assert.Equal((97, 0), (mesh.VertexCount, mesh.TriangleCount));
        Assert.Equal((0, 255), (mesh[0].Color.A, mesh[96].Color.A));
        // The alpha along the sector is the fraction travelled raised to 1.6, so halfway it is
        // 0.33 * 255, or 84.
        Assert.Equal((byte)MathF.Round(255 * MathF.Pow(0.5f, 1.6f)), mesh[48].Color.A);
    }

    /// <summary>
    /// The layout is 720 units high, so a pixel is 1 unit at 720 and 0.5 at 1440. A ring asked to
    /// be thinner is drawn one pixel wide, and its alpha is cut by the same ratio: 0.5 drawn as 1
    /// gets alpha 0.5.
    /// </summary>
    [Theory]
    [InlineData(720, 0.5f, 1, 0.5f)]
    [InlineData(1440, 0.5f, 0.5f, 1)]
    [InlineData(720, 3, 3, 1)]
    public void A_ring_is_never_thinner_than_a_pixel(int height, float asked, float drawn, float alpha)
    {
        using var scene = new KitScene(height * 16 / 9, height);
        var mesh = KitScene.MeshOf(MirelMeshRing.Create(scene.Root, 100, asked, Color.White, foil: false));
        Assert.Equal((161 * 4, 160 * 6), (mesh.VertexCount, mesh.TriangleCount));
        // Each spoke has four vertices: clear, solid, solid, clear. The soft edge is centred on
        // the nominal one, so the middle of the first two marks the inner edge, to be measured
        // from the radius of 50.
        float middleOfInner = (mesh[0].Place.X + mesh[1].Place.X) / 2;
        Assert.Equal(drawn, 50 - middleOfInner, 3);
        Assert.Equal(
            [0, (byte)MathF.Round(alpha * 255), (byte)MathF.Round(alpha * 255), 0],
            Enumerable.Range(0, 4).Select(i => mesh[i].Color.A));
    }

    [Fact]
    public void A_fade_uses_one_stop_per_alpha()
    {
        using var scene = new KitScene();
        // Three stops but only two alphas: the surplus stop is ignored, and the mesh ends at the
        // middle of the rectangle. The colour's own 0.5 multiplies the alpha, giving 128.
        var fade = MirelHorizontalFade.Create(Square(scene, 100), Color.White.WithAlpha(0.5f), [0, 0.5f, 1], [1, 0]);
        fade.Rect.SizeDelta = new(100, 100);
        var mesh = KitScene.MeshOf(fade);
        Assert.Equal((4, 2), (mesh.VertexCount, mesh.TriangleCount));
        Assert.Equal([-50, -50, 0, 0], Enumerable.Range(0, 4).Select(i => mesh[i].Place.X));
        Assert.Equal([128, 128, 0, 0], Enumerable.Range(0, 4).Select(i => mesh[i].Color.A));
        Assert.Equal([0, 1, 3, 3, 2, 0], mesh.Indices);
        fade.Set(null, null);
        Assert.Equal(0, KitScene.MeshOf(fade).VertexCount);
    }

    [Fact]
    public void A_background_fade_matches_the_background_pixel_for_pixel()
    {
        using var scene = new KitScene(2560, 1440);
        var tiled = MirelHorizontalFade.CreateGround(scene.Root, MirelArt.ScallopTile, tiled: true, [0, 1], [1, 0]);
        MirelWidgets.Place(tiled.Rect, Vector2.Zero, Vector2.Zero, new(96, 48), new(100, 100));
        // The rectangle's corner is 96 by 48 from the canvas corner, exactly one tile each way, so
        // the texture coordinate is (1, 1). It depends on the place on the canvas and not on the
        // rectangle itself.
        Assert.Equal(new Vector2(1, 1), tiled.GroundUv(0, 0));
        var spanned = MirelHorizontalFade.CreateGround(scene.Root, MirelArt.Backdrop(true), tiled: false, [0, 1], [1, 0]);
        Assert.Equal(new Vector2(0.5f, 0.5f), spanned.GroundUv(0, 0));

        int before = (int)KitScene.MeshOf(tiled)[0].Uv.X;
        tiled.Rect.AnchoredPosition += new Vector2(96, 0);
        scene.Step();
        // Moving by one tile width raises U by one whole repeat, so the pattern stays still while
        // the fade slides over it.
        Assert.Equal(before + 1, (int)KitScene.MeshOf(tiled)[0].Uv.X);
    }

    [Fact]
    public void Dust_keeps_rising_except_in_the_lite_tier()
    {
        using var scene = new KitScene();
        var dust = MirelGoldDust.Create(Square(scene, 100), 12, MirelTheme.Gold300);
        dust.Sway = 0;
        // A full minute, checked every second, so that specks which leave at the top must come
        // round again. There are always 12 quads, and they stray at most 9 beyond the square's
        // half height of 50.
        for (int i = 0; i < 60; i++)
        {
            scene.Seconds(1);
            var mesh = KitScene.MeshOf(dust);
            Assert.Equal((48, 24), (mesh.VertexCount, mesh.TriangleCount));
            for (int v = 0; v < 48; v++)
            {
                Assert.InRange(mesh[v].Place.Y, -59, 59);
                Assert.InRange(mesh[v].Color.A, 32, 82);
            }
        }
        MirelLiteTier.Demote("test");
        scene.Step();
        Assert.False(dust.Enabled);
    }
}
