/*
 * Decides for a drag or wheel event whether this node deals with it or the nearest scroll view
 * above does. ForSwipe sets up a router that compares the first movement with its axis, then
 * raises the Own events or hands the drag on through HandOn. ForWheel sets wheelTarget instead;
 * such a router ignores drags and turns wheel steps into sideways movement in Turn. The choice
 * made in OnBeginDrag holds in routing until OnEndDrag.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Inside a scroll view: keeps drags along its own axis and passes the others to the view around it.
/// On a scroll view: lets the mouse wheel scroll it sideways in fixed steps.
public sealed class ScrollRouter : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    ScrollView? wheelTarget;
    ScrollView? parent;
    /// <summary>
    /// Tells "not looked up yet" from "no scroll view above", since parent is null in both cases.
    /// </summary>
    bool parentKnown;
    bool routing;

    public event Action<PointerEvent>? OwnBeginDrag;
    public event Action<PointerEvent>? OwnDrag;
    public event Action<PointerEvent>? OwnEndDrag;

    public bool Horizontal { get; set; } = true;

    /// Canvas units per step of the mouse wheel.
    public float WheelStep { get; set; } = 60;

    public ScrollView? Parent
    {
        get
        {
            if (!parentKnown)
                parent = Node.Parent?.GetInParents<ScrollView>();
            parentKnown = true;
            return parent;
        }
    }

    public static ScrollRouter ForSwipe(Node node, bool horizontal)
    {
        var router = node.GetOrAdd<ScrollRouter>();
        router.Horizontal = horizontal;
        return router;
    }

    public static ScrollRouter ForWheel(ScrollView view, float step)
    {
        var router = view.Node.GetOrAdd<ScrollRouter>();
        router.wheelTarget = view;
        router.WheelStep = step;
        // The view's own step is zeroed because Turn moves the view from here.
        view.WheelStep = 0;
        return router;
    }

    public void OnPotentialDrag(PointerEvent pointer)
    {
        // The axis isn't known yet at the press, so the outer view hears of it even if the drag
        // later stays here.
        if (wheelTarget is null)
            HandOn<IPotentialDrag>(target => target.OnPotentialDrag(pointer));
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (wheelTarget is not null)
            return;
        var moved = Vector2.Abs(pointer.Position - pointer.PressPosition);
        bool own = Horizontal ? moved.X >= moved.Y : moved.X <= moved.Y;
        // On a tie the drag is its own, and so is a drag across the axis when there is no outer
        // view to take it.
        routing = !own && Parent is not null;
        if (routing)
            HandOn<IBeginDrag>(target => target.OnBeginDrag(pointer));
        else
            OwnBeginDrag?.Invoke(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (wheelTarget is not null)
            return;
        if (routing)
            HandOn<IDrag>(target => target.OnDrag(pointer));
        else
            OwnDrag?.Invoke(pointer);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (wheelTarget is not null)
            return;
        if (routing)
            HandOn<IEndDrag>(target => target.OnEndDrag(pointer));
        else
            OwnEndDrag?.Invoke(pointer);
        routing = false;
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (wheelTarget is { } view)
            Turn(view, pointer.Scroll);
        else
            HandOn<IScroll>(target => target.OnScroll(pointer));
    }

    protected override void OnParentChanged()
    {
        parent = null;
        parentKnown = false;
    }

    void HandOn<T>(Action<T> call) where T : class
    {
        if (Parent is { } view)
            PointerEvents.Send(view.Node, call);
    }

    void Turn(ScrollView view, Vector2 scroll)
    {
        if (view.Content is not { } content)
            return;
        // The larger component counts, the vertical one on a tie and with its sign turned, so a Y
        // of -1 moves the view right.
        float amount = Math.Abs(scroll.Y) >= Math.Abs(scroll.X) ? -scroll.Y : scroll.X;
        float overflow = content.Width - (view.Viewport ?? view.Rect).Width;
        if (amount == 0 || overflow <= 0)
            return;
        // Position runs from 0 to 1 over the overflow: with content 1000 wide in a viewport of
        // 400, a step of 60 adds 60 / 600 = 0.1.
        float across = Math.Clamp(view.Position.X + amount * WheelStep / overflow, 0, 1);
        view.Position = view.Position with { X = across };
    }
}
