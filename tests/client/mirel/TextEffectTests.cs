/*
 * Checks the effects that rework label meshes (letter spacing, gradient, shadow, badge shine) and
 * the moving lights on panels (sheen and frame glint). Mesh tests build a label or picture, take
 * its mesh through KitScene.MeshOf and compare corners, four to a letter. Motion tests step the
 * scene frame by frame and record positions, so their numbers depend on simulated time.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class TextEffectTests
{
    static Label Text(KitScene scene, string text, Anchor anchor = Anchor.MiddleCenter)
    {
        var label = MirelWidgets.Label("Label", scene.Root, text, MirelTheme.Body, Color.White, anchor);
        MirelWidgets.Centre(label.Rect, Vector2.Zero, new(400, 60));
        return label;
    }

    /// <summary>
    /// Spacing goes between letters: "AB " has one gap of 2, and the space at the end adds none.
    /// </summary>
    [Theory]
    [InlineData("AB ", 2)]
    [InlineData("A", 0)]
    [InlineData("   ", 0)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    public void Trailing_spaces_get_no_letter_spacing(string? line, float width) =>
        Assert.Equal(width, MirelTracking.ExtraWidth(line, 2));

    /// <summary>
    /// The numbers are the shift of each letter quad. A space has no quad but still takes its gap,
    /// so B in "A B" moves by 4. Centred lines are balanced one by one: three letters add 4 and
    /// start at -2, two letters add 2 and start at -1.
    /// </summary>
    [Theory]
    [InlineData(Anchor.MiddleLeft, "ABC", "0 2 4")]
    [InlineData(Anchor.MiddleCenter, "ABC", "-2 0 2")]
    [InlineData(Anchor.MiddleRight, "ABC", "-4 -2 0")]
    [InlineData(Anchor.MiddleLeft, "A B", "0 4")]
    [InlineData(Anchor.MiddleCenter, "AB\nABC", "-1 1 -2 0 2")]
    public void Letter_spacing_grows_away_from_the_anchor(Anchor anchor, string text, string moved)
    {
        using var scene = new KitScene();
        var label = Text(scene, text, anchor);
        label.Wraps = false;
        var before = KitScene.MeshOf(label);
        MirelFx.Track(label, 2);
        var after = KitScene.MeshOf(label);
        var by = Enumerable.Range(0, after.VertexCount / 4).Select(quad => MathF.Round(after[quad * 4].Place.X - before[quad * 4].Place.X));
        Assert.Equal(moved, string.Join(' ', by));
        label.Rich = true;
        // With markup on, the tag must not push the first letter far away; it has to stay within
        // 40 units of its plain position.
        label.Text = "<b>" + text;
        Assert.Equal(KitScene.MeshOf(label)[0].Place.X, before[0].Place.X, 40f);
    }

    [Fact]
    public void A_drop_shadow_is_always_the_last_effect_and_an_outline_keeps_its_place()
    {
        using var scene = new KitScene();
        var label = Text(scene, "AB");
        MirelFx.DropShadow(label, Color.Black, new(0, -2));
        MirelFx.Track(label, 3);
        MirelFx.Foil(label, 0.8f);
        // The order is read after a frame, by which time the shadow, though added first, has moved
        // behind the other two and kept its distance.
        scene.Step();
        Assert.Equal([typeof(MirelTracking), typeof(MirelGradient), typeof(Shadow)], Effects(label));
        Assert.Equal(new Vector2(0, -2), label.Node.Get<Shadow>()!.Distance);

        var outlined = Text(scene, "AB");
        outlined.Node.Add<Outline>();
        MirelFx.Track(outlined, 3);
        scene.Step();
        // An outline that was there before the tracking stays in front of it; the move to the end
        // is for drop shadows.
        Assert.Equal([typeof(Outline), typeof(MirelTracking)], Effects(outlined));
    }

    static IEnumerable<Type> Effects(Label label) => label.Node.GetAll<MeshEffect>().Select(effect => effect.GetType());

    [Fact]
    public void Every_letter_has_the_full_gradient_and_a_glint()
    {
        using var scene = new KitScene();
        var label = Text(scene, "Agh");
        var gradient = MirelFx.Gradient(label, new Color(1, 0, 0), new Color(0, 0, 1), 1);
        var mesh = KitScene.MeshOf(label);
        for (int quad = 0; quad < 3; quad++)
        {
            // Sorted by height, the lowest corner must be pure blue and the highest pure red for
            // each letter, although A, g and h differ in height and depth.
            var corners = Enumerable.Range(quad * 4, 4).Select(i => mesh[i]).OrderBy(corner => corner.Place.Y).ToList();
            Assert.Equal(new Color32(0, 0, 255), corners[0].Color);
            Assert.Equal(new Color32(255, 0, 0), corners[3].Color);
        }
        gradient.Glint = 1;
        mesh = KitScene.MeshOf(label);
        // Glint is a position counted in letters, so 1 lights the middle one most. Neither
        // gradient colour contains green, so the green seen here comes from the glint alone.
        Assert.Equal([43, 217, 43], Enumerable.Range(0, 3).Select(quad => TopGreen(mesh, quad)));

        gradient.Glint = -100;
        gradient.Sweep();
        var path = new List<float>();
        for (int i = 0; i < 60; i++)
        {
            scene.Step();
            path.Add(gradient.Glint);
        }
        Assert.Equal(-100, path[^1]);
        // The part above -50 is the sweep itself and may not run backwards. It passes the last
        // letter, index 2, by a little over one, then Glint returns to -100 and lights nothing.
        Assert.Equal(path.TakeWhile(at => at > -50).Order(), path.TakeWhile(at => at > -50));
        Assert.InRange(path.Max(), 3, 3.25f);
    }

    static int TopGreen(MeshBuilder mesh, int quad) => Enumerable.Range(quad * 4, 4).Max(i => mesh[i].Color.G);

    [Fact]
    public void A_sheen_crosses_its_panel_pauses_and_stops_on_request()
    {
        using var scene = new KitScene();
        var panel = MirelWidgets.Centre(MirelWidgets.Rect("Panel", scene.Root), Vector2.Zero, new(300, 100));
        var sheen = MirelSheen.Add(panel, 12, 0.3f);
        var band = sheen.Node.Child("Band")!.Get<Picture>()!;
        scene.Seconds(1.2);
        Assert.False(band.Enabled);
        var places = new List<float>();
        for (int i = 0; i < 60; i++)
        {
            scene.Step();
            if (band.Enabled)
                places.Add(band.Rect.AnchoredPosition.X);
        }
        Assert.Equal(places.Order(), places);
        // The band is 56 wide and starts its own width left of the panel, at -56, and leaves at
        // 300 + 56 = 356, so it is never seen to pop in or out.
        Assert.InRange(places[0], -56, -50);
        Assert.InRange(places[^1], 350, 356);
        // The height comes from the panel less its inset on both sides: 100 - 2 * 12 = 76.
        Assert.Equal(new Vector2(56, 76 * 2.2f + 8), band.Rect.Size);
        Assert.False(band.Enabled);

        sheen.Running = false;
        scene.Seconds(20);
        Assert.False(band.Enabled);
    }

    [Fact]
    public void A_glint_runs_once_around_the_frame_and_never_in_the_lite_tier()
    {
        using var scene = new KitScene();
        var panel = MirelWidgets.Centre(MirelWidgets.Rect("Panel", scene.Root), Vector2.Zero, new(200, 100));
        var glint = MirelFrameGlint.Add(panel, 10, 12, Color.White);
        // An inset of 10 leaves 180 by 80, and corners cut by 12 leave straight sides of 156 and
        // 56. Each cut adds a diagonal of 12 * sqrt(2), about 491.9 in all.
        Assert.Equal(2 * 156 + 2 * 56 + 4 * 12 * MathF.Sqrt(2), glint.Perimeter, 2);
        var streak = panel.Node.Child("Glint")!;
        scene.Seconds(2.9);
        Assert.True(streak.Get<Picture>()!.Enabled);
        // The streak is on the bottom edge at this moment: half of the inset height of 80 below
        // the centre.
        Assert.Equal(-40, streak.LocalPosition.Y, 1);
        Assert.Equal(1, streak.Get<Picture>()!.DrawnAlpha, 2);
        scene.Seconds(2);
        MirelLiteTier.Demote("test");
        // Looks once a second for 20 seconds, so that a later round would be noticed as well.
        for (int i = 0; i < 20; i++)
        {
            scene.Seconds(1);
            Assert.False(streak.Get<Picture>()!.Enabled);
        }
    }

    [Fact]
    public void The_shine_uses_each_letters_position_in_the_badge()
    {
        using var scene = new KitScene();
        var picture = MirelWidgets.Img("Mask", scene.Root, null, Color.White);
        picture.Rect.SizeDelta = new(0.2f, 0.2f);
        picture.Node.Add<MirelShineUV>().Origin = new(0.5f, -0.25f);
        var mesh = KitScene.MeshOf(picture);
        // Each corner gets Origin plus its own offset. The picture is 0.2 wide, so the lower left
        // corner is 0.5 - 0.1 = 0.4 and -0.25 - 0.1 = -0.35.
        Assert.Equal(new Vector2(0.4f, -0.35f), mesh[0].Uv2);
        Assert.Equal(new Vector2(0.6f, -0.15f), mesh[2].Uv2);
    }
}
