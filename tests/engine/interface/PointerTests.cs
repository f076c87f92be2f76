/*
 * Checks which nodes receive pointer, drag and touch events, and in what order. The tests feed
 * input through InputFeed or the host's gestures, run frames, and read what small recording
 * components noted. Pointer positions count y from the bottom, so in the 720 high window y = 695
 * is the middle of a 50 high box at the top. Events fed without a frame between them are handled
 * together by the next one, which several tests rely on.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

public class PointerTests
{
    /// <summary>
    /// Notes each pointer event as a word, and a click as its button and its count within a quick
    /// series.
    /// </summary>
    class Watcher : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public readonly List<string> Seen = [];
        public void OnPointerEnter(PointerEvent pointer) => Seen.Add("enter");
        public void OnPointerExit(PointerEvent pointer) => Seen.Add("exit");
        public void OnPointerDown(PointerEvent pointer) => Seen.Add("down");
        public void OnPointerUp(PointerEvent pointer) => Seen.Add("up");
        public void OnPointerClick(PointerEvent pointer) => Seen.Add($"{pointer.Button} {pointer.Clicks}");
        /// <summary>
        /// Joins the notes and then empties the list, so each call returns only what came since the
        /// last one. The pattern always matches and Clear always returns true; they are there to
        /// build the text before the list is cleared. Returns an empty string if nothing was seen.
        /// </summary>
        public string Taken() => string.Join(", ", Seen.Concat([""])).TrimEnd(',', ' ') is var all && Clear() ? all : "";
        bool Clear() { Seen.Clear(); return true; }
    }

    class Dragger : Component, IBeginDrag, IDrag, IEndDrag
    {
        public string Seen = "";
        public Vector2 Way;
        public void OnBeginDrag(PointerEvent pointer) => Seen += "begin ";
        /// <summary>
        /// Overwritten by each event, so the full way from the press to the last drag event
        /// remains.
        /// </summary>
        public void OnDrag(PointerEvent pointer) => Way = pointer.Position - pointer.PressPosition;
        public void OnEndDrag(PointerEvent pointer) => Seen += "end";
    }

    [Fact]
    public void Clicks_shorter_than_a_frame_hit_the_right_nodes()
    {
        Watcher left = null!, right = null!;
        using var host = new InterfaceScene(root =>
        {
            left = root.Box("left", 0, 0, 50, 50, Color.White).Node.Add<Watcher>();
            right = root.Box("right", 100, 0, 50, 50, Color.White).Node.Add<Watcher>();
        });
        // Both clicks are queued before one Step, so each must be tested against the pointer
        // position it was made at, not the final one.
        foreach (var x in new[] { 25, 125 })
        {
            InputFeed.Move(new(x, 695));
            InputFeed.Button(MouseButton.Left, true);
            InputFeed.Button(MouseButton.Left, false);
        }
        host.Step();

        Assert.Equal("enter, down, up, Left 1, exit", left.Taken());
        Assert.Equal("enter, down, up, Left 1", right.Taken());
        host.Click("right");
        host.Click("right", MouseButton.Right);
        // A quick second click counts as 2, while the right button has its own count. No enter
        // appears because the pointer never left the box.
        Assert.Equal("down, up, Left 2, down, up, Right 1", right.Taken());
        // A second's pause ends the series, so the next click counts as 1 again.
        host.Seconds(1);
        host.Click("right");
        Assert.Equal("down, up, Left 1", right.Taken());
    }

    /// <summary>
    /// Until the new scene is marked as seen, a click only enters the box and neither presses nor
    /// clicks. With taps the box is also left each time, whereas the mouse stays on it and so does
    /// not enter again for the second click.
    /// </summary>
    [Theory]
    [InlineData(false, "enter", "down, up, Left 1")]
    [InlineData(true, "enter, exit", "enter, down, up, Left 1, exit")]
    public void A_click_made_while_the_previous_scene_was_visible_does_not_reach_the_new_one(bool taps, string before, string after)
    {
        Watcher watcher = null!;
        using var host = new InterfaceScene(root => watcher = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Watcher>());
        Workers.Inline = false;
        // Loading runs the registered build again, which points watcher at the new scene's box.
        Scenes.Load("Interface");
        host.Frames(2);
        host.Taps = taps;
        host.Click("box");
        Assert.Equal(before, watcher.Taken());
        Scenes.IsSeen = true;
        host.Click("box");
        Assert.Equal(after, watcher.Taken());
    }

    [Fact]
    public void Releasing_elsewhere_is_no_click_and_nodes_that_move_under_the_pointer_are_entered()
    {
        Watcher watcher = null!;
        using var host = new InterfaceScene(root => watcher = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Watcher>());
        host.Drag("box", new(200, 0));
        // The release goes to the node that was pressed, even though the pointer has left it, but
        // no click follows.
        Assert.Equal("enter, down, exit, up", watcher.Taken());

        // Puts the box under the resting pointer. It must be entered although the pointer itself
        // does not move.
        watcher.Rect.AnchoredPosition += new Vector2(200, 0);
        host.Step();
        Assert.Equal("enter", watcher.Taken());
        // Going inactive reports no exit, but coming back counts as a new enter.
        watcher.Node.Active = false;
        host.Step();
        watcher.Node.Active = true;
        host.Step();
        Assert.Equal("enter", watcher.Taken());
    }

    [Fact]
    public void Drags_begin_after_the_threshold_and_do_not_click_the_button_under_them()
    {
        var clicks = 0;
        Dragger dragger = null!;
        using var host = new InterfaceScene(root =>
        {
            // The drag handler is on the parent and the button on its child, so a press on the
            // button can turn into a drag of the list.
            dragger = root.At("list", 0, 0, 400, 400).Add<Dragger>();
            dragger.Node.Box("button", 10, 10, 100, 100, Color.White).Node.Add<Button>().Clicked.Add(() => clicks++);
        });
        host.Drag("button", new(6, 0));
        // Six pixels stay below the threshold and still click. The longer drag begins and ends
        // without a click, so the count remains 1.
        Assert.Equal(("", 1), (dragger.Seen, clicks));
        host.Drag("button", new(30, -5));
        // The way is measured from the press, so it includes the part before the drag was
        // recognised.
        Assert.Equal(("begin end", 1, new Vector2(30, -5)), (dragger.Seen, clicks, dragger.Way));
    }

    /// Opaque in its right half only.
    static Sprite HalfSprite() => new(Texture.FromColors(2, 1, [new(255, 255, 255, 0), Color32.White]));

    /// <summary>
    /// The points are 20 and 80 across a box of 100, one in each half of the sprite. With a
    /// threshold of 0 the transparent half is hit too; with 1 it lets the pointer through to the
    /// floor. The spot's clear colour changes neither result.
    /// </summary>
    [Theory]
    [InlineData(0, "spot spot")]
    [InlineData(1, "floor spot")]
    public void A_sprites_alpha_decides_what_the_pointer_hits_and_its_colour_never_does(float threshold, string met)
    {
        using var host = new InterfaceScene(root =>
        {
            root.Box("floor", 0, 0, 100, 100, Color.White);
            // A depth scale of 0 gives the node a matrix that has no inverse, and hit testing must
            // still work.
            root.Box("spot", 0, 0, 100, 100, Color.Clear)
                .Set(spot => (spot.Sprite, spot.HitThreshold) = (HalfSprite(), threshold))
                .Node.LocalScale = new(1, 1, 0);
        });
        Assert.Equal(met, $"{HitTest.At(new(20, 700))?.Name} {HitTest.At(new(80, 700))?.Name}");
    }

    [Fact]
    public void Clips_groups_and_covers_decide_what_the_pointer_hits()
    {
        FadeGroup group = null!;
        using var host = new InterfaceScene(root =>
        {
            root.Box("floor", 0, 0, 300, 100, Color.White);
            var window = root.At("window", 0, 0, 100, 100);
            window.Add<ClipArea>();
            group = window.Add<FadeGroup>();
            window.Box("wide", 0, 0, 300, 100, Color.White);
        });

        // The box is 300 wide but clipped to 100, so x = 150 reaches the floor beside it.
        Assert.Equal("wide floor", $"{HitTest.At(new(50, 700))?.Name} {HitTest.At(new(150, 700))?.Name}");
        // A fully faded group still takes the pointer; only TakesPointer lets it through.
        group.Alpha = 0;
        Assert.Equal("wide", HitTest.At(new(50, 700))?.Name);
        group.TakesPointer = false;
        Assert.Equal("floor", HitTest.At(new(50, 700))?.Name);
        // Click refuses to press a node that is covered at that point, and names the one in its
        // way.
        Assert.Contains("Canvas/floor is in the way", Assert.Throws<InvalidOperationException>(() => host.Click("wide")).Message);
    }

    [Fact]
    public void Touches_can_click_and_leave_nothing_hovered()
    {
        Watcher watcher = null!;
        using var host = new InterfaceScene(root => watcher = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Watcher>());
        // Holding for half a second is still a click, and lifting the finger also leaves the box.
        host.Touch("box", seconds: 0.5);

        Assert.Equal("enter, down, up, Left 1, exit", watcher.Taken());
    }

    [Fact]
    public void A_second_finger_neither_clicks_nor_disturbs_the_first()
    {
        Watcher one = null!, other = null!;
        using var host = new InterfaceScene(root =>
        {
            one = root.Box("one", 0, 0, 50, 50, Color.White).Node.Add<Watcher>();
            other = root.Box("other", 100, 0, 50, 50, Color.White).Node.Add<Watcher>();
        });
        // The second finger begins and ends while the first is down. Its box sees nothing at all,
        // not even an enter.
        foreach (var (finger, phase) in ((int, TouchPhase)[])
            [(1, TouchPhase.Began), (2, TouchPhase.Began), (2, TouchPhase.Ended), (1, TouchPhase.Ended)])
        {
            InputFeed.Touch(finger, phase, new(finger == 1 ? 25 : 125, 695));
            host.Step();
        }
        Assert.Equal(("enter, down, up, Left 1, exit", ""), (one.Taken(), other.Taken()));
    }

    /// <summary>
    /// The finger also drives the mouse state. A cancelled touch still sends up to the box, but no
    /// click.
    /// </summary>
    [Theory]
    [InlineData(TouchPhase.Ended, "down held up", "enter, down, up, Left 1, exit")]
    [InlineData(TouchPhase.Cancelled, "down held", "enter, down, up, exit")]
    public void The_first_finger_is_also_the_mouse_and_clicks_unless_it_is_cancelled(TouchPhase end, string mouse, string seen)
    {
        var told = new List<string>();
        Watcher watcher = null!;
        using var host = new InterfaceScene(root =>
        {
            watcher = root.Box("box", 0, 0, 50, 50, Color.White).Node.Add<Watcher>();
            root.Add<MouseReader>().Told = told.Add;
        });
        // Begin and end are fed together at different places. The reader wants each place exactly,
        // so down and up can only come from separate frames.
        InputFeed.Touch(5, TouchPhase.Began, new(25, 695));
        InputFeed.Touch(5, end, new(30, 695));
        host.Frames(2);
        // Distinct removes repeats, as the button may be held for more than one frame.
        Assert.Equal((mouse, seen), (string.Join(' ', told.Distinct()), watcher.Taken()));
        // Once the touch is over, the pointer rests on no node.
        Assert.Null(HitTest.At(Input.Pointer));
    }

    class MouseReader : Component
    {
        /// <summary>
        /// Must be set right after the component is added, because OnFrame calls it without a null
        /// check.
        /// </summary>
        public Action<string> Told = null!;

        protected override void OnFrame()
        {
            if (Input.WentDown(MouseButton.Left) && Input.Pointer == new Vector2(25, 695))
                Told("down");
            if (Input.Held(MouseButton.Left))
                Told("held");
            if (Input.WentUp(MouseButton.Left) && Input.Pointer == new Vector2(30, 695))
                Told("up");
        }
    }

    [Fact]
    public void After_a_touch_the_pointer_is_back_where_the_mouse_rests()
    {
        using var host = new InterfaceScene(root => root.Box("box", 0, 0, 50, 50, Color.White));
        // Away from the box, so a pointer left at the touch would be noticed.
        var resting = new Vector2(125, 695);
        InputFeed.Move(resting);
        host.Touch("box");
        Assert.Equal(resting, Input.Pointer);
    }

    [Fact]
    public void Losing_the_focus_ends_what_is_held_without_a_click()
    {
        Watcher mouse = null!, finger = null!;
        using var host = new InterfaceScene(root =>
        {
            mouse = root.Box("mouse", 0, 0, 50, 50, Color.White).Node.Add<Watcher>();
            finger = root.Box("finger", 100, 0, 50, 50, Color.White).Node.Add<Watcher>();
        });
        InputFeed.Move(new(25, 695));
        InputFeed.Button(MouseButton.Left, true);
        InputFeed.Touch(5, TouchPhase.Began, new(125, 695));
        InputFeed.Key(Key.Alt, true);
        host.Step();
        // Ends the mouse button, the finger and the key together. Both boxes get an up without a
        // click, and only the finger's box is left.
        InputFeed.FocusLost();
        host.Frames(2);
        Assert.False(Input.Held(MouseButton.Left) || Input.Held(Key.Alt) || Input.Touches.Count > 0);

        // The real releases arrive late and must not cause a second up or a click.
        InputFeed.Button(MouseButton.Left, false);
        InputFeed.Touch(5, TouchPhase.Ended, new(125, 695));
        host.Frames(2);
        Assert.Equal(("enter, down, up", "enter, down, up, exit"), (mouse.Taken(), finger.Taken()));
        host.Click("mouse");
        // The next click works normally and counts as 1, so the interrupted press was not counted.
        Assert.Equal("down, up, Left 1", mouse.Taken());
    }

    [Fact]
    public void A_finger_that_moves_at_once_is_still_seen_to_begin()
    {
        var phases = new List<TouchPhase>();
        using var host = new InterfaceScene(root => root.Add<Toucher>().Seen = phases.Add);
        // All three phases are queued before the first frame. Over two frames the finger shows as
        // begun and then ended, and the move between them is not reported.
        foreach (var phase in (TouchPhase[])[TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended])
            InputFeed.Touch(5, phase, new(25, 695));
        host.Frames(2);
        Assert.Equal([TouchPhase.Began, TouchPhase.Ended], phases);
    }

    class Toucher : Component
    {
        public Action<TouchPhase> Seen = null!;
        protected override void OnFrame() => Input.Touches.ToList().ForEach(touch => Seen(touch.Phase));
    }
}
