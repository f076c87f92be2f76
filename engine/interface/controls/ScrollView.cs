using System.Numerics;

namespace Salon.Engine;

/// Shows a part of a larger content, scrolled by wheel, drag and scroll bars.
public sealed partial class ScrollView : Component
{
    public NodeRect? Content { get; set; }
    /// The visible window; by default the node itself.
    public NodeRect? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;
    /// Canvas units per wheel step.
    public float WheelStep { get; set; } = 40;
    /// Extra space kept visible around a revealed rectangle, for example for a focus ring.
    public float RevealMargin { get; set; }
    public ScrollBar? VerticalBar
    {
        get;
        set
        {
            field?.Changed.Remove(MoveVertically);
            field = value;
            field?.Changed.Add(MoveVertically);
        }
    }
    public Signal<Vector2> Moved { get; } = new();

    /// 0..1 on each axis; 1 is right and top.
    public Vector2 Position
    {
        get
        {
            var (low, high) = Beyond;
            return new(low.X + high.X > 0.01f ? low.X / (low.X + high.X) : 0, low.Y + high.Y > 0.01f ? low.Y / (low.Y + high.Y) : 1);
        }
        set
        {
            Stop();
            var (low, high) = Beyond;
            var whole = low + high;
            var fraction = Vector2.Clamp(value, Vector2.Zero, Vector2.One);
            Move(new(whole.X > 0 ? low.X - fraction.X * whole.X : 0, whole.Y > 0 ? low.Y - fraction.Y * whole.Y : 0));
        }
    }

    /// Scrolls until a rectangle inside the content is visible.
    public void Reveal(NodeRect rect)
    {
        Stop();
        var (seen, asked) = (Window.Area, AreaIn(Window, rect));
        Move(new(Way(asked.Left, asked.Right, seen.Left, seen.Right), Way(asked.Bottom, asked.Top, seen.Bottom, seen.Top)));

        float Way(float low, float high, float least, float most)
        {
            (low, high) = (low - RevealMargin, high + RevealMargin);
            return low < least ? least - low : high > most ? Math.Max(most - high, least - low) : 0;
        }
    }

    internal NodeRect Window => Viewport ?? Rect;

    /// How far the content extends beyond the window at the lower left and the upper right; negative if it ends inside.
    (Vector2 Low, Vector2 High) Beyond
    {
        get
        {
            if (Content is null)
                return default;
            var (seen, all) = (Window.Area, AreaIn(Window, Content));
            return (new(seen.Left - all.Left, seen.Bottom - all.Bottom), new(all.Right - seen.Right, all.Top - seen.Top));
        }
    }

    static Area AreaIn(NodeRect window, NodeRect rect)
    {
        var area = rect.Area;
        var low = window.Node.ToLocal(rect.Node.ToWorld(new(area.Left, area.Bottom, 0)));
        var high = window.Node.ToLocal(rect.Node.ToWorld(new(area.Right, area.Top, 0)));
        return Area.Between(low.X, low.Y, high.X, high.Y);
    }

    void Move(Vector2 by)
    {
        by *= new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);
        if (Content is null || by == Vector2.Zero)
            return;
        Content.AnchoredPosition += by;
        Moved.Invoke(Position);
    }

    void MoveVertically(float to) => Position = Position with { Y = to };
}
