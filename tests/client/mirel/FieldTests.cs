/*
 * Checks the text field and the checkbox, both of which are made by adopting plain engine controls
 * and styling them. A test builds the bare control, adopts it, then clicks, hovers or types
 * through the scene and reads the state from the component and from child nodes found by name.
 * Several tests let a fixed time pass, because the underline, the shake and the gem are animated.
 * Others hide a field halfway to make sure that no animation leaves a trace.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class FieldTests
{
    /// <summary>
    /// Builds the bare input with its text and placeholder labels first, since Adopt takes over a
    /// finished control. The password flag goes both to the input's kind and to Adopt, and the two
    /// must agree.
    /// </summary>
    static MirelField New(KitScene scene, bool password = false, MirelIcon icon = MirelIcon.Person)
    {
        var rect = MirelWidgets.Centre(MirelWidgets.Rect("Field", scene.Root), Vector2.Zero, new(320, 64));
        var input = rect.Node.Add<TextField>();
        input.Kind = password ? TextKind.Password : TextKind.Standard;
        input.TextLabel = MirelWidgets.Rect("Text", rect).Node.Add<Label>();
        input.Placeholder = MirelWidgets.Rect("Placeholder", rect).Node.Add<Label>();
        return MirelField.Adopt(input, icon, "Name", password, null);
    }

    static Picture Part(MirelField field, string name) => field.Node.Child(name)!.Get<Picture>()!;

    [Fact]
    public void Only_the_players_own_edits_clear_an_error()
    {
        using var scene = new KitScene();
        var field = New(scene);
        int edits = 0;
        field.UserEdited += _ => edits++;
        field.SetError(punch: false);
        // Writing the text from code raises no UserEdited and keeps the error. Typing two
        // characters afterwards raises it twice and clears the error, with the letters added at
        // the end.
        field.Input.Text = "by code";
        Assert.Equal((true, 0), (field.HasError, edits));
        scene.Click("Field");
        scene.Type("ab");
        Assert.Equal((false, 2, "by codeab"), (field.HasError, edits, field.Input.Text));
    }

    /// <summary>
    /// The ring's alpha climbs from 0.28 at rest to 0.45 under the pointer and 1 with focus. An
    /// error overrides even the focus look.
    /// </summary>
    [Fact]
    public void The_ring_shows_the_fields_state_and_the_underline_grows()
    {
        using var scene = new KitScene();
        var field = New(scene);
        var ring = Part(field, "Ring");
        var underline = field.Node.Child("Underline")!;
        Assert.Equal((0.28f, 0), (ring.Color.A, underline.LocalScale.X));
        scene.Hover("Field");
        Assert.Equal(0.45f, ring.Color.A);
        scene.Click("Field");
        Assert.Equal((1, MirelTheme.FieldFocus), (ring.Color.A, field.Node.Get<Picture>()!.Color));
        scene.Seconds(0.1);
        // A loose range, because only a growing line is to be proved, not its exact curve. It has
        // to be complete after 0.3 seconds in all.
        Assert.InRange(underline.LocalScale.X, 0.3f, 0.99f);
        scene.Seconds(0.2);
        Assert.Equal(1, underline.LocalScale.X);
        field.SetError(punch: false);
        Assert.Equal(MirelTheme.Error.WithAlpha(0.9f), ring.Color);
        field.Input.EndEdit();
        scene.Seconds(0.2);
        Assert.Equal(0, underline.LocalScale.X);
    }

    [Fact]
    public void A_field_that_is_shown_again_has_no_rest_of_its_underline()
    {
        using var scene = new KitScene();
        var field = New(scene);
        scene.Click("Field");
        scene.Seconds(0.3);
        // Hidden while the underline is at full width. The field comes back without focus, so the
        // scale must be 0 at once and not shrink from 1 in view.
        field.Node.Active = false;
        scene.Step();
        field.Node.Active = true;
        scene.Step();
        Assert.Equal(0, field.Node.Child("Underline")!.LocalScale.X);
    }

    [Fact]
    public void An_error_shakes_the_field_without_moving_it()
    {
        using var scene = new KitScene();
        var field = New(scene);
        field.Rect.AnchoredPosition = new(10, 20);
        field.SetError(punch: true);
        scene.Frames(2);
        Assert.NotEqual(10, field.Rect.AnchoredPosition.X);
        // A second error arrives in mid-shake. The field has to return to its resting place before
        // it shakes again, or the shifted position would be taken for the new rest and the field
        // would creep away.
        field.SetError(punch: true);
        Assert.Equal(new Vector2(10, 20), field.Rect.AnchoredPosition);
        scene.Frames(3);
        // Hiding ends the shake early, so the resting position must be restored at that moment; no
        // later frame would do it.
        field.Node.Active = false;
        Assert.Equal(new Vector2(10, 20), field.Rect.AnchoredPosition);
    }

    [Fact]
    public void The_eye_shows_a_password_until_it_is_reset()
    {
        using var scene = new KitScene();
        var field = New(scene, password: true);
        Assert.False(field.Revealed);
        scene.Click("Eye");
        Assert.True(field.Revealed);
        field.ResetEye();
        // Called twice to show that it hides the password and does not toggle; a toggle would
        // reveal it again.
        field.ResetEye();
        Assert.False(field.Revealed);
        var plain = New(scene);
        plain.ResetEye();
        // A field without a password has nothing to hide, so it counts as revealed even after a
        // reset.
        Assert.True(plain.Revealed);
    }

    /// <summary>
    /// The text keeps 18 from an empty side, 56 from a side with an icon and 64 from the side with
    /// the eye. The right inset is negated in the assertion because OffsetMax is measured from the
    /// right edge.
    /// </summary>
    [Theory]
    [InlineData(MirelIcon.None, true, 18, 64)]
    [InlineData(MirelIcon.Person, false, 56, 18)]
    public void The_text_leaves_room_for_icon_and_eye(MirelIcon icon, bool password, float left, float right)
    {
        using var scene = new KitScene();
        var text = New(scene, password, icon).Input.TextLabel!.Rect;
        Assert.Equal((new Vector2(left, 4), new Vector2(-right, -4)), (text.OffsetMin, text.OffsetMax));
    }

    [Fact]
    public void A_checkbox_shows_its_gem_and_asks_for_a_hint_if_it_is_disabled()
    {
        using var scene = new KitScene();
        var rect = MirelWidgets.Centre(MirelWidgets.Rect("Remember", scene.Root), Vector2.Zero, new(300, 40));
        var mark = MirelWidgets.Img("OldMark", rect, null, Color.White);
        var toggle = rect.Node.Add<Toggle>(it => it.Mark = mark);
        var checkbox = MirelCheckbox.Adopt(toggle, null, "Remember me");
        int hints = 0;
        checkbox.HintRequested += () => hints++;
        var gem = rect.Node.Child("Box/Diamond")!;

        scene.Click("Remember");
        Assert.True(toggle.On);
        // The adopted toggle's own mark is switched off, and the gem takes its place.
        Assert.False(mark.Enabled);
        var sizes = new List<float>();
        // Fifteen frames are a quarter of a second at 60 frames per second. The gem must grow past
        // full size on the way and settle at 1, so each frame is sampled and not just the last.
        for (int i = 0; i < 15; i++)
        {
            scene.Step();
            sizes.Add(gem.LocalScale.X);
        }
        Assert.True(sizes.Max() > 1);
        Assert.Equal(1, sizes[^1], 4);

        toggle.Interactable = false;
        scene.Step();
        Assert.Equal(0.45f, rect.Node.Get<FadeGroup>()!.Alpha);
        // A click on the disabled box leaves it ticked and raises HintRequested instead. Once it
        // is enabled again, a click changes the tick and asks for no hint.
        scene.Click("Remember");
        Assert.Equal((true, 1), (toggle.On, hints));
        toggle.Interactable = true;
        scene.Seconds(0.5);
        scene.Click("Remember");
        Assert.Equal((false, 1), (toggle.On, hints));
    }
}
