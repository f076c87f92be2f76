/*
 * Checks how MirelArt paints its textures: spread over frames within a time budget, not twice, and
 * freed once nothing shows them. Prepare returns a routine that paints a slice with each MoveNext,
 * while Request asks for a density directly. The tests drive the routine by hand and compare
 * texture objects by identity, so a repeated painting shows up as a new object. Each test opens
 * its own KitScene.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class BakerTests
{
    /// <summary>
    /// Runs a routine to its end in one go and ignores the waits it yields, for tests where the
    /// spread over frames does not matter.
    /// </summary>
    static void Finish(IEnumerator<Wait> routine)
    {
        while (routine.MoveNext())
        {
        }
    }

    /// Each time it is read, a tenth of a millisecond passes, as with a slice of painting.
    sealed class BusyClock : TimeProvider
    {
        long now;

        /// <summary>
        /// With 10,000 ticks to the second one tick is 0.1 milliseconds, so a budget of 8
        /// milliseconds equals 80 ticks.
        /// </summary>
        public override long TimestampFrequency => 10_000;
        public override long GetTimestamp() => now++;
    }

    [Fact]
    public void Baking_keeps_to_its_time_budget_in_every_frame()
    {
        using var scene = new KitScene();
        var clock = new BusyClock();
        // The clock must be in place before painting begins. Time then depends on how often it is
        // read and not on the machine, so the test gives the same result everywhere.
        Game.Begin(clock);
        var baking = MirelArt.Prepare(lobby: true, 2, budgetMs: 8);
        int frames = 0;
        long before = clock.GetTimestamp();
        while (baking.MoveNext())
        {
            frames++;
            long now = clock.GetTimestamp();
            // The span runs from one reading in this test to the next, so it covers one whole
            // slice of work.
            Assert.InRange(now - before, 1, 80);
            before = now;
            Assert.True(MirelArt.Busy);
        }
        // The lower bound shows that the work really was split up, the upper one that it ends in a
        // sensible number of frames.
        Assert.InRange(frames, 10, 1000);
        Assert.Equal(2, MirelArt.Density);
    }

    [Fact]
    public void Nothing_is_baked_twice()
    {
        using var scene = new KitScene();
        Finish(MirelArt.Prepare(lobby: false, 2, 8));
        var atlas = MirelArt.Glow.Texture;
        var backdrop = MirelArt.Backdrop(lobby: false);
        // A finished routine returns false on its first step. A request for the lower density 1 is
        // also met by the textures at 2, so it neither paints nor lowers the density.
        Assert.False(MirelArt.Prepare(lobby: false, 2, 8).MoveNext());
        Assert.False(MirelArt.Prepare(lobby: false, 1, 8).MoveNext());
        Assert.Same(atlas, MirelArt.Glow.Texture);
        Assert.Same(backdrop, MirelArt.Backdrop(lobby: false));
        Assert.Equal(2, MirelArt.Density);
    }

    [Fact]
    public void A_request_for_a_higher_density_discards_a_half_painted_atlas()
    {
        using var scene = new KitScene();
        MirelArt.Request(1, lobby: false);
        MirelArt.Request(2, lobby: true);
        Assert.True(MirelArt.Busy);
        // The density is still 0 because no atlas has been finished: the one at 1 was given up and
        // the one at 2 is under way.
        Assert.Equal(0, MirelArt.Density);
        Assert.Equal("MirelAtlas@2", MirelArt.Halo.Texture.Name);
        Assert.DoesNotContain(KitScene.Logged, line => line.Contains("at 1 px/u"));
    }

    [Fact]
    public void Textures_are_freed_once_nothing_shows_them()
    {
        using var scene = new KitScene();
        // Holding the textures here does not keep them alive for MirelArt, and it lets the test
        // ask each one afterwards whether it was freed.
        var seen = new HashSet<Texture>();
        foreach (bool lobby in (bool[])[false, true])
        {
            Scenes.Register(lobby ? "Lobby" : "Login", () =>
            {
                var canvas = MirelTheme.NewCanvas("Canvas", 0, null);
                MirelWidgets.Backdrop(canvas.Rect, lobby);
            }, onStage: false);
        }
        for (int i = 0; i < 10; i++)
        {
            bool lobby = i % 2 == 1;
            // The density is 1 for the first four rounds, 2 for the next four and 3 for the last
            // two, which makes three atlases.
            Finish(MirelArt.Prepare(lobby, 1 + i / 4, 50));
            Scenes.Load(lobby ? "Lobby" : "Login");
            scene.Step();
            seen.Add(MirelArt.Backdrop(lobby).Texture);
            seen.Add(MirelArt.Glow.Texture);
        }
        // Login and lobby alternate and the backdrop out of sight is freed, so each of the ten
        // rounds paints a new one. Three atlases come on top.
        Assert.Equal(10 + 3, seen.Count);
        Assert.Equal(["MirelAtlas@3", "MirelBackdropLobby"], seen.Where(texture => texture.Alive).Select(texture => texture.Name).Order());
    }

    [Fact]
    public void An_old_atlas_is_kept_while_a_picture_shows_it()
    {
        using var scene = new KitScene();
        var picture = MirelWidgets.Img("Old", scene.Root, MirelArt.Glow, Color.White);
        var old = picture.Texture!;
        Finish(MirelArt.Prepare(lobby: false, 2, 50));
        // Old textures are let go during a request, even one that has nothing to paint. The same
        // call is therefore made before and after the picture changes its sprite, and only the
        // second may free the old atlas.
        MirelArt.Request(2, lobby: false);
        Assert.True(old.Alive);
        picture.Sprite = MirelArt.Glow;
        MirelArt.Request(2, lobby: false);
        Assert.False(old.Alive);
    }

    [Fact]
    public void Screen_textures_repeat_and_tint_as_they_should()
    {
        using var scene = new KitScene();
        var tile = MirelArt.ScallopTile.Texture;
        Assert.Equal((192, 96, Wrapping.Repeat, Filter.Point), (tile.Width, tile.Height, tile.Wrapping, tile.Filter));
        // The fourth byte of each pixel is its alpha. At 15 of 255 or less the pattern stays a
        // faint veil over what lies below.
        Assert.All(Enumerable.Range(0, 192 * 96), i => Assert.InRange(tile.Pixels[i * 4 + 3], 0, 15));
        var onyx = MirelTheme.FeltOnyx;
        // A jewel value of 9 gets the onyx felt, brightened by 1.7.
        Assert.Equal(new Color(onyx.R * 1.7f, onyx.G * 1.7f, onyx.B * 1.7f), MirelArt.FeltTint((Jewel)9));
        Assert.Equal((320, 180), (MirelArt.Felt.Texture.Width, MirelArt.Felt.Texture.Height));
    }
}
