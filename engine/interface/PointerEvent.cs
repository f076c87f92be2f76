using System.Numerics;

namespace Salon.Engine;

/// What a pointer does to a node. The same event may be handed on to another node with PointerEvents.Send.
public sealed class PointerEvent
{
    public MouseButton Button { get; init; }
    /// In pixels of the screen, y upwards.
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }
    public Vector2 Movement { get; set; }
    public Vector2 Scroll { get; set; }
    public int Clicks { get; set; }
    public bool Dragging { get; set; }
    public bool IsTouch { get; init; }
    /// The node that the pointer met.
    public Node? Met { get; set; }
    public Node? Pressed { get; set; }
    public Node? Dragged { get; set; }
}

// A component takes part by implementing these. Press, click, drag and scroll go to the nearest parent that wants them.
public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }
/// Before it is known whether a press becomes a drag.
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent pointer); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }
public interface IScroll { void OnScroll(PointerEvent pointer); }
public interface ISelected { void OnSelected(); }
public interface IDeselected { void OnDeselected(); }
/// Enter or Space while selected.
public interface ISubmit { void OnSubmit(); }
/// Escape while selected.
public interface ICancel { void OnCancel(); }

/// Which node the keyboard speaks to.
public static class Selection
{
    static Node? current;

    static Selection() => Statics.OnReset(() => { current = null; DragThreshold = 10; });

    public static Node? Current
    {
        get => current is { Shown: true } ? current : null;
        set
        {
            if (current == value)
                return;
            var old = current;
            current = value;
            if (old is { Alive: true })
                PointerEvents.Send<IDeselected>(old, target => target.OnDeselected());
            if (value is { Alive: true })
                PointerEvents.Send<ISelected>(value, target => target.OnSelected());
        }
    }

    /// Device pixels that a press moves before it is a drag.
    public static float DragThreshold { get; set; } = 10;
}

public static class PointerEvents
{
    /// Calls every component of the node that takes such events; answers whether there was one.
    public static bool Send<T>(Node node, Action<T> call) where T : class
    {
        var any = false;
        foreach (var component in node.Components.ToArray())
            if (component.Running && component is T target)
            {
                any = true;
                component.Guarded(() => call(target));
            }
        return any;
    }

    /// The node itself or the nearest parent that takes such events.
    public static Node? Taker<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
            foreach (var component in node.Components)
                if (component.Running && component is T)
                    return node;
        return null;
    }
}
