using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// The two windows and the alert box.
public abstract partial class WheelTable
{
    List<FadeGroup> m_gDisableClick = [];
    Node? openWindow;

    /// Whether the current message may block the next one. A message from before the end of a round can't.
    bool bMsgDirty = true;

    public Node HistoryWindow = null!, RulesWindow = null!;
    public Button? Historybutton, Rulesbutton;

    public bool IsWindowOpened => openWindow is not null;

    /// Whether history and rules can be opened.
    protected virtual bool AllowsWindows => IsTimed ? BetAcceptFlag : !IsRoundRunning;

    protected virtual bool AllowsHistory => AllowsWindows;

    protected virtual bool AllowsRules => AllowsWindows;

    /// Whether the button of one window closes the other.
    protected virtual bool SwapsWindows => false;

    void StartWindows()
    {
        m_gDisableClick = [.. Find.AllByTag("Disable").Select(group => group.GetOrAdd<FadeGroup>())];
        HistoryWindow.Active = RulesWindow.Active = false;
    }

    public void ShowHistory() => DisplayHistory(true);

    public void ShowRules() => DisplayRules(true);

    public void HideHistory() => DisplayHistory(false);

    public void HideRules() => DisplayRules(false);

    protected void CloseWindows()
    {
        DisplayHistory(false);
        DisplayRules(false);
    }

    void DisplayHistory(bool bShow) => Display(HistoryWindow, bShow);

    void DisplayRules(bool bShow) => Display(RulesWindow, bShow);

    void Display(Node window, bool bShow)
    {
        if (bShow ? (IsWindowOpened && !SwapsWindows) || RefusesForTopUp() : window != openWindow)
            return;
        if (bShow)
        {
            HideAlertBox();
            CloseWindows();
        }
        openWindow = bShow ? window : null;
        window.Active = bShow;
        SetClickButtons(!bShow);
    }

    public void EnableClick() => SetClickButtons(true);

    public void DisableClick() => SetClickButtons(false);

    void SetClickButtons(bool bEnable) => m_gDisableClick.ForEach(group => group.Interactable = bEnable);

    protected void ShowWindowKeys()
    {
        EnableHistoryButton(AllowsHistory && (SwapsWindows || openWindow != RulesWindow));
        EnableRulesButton(AllowsRules && (SwapsWindows || openWindow != HistoryWindow));
    }

    void EnableHistoryButton(bool bEnabled) => Historybutton?.Interactable = bEnabled;

    void EnableRulesButton(bool bEnabled) => Rulesbutton?.Interactable = bEnabled;

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(Pace.NewAlert)
        .With(AlertKind.Notice, Pace.Alert)
        .With(AlertKind.Refusal, Pace.Alert)
        .With(AlertKind.LinkLost, Pace.LinkLost, () => networkManager.reLoadLoginScreen());

    /// Shows a message without the sound of a refusal.
    public void ShowAlert(string? msg, AlertKind type = AlertKind.Notice)
    {
        if (msg is null)
            return;
        ClaimAlertBox();
        Say(msg, type);
    }

    /// Good news isn't shown as a warning.
    bool Say(string text, AlertKind type) => text == Texts.LastWin ? Alerts.ShowWin(text) : Alerts.Show(text, type);

    void ClaimAlertBox()
    {
        if (!bMsgDirty)
            HideAlertBox();
        bMsgDirty = true;
    }

    /// Same as hideAlertBox; the wheels' spots call it by this name.
    public void HideAlertBox() => hideAlertBox();

    /// Tells the player why if the reason is true. Returns the reason.
    public bool Refuses(bool reason, string why, AlertKind type = AlertKind.Notice)
    {
        if (!reason)
            return false;
        ClaimAlertBox();
        if (Say(why, type))
            Sound("ModernUI/Audio/mirel_error");
        return true;
    }

    protected bool RefusesForTopUp() => Refuses(isRefreshChips, Texts.TopUpWaits);
}
