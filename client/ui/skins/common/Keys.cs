using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Where the keyboard is, and where it may go.
static class Keys
{
    public static bool EnterWentDown => Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter);

    /// Links controls in a ring. Fields keep left and right for their caret.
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

    public static void PassBy(Control control)
    {
        var way = control.Navigation;
        way.Automatic = false;
        way.Up = way.Down = way.Left = way.Right = null;
    }

    /// Selects it if it can be used, else nothing.
    public static void Select(Control? control) => Selection.Current = control is { CanInteract: true } ? control.Node : null;

    /// Gives a dialog's button to Enter. Where a key has opened the dialog, the ring shows which one that is.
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
