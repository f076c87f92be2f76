/*
 * Checks dialogs and the keyboard focus ring. Open dialogs form a stack whose uppermost one is
 * MirelModal.Top; the tests open, close, hide and adopt dialogs and watch that value together with
 * the Closed event. The ring tests select a control and look at where the ring is drawn, if at
 * all. Closing is animated, so the scene must run on before a dialog is really gone.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class ModalTests
{
    [Fact]
    public void Dialogs_stack_and_close_after_their_animation()
    {
        using var scene = new KitScene();
        var a = MirelModal.Create(scene.Root, new(480, 260), "Leave?");
        var b = MirelModal.Create(scene.Root, new(480, 260), null);
        int closed = 0;
        b.Closed += () => closed++;
        Assert.Null(MirelModal.Top);
        a.Open();
        b.Open();
        Assert.Same(b, MirelModal.Top);
        scene.Seconds(0.3);
        Assert.Equal(Vector3.One, b.Panel.Node.LocalScale);
        b.Close();
        // IsOpen turns false at once, but the dialog stays on top and Closed is held back until
        // the animation is over. Only then is the node deactivated.
        Assert.Equal((false, b, 0), (b.IsOpen, MirelModal.Top, closed));
        scene.Seconds(0.3);
        Assert.Equal((a, 1, false), (MirelModal.Top, closed, b.Node.Active));
        b.Open();
        b.Close();
        // Reopening in the middle of closing has to call off the pending close, or the dialog
        // would vanish shortly afterwards.
        b.ShowInstant();
        Assert.True(b.IsOpen);
        // Showing a dialog's node again puts it on top, even above one that was opened later.
        a.Node.Active = false;
        a.Node.Active = true;
        Assert.Same(a, MirelModal.Top);
    }

    [Fact]
    public void Only_a_click_beside_the_panel_asks_to_close_it()
    {
        using var scene = new KitScene();
        var modal = MirelModal.Create(scene.Root, new(480, 260), "Leave?");
        // The title is the panel's width less 32 on each side, 480 - 64 = 416. The body gives up
        // 96 of the height above and 32 below, which leaves 132.
        Assert.Equal(new Vector2(416, 40), modal.Title!.Rect.Size);
        Assert.Equal(260 - 96 - 32, modal.Body.Height);
        modal.Open();
        scene.Seconds(0.3);
        // The middle of the 1280 by 720 window, and so inside the panel. The click must not fall
        // through to the scrim.
        scene.Click(new Vector2(640, 360));
        Assert.True(modal.IsOpen);
        int asked = 0;
        // A handler replaces the default: it is told of the click, and the dialog stays open until
        // the handler closes it. With null, the click closes the dialog itself.
        modal.CloseRequest = () => asked++;
        scene.Click(new Vector2(50, 50));
        Assert.Equal((1, true), (asked, modal.IsOpen));
        modal.CloseRequest = null;
        scene.Click(new Vector2(50, 50));
        scene.Seconds(0.3);
        Assert.False(modal.Node.Active);
    }

    [Fact]
    public void An_adopted_dialog_is_styled_once_and_follows_its_owner()
    {
        using var scene = new KitScene();
        var dialog = MirelWidgets.Rect("Dialog", scene.Root);
        var modal = MirelModal.Adopt(dialog, new(500, 300), null);
        int parts = dialog.Node.Children.Count;
        // Adopting the same node again returns the existing component and adds no second set of
        // parts.
        Assert.Same(modal, MirelModal.Adopt(dialog, new(500, 300), null));
        Assert.Equal(parts, dialog.Node.Children.Count);
        // The order of children is the drawing order, so the scrim must come first and the body
        // last. No title is listed, because null was passed for it.
        Assert.Equal(
            ["Scrim", "Shadow", "Fill", "Ring", "DecoFrame", "Keystone", "Body"],
            dialog.Node.Children.Select(child => child.Name));
        int closed = 0;
        modal.Closed += () => closed++;
        Assert.Same(modal, MirelModal.Top);
        // The owner hides the dialog without calling Close. It must leave the stack and raise
        // Closed at once, as an inactive node can play no animation.
        dialog.Node.Active = false;
        Assert.Equal((null, 1), (MirelModal.Top, closed));
        // Open does not show an adopted dialog that its owner has hidden; only the owner's
        // activation brings it back.
        modal.Open();
        Assert.False(dialog.Node.Active);
        dialog.Node.Active = true;
        Assert.Same(modal, MirelModal.Top);
    }

    [Fact]
    public void The_focus_ring_shows_only_while_the_keyboard_is_used()
    {
        using var scene = new KitScene();
        var layer = MirelWidgets.Stretch(MirelWidgets.Rect("Layer", scene.Root), 0);
        var ring = MirelFocusRing.Create(layer);
        var picture = ring.Node.Get<Picture>()!;
        var button = MirelButton.Create(scene.Root, MirelButtonKind.Foil, "GO", new(200, 68));
        button.Rect.AnchoredPosition = new(100, 50);
        MirelButton.Create(scene.Root, MirelButtonKind.Icon, null, new(56, 56)).Rect.AnchoredPosition = new(-200, 50);

        Selection.Current = button.Node;
        scene.Step();
        Assert.False(picture.Enabled);
        scene.Press(Key.Up);
        // Selected again after the key press, because an arrow key may itself move the selection.
        Selection.Current = button.Node;
        scene.Step();
        Assert.True(picture.Enabled);
        // The ring stands 4 outside the button on each side: 200 by 68 becomes 208 by 76, and the
        // corner of 12 becomes 16.
        Assert.Equal((new Vector2(100, 50), new Vector2(208, 76), "ring_16_2"),
            (new Vector2(ring.Node.LocalPosition.X, ring.Node.LocalPosition.Y), ring.Rect.Size, picture.Sprite!.Name));
        Selection.Current = Find.ByName("IconButton");
        scene.Step();
        Assert.Equal("ring_12_2", picture.Sprite!.Name);
        scene.Click("FoilButton");
        Assert.False(picture.Enabled);
    }

    /// <summary>
    /// The ring lives in a layer outside the scroll view, so it has to be clipped to the view
    /// separately. At 200 the button spans 166 to 234, wholly above the view's edge at 100. What is
    /// drawn is checked, not whether the ring is enabled.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(200, false)]
    public void The_focus_ring_is_scrolled_away_with_its_control(float scrolled, bool isSeen)
    {
        using var scene = new KitScene();
        var view = MirelWidgets.Centre(MirelWidgets.Rect("View", scene.Root), default, new(300, 200));
        view.Node.Add<ScrollView>();
        var button = MirelButton.Create(view, MirelButtonKind.Foil, "GO", new(200, 68));
        button.Rect.AnchoredPosition = new(0, scrolled);
        MirelFocusRing.Create(MirelWidgets.Stretch(MirelWidgets.Rect("Layer", scene.Root), 0));

        scene.Press(Key.Up);
        Selection.Current = button.Node;
        scene.Step();
        Assert.Equal(isSeen, TestHost.DrawnGraphics().Exists(drawn => drawn.Name == "FocusRing"));
    }
}
