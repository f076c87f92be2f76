using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// A table whose wheel brings the result: its bets are sent, the house answers, the wheel turns, the round is settled, and
/// the same bets are offered again. This file has what the player sees and presses; the buttons follow from the state alone.
public abstract partial class WheelTable : TableLogic, ITimedTable
{
    const float ChosenChipScale = 1.3f;

    List<FadeGroup> m_gDisableClick = [];
    Node? openWindow;
    bool doubleInvites;

    /// The message that is up may keep the next one out. None does beyond the end of a round.
    bool bMsgDirty = true;

    public Node? spinButton, stopAutoSpinButton, clearButton, doubleButton, rebetButton;
    public Button? autoIncreaseButton, autoDecreaseButton, Historybutton, Rulesbutton;
    public Button[] betChips = [];
    public Node HistoryWindow = null!, RulesWindow = null!;
    public Label totalBetLabel = null!, HandIdLabel = null!;
    public Label? lastWin, txtAutoSpinAmount, txtBonus;
    public TableSign? sign;

    /// The value of the chip in hand, and the number of its button from 1; both 0 until one is chosen.
    public double betAmt { get; private set; }

    public int lastBetChip { get; private set; }

    public double BetAmt => betAmt;

    public bool IsReady { get; private set; }

    public bool IsRefreshChips => isRefreshChips;

    public bool IsWindowOpened => openWindow is not null;

    public virtual WheelTexts Texts => WheelTexts.Usual;

    protected virtual WheelPace Pace => IsTimed ? WheelPace.Timed : WheelPace.Plain;

    /// History and rules can be opened.
    protected virtual bool AllowsWindows => IsTimed ? BetAcceptFlag : !IsRoundRunning;

    protected virtual bool AllowsHistory => AllowsWindows;

    protected virtual bool AllowsRules => AllowsWindows;

    protected virtual bool ShowsRebet => IsRebetOffered && BetAcceptFlag && !IsWindowOpened;

    /// The key of one window closes the other.
    protected virtual bool SwapsWindows => false;

    /// Double blinks and pulses from the first chip of a round until it is used, if the scene has given it the effects.
    protected bool HasDoubled { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        m_gDisableClick = [.. Find.AllByTag("Disable").Select(group => group.GetOrAdd<FadeGroup>())];
        HistoryWindow.Active = RulesWindow.Active = false;
        HandIdLabel.Text = "";
        txtBonus?.Node.Active = false;
        BetAcceptFlag = !IsTimed;
        hasEarlierBets = IsTimed && networkManager.betSent == "1";
        StartAutoRounds();
        IsReady = true;
        ShowButtons();
    }

    protected override void OnFrame()
    {
        if (IsLeaving)
            return;
        Auto.Step();
        if (!IsWindowOpened)
            ReadKeys();
    }

    protected override void OnLateFrame() => ShowButtons();

    /// One key a frame; each needs its button.
    protected virtual void ReadKeys()
    {
        if (Input.WentDown(Key.C))
            PressedBy(clearButton, ClearAllBet);
        else if (Input.WentDown(Key.D))
            PressedBy(doubleButton, DoubleBet);
        else if (Input.WentDown(Key.PadPoint) || Input.WentDown(Key.Delete))
            PressedBy(rebetButton, Rebet);
        else if ((Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter)) && !(Selection.ByKeys && Selection.Current is not null))
            PressedBy(spinButton, SendBetInfo);

