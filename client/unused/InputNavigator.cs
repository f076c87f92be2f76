using Salon.Engine;

namespace Salon.Client.Session;

/// Tab moves down a form and Shift+Tab up, following the controls' neighbours.
public sealed class InputNavigator : Component
{
    protected override void OnFrame()
    {
        if (!Input.WentDown(Key.Tab))
            return;
        var next = Selection.Current?.Get<Control>()?.Neighbor(Input.Held(Key.Shift) ? Direction.Up : Direction.Down);
        (next as TextField)?.BeginEdit();
        next ??= Control.All.FirstOrDefault();
        if (next is not null)
            Selection.Current = next.Node;
    }
}
