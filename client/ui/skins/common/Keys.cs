using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Keyboard focus, and the order in which it moves.
static class Keys
{
    public static bool EnterWentDown => Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter);

    /// Links controls in a ring. Text fields keep left and right for their caret.
    public static void Chain(IReadOnlyList<Control> ring, bool sideways = true)
    {
        for (var i = 0; i < ring.Count; i++)
        {
            var way = ring[i].Navigation;
            way.Automatic = false;
            (way.Up, way.Down) = (ring[(i + ring.Count - 1) % ring.Count], ring[(i + 1) % ring.Count]);
            (way.Left, way.Right) = sideways && ring[i] is not TextField ? (way.Up, way.Down) : (null, null);
        }
    }

    public static void SkipWithKeyboard(Control control)
    {
        var way = control.Navigation;
        way.Automatic = false;
        way.Up = way.Down = way.Left = way.Right = null;
    }

    /// Selects the control if it can be used, otherwise nothing.
    public static void Select(Control? control) => Selection.Current = control is { CanInteract: true } ? control.Node : null;

    /// Lets Enter press a dialog's button. If Escape opened the dialog, the focus ring shows that button.
    public static void Offer(Button button)
    {
        if (!MirelTheme.HasMouse || !button.CanInteract)
            return;
        Selection.Offer(button.Node);
        if (Input.WentDown(Key.Escape))
            Find.ByType<MirelFocusRing>()?.Keyboard = true;
    }

    public static bool IsWithin(this Node node, Node outer) => node == outer || node.Parent?.IsWithin(outer) == true;
}
