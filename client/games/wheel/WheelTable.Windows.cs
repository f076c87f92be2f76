/*
 * Opens and closes the history and rules windows through one TableWindows, which gets DisableClick
 * and EnableClick as its actions for putting the table aside and bringing it back. StartWindows
 * has to run first, as OnStart does, because those actions only reach the fade groups it collects.
 * ShowButtons calls ShowWindowKeys, which decides from the table's state which of the two buttons
 * react.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// The windows of history and rules. While one is open, the table's buttons don't react.
public abstract partial class WheelTable
{
    readonly TableWindows windows;
    List<FadeGroup> m_gDisableClick = [];

    public Node HistoryWindow = null!, RulesWindow = null!;
    public Button? Historybutton, Rulesbutton;

    protected WheelTable() => windows = new TableWindows(putAside: DisableClick, bringBack: EnableClick);

    public bool IsWindowOpened => windows.IsOpen;

    /// Whether history and rules can be opened.
    protected virtual bool AllowsWindows => IsTimed ? BetAcceptFlag : !IsRoundRunning;

    protected virtual bool AllowsRules => AllowsWindows;

    /// Whether the button of one window closes the other.
    protected virtual bool SwapsWindows => false;

    void StartWindows()
    {
        // GetOrAdd lets a tagged node come without a FadeGroup. The list is filled once, so a node
        // tagged later isn't switched.
        m_gDisableClick = [.. Find.AllByTag("Disable").Select(group => group.GetOrAdd<FadeGroup>())];
        HistoryWindow.Active = RulesWindow.Active = false;
    }

    public void ShowHistory() => DisplayHistory(true);

    public void ShowRules() => DisplayRules(true);

    public void HideHistory() => DisplayHistory(false);

    public void HideRules() => DisplayRules(false);

    void DisplayHistory(bool bShow) => Display(HistoryWindow, bShow);

    void DisplayRules(bool bShow) => Display(RulesWindow, bShow);

    void Display(Node window, bool bShow)
    {
        // Closing has no condition. Opening asks RefusesForTopUp last, so only when a window could
        // otherwise open.
        if (!bShow)
        {
            windows.Close(window);
        }
        else if ((SwapsWindows || !IsWindowOpened) && !RefusesForTopUp())
        {
            HideAlertBox();
            windows.Open(window);
        }
    }

    protected void CloseWindows() => windows.Close();

    public void EnableClick() => SetClickButtons(true);

    public void DisableClick() => SetClickButtons(false);

    void SetClickButtons(bool bEnable) => m_gDisableClick.ForEach(group => group.Interactable = bEnable);

    protected void ShowWindowKeys()
    {
        // Without swapping, an active RulesWindow turns off the history button but not its own.
        // HoldsWin blocks history alone.
        EnableHistoryButton(AllowsWindows && !HoldsWin && (SwapsWindows || !RulesWindow.Active));
        EnableRulesButton(AllowsRules && (SwapsWindows || !HistoryWindow.Active));
    }

    void EnableHistoryButton(bool bEnabled) => Historybutton?.Interactable = bEnabled;

    void EnableRulesButton(bool bEnabled) => Rulesbutton?.Interactable = bEnabled;
}
