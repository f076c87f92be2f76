/*
 * Checks how a styled button looks, lays itself out and changes state, by building real buttons in
 * a test scene and reading back their child nodes. A test opens its own scene, makes a button
 * through the shared factory, drives it by calls or simulated pointer input, and then looks up
 * parts such as the face, ring or halo by name. Renaming such a child therefore breaks these
 * tests. Where a change takes effect over time, the scene has to be stepped before the result is
 * read.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class ButtonTests
{
    static MirelButton New(
        KitScene scene, MirelButtonKind kind, float height = 68, string text = "GO",
        MirelIcon icon = MirelIcon.None, float width = 240) =>
        MirelButton.Create(scene.Root, kind, text, new(width, height), icon);

    /// <summary>
    /// Corner and text size follow the height, not the kind: Foil and Secondary both get 8 and 18
    /// at a height of 48. The two values change at different heights, since 52 and 56 share text
    /// size 20 but have corners of 8 and 12.
    /// </summary>
    [Theory]
    [InlineData(MirelButtonKind.Foil, 68, 12, 24)]
    [InlineData(MirelButtonKind.Foil, 52, 8, 20)]
    [InlineData(MirelButtonKind.Foil, 48, 8, 18)]
    [InlineData(MirelButtonKind.Secondary, 48, 8, 18)]
    [InlineData(MirelButtonKind.Danger, 56, 12, 20)]
    public void The_height_determines_corner_size_and_text_style(MirelButtonKind kind, float height, float chamfer, float size)
    {
        using var scene = new KitScene();
        var button = New(scene, kind, height);
        Assert.Equal((kind + "Button", chamfer, size), (button.Name, button.Chamfer, button.Label!.Size));
        Assert.Equal(chamfer, button.Node.Get<MirelChamferTag>()!.Chamfer);
    }

    /// <summary>
    /// A disabled foil button stays fully opaque and swaps its own face sprite for the plain
    /// chamfer in the dormant colour, while the other kind keeps its look and fades as a whole to
    /// 0.45.
    /// </summary>
    [Fact]
    public void A_disabled_gold_button_turns_dormant_and_others_fade()
    {
        using var scene = new KitScene();
        var foil = New(scene, MirelButtonKind.Foil);
        var plain = New(scene, MirelButtonKind.Secondary);
        Assert.Equal("foilface_68_12", Face(foil).Sprite!.Name);
        foil.Button.Interactable = plain.Button.Interactable = false;
        scene.Step();
        Assert.Equal((1, MirelTheme.CtaDormant, "chamfer_12"), (Alpha(foil), Face(foil).Color, Face(foil).Sprite!.Name));
        Assert.Equal(0.45f, Alpha(plain));
        // Busy outranks disabled: the button is still not interactable here, yet it returns to
        // full opacity so that the waiting text can be read.
        plain.SetBusy("WAIT");
        Assert.Equal(1, Alpha(plain));
    }

    static Picture Face(MirelButton button) => button.Node.Child("Face")!.Get<Picture>()!;

    /// <summary>
    /// The fade group sits on the button's own node, so this is the opacity of the whole button and
    /// not of one part.
    /// </summary>
    static float Alpha(MirelButton button) => button.Node.Get<FadeGroup>()!.Alpha;

    [Fact]
    public void States_change_label_and_icon_and_the_idle_text_returns()
    {
        using var scene = new KitScene();
        var button = New(scene, MirelButtonKind.Foil, text: "Sign in", icon: MirelIcon.Key);
        Assert.Equal("SIGN IN", button.Label!.Text);
        button.SetBusy("Connecting");
        button.SetBusy("Checking");
        // Text set while busy is only remembered. The label goes on showing "Checking", and
        // SetIdle below brings up "Try again".
        button.SetText("Try again");
        Assert.Equal(("Checking", true, false), (button.Label.Text, button.IsBusy, button.IconImage!.Enabled));
        // Two SetBusy calls in a row must leave one active spinner, not add a second.
        Assert.Single(button.Node.Children, child => child.Name == "Spinner" && child.Active);
        button.SetSuccess("Welcome");
        Assert.False(button.Node.Child("Spinner")!.Active);
        Assert.Equal("Welcome", button.Label.Text);
        button.SetIdle();
        Assert.Equal(("Try again", false, true), (button.Label.Text, button.IsBusy, button.IconImage.Enabled));
    }

    [Fact]
    public void Hovering_lights_up_only_an_idle_button()
    {
        using var scene = new KitScene();
        var button = New(scene, MirelButtonKind.Secondary);
        // The tooltip has to be set before its node is looked up below. Its text is shown in
        // capitals, so "why" reads "WHY".
        button.SetTooltip("why");
        var ring = button.Node.Child("Ring")!.Get<Picture>()!;
        var tip = button.Node.Child("Tooltip")!.Get<Label>()!;
        Assert.Equal((0.35f, false, "WHY"), (ring.Color.A, tip.Enabled, tip.Text));
        scene.Hover("SecondaryButton");
        Assert.Equal((0.9f, true), (ring.Color.A, tip.Enabled));
        button.SetBusy("WAIT");
        // The pointer has not left the button; being busy alone takes the ring back to its resting
        // alpha.
        Assert.Equal(0.35f, ring.Color.A);
        button.SetIdle();
        // Hiding the node must drop the remembered hover. Otherwise Refresh would light the ring
        // to 0.9 again, although no new pointer event has arrived.
        button.Node.Active = false;
        button.Node.Active = true;
        button.Refresh();
        Assert.Equal(0.35f, ring.Color.A);
    }

    [Fact]
    public void The_halo_fades_in_slowly()
    {
        using var scene = new KitScene();
        var button = New(scene, MirelButtonKind.Foil);
        var halo = button.Node.Child("Halo")!.Get<Picture>()!;
        Assert.Equal(0.18f, halo.Color.A);
        button.SimulateHover(true);
        // The hover starts a fade and does not jump, so the alpha is unchanged until time passes.
        // After 0.2 seconds it has reached 0.3.
        Assert.Equal(0.18f, halo.Color.A);
        scene.Seconds(0.2);
        Assert.Equal(0.3f, halo.Color.A, 3);
    }

    [Fact]
    public void Icon_and_label_are_centred_as_one_group()
    {
        using var scene = new KitScene();
        var button = New(scene, MirelButtonKind.Secondary, 56, "PLAY", MirelIcon.Ticket);
        float label = MirelTracking.Width(button.Label!);
        // Icon and label form a group that is 32 wider than the label and centred on 0. With a
        // label 68 wide the group starts at -50, which puts the icon at 11 - 50 = -39 and the
        // label's centre at -50 + 32 + 34 = 16. The label's position is thus 16 for any text
        // width.
        Assert.Equal(11 - (label + 32) / 2, button.IconImage!.Rect.AnchoredPosition.X, 3);
        Assert.Equal(16, button.Label!.Rect.AnchoredPosition.X, 3);
    }

    [Fact]
    public void Letter_spacing_shrinks_until_the_label_fits_but_letters_never_overlap()
    {
        using var scene = new KitScene();
        var wide = New(scene, MirelButtonKind.Foil, 52, "MMMMMMMMMMM", width: 400);
        // The wide button has room for full spacing, so this is the natural width at a tracking of
        // 2.
        float needed = MirelTracking.Width(wide.Label!);
        float room = needed - 12;
        // The width leaves the label exactly 12 too little: two corners of 8 and a further 8 are
        // taken off before the text is fitted. Eleven letters have ten gaps, so each gives up 1.2
        // and the tracking falls from 2 to 0.8.
        var tight = New(scene, MirelButtonKind.Foil, 52, "MMMMMMMMMMM", width: room + 2 * 8 + 8);
        Assert.Equal(2 - 12 / 10f, tight.Label!.Node.Get<MirelTracking>()!.Tracking, 2);
        Assert.Equal(room, MirelTracking.Width(tight.Label!), 1);
        // Far too narrow for the text, so the spacing stops at 0 and does not go negative.
        var tooSmall = New(scene, MirelButtonKind.Foil, 52, "MMMMMMMMMMM", width: 80);
        Assert.Equal(0, tooSmall.Label!.Node.Get<MirelTracking>()!.Tracking);
    }

    [Fact]
    public void An_adopted_button_keeps_its_listeners_and_its_label()
    {
        using var scene = new KitScene();
        var rect = MirelWidgets.Centre(MirelWidgets.Rect("Old", scene.Root), Vector2.Zero, new(200, 60));
        var own = rect.Node.Add<Picture>();
        var old = rect.Node.Add<Button>();
        int clicks = 0;
        old.Clicked.Wire(() => clicks++);
        var label = MirelWidgets.Rect("Word", rect).Node.Add<Label>(it => it.Text = "Log In");
        // Adopting restyles an existing button in place. The click listener still fires, the given
        // label object is reused with its mixed case intact, and only the button's old picture is
        // switched off.
        var button = MirelButton.Adopt(old, label, MirelButtonKind.Foil, null);
        scene.Click("Old");
        Assert.Equal((1, "Log In", false), (clicks, button.Label!.Text, own.Enabled));
        Assert.Same(label, button.Label);
    }
}
