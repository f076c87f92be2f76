/*
 * Runs the interface for very long, or with very much in it, and checks that memory, input order,
 * drawing and the letter atlas hold up. EverythingThereIs builds a mixed scene for the first two
 * tests; the other two build a single label each.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

public class LongPlayTests
{
    /// <summary>
    /// Combines layout, buttons, a text field, clipping, scrolling, fading and a shadow, so that a
    /// frame passes through all of them.
    /// </summary>
    static void EverythingThereIs(Node root)
    {
        var column = root.At("column", 0, 0, 300, 100);
        column.Add<LineLayout>(line => line.IsVertical = line.SizesChildren = true);
        column.Add<SizeFitter>().FitsHeight = true;
        for (var i = 0; i < 5; i++)
            column.Text($"Row {i}", 0, 0, 300, 20).Node.Add<Button>();
        var field = root.Box("field", 400, 0, 200, 40, Color.Black).Node;
        field.Add<TextField>().TextLabel = field.Text("", 5, 5, 190, 30);
        var list = root.Box("list", 400, 100, 200, 200, Color.Black).Node;
        list.Add<ClipArea>().Softness = new(0, 10);
        list.Add<ScrollView>().Content = list.Box("content", 0, 0, 200, 1000, Color.White).Rect;
        root.At("faded", 700, 0, 100, 100).Add<FadeGroup>(fade => fade.Alpha = 0.5f).Node.Box("ring", 0, 0, 50, 50, Color.White)
            .Set(ring => (ring.Style, ring.FillAmount) = (PictureStyle.Filled, 0.3f)).Node.Add<Shadow>();
    }

    [Fact]
    public void A_hundred_thousand_frames_leave_nothing_behind()
    {
        using var host = new InterfaceScene(EverythingThereIs);
        // Leaves the field in use and the pointer over the ring, so the measured frames include
        // those states.
        host.Click("field");
        host.Type("writing");
        host.Hover("ring");
        // Lets one-time allocations happen before counting starts.
        Play(300);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(100_000);

        // 8000 bytes over 100,000 frames is less than a tenth of a byte per frame, so a single
        // small object per frame would fail. Only this thread's allocations are counted.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 8000);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                host.Step();
                InterfaceDrawing.Draw();
            }
        }
    }

    [Fact]
    public void Input_during_a_stall_takes_effect_once_and_in_order()
    {
        using var host = new InterfaceScene(EverythingThereIs);
        var clicks = 0;
        TestHost.Shown("Row 1").Get<Button>()!.Clicked.Add(() => clicks++);
        host.Wheel("list", -3);

        // Two clicks and two letters are queued with no frame between them. The letters reach the
        // field only if the second click is handled before them, and the first click must count
        // once.
        InputFeed.Move(new(20, Screen.Height - 30));
        InputFeed.Button(MouseButton.Left, true);
        InputFeed.Button(MouseButton.Left, false);
        InputFeed.Move(new(450, Screen.Height - 20));
        InputFeed.Button(MouseButton.Left, true);
        InputFeed.Button(MouseButton.Left, false);
        foreach (var letter in "ab")
            InputFeed.Text(letter);
        host.Stall(3);
        host.Seconds(1);

        Assert.Equal((1, "ab"), (clicks, TestHost.Text("field")));
        // At rest the content's centre is 500 below its top, and the list's top is 100 above its
        // own centre, so y is -400. The sum is therefore the distance scrolled: three notches of
        // 40.
        Assert.Equal(120, TestHost.Shown("content").LocalPosition.Y + 500 - 100, 0.01f);
    }

    [Fact]
    public void Of_a_very_long_list_only_the_visible_lines_are_drawn()
    {
        ScrollView view = null!;
        using var host = new InterfaceScene(root =>
        {
            var list = root.At("list", 0, 0, 200, 100);
            list.Add<ClipArea>();
            view = list.Add<ScrollView>();
            // Each line has four digits, so all 9000 would make 36,000 quads. The limits below
            // allow roughly 4 to 10 lines, at the top, the middle and the end of the list.
            var lines = string.Join('\n', Enumerable.Range(0, 9000).Select(i => $"{i:0000}"));
            var label = list.Text(lines, 0, 0, 200, 10).Set(l => l.Anchor = Anchor.UpperLeft);
            label.Node.Add<SizeFitter>().FitsHeight = true;
            view.Content = label.Rect;
        });
        foreach (var place in new[] { 1, 0.5f, 0 })
        {
            view.Position = new(0, place);
            host.Step();
            Assert.InRange(InterfaceDrawing.Draw().Items.ToArray().Single().QuadCount, 15, 40);
        }
    }

    [Fact]
    public void Letters_in_ever_new_sizes_find_room_in_the_atlas_and_stay_correct()
    {
        Label label = null!;
        using var host = new InterfaceScene(
            root => label = root.Text("Hamburgefonstiv 0123456789", 10, 10, 1200, 200, size: 47).Set(l => l.Wraps = false));
        var first = Ink();
        // About 270 sizes of 25 different characters pass through the atlas. Drawing inside the
        // loop makes each size actually used.
        for (var size = 20f; size < 47; size += 0.1f)
        {
            label.Size = size;
            InterfaceDrawing.Draw();
        }
        label.Size = 47;

        Assert.Equal(first, Ink(), 0.5f);

        // Sums the red of the first 300 rows, which include the whole label. Missing or wrong
        // letters would change the sum.
        static float Ink()
        {
            var picture = TestHost.Paint();
            return Enumerable.Range(0, 300).Sum(y => Enumerable.Range(0, 1280).Sum(x => picture[x, y].R));
        }
    }
}
