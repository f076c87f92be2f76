using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Bingo;

/// The rules, the history and everything else outside the game itself.
public sealed partial class BingoGameLogic
{
    public Node m_gRulesWindow = null!;

    readonly TableWindows windows = new();

    public bool isWindowopend => windows.IsOpen;

    public void ShowRules()
    {
        if (!MustTakeTopUp() && !isWindowopend)
            windows.Open(m_gRulesWindow);
    }

    public void HideRules() => windows.Close(m_gRulesWindow);

    public void ShowHistory()
    {
        if (!MustTakeTopUp())
            windows.Open(history.Window);
    }

    public void HideHistory() => windows.Close(history.Window);

    public void EnableClick() => SetClickable(true);

    public void DisableClick() => SetClickable(false);

    static void SetClickable(bool clickable)
    {
        foreach (var button in Find.AllByTag("Disable").SelectMany(group => group.GetAllInChildren<Button>(hidden: true)))
            button.Enabled = clickable;
    }

    public void downloadApp() => WebPage.Open(AppLink.Address);
}
