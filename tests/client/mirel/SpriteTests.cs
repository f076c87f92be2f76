/*
 * Checks the painted sprites of MirelArt at three levels: single pieces from Make, the rounding
 * behind cache keys and names, and the finished textures. The first two need no scene. The texture
 * tests open a KitScene first, because the screen height sets the density at which the atlas is
 * baked on the first request.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class SpriteTests
{
    /// <summary>
    /// For chamfers and rings the border is the corner in pixels plus 1, and the side is two
    /// borders plus 2: corner 4 at density 3 gives 13 and 28. FoilFace has no border at top and
    /// bottom, so its 68 rows are not sliced. Halo keeps 128 pixels and 100 pixels per unit at
    /// density 3.
    /// </summary>
    [Theory]
    [InlineData(Kind.Chamfer, 4, 0, 1, "chamfer_4", 12, 12, 5, 5)]
    [InlineData(Kind.Chamfer, 4, 0, 3, "chamfer_4", 28, 28, 13, 13)]
    [InlineData(Kind.Ring, 4, 1.5f, 1, "ring_4_1.5", 16, 16, 7, 7)]
    [InlineData(Kind.Deco, 0, 0, 1, "decoframe", 40, 40, 19, 19)]
    [InlineData(Kind.Bracket, 0, 0, 1, "tilebracket", 32, 32, 0, 0)]
    [InlineData(Kind.FoilFace, 68, 12, 1, "foilface_68_12", 28, 68, 13, 0)]
    [InlineData(Kind.Diamond, 1, 0, 1, "diamond_1", 3, 3, 0, 0)]
    [InlineData(Kind.Disc, 1, 0, 1, "disc_1", 2, 2, 0, 0)]
    [InlineData(Kind.CircleRing, 22, 1.6f, 2, "circlering_22_1.6", 44, 44, 0, 0)]
    [InlineData(Kind.Fan, 0, 0, 1, "keystonefan", 64, 32, 0, 0)]
    [InlineData(Kind.Halo, 0, 0, 3, "halo", 128, 128, 56, 56)]
    public void Sizes_follow_the_density(Kind kind, float a, float b, int density, string name, int w, int h, float left, float bottom)
    {
        var piece = MirelArt.Make(kind, a, b, density);
        Assert.Equal((name, w, h), (piece.Name, piece.W, piece.H));
        Assert.Equal(new Vector4(left, bottom, left, bottom), piece.Border);
        Assert.Equal(kind == Kind.Halo ? 100 : 100 * density, piece.Ppu);
    }

    /// <summary>
    /// Points are given in pixels at density 1, mostly at pixel centres such as 10.5, and just the
    /// alpha is compared, within 0.02.
    /// </summary>
    [Theory]
    [InlineData(Kind.Deco, 0, 0, 10.5f, 10.5f, 1)]
    [InlineData(Kind.Deco, 0, 0, 20, 20, 0)]
    [InlineData(Kind.Bracket, 0, 0, 20.5f, 5.5f, 1)]
    [InlineData(Kind.Bracket, 0, 0, 20.5f, 6.5f, 0)]
    [InlineData(Kind.Bracket, 0, 0, 25.5f, 25.5f, 0)]
    [InlineData(Kind.Spinner, 32, 0, 16.5f, 30.5f, 1)]
    [InlineData(Kind.Spinner, 32, 0, 26.5f, 26.5f, 0)]
    [InlineData(Kind.Chip, 36, 0, 17.5f, 17.5f, 1)]
    [InlineData(Kind.Chip, 36, 0, 1, 1, 0)]
    [InlineData(Kind.Wheel, 24, 0, 19.66f, 14.05f, 1)]
    [InlineData(Kind.Wheel, 24, 0, 17.6f, 17.6f, 0)]
    [InlineData(Kind.Fan, 0, 0, 32.5f, 10.5f, 0.85f)]
    [InlineData(Kind.Halo, 0, 0, 64, 64, 0)]
    [InlineData(Kind.Shadow, 0, 0, 64, 64, 1)]
    [InlineData(Kind.Glow, 0, 0, 64, 64, 1)]
    [InlineData(Kind.Fade, 0, 0, 4, 0, 1)]
    [InlineData(Kind.Arch, 0, 0, 96, 10, 0)]
    [InlineData(Kind.Arch, 0, 0, 2, 90, 1)]
    public void Painters_cover_the_right_pixels(Kind kind, float a, float b, float x, float y, float alpha) =>
        Assert.Equal(alpha, MirelArt.Make(kind, a, b, 1).Fn(x, y).A, 0.02f);

    [Fact]
    public void Cache_keys_and_colours_are_rounded_correctly()
    {
        // Both sizes are stored in hundredths, the first from bit 20 and the kind from bit 40: 12
        // becomes 1200 and 1.5 becomes 150.
        Assert.Equal(2L * (1L << 40) + 1200L * (1L << 20) + 150, MirelArt.KeyOf(Kind.Ring, 12, 1.5f));
        // Channels are clamped before scaling, and 0.5 * 255 = 127.5 rounds up to 128.
        Assert.Equal(new Color32(255, 128, 0, 255), MirelArt.ToColor32(new Color(1.2f, 0.5f, -0.1f, 1)));
        Assert.Equal(("1.5", "12"), (MirelArt.F(1.5f), MirelArt.F(12)));
    }

    [Theory]
    [InlineData(720, 1, 1024, 132)]
    [InlineData(1080, 2, 1024, 248)]
    [InlineData(2160, 3, 2048, 224)]
    public void The_first_sprite_asked_for_bakes_an_atlas_for_the_screen(int height, int density, int atlasW, int atlasH)
    {
        using var scene = new KitScene(height * 16 / 9, height);
        var sprite = MirelArt.Chamfer(8);
        Assert.Equal((density, "MirelAtlas@" + density), (MirelArt.Density, sprite.Texture.Name));
        Assert.Equal((atlasW, atlasH), (sprite.Texture.Width, sprite.Texture.Height));
        // The same object comes back, so a second request neither paints nor bakes again.
        Assert.Same(sprite, MirelArt.Chamfer(8));
        Assert.False(MirelArt.Busy);
    }

    [Fact]
    public void A_sprites_edge_pixels_are_repeated_once_around_it()
    {
        using var scene = new KitScene();
        var sprite = MirelArt.SoftShadow;
        var foil = MirelArt.FoilFace(68, 12);
        // Column 14 is the middle of the 28 wide face and row 30 lies on its straight side, so
        // both points are clear of the cut corners. The copied edge is one pixel wide: at -2 the
        // atlas is empty.
        Assert.Equal(Pixel(foil, 14, 0), Pixel(foil, 14, -1));
        Assert.Equal(Pixel(foil, 0, 30), Pixel(foil, -1, 30));
        Assert.Equal(255u, Pixel(foil, -1, 30) >> 24);
        Assert.Equal(0u, Pixel(foil, -2, 30));
        Assert.Equal(0u, Pixel(sprite, -2, 64));
    }

    /// The position is measured from the sprite's lower left corner.
    static uint Pixel(Sprite sprite, int x, int y)
    {
        // Texture rows are stored from the top while Area.Y counts from the bottom, hence the
        // flip. A pixel takes 4 bytes, with alpha last, which is the top byte of the number on a
        // little-endian machine.
        int row = sprite.Texture.Height - 1 - ((int)sprite.Area.Y + y);
        return BitConverter.ToUInt32(sprite.Texture.Pixels, (row * sprite.Texture.Width + (int)sprite.Area.X + x) * 4);
    }

    [Fact]
    public void A_sprite_missing_from_the_catalogue_is_painted_separately_once()
    {
        using var scene = new KitScene();
        var crest = MirelArt.FoilDiamond(44);
        Assert.Equal(("Mirel_foildiamond_44", new Vector2(44)), (crest.Texture.Name, crest.Size));
        // The second request must come from the cache; a repainted sprite would be another object
        // and would log the line again.
        Assert.Same(crest, MirelArt.FoilDiamond(44));
        Assert.Single(KitScene.Logged, "[Mirel] art foildiamond_44 is not in the atlas catalogue; built on its own");
    }
}
