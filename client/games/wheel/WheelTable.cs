using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// A table whose wheel shows the result: the bets are sent, the house answers, the wheel turns, the round is settled, and the
/// same bets are offered again. This file covers what the player sees and presses; the buttons depend on the state alone.
public abstract partial class WheelTable : TableLogic, ITimedTable
{
    const float ChosenChipScale = 1.3f;

    bool doubleInvites;

    public Node? spinButton, stopAutoSpinButton, clearButton, doubleButton, rebetButton;
    public Button? autoIncreaseButton, autoDecreaseButton;
    public Button[] betChips = [];
    public RollingNumber totalBetLabel = null!;
    public Label HandIdLabel = null!;
    public Label? txtAutoSpinAmount;
    public TableSign? lastWin;
    public BonusSeal? txtBonus;

    /// The multipliers that flicker while the wheel turns, indexed by the house's "bonus".
    public string[] bonusStrings = ["N", "2X", "3X"];

    /// What the sign says while the game only continues with Rebet.
    public string RebetInvitation = "PRESS REBET";

    /// The value of the selected chip, and the number of its button, counted from 1. Both are 0 until the player selects one.
    public double betAmt { get; private set; }

    public int lastBetChip { get; private set; }

    public double BetAmt => betAmt;

    public bool IsReady { get; protected set; }

    public bool IsRefreshChips => isRefreshChips;

    public virtual WheelTexts Texts => WheelTexts.Usual;

    protected virtual WheelPace Pace => IsTimed ? WheelPace.Timed : WheelPace.Plain;

    /// What the player should do now. The sign itself asks the player to accept a waiting top-up.
    public virtual string? Invitation =>
        IsSeriesHeldUp || (TakesBets && !bIsRebetNSpinOn) ? TableSign.PlaceBets
        : TakesBets && IsRebetOffered ? RebetInvitation
        : null;

    /// What the sign says while no bets can be placed. If a result is late, its wheel delays them although the ring is green.
    protected virtual string ClosedWords =>
        IsTimed && BetAcceptFlag && Turning is not null ? TableSign.WaitForWheel : TableSign.NoMoreBets;

    /// Until this is true, Double blinks and pulses from the first chip of a round on, if the scene has added the effects.
    protected bool HasDoubled { get; set; }

    /// If false, the button looks dim, and says why when it is pressed.
    protected virtual bool CanDouble => true;

    protected override void OnStart()
    {
        base.OnStart();
        StartWindows();
        HandIdLabel.Text = "";
        BetAcceptFlag = !IsTimed;
        TakeUpEarlierBets();
        StartAutoRounds();
        if (doubleButton is not null)
            ButtonFace.Of(doubleButton).IsDimmed = () => !CanDouble;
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

    /// Handles one key per frame. A key only works while its button does.
    protected virtual void ReadKeys()
    {
        if (Input.WentDown(Key.C))
            PressedBy(clearButton, ClearAllBet);
        else if (Input.WentDown(Key.D))
            PressedBy(doubleButton, DoubleBet);
        else if (Input.WentDown(Key.PadPoint) || Input.WentDown(Key.Delete))
            PressedBy(rebetButton, Rebet);
        else if (PlayKey.WentDown)
            PressedBy(spinButton, SendBetInfo);

        static void PressedBy(Node? button, Action action)
        {
            if (button?.Get<Button>() is { CanInteract: true })
                action();
        }
    }

    /// Called once a frame.
    protected virtual void ShowButtons()
    {
        spinButton?.Active = ShowsBetButtons;
        EnableClearButton(ShowsBetButtons);
        EnableDoubleButton(ShowsBetButtons);
        EnableRebetButton(IsRebetOffered && BetAcceptFlag && !IsWindowOpened);
        InviteToDouble(ShowsBetButtons && !HasDoubled && CanDouble);
        ShowSeriesButtons();
        ShowWindowKeys();
        lastWin?.ClosedWords = ClosedWords;
    }

    void EnableClearButton(bool bEnabled) => clearButton?.Active = bEnabled;

    void EnableDoubleButton(bool bEnabled) => doubleButton?.Active = bEnabled;

    void EnableRebetButton(bool bEnabled) => rebetButton?.Active = bEnabled;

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

    /// chip is the number of its button, counted from 1.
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

    protected override void OnLinkLost()
    {
        Auto.Stop();
        Alerts.Show(NetworkAlert, AlertKind.LinkLost);
    }

    /// Opens the page that offers the game for other devices.
    public void downloadApp() => WebPage.Open(AppLink.Address);

    public override void LevelSelect()
    {
        if (!netServer.IsConnected && Texts.Disconnected is { } text)
            Alerts.Show(text, AlertKind.LinkLost);
        else
            base.LevelSelect();
    }
}
