/*
 * Checks buttons and toggles under pointer and keyboard: their states and looks, when they report
 * a click, and how the selection moves. Each test builds its controls in an InterfaceScene, mostly
 * through the Button helper, which logs clicks by name. Input goes through the host or directly
 * into InputFeed, which needs a Step before its effect can be checked. Results are read from the
 * controls, the log and the shared Selection.
 */
namespace Salon.Engine.Tests;

public class ControlTests
{
    static Button Button(Node root, string name, float x, float y, List<string>? clicked = null)
    {
        var button = root.Box(name, x, y, 80, 30, Color.White).Node.Add<Button>();
        // Without a list a click is simply not recorded.
        button.Clicked.Add(() => clicked?.Add(name));
        return button;
    }

    [Fact]
    public void A_button_shows_its_state_and_can_be_clicked_only_while_enabled()
    {
        var clicked = new List<string>();
        Button button = null!;
        FadeGroup group = null!;
        using var host = new InterfaceScene(root =>
        {
            group = root.Add<FadeGroup>();
            button = Button(root, "go", 0, 0, clicked);
            button.Colors = ControlColors.Default with { Hovered = new(1, 0, 0), Pressed = new(0, 1, 0), Disabled = new(0, 0, 1) };
        });
        Color Tint()
        {
            // Gives a gradual change of tint the time to finish before the color is read.
            host.Seconds(0.2);
            return button.Target!.DrawnTint;
        }

        host.Hover("go");
        Assert.Equal((ControlState.Hovered, new(1, 0, 0)), (button.State, Tint()));
        InputFeed.Button(MouseButton.Left, true);
        host.Step();
        Assert.Equal((ControlState.Pressed, new(0, 1, 0)), (button.State, Tint()));
        InputFeed.Button(MouseButton.Left, false);
        host.Step();
        Assert.Equal((ControlState.Hovered, 1), (button.State, clicked.Count));
        group.Interactable = false;
        // The state is read before Tint lets time pass, so it must follow the group at once,
        // without a frame in between.
        Assert.Equal((ControlState.Disabled, new(0, 0, 1)), (button.State, Tint()));
        host.Click("go");
        Assert.Single(clicked);
        // The button is still disabled here, but without a transition it shows white instead of
        // the blue for that state.
        button.Transition = Transition.None;
        Assert.Equal(Color.White, Tint());
    }

    [Fact]
    public void Sprites_swap_with_the_state()
    {
        var hovered = new Sprite(Texture.FromColors(1, 1, [Color32.White]));
        Button button = null!;
        using var host = new InterfaceScene(root =>
        {
            button = Button(root, "go", 0, 0);
            (button.Transition, button.HoveredSprite) = (Transition.Sprite, hovered);
        });
        host.Hover("go");
        Assert.Same(hovered.Texture, button.Target!.Texture);
        // This point lies beside the button of 80 × 30, so the pointer leaves it and the hovered
        // sprite must go.
        host.Click(new System.Numerics.Vector2(600, 300));
        Assert.Null(button.Target.Texture);
    }

    [Fact]
    public void Enter_presses_only_a_control_selected_with_the_keyboard()
    {
        var clicked = new List<string>();
        using var host = new InterfaceScene(root =>
        {
            // The buttons form a square, a and b above c and d, so each arrow key below has one
            // clear target.
            foreach (var (name, x, y) in new[] { ("a", 0, 0), ("b", 100, 0), ("c", 0, 100), ("d", 100, 100) })
                Button(root, name, x, y, clicked);
        });

        host.Click("a");
        host.Press(Key.Enter);
        // Enter added nothing: the mouse click on a does not make it a target for the keyboard.
        Assert.Equal(["a"], clicked);
        // Tab leads to b, so the walk goes on from the clicked a. The arrows then circle through
        // d, c and a back to b.
        foreach (var (key, expected) in new[] { (Key.Tab, "b"), (Key.Down, "d"), (Key.Left, "c"), (Key.Up, "a"), (Key.Right, "b") })
        {
            host.Press(key);
            Assert.Equal(expected, Selection.Current?.Name);
        }
        foreach (var key in new[] { Key.Enter, Key.Space })
        {
            InputFeed.Key(key, true);
            host.Step();
            // A repeat while the key is held must not press again, so Enter and Space add one "b"
            // each.
            InputFeed.Repeat(key);
            InputFeed.Key(key, false);
            host.Step();
        }
        Assert.Equal(["a", "b", "b"], clicked);
        host.Press(Key.Tab, Key.Shift);
        Assert.Equal("a", Selection.Current?.Name);
        Assert.Equal(ControlState.Selected, Selection.Current!.Get<Button>()!.State);
        host.Click(new System.Numerics.Vector2(600, 300));
        Assert.Null(Selection.Current);
    }

