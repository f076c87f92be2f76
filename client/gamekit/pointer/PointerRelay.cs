using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// The pointer events of a node, for a scene to bind actions to.
public sealed class PointerRelay : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    /// True when the pointer enters, false when it leaves.
    public Signal<bool> Hovered { get; } = new();
    public Signal Pressed { get; } = new();
    public Signal Released { get; } = new();

    public void OnPointerEnter(PointerEvent pointer) => Hovered.Invoke(true);
    public void OnPointerExit(PointerEvent pointer) => Hovered.Invoke(false);
    public void OnPointerDown(PointerEvent pointer) => Tell(Pressed, pointer);
    public void OnPointerUp(PointerEvent pointer) => Tell(Released, pointer);

    public PointerRelay OnHover(Action enter, Action exit)
    {
        Hovered.Wire(isOver => (isOver ? enter : exit)());
        return this;
    }

    static void Tell(Signal signal, PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            signal.Invoke();
    }
}
