using Salon.Engine;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// Which buttons are there when, and keys, windows and messages.
public abstract partial class RegionTable
{
    const double ScreenSeconds = 1.5, QuietAfterScreen = 0.1;

    public GameHistory History = null!;
    public GameRules GameRules = null!;
    public TableSign Sign = null!;

    /// The Enter key of the keypad plays only where it is not -1.
    public int TimerValue = -1;

    double screenUntil;

    public bool isWindowOpened => History.Node.Active || GameRules.Node.Active;

    /// An alert is up, or a screen that tells of a win or a loss.
    public bool bMsgDirty => Alerts.IsUp || Time.Now < screenUntil;

    /// Whether the player may go while his bets are closed.
    protected virtual bool MayLeaveMidRound => true;

    /// A passing alert gives way to whatever is being said.
    public void ShowAlert(string message)
    {
        if (!bMsgDirty)
            ShowTweenLabel(message);
    }

    void HideAlertBox()
    {
        if (Alerts.Kind == AlertKind.Notice)
            Alerts.Hide();
    }

    void OnPostInit()
    {
        foreach (var element in (RegionElement[])[Btn_Rebet, Btn_Refresh, WinScreen, looseScreen])
            Show(element, false);
        ShowActions(false);
        ShowSteps();
    }

    public void OnButtonClicked(string strElement)
    {
        if (!Enum.TryParse<RegionElement>(strElement, ignoreCase: true, out var element))
            return;
        Action? action = element switch
        {
            Btn_LeaveRoom => LeaveRoom,
            Btn_History => ShowHistory,
            Btn_GameRules => ShowGameRules,
            Btn_Refresh => RefreshButtonClicked,
            Btn_PlayGame => PlayGame,
            Btn_Rebet => Rebet,
            Btn_ClearBet => ClearBet,
            Btn_DoubleBet => DoubleBet,
            Btn_Undo => UndoBet,
            Btn_Redo => RedoBet,
            _ => null,
        };
        action?.Invoke();
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.C))
            ClearBet();
        else if (Input.WentDown(Key.D))
            DoubleBet();
        else if (PlayKey.IsFree && (Input.WentDown(Key.Enter) || TimerValue != -1 && Input.WentDown(Key.PadEnter)))
            PlayGame();
    }

    void DisableButtons()
    {
        StopBlinkRebet();
        SetKeys(usable: false);
        ShowActions(false);
        ShowSteps(mayBeShown: false);
    }

    void EnableButtons()
    {
        if (IsGameInProgress)
            return;
        if (IsRefreshChips)
            StartBlinkRefresh();
        if (!canAcceptBet || isWindowOpened)
            return;
        SetKeys(usable: true);
        ShowSteps();
        if (CheckRebet())
            StartBlinkRebet();
        else if (totalBetPlaced > 0)
            ShowActions(true);
    }

    void SetKeys(bool usable)
    {
        EnableHistoryButton(usable);
        EnableGameRulesButton(usable);
        EnableLeaveTableButton(!isWindowOpened && (usable || MayLeaveMidRound));
    }

    /// What can be done with bets on the table.
    void ShowActions(bool shown)
    {
        EnablePlayButton(shown);
        EnableClearButton(shown);
        EnableDoubleButton(shown);
        if (shown)
            StartBlinkDouble();
        else
            StopBlinkDouble();
    }

    public void downloadApp() => WebPage.Open(AppLink.Address);

    public void ShowHistory() => OpenWindow(History.Node);

    public void ShowGameRules() => OpenWindow(GameRules.Node);

    public void HideHistory() => CloseWindows();

    public void HideGameRules() => CloseWindows();

    void OpenWindow(Node window)
    {
        if (!Passes(IsRefreshChips ? RegionTexts.AcceptTopUp : null))
            return;
        History.Node.Active = GameRules.Node.Active = false;
        window.Active = true;
        SetKeys(usable: true);
    }

    /// A round may have ended behind the window.
    void CloseWindows()
    {
        History.Node.Active = GameRules.Node.Active = false;
        SetKeys(usable: false);
        EnableButtons();
    }

    /// The round goes on until it is gone.
    void ShowWinningScreen()
    {
        uiView.SetElementText(Lbl_WinMsg, MoneyText(WinningAmount));
        SoundWin(WinningAmount, totalBetPlaced > 0 ? totalBetPlaced : WinningAmount);
        ShowScreen(WinScreen);
        After(ScreenSeconds, () =>
        {
            uiView.SetElementText(Lbl_WinMsg, "");
            IsGameInProgress = awaitsResult;
            EnableButtons();
        });
    }

    protected virtual void ShowLoosingScreen()
    {
        if (totalBetPlaced <= 0)
            return;
        Sign.Say("TRY AGAIN");
        Play(TryAgainSound);
        if (uiView.Has(looseScreen))
            ShowScreen(looseScreen);
    }

    void ShowScreen(RegionElement screen)
    {
        HideAlertBox();
        Show(screen, true);
        screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;
        After(ScreenSeconds, () => Show(screen, false));
    }
}