    [Fact]
    public void A_disabled_control_leaves_Enter_to_the_game()
    {
        Button button = null!;
        FadeGroup group = null!;
        using var host = new InterfaceScene(root =>
        {
            group = root.Add<FadeGroup>();
            button = Button(root, "go", 0, 0);
        });
        host.Press(Key.Tab);
        Assert.True(Selection.TakesEnter);
        button.Interactable = false;
        Assert.False(Selection.TakesEnter);
        (button.Interactable, group.Interactable) = (true, false);
        // The button itself is enabled again, but its disabled group is enough to release Enter.
        Assert.False(Selection.TakesEnter);
    }

    [Fact]
    public void Tab_skips_covered_and_disabled_controls()
    {
        Node cover = null!;
        using var host = new InterfaceScene(root =>
        {
            Button(root, "a", 0, 0);
            Button(root, "off", 0, 50).Interactable = false;
            // Taken out of automatic navigation, this button is passed over although it is
            // enabled.
            Button(root, "none", 0, 100).Navigation.Automatic = false;
            Button(root, "b", 0, 150);
            var list = root.Box("list", 0, 200, 100, 50, Color.White).Node;
            list.Add<ScrollView>(view => view.Content = list.At("rows", 0, 0, 100, 200).Rect);
            Button(list.Child("rows")!, "seen", 0, 0);
            // The row lies at 150 in a list only 50 high, so it is clipped until scrolled to. Tab
            // must reach it all the same.
            Button(list.Child("rows")!, "further down", 0, 150);
            list.Add<ClipArea>();
            // Being the last sibling and as large as the stage, the scrim covers the controls
            // before it and leaves only its own two.
            cover = root.Box("scrim", 0, 0, 1280, 720, Color.Black).Node;
            Button(cover, "yes", 200, 0);
            Button(cover, "no", 200, 50);
        });
        // Join draws the names one by one, so each is read right after its own key press.
        string Tabs(int count) => string.Join(' ', Enumerable.Range(0, count).Select(_ =>
        {
            host.Press(Key.Tab);
            return Selection.Current?.Name;
        }));

        Assert.Equal("yes no yes", Tabs(3));
        cover.Active = false;
        // The selected button vanished with the cover, so Tab starts again at a. The fifth press
        // wraps around after the four reachable controls.
        Assert.Equal("a b seen further down a", Tabs(5));
    }

    [Fact]
    public void Tab_continues_from_a_button_that_was_disabled_by_its_own_press()
    {
        using var host = new InterfaceScene(root =>
        {
            Button(root, "2", 0, 0);
            var chosen = Button(root, "5", 100, 0);
            chosen.Clicked.Add(() => chosen.Interactable = false);
            Button(root, "10", 200, 0);
        });

        // Tab, Tab selects "5" and Space disables it. If its place were forgotten, the last Tab
        // would start over at "2" instead of reaching "10".
        foreach (var key in new[] { Key.Tab, Key.Tab, Key.Space, Key.Tab })
            host.Press(key);

        Assert.Equal("10", Selection.Current?.Name);
    }

    [Fact]
    public void A_toggle_reports_its_changes_and_shows_its_mark()
    {
        var told = new List<bool>();
        Toggle toggle = null!;
        using var host = new InterfaceScene(root =>
        {
            toggle = root.Box("remember", 0, 0, 30, 30, Color.White).Node.Add<Toggle>();
            toggle.Mark = toggle.Node.Box("mark", 5, 5, 20, 20, Color.Black).Set(mark => mark.Enabled = false);
            toggle.Changed.Add(told.Add);
        });
        host.Click("remember");
        Assert.True(toggle.On && toggle.Mark!.Enabled);
        toggle.SetQuietly(false);
        toggle.On = true;
        // The two entries are from the click and from setting On. The quiet change to false is
        // missing, yet it took effect, or the last line would have changed nothing.
        Assert.Equal([true, true], told);
    }

    [Fact]
    public void A_copied_control_navigates_to_its_own_neighbours()
    {
        using var host = new InterfaceScene(root =>
        {
            var row = root.At("row", 0, 0, 200, 100);
            Button(row, "a", 0, 0).Navigation.Down = Button(row, "b", 0, 50);
        });
        var copy = TestHost.Shown("row").Copy(TestHost.Shown("Canvas"));

        // A reference within the copied row must lead to the copied b. Taken over unchanged, it
        // would still point to the first row's b.
        Assert.Same(copy.Child("b")!.Get<Button>(), copy.Child("a")!.Get<Button>()!.Neighbor(Direction.Down));
    }
}
