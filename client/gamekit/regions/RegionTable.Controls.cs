using Salon.Engine;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// Buttons, keys, labels, windows and messages.
public abstract partial class RegionTable
{
    const double BlinkSeconds = 0.4, ScreenSeconds = 1.5, QuietAfterScreen = 0.1;

    public GameHistory History = null!;
    public GameRules GameRules = null!;
    public TableSign Sign = null!;

    /// The Enter key of the keypad plays only where it is not -1.
    public int TimerValue = -1;

    double screenUntil;

    public UiView uiView { get; private set; } = null!;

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
        // Enter presses what the keys have selected; only then it doesn't play.
        var isEnterFree = !Selection.ByKeys || Selection.Current is null;
        if (Input.WentDown(Key.C))
            ClearBet();
        else if (Input.WentDown(Key.D))
            DoubleBet();
        else if (isEnterFree && (Input.WentDown(Key.Enter) || TimerValue != -1 && Input.WentDown(Key.PadEnter)))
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
        uiView.SetElementButtonEnabled(Btn_History, usable);
        uiView.SetElementButtonEnabled(Btn_GameRules, usable);
        uiView.SetElementButtonEnabled(Btn_LeaveRoom, !isWindowOpened && (usable || MayLeaveMidRound));
    }

    /// What can be done with bets on the table.
    void ShowActions(bool shown)
    {
        foreach (var element in (RegionElement[])[Btn_PlayGame, Btn_ClearBet, Btn_DoubleBet])
            Show(element, shown);
        SetBlink(nameof(BlinkDouble), shown ? BlinkDouble() : null);
    }

    /// Not every table has every element.
    void Show(RegionElement element, bool shown)
    {
        if (uiView.Has(element))
            uiView.SetElementActive(element, shown);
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

    void ResetHandDetailsLabels()
    {
        SetHandId("");
        SetTotalBetLabel(-1);
        SetWinningAmount(-1);
    }

    void SetHandId(string handid) => uiView.SetElementText(Lbl_HandId, handid);

    void SetTotalBetLabel(double betamt) => uiView.SetElementText(Lbl_BetAmt, betamt == -1 ? "" : MoneyText(betamt));

    /// -1 leaves it blank.
    protected void SetWinningAmount(double winamt)
    {
        uiView.SetElementText(Lbl_WinAmt, winamt == -1 ? "" : MoneyText(winamt));
        if (winamt > 0)
            Sign.ShowWin(winamt);
        else
            Sign.ClearWin();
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

    protected virtual void ShowLoss()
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

    void StartBlinkRefresh()
    {
        Show(Btn_Refresh, true);
        SetBlink(nameof(BlinkRefresh), BlinkRefresh());
    }

    void StopBlinkRefresh()
    {
        Show(Btn_Refresh, false);
        SetBlink(nameof(BlinkRefresh), null);
    }

    void StartBlinkRebet()
    {
        Show(Btn_Rebet, true);
        SetBlink(nameof(BlinkRebet), BlinkRebet());
    }

    void StopBlinkRebet()
    {
        Show(Btn_Rebet, false);
        SetBlink(nameof(BlinkRebet), null);
    }

    void SetBlink(string name, IEnumerator<Wait>? blink)
    {
        if (blink is null)
            StopRoutine(name);
        else if (!IsRunning(name))
            StartRoutine(blink);
    }

    IEnumerator<Wait> BlinkRefresh()
    {
        foreach (var wait in Blink(Btn_Refresh, "Refresh_Green", "Refresh_Red"))
            yield return wait;
    }

    IEnumerator<Wait> BlinkRebet()
    {
        foreach (var wait in Blink(Btn_Rebet, "rebet1", "rebet2"))
            yield return wait;
    }

    IEnumerator<Wait> BlinkDouble()
    {
        foreach (var wait in Blink(Btn_DoubleBet, "double", "double_mo"))
            yield return wait;
    }

    /// A button blinks only where the table's atlas has its two pictures.
    IEnumerable<Wait> Blink(RegionElement button, string first, string second)
    {
        var (element, atlas) = (uiView.GetUiElement(button), Node.Get<SpriteAtlas>()!);
        for (var isFirst = true; ; isFirst = !isFirst)
        {
            element.SetSprite(atlas.GetSpriteOfName(isFirst ? first : second));
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
