using Salon.Engine;

namespace Salon.Client.CardsBlackjack;

/// History and rules, one at a time.
public abstract partial class BJGameLogic
{
    public BJHistory historyPanel = null!;
    public BJGameRules rulesPanel = null!;
    public bool IsWindowOpend;

    public void ShowHistory()
    {
        if (IsRefreshChips)
            ShowAlert(TakeTopUpFirst);
        else
            EnableHistoryWindow(true);
    }

    public void HideHistory() => EnableHistoryWindow(false);

    public void ShowGameRules() => EnableRulesWindow(true);

    public void HideGameRules() => EnableRulesWindow(false);

    public void EnableHistoryWindow(bool show) => ShowWindow(show ? historyPanel.rows.Window : null);

    public void EnableRulesWindow(bool show) => ShowWindow(show ? rulesPanel.window : null);

    void ShowWindow(Node? window)
    {
        historyPanel.rows.Window.Active = window == historyPanel.rows.Window;
        rulesPanel.window.Active = window == rulesPanel.window;
        IsWindowOpend = window is not null;
    }
}
