using System.Numerics;

namespace Salon.Engine;

/// Scrolling by drag and wheel, with inertia and a rubber band at the ends.
public sealed partial class ScrollView : IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    const float Friction = 2, Return = 14, WheelHaste = 18, Slowest = 10;

    [NotCopied] bool dragging;
    [NotCopied] Vector2 handFrom, contentFrom, lowFrom, highFrom, movedInFrame, wheelLeft, remainder;

    /// In canvas units per second.
    [field: NotCopied] public Vector2 Velocity { get; set; }

    public void Stop() => Velocity = wheelLeft = remainder = default;

    public void OnPotentialDrag(PointerEvent pointer) => Stop();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || Content is null)
            return;
        dragging = true;
        (handFrom, contentFrom) = (Hand(pointer), Content.AnchoredPosition);
        (lowFrom, highFrom) = Beyond;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!dragging || Content is null)
            return;
        var way = Hand(pointer) - handFrom;
        var wanted = new Vector2(Pulled(way.X, lowFrom.X, highFrom.X, Window.Width), Pulled(way.Y, lowFrom.Y, highFrom.Y, Window.Height));
        remainder = default;
        MoveSharply(wanted - (Content.AnchoredPosition - contentFrom));
    }

    public void OnEndDrag(PointerEvent pointer) => dragging = false;

    public void OnScroll(PointerEvent pointer)
    {
        var turned = pointer.Scroll;
        // An ordinary wheel scrolls a horizontal list sideways.
        if (Horizontal && !Vertical && turned.X == 0)
            turned = new(-turned.Y, 0);
        Velocity = default;
        wheelLeft -= turned * WheelStep;
    }

    Vector2 Hand(PointerEvent pointer) => Node.GetInParents<Canvas>()?.ToLocal(Window, pointer.Position) ?? pointer.Position;

    /// How far the content moves for a drag: by the same distance up to the end, then less and less.
    float Pulled(float way, float low, float high, float window)
    {
        if (low + high <= 0)
            return 0;
        var most = Math.Clamp(way, -high, low);
        return most + Stretch(way - most, window);
    }

    static float Stretch(float beyond, float window) => beyond * 0.55f * window / (MathF.Abs(beyond) * 0.55f + window);

    protected override void OnFrame()
    {
        var seconds = Time.RealDelta;
        if (Content is null || seconds <= 0)
            return;
        if (dragging)
            Velocity = Vector2.Lerp(Velocity, movedInFrame / seconds, Math.Min(1, seconds * 25));
        else
            Run(seconds);
        movedInFrame = default;
        ShowOnBars();
    }

    void Run(float seconds)
    {
        var (low, high) = Beyond;
        var back = new Vector2(Back(low.X, high.X), Back(low.Y, high.Y)) * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);
        if (wheelLeft != Vector2.Zero)
        {
            var part = wheelLeft.Length() < 0.5f ? wheelLeft : wheelLeft * (1 - MathF.Exp(-WheelHaste * seconds));
            wheelLeft -= part;
            MoveSharply(Ending(part, low, high));
        }
        else if (back != Vector2.Zero)
        {
            Velocity = default;
            if (back.Length() > 1)
                MoveSharply(back * (1 - MathF.Exp(-Return * seconds)));
            else
                Move(back);
        }
        else if (Velocity != Vector2.Zero)
        {
            Velocity = Inertia && Velocity.Length() > Slowest ? Velocity * MathF.Exp(-Friction * seconds) : default;
            MoveSharply(Ending(Velocity * seconds, low, high));
        }
    }

    static Vector2 Ending(Vector2 way, Vector2 low, Vector2 high) =>
        Vector2.Clamp(way, -Vector2.Max(high, Vector2.Zero), Vector2.Max(low, Vector2.Zero));

    /// The distance back to the nearest valid position. Content smaller than the window may rest anywhere inside it.
    static float Back(float low, float high) =>
        low + high > 0 ? low < 0 ? low : high < 0 ? -high : 0 : low > 0 ? low : high > 0 ? -high : 0;

    /// Moves by whole pixels, so that text stays sharp.
    void MoveSharply(Vector2 by)
    {
        movedInFrame += by;
        var factor = Node.GetInParents<Canvas>()?.ScaleFactor ?? 1;
        var pixels = (by + remainder) * factor;
        var whole = new Vector2(MathF.Round(pixels.X), MathF.Round(pixels.Y));
        remainder = (pixels - whole) / factor;
        Move(whole / factor);
    }

    void ShowOnBars()
    {
        if (VerticalBar is null)
            return;
        var (low, high) = Beyond;
        var all = Window.Size + low + high;
        VerticalBar.Follow(Position.Y, all.Y > 0 ? Window.Height / all.Y : 1);
    }
}
