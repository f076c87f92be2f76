/*
 * Turns pointer clicks into signals that other code wires up.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

public class RightClick : Component, IPointerClick
{
    public Signal rightClick { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Right)
            rightClick.Invoke();
    }
}

public sealed class ClickEventHandler : RightClick
{
    public Signal doubleClick { get; } = new();

    public override void OnPointerClick(PointerEvent pointer)
    {
        // Keeps the signal for the right button, so a double click with that button raises both
        // signals.
        base.OnPointerClick(pointer);
        if (pointer.Clicks == 2)
            doubleClick.Invoke();
    }
}
