using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.CardsWar;

/// History, rules, and the menu. Its key is hidden at this table, which has a key for each of the menu's tabs.
public sealed partial class CasinoWarView
{
    public Button historyBtn = null!, rulesBtn = null!, closeBtn = null!;
    public TableMenu menu = null!;
    public Node historyPanel = null!, rulesPanel = null!;

    public Button MenuButton => menu.Key;

    MenuTabs Tabs => field ??= new(this, menu.Blocker,
        new MenuTab(menu.History.Tab, -90, 0.55, 0.3), new MenuTab(menu.Rules.Tab, -137, 0.75, 0.45),
            new MenuTab(menu.Leave.Tab, -183, 1, 0.55));

    public void HistoryContent() => SetHistoryContent.Instance?.IntializeContent(
        Model.handID, [Model.playerCard, Model.dealerCard], Model.totalBet, Model.totalWinAmounInOneHand);

    public void DisplayHistoryPanel() => ShowPanel(historyPanel);

    public void CloseHistoryPanel() => historyPanel.Active = false;

    public void DisplayRulesPanel() => ShowPanel(rulesPanel);

    public void CloseRulesPanel() => rulesPanel.Active = false;

    public void OpenButtonTabsInMenu()
    {
        menu.History.Tab.Parent!.Active = true;
        if (Model.isMenuClosed)
            Tabs.Open();
        else
            Tabs.Shut();
    }

    public void ClearAllTween()
    {
        if (!Model.isMenuClosed)
            Tabs.Shut();
        Model.isMenuClosed = true;
    }

    /// From the deal to the end of the round, no window hides the cards.
    public void menuButtonAction(bool interact)
    {
        foreach (var button in (ReadOnlySpan<Button>)[historyBtn, rulesBtn, MenuButton, menu.History.State, menu.Rules.State])
            button.Interactable = interact;
        if (!interact)
            ShowPanel(null);
    }

    void ShowPanel(Node? panel)
    {
        historyPanel.Active = panel == historyPanel;
        rulesPanel.Active = panel == rulesPanel;
    }
}
