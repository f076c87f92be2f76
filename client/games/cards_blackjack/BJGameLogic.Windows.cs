using Salon.Client.GameKit;

namespace Salon.Client.CardsBlackjack;

/// The history and the rules. Only one of them is open at a time.
public abstract partial class BJGameLogic
{
    public BJHistory historyPanel = null!;
    public BJGameRules rulesPanel = null!;

    readonly TableWindows windows = new();

    public bool IsWindowOpend => windows.IsOpen;

    public void ShowHistory()
    {
        if (IsRefreshChips)
            ShowAlert(TakeTopUpFirst);
        else
            windows.Open(historyPanel.rows.Window);
    }

    public void HideHistory() => windows.Close(historyPanel.rows.Window);

    public void ShowGameRules() => windows.Open(rulesPanel.window);

    public void HideGameRules() => windows.Close(rulesPanel.window);
}
