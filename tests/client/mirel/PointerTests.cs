/*
 * Checks how controls react to the pointer: pressing, hovering, dragging inside scroll views, the
 * wheel, enlarged hit areas and the drag threshold. Boxes are placed in the middle of the canvas,
 * and input is sent through the scene or straight to InputFeed when a button has to stay down. The
 * tests compare events, scales and scroll positions with the values expected. Some change settings
 * such as mobile mode first, because the component under test depends on them.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class PointerTests
{
    static NodeRect Box(KitScene scene, string name, float width = 200, float height = 100)
    {
        var rect = MirelWidgets.Img(name, scene.Root, null, Color.White);
        // Without this the picture would not receive the pointer, and the simulated input would
        // find nothing to hit.
        rect.TakesPointer = true;
        return MirelWidgets.Centre(rect.Rect, Vector2.Zero, new(width, height));
    }

    [Fact]
    public void A_pressed_control_shrinks_and_springs_back()
    {
        using var scene = new KitScene();
        var box = Box(scene, "Box");
        var button = box.Node.Add<Button>();
        var press = MirelPress.Add(box.Node, button, 0.97f);
        var told = new List<string>();
        press.Hover += on => told.Add("hover " + on);
        press.Pressed += on => told.Add("press " + on);

        // The right button must not count as a press. The click still brings the pointer over the
        // box, which accounts for the single hover event and lets the left button be pressed
        // without moving.
        scene.Click("Box", MouseButton.Right);
        InputFeed.Button(MouseButton.Left, true);
        scene.Seconds(0.1);
        Assert.Equal(0.97f, box.Node.LocalScale.X, 3);
        InputFeed.Button(MouseButton.Left, false);
        scene.Seconds(0.3);
        Assert.Equal(1, box.Node.LocalScale.X, 3);
        Assert.Equal(["hover True", "press True", "press False"], told);

        button.Interactable = false;
        scene.Click("Box");
        // A disabled button reports no press. The pointer was already over it, so no hover is
        // added either.
        Assert.Equal(3, told.Count);
    }

    [Fact]
    public void A_control_hidden_while_pressed_is_at_rest_when_shown_again()
    {
        using var scene = new KitScene();
        var box = Box(scene, "Box");
        var press = MirelPress.Add(box.Node, null, 0.9f);
        bool? hover = null;
        press.Hover += on => hover = on;
        scene.Hover("Box");
        InputFeed.Button(MouseButton.Left, true);
        scene.Seconds(0.1);
        Assert.True(press.IsPressed && press.IsHovered);
        // Hiding must clear press, hover and scale immediately, without another frame, since a
        // hidden node gets no release or exit event. Listeners are told that the hover has ended.
        box.Node.Active = false;
        Assert.Equal((false, false, false), (press.IsPressed, press.IsHovered, hover));
        Assert.Equal(Vector3.One, box.Node.LocalScale);
    }

    /// <summary>
    /// A finger leaves no pointer behind, so a hover on a touch device would stay lit after the
    /// tap.
    /// </summary>
    [Fact]
    public void Touches_do_not_hover()
    {
        using var scene = new KitScene();
        MirelTheme.IsMobile = true;
        var box = Box(scene, "Box");
        var press = MirelPress.Add(box.Node, null, 0.9f);
        var relay = HoverRelay.Add(box.Node);
        scene.Hover("Box");
        Assert.False(press.IsHovered || relay.IsHovered);
    }

    /// <summary>
    /// Sets up a window of 400 by 200 over content of 1000 by 800, which overflows by 600 both
    /// ways, and lets it scroll along one axis only. The item covers the window, so a drag begins
    /// on the item and not on the view.
    /// </summary>
    static (ScrollView View, NodeRect Item) ScrollingRow(KitScene scene, bool horizontal)
    {
        var window = Box(scene, "Window", 400, 200);
        var content = MirelWidgets.Place(MirelWidgets.Rect("Content", window), new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(1000, 800));
        var item = MirelWidgets.Img("Item", content, null, Color.White);
        item.TakesPointer = true;
        MirelWidgets.Place(item.Rect, new(0, 0.5f), new(0, 0.5f), Vector2.Zero, new(400, 200));
        var view = window.Node.Add<ScrollView>();
        view.Content = content;
        view.Horizontal = horizontal;
        view.Vertical = !horizontal;
        return (view, item.Rect);
    }

    /// <summary>
    /// The view scrolls across the item's axis, and the longer component of the drag decides who
    /// gets it. With 15 right and 60 down, a horizontal item leaves the drag to the view. In the
    /// tie of 60 and 60 the item wins.
    /// </summary>
    [Theory]
    [InlineData(true, 60, 60, true)]
    [InlineData(true, 15, 60, false)]
    [InlineData(false, 15, 60, true)]
    [InlineData(false, 60, 15, false)]
    public void An_item_handles_only_drags_along_its_own_axis(bool horizontal, float right, float down, bool own)
    {
        using var scene = new KitScene();
        var (view, item) = ScrollingRow(scene, !horizontal);
        var router = ScrollRouter.ForSwipe(item.Node, horizontal);
        int begun = 0;
        int dragged = 0;
        int ended = 0;
        router.OwnBeginDrag += _ => begun++;
        router.OwnDrag += _ => dragged++;
        router.OwnEndDrag += _ => ended++;
        var before = view.Content!.AnchoredPosition;
        scene.Drag("Item", new(right, -down));
        // A drag has one begin and one end, but the number of moves between depends on the frames,
        // so there only more than zero is asked.
        Assert.Equal((own ? 1 : 0, own, own ? 1 : 0), (begun, dragged > 0, ended));
        // Exactly one side reacts: the content stays put if the item took the drag, and moves if
        // it did not.
        Assert.Equal(own, before == view.Content.AnchoredPosition);
    }

    [Fact]
    public void The_mouse_wheel_scrolls_a_row_by_fixed_steps()
    {
        using var scene = new KitScene();
        var (view, _) = ScrollingRow(scene, horizontal: true);
        ScrollRouter.ForWheel(view, 120);
        scene.Wheel("Window", -1);
        // One notch moves 120 of the 600 that can be scrolled, which is 0.2.
        Assert.Equal(0.2f, view.Position.X, 3);
        view.Position = new(0.95f, 0);
        scene.Wheel("Window", -1);
        // 0.95 + 0.2 would overshoot, so the position stops at 1; the notch back then starts from
        // there and gives 0.8.
        Assert.Equal(1, view.Position.X, 3);
        scene.Wheel("Window", 1);
        Assert.Equal(0.8f, view.Position.X, 3);
    }

    /// <summary>
    /// Each axis takes the larger of the control's size and the size asked for: 200 beats 180,
    /// while 72 beats 50.
    /// </summary>
    [Theory]
    [InlineData(40, 40, 72, 72, 72, 72)]
    [InlineData(200, 50, 180, 72, 200, 72)]
    public void A_hit_pad_is_at_least_as_large_as_its_target(float w, float h, float askedW, float askedH, float padW, float padH)
    {
        using var scene = new KitScene();
        var box = Box(scene, "Box", w, h);
        MirelWidgets.Rect("Content", box);
        var pad = HitPad.Add(box, new(askedW, askedH));
        Assert.Equal(new Vector2(padW, padH), pad.Rect.Size);
        // The pad goes in before the existing content, so it lies behind it and does not take its
        // clicks. Its mesh is empty, so it catches the pointer without being drawn.
        Assert.Equal(0, pad.Node.Index);
        Assert.Equal(0, KitScene.MeshOf(pad).VertexCount);
    }

    /// <summary>
    /// The threshold is a twentieth of the density, 420 / 20 = 21, but it only ever raises the
    /// usual value, so 30 stays. A density of 0 means unknown and changes nothing, as does a
    /// desktop.
    /// </summary>
    [Theory]
    [InlineData(true, 420, 10, 21)]
    [InlineData(true, 420, 30, 30)]
    [InlineData(true, 0, 10, 10)]
    [InlineData(false, 420, 10, 10)]
    public void Only_dense_touch_screens_have_a_larger_drag_threshold(bool mobile, float dpi, float usual, float now)
    {
        using var scene = new KitScene();
        MirelTheme.IsMobile = mobile;
        Screen.Dpi = dpi;
        Selection.DragThreshold = usual;
        var scope = scene.Root.Node.Add<DragThresholdScope>();
        Assert.Equal(now, Selection.DragThreshold);
        // The threshold is global, so the scope must put the former value back when it is switched
        // off.
        scope.Enabled = false;
        Assert.Equal(usual, Selection.DragThreshold);
    }
}
