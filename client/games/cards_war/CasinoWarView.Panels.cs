using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.CardsWar;

/// The history, the rules and the menu. The menu button is hidden at this table, as everything in it has its own button.
public sealed partial class CasinoWarView
{
    public Button historyBtn = null!, rulesBtn = null!, closeBtn = null!;
    public TableMenu menu = null!;
    public Node historyPanel = null!, rulesPanel = null!;

    readonly TableWindows panels = new();

    public Button MenuButton => menu.Button;

    public Node historyButton => menu.History.Tab;

    MenuTabs Tabs => field ??= menu.CreateTabs(this);

    public void HistoryContent() => SetHistoryContent.Instance?.IntializeContent(
        Model.handID, [Model.playerCard, Model.dealerCard], Model.totalBet, Model.GetTotalWinAmt(), isResultString: false);

    public void DisplayHistoryPanel() => panels.Open(historyPanel);

    public void CloseHistoryPanel() => panels.Close(historyPanel);

    public void DisplayRulesPanel() => panels.Open(rulesPanel);

    public void CloseRulesPanel() => panels.Close(rulesPanel);

    public void OpenButtonTabsInMenu()
    {
        historyButton.Parent!.Active = true;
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

    /// Enables or disables history, rules and menu. From the deal to the end of the round, no window may hide the cards.
    public void menuButtonAction(bool interact)
    {
        foreach (var button in (ReadOnlySpan<Button>)[historyBtn, rulesBtn, MenuButton, menu.History.State, menu.Rules.State])
            button.Interactable = interact;
        if (!interact)
            panels.Close();
    }
}
