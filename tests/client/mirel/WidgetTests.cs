/*
 * Checks the building blocks of the Mirel screens: shadows, rings, labels, ornaments, the
 * background pattern, the news ticker and the badge art. Each test opens a KitScene, builds a
 * widget under its root and reads the resulting nodes and rectangles. Several numbers rest on a
 * layout 720 units high, so a window of 1080 pixels has 1.5 pixels per unit. Ticker and badge
 * tests also step frames, since movement and loading need time.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class WidgetTests
{
    static NodeRect Panel(KitScene scene) =>
        MirelWidgets.Centre(MirelWidgets.Rect("Panel", scene.Root), Vector2.Zero, new(200, 100));

    [Fact]
    public void Shadows_and_halos_spread_by_the_requested_units()
    {
        using var scene = new KitScene();
        var panel = Panel(scene);
        MirelWidgets.Fill(panel, 12, Color.White, "Fill");
        var shadow = MirelWidgets.Elevation(panel, MirelTheme.E3);
        // The shadow reaches 40 units out and is moved 16 down, which makes -56 below and 24
        // above.
        Assert.Equal((new Vector2(-40, -56), new Vector2(40, 24)), (shadow.Rect.OffsetMin, shadow.Rect.OffsetMax));
        // Index 0 matters: the shadow was made after the fill but has to be drawn before it, or it
        // would cover the panel.
        Assert.Equal((0.6f, 0, 0.7f), (shadow.PixelsPerUnitMultiplier, shadow.Node.Index, shadow.Color.A));
        Assert.Equal(24, MirelWidgets.Halo(panel, 0.5f, Color.White, behind: false).PixelsPerUnitMultiplier);
        // A ring 2 units outside the panel adds 2 on both sides: 200 becomes 204.
        Assert.Equal(new Vector2(204, 104), MirelWidgets.Ring(panel, 12, Color.White, 1.5f, 2, "Ring").Rect.Size);
    }

    [Fact]
    public void Labels_get_capitals_and_letter_spacing_from_their_style()
    {
        using var scene = new KitScene();
        var label = MirelWidgets.Label("Word", scene.Root, "Belmora", MirelTheme.BtnL, Color.White, Anchor.MiddleCenter);
        Assert.Equal(("BELMORA", 4), (label.Text, label.Node.Get<MirelTracking>()!.Tracking));
        MirelWidgets.Restyle(label, MirelTheme.Body, Color.White, Anchor.MiddleCenter);
        // The tracking component stays on the label and is set to 0, so a restyled label does not
        // keep the wide spacing of its former style.
        Assert.Equal(0, label.Node.Get<MirelTracking>()!.Tracking);
    }

    [Fact]
    public void Ornaments_consist_of_the_requested_parts()
    {
        using var scene = new KitScene();
        var rule = MirelWidgets.DecoRule(scene.Root, 180, 0, 7, 1, 1.5f);
        Assert.Equal(new Vector2(180, 7), rule.Size);
        Assert.Equal(["Rule", "Centre"], rule.Node.Children.Select(child => child.Name));
        Assert.Equal("foildiamond_12", MirelWidgets.Diamond(scene.Root, 12, Color.White, foil: true, ring: true).Sprite!.Name);

        var wheel = MirelWidgets.KeystoneWheel(Panel(scene), 64);
        Assert.Equal(64 * 2.25f / 1.0202478f, wheel.Width, 3);
        // The clip is half as high as the wheel and hides the other half of the turning rotor.
        Assert.Equal(wheel.Height / 2, wheel.Node.Child("Clip")!.Rect!.Height, 3);
        Assert.NotNull(wheel.Node.Child("Clip/Wheel/Rotor")!.Get<MirelSwing>());
    }

    [Fact]
    public void A_pattern_has_one_texel_per_pixel_in_every_window()
    {
        using var scene = new KitScene(2880, 1620);
        var pattern = MirelWidgets.Pattern(scene.Root);
        // 1620 / 720 = 2.25 pixels per unit; after the resize it is 1080 / 720 = 1.5. The pattern
        // must follow the window, as a fixed value would blur its texels.
        Assert.Equal(2.25f, pattern.PixelsPerUnitMultiplier);
        Screen.Window = new(1920, 1080);
        scene.Frames(3);
        Assert.Equal(1.5f, pattern.PixelsPerUnitMultiplier);
    }

    [Fact]
    public void Notices_follow_each_other_without_a_gap()
    {
        using var scene = new KitScene();
        var ticker = MirelWidgets.Marquee(scene.Root, [new("NEW", "Three tables"), new("", "Play well"), new("", "")]);
        var tape = ticker.Node.Child("Window/Tape")!;
        var first = tape.Child("Copy0")!;
        var labels = first.Children.Select(child => child.Get<Label>()).OfType<Label>().ToList();
        // An empty tag or text makes no label. The text after a tag gets a leading space, since it
        // is placed directly against the tag's end.
        Assert.Equal(["NEW", " Three tables", "Play well"], labels.Select(label => label.Text));
        // The tag is letter-spaced, so its width comes from MirelTracking.Width. The three gaps
        // add 3 * 44 = 132, although just two notices have text.
        float width = MirelTracking.Width(labels[0]) + labels[1].PreferredWidth + labels[2].PreferredWidth + 3 * 44;
        Assert.Equal(width, ticker.Cycle, 2);
        // The second copy starts exactly one cycle after the first, so jumping back by a cycle
        // shows the same picture and no seam.
        Assert.Equal(ticker.Cycle, tape.Child("Copy1")!.Rect!.AnchoredPosition.X, 3);
        Assert.Equal(MirelTracking.Width(labels[0]), labels[1].Rect.AnchoredPosition.X, 3);
    }

    [Fact]
    public void The_ticker_moves_by_whole_pixels_and_starts_again()
    {
        using var scene = new KitScene(1920, 1080);
        var ticker = MirelWidgets.Marquee(scene.Root, [new("", new string('m', 200))]);
        var tape = ticker.Node.Child("Window/Tape")!.Rect!;
        scene.Seconds(1.01);
        // Units times 1.5 give pixels, which must be whole. About 91 pixels in 1.01 seconds is 60
        // units a second.
        float pixels = -tape.AnchoredPosition.X * 1.5f;
        Assert.Equal(MathF.Round(pixels), pixels, 3);
        Assert.InRange(pixels, 90, 93);
        ticker.Restart();
        Assert.Equal(0, tape.AnchoredPosition.X);

        MirelLiteTier.Demote("test");
        scene.Frame = TimeSpan.FromMilliseconds(20);
        var places = new HashSet<float>();
        for (int i = 0; i < 10; i++)
        {
            scene.Step();
            places.Add(tape.AnchoredPosition.X);
        }
        // In the lite tier the tape moves on every second frame of 20 ms: ten frames give five
        // places. At full rate each frame would move it by almost 2 pixels.
        Assert.Equal(5, places.Count);
    }

    [Fact]
    public void The_badge_loads_its_art_once_and_releases_the_large_pictures()
    {
        using var scene = new KitScene();
        const string Plaque = "ModernUI/Art/Badge/badge_plaque";
        // The first call starts the load and returns false; callers ask again on later frames
        // until it returns true.
        Assert.False(MirelBadgeArt.LoadAsync(Plaque));
        scene.Frames(2);
        Assert.True(MirelBadgeArt.LoadAsync(Plaque));
        var plaque = MirelBadgeArt.Whole(Plaque)!;
        Assert.Equal(new Vector2(1276, 250), plaque.Area.Size);
        var star = MirelBadgeArt.Fx(BadgeGeo.Star);
        Assert.Same(star, MirelBadgeArt.Fx(BadgeGeo.Star));
        // Loaded but not shown through MirelBadgeArt, to prove that the release also reaches large
        // pictures that no widget asked for.
        var neverShown = Resources.Load<Texture>("ModernUI/Art/Badge/badge_flat")!;
        MirelBadgeArt.ReleaseHero();
        Assert.False(plaque.Alive);
        Assert.False(neverShown.Alive);
        Assert.True(star!.Alive);
        // Asking again after the release loads the picture anew, while the small effect sprites
        // survive it.
        Assert.True(MirelBadgeArt.Whole(Plaque)!.Alive);
        Assert.Null(MirelBadgeArt.Get("ModernUI/Art/Badge/nothing"));
        Assert.Equal(new Vector2(0.625f, 0.75f), MirelBadgeArt.FxWhite);
        Assert.Equal(new Vector4(0.25f, 0.5f, 0.5f, 1), MirelBadgeArt.FxUV(BadgeGeo.Star));
    }
}
