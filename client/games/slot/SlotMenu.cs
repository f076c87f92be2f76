using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Slot;

/// The menu button. The table hides it, since history, rules and Leave have buttons of their own.
public sealed class SlotMenu : Component
{
    const double BlockedSeconds = 0.55;

    Node blocker = null!;

    public Button Button { get; private set; } = null!;

    public static SlotMenu Add(TableFrame frame) => Node.WithRect("SlotMenu", frame.Air).Add<SlotMenu>(menu =>
    {
        menu.Button = frame.AddCornerButton(2, "Menu", "Menu", "menu", menu.OpenMenu);
        menu.Rect.Stretch();
        menu.blocker = Node.WithRect("ClickBlocker", menu.Node);
        menu.blocker.Rect!.Stretch();
        menu.blocker.Add<HitArea>();
        menu.blocker.Active = false;
    });

    public void OpenMenu()
    {
        blocker.Active = true;
        After(BlockedSeconds, () => blocker.Active = false);
    }
}
