using Salon.Engine;

namespace Salon.Client.GameKit;

/// Closes an open menu on Escape, on a choice and on a click outside it. That click has no effect on the felt.
sealed class MenuCloser : Component
{
    public MenuTabs? Menu;
    public Node Opener = null!;
    public Node OverFelt = null!;

    protected override void OnFrame()
    {
        if (Menu is { IsShut: false } && (Input.WentDown(Key.Escape) || IsClickedElsewhere))
            Menu.Shut();
        OverFelt.Active = Menu is { IsShut: false };
    }

    bool IsClickedElsewhere => Input.WentUp(MouseButton.Left) && HitTest.At(Input.Pointer)?.GetInParents<Button>()?.Node != Opener;
}
