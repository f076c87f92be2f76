/*
 * Checks that wheel, drag, scroll bar, keyboard and shrinking content all leave a ScrollView in
 * the right place. The tests share the list built by List and read the distance scrolled through
 * Top. Position and bar value run the other way: 1 is the top and 0 the end.
 */
using System.Numerics;

namespace Salon.Engine.Tests;

public class ScrollTests
{
    /// <summary>
    /// Ten rows of 50 units make a content of 500 in a window of 100, so it can scroll by 400.
    /// </summary>
    static ScrollView List(Node root)
    {
        var window = root.Box("list", 0, 0, 200, 100, new(0.1f, 0.1f, 0.1f)).Node;
        window.Add<ClipArea>();
        var view = window.Add<ScrollView>();
        view.Content = window.At("content", 0, 0, 200, 500).Rect;
        for (var i = 0; i < 10; i++)
            view.Content!.Node.Box($"row{i}", 0, i * 50, 200, 49, Color.White).Node.Add<Button>();
        var track = root.Box("track", 210, 0, 10, 100, Color.White).Node;
        view.VerticalBar = track.Add<ScrollBar>();
        view.VerticalBar.Handle = track.Box("handle", 0, 0, 10, 20, Color.Black).Rect;
        return view;
    }

    /// <summary>
    /// How far the content's top is above the window's: 0 at the start, 400 at the end, negative
    /// when pulled too far down.
    /// </summary>
    static float Top(ScrollView view) => view.Content!.Node.LocalPosition.Y + view.Content.Area.Top - view.Rect.Area.Top;

    [Fact]
    public void Mouse_wheel_drags_and_scroll_bar_move_the_content()
    {
        ScrollView view = null!;
        using var host = new InterfaceScene(root => view = List(root));
        Assert.Equal(new Vector2(0, 1), view.Position);

        host.Wheel("list", -1);
        host.Seconds(0.5);
        Assert.Equal(40, Top(view), 0.01f);
        // Five notches back exceed the 40 scrolled, so the list must stop at the top.
        host.Wheel("list", 5);
        host.Seconds(0.5);
        Assert.Equal(0, Top(view), 0.01f);

        // Without inertia the list stops where the drag leaves it, so the distance is exact.
        view.Inertia = false;
        host.Drag("list", new(0, 60));
        host.Seconds(0.5);
        // The content only follows the part of the drag after it was recognised as one.
        Assert.Equal(48, Top(view), 0.01f);
        // 1 - 48 / 400 = 0.88.
        Assert.Equal(0.88f, view.VerticalBar!.Value, 0.01f);

        host.Drag("handle", new(0, -200));
        Assert.Equal((400, 0), (Top(view), view.VerticalBar.Value));
        view.VerticalBar.Value = 1;
        Assert.Equal(0, Top(view), 0.01f);
    }

    [Fact]
    public void A_flung_list_keeps_moving_and_an_overpulled_one_springs_back()
    {
        ScrollView view = null!;
        using var host = new InterfaceScene(root => view = List(root));
        host.Drag("list", new(0, 60), frames: 4);
        host.Seconds(1);
        // The drag covers only 60, so anything from 100 up comes from the fling.
        Assert.InRange(Top(view), 100, 400);
        host.Seconds(5);
        var rest = Top(view);
        host.Step();
        Assert.Equal(rest, Top(view));

        view.Position = new(0, 1);
        InputFeed.Move(new(100, 700));
        InputFeed.Button(MouseButton.Left, true);
        host.Step();
        // The pointer goes down by 120 in all, but past the top the content gives way by 60 at
        // most.
        foreach (var y in new[] { 680, 580 })
        {
            InputFeed.Move(new(100, y));
            host.Step();
        }
        Assert.InRange(Top(view), -60, -10);
        InputFeed.Button(MouseButton.Left, false);
        host.Seconds(1);
        Assert.Equal(0, Top(view), 0.01f);
    }

    [Fact]
    public void Tab_scrolls_to_the_control_it_selects()
    {
        ScrollView view = null!;
        using var host = new InterfaceScene(root => view = List(root));
        for (var i = 0; i < 5; i++)
            host.Press(Key.Tab);
        // Row 4 ends at 4 * 50 + 49 = 249. Scrolling by 249 - 100 = 149 just brings its lower edge
        // into view.
        Assert.Equal(("row4", 149), (Selection.Current?.Name, MathF.Round(Top(view))));
    }

    [Fact]
    public void Shrinking_content_stays_visible()
    {
        ScrollView view = null!;
        using var host = new InterfaceScene(root => view = List(root));
        view.Position = default;
        view.Content!.At(0, 0, 200, 60);
        // Moves the content, now 60 high, completely above the window. It fits the window, so it
        // must return to the top, and the handle is hidden.
        view.Content.AnchoredPosition += new Vector2(0, 70);
        host.Seconds(1);
        Assert.Equal(0, Top(view), 0.01f);
        Assert.False(view.VerticalBar!.Handle!.Node.Active);
    }
}