        static void PressedBy(Node? button, Action action)
        {
            if (button?.Get<Button>() is { CanInteract: true })
                action();
        }
    }

    /// Called in every frame.
    protected virtual void ShowButtons()
    {
        var arranges = CanArrangeBets && !IsWindowOpened;
        spinButton?.Active = arranges;
        clearButton?.Active = arranges;
        doubleButton?.Active = arranges;
        rebetButton?.Active = ShowsRebet;
        InviteToDouble(arranges && !HasDoubled);
        ShowSeriesButtons();
        ShowWindowKeys();
    }

    protected void ShowWindowKeys()
    {
        Historybutton?.Interactable = AllowsHistory && (SwapsWindows || openWindow != RulesWindow);
        Rulesbutton?.Interactable = AllowsRules && (SwapsWindows || openWindow != HistoryWindow);
    }

    void InviteToDouble(bool invites)
    {
        if (invites == doubleInvites)
            return;
        doubleInvites = invites;
        var (blink, pulse) = (doubleButton?.Get<BlinkEffect>(), doubleButton?.Get<tweenButton>());
        if (invites)
        {
            blink?.StartBlinkEffect();
            pulse?.StartTweening();
            return;
        }
        blink?.StopBlinkEffect();
        pulse?.StopTweening();
    }

    /// chip: the number of its button, from 1.
    public void AddChip(double amt, int chip)
    {
        betAmt = amt;
        if (lastBetChip > 0)
            Beforetween();
        lastBetChip = chip;
        Aftertween();
    }

    protected void Beforetween()
    {
        var button = betChips[lastBetChip - 1];
        Tweens.Kill(button.Node);
        button.Interactable = true;
        button.Node.LocalScale = System.Numerics.Vector3.One;
    }

    protected virtual void Aftertween()
    {
        var button = betChips[lastBetChip - 1];
        button.Interactable = false;
        button.Node.LocalScale = new(ChosenChipScale, ChosenChipScale, 1);
    }

    public void ShowHistory() => Open(HistoryWindow);

    public void ShowRules() => Open(RulesWindow);

    public void HideHistory() => Close(HistoryWindow);

    public void HideRules() => Close(RulesWindow);

    protected void CloseWindows() => Close(openWindow);

    void Open(Node window)
    {
        if (IsWindowOpened && !SwapsWindows || RefusesForTopUp())
            return;
        HideAlertBox();
        CloseWindows();
        openWindow = window;
        window.Active = true;
        SetClickButtons(false);
    }

    void Close(Node? window)
    {
        if (window is null || window != openWindow)
            return;
        openWindow = null;
        window.Active = false;
        SetClickButtons(true);
    }

    void SetClickButtons(bool bEnable) => m_gDisableClick.ForEach(group => group.Interactable = bEnable);

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(Pace.NewAlert)
        .With(AlertKind.Notice, Pace.Alert)
        .With(AlertKind.Refusal, Pace.Alert)
        .With(AlertKind.LinkLost, Pace.LinkLost, () => networkManager.reLoadLoginScreen());

    /// Says something without the sound of a refusal.
    public void ShowAlert(string? msg, AlertKind type = AlertKind.Notice)
    {
        if (msg is null)
            return;
        ClaimAlertBox();
        Alerts.Show(msg, type);
    }

    void ClaimAlertBox()
    {
        if (!bMsgDirty)
            HideAlertBox();
        bMsgDirty = true;
    }

    /// Takes a passing message away.
    public void HideAlertBox()
    {
        if (Alerts.IsUp && Alerts.Kind != AlertKind.LinkLost)
            Alerts.Hide();
    }

    /// Tells the player why, if the reason holds.
    public bool Refuses(bool reason, string why, AlertKind type = AlertKind.Notice)
    {
        if (!reason)
            return false;
        ClaimAlertBox();
        ShowTweenLabel(why, type);
        return true;
    }

    protected bool RefusesForTopUp() => Refuses(isRefreshChips, Texts.TopUpWaits);

    protected override void OnLinkLost()
    {
        Auto.Stop();
        Alerts.Show(NetworkAlert, AlertKind.LinkLost);
    }

    public override void LevelSelect()
    {
        if (!netServer.IsConnected && Texts.Disconnected is { } text)
            ShowTweenLabel(text);
        else if (!IsLeaving)
            base.LevelSelect();
    }
}
