using System.Numerics;

namespace Salon.Engine;

/// A mouse button or finger from press to release: it becomes a click or a drag.
sealed class PressedButton
{
    Node? clicked;
    bool held;

    public PressedButton(PointerEvent pointer)
    {
        Event = pointer;
        clicked = PointerEvents.Taker<IPointerClick>(pointer.Met);
        pointer.Pressed = PointerEvents.Taker<IPointerDown>(pointer.Met) ?? clicked;
        pointer.Dragged = PointerEvents.Taker<IDrag>(pointer.Met);
        held = true;
        if (pointer.Pressed is { } node)
            PointerEvents.Send<IPointerDown>(node, target => target.OnPointerDown(pointer));
        if (pointer.Dragged is { } dragged)
            PointerEvents.Send<IPotentialDrag>(dragged, target => target.OnPotentialDrag(pointer));
    }

    public PointerEvent Event { get; }

    public void Move(Vector2 to)
    {
        Event.Position = to;
        if (Event.Dragged is not { Alive: true } dragged)
            return;
        if (!Event.Dragging)
        {
            if (Vector2.Distance(to, Event.PressPosition) < Selection.DragThreshold)
                return;
            Event.Dragging = true;
            clicked = null;
            if (Event.Dragged != Event.Pressed)
                LetGo();
            PointerEvents.Send<IBeginDrag>(dragged, target => target.OnBeginDrag(Event));
        }
        PointerEvents.Send<IDrag>(dragged, target => target.OnDrag(Event));
    }

    /// counts: returns how many times in a row a node was clicked; null if this release isn't a click.
    public void Release(Func<Node, int>? counts)
    {
        var clicks = counts is not null && clicked is { Alive: true } && PointerEvents.Taker<IPointerClick>(Event.Met) == clicked
            ? clicked
            : null;
        LetGo();
        if (clicks is not null)
        {
            Event.Clicks = counts!(clicks);
            PointerEvents.Send<IPointerClick>(clicks, target => target.OnPointerClick(Event));
        }
        if (Event is { Dragging: true, Dragged: { Alive: true } dragged })
            PointerEvents.Send<IEndDrag>(dragged, target => target.OnEndDrag(Event));
        Event.Dragging = false;
    }

    void LetGo()
    {
        if (held && Event.Pressed is { Alive: true } node)
            PointerEvents.Send<IPointerUp>(node, target => target.OnPointerUp(Event));
        held = false;
    }
}
