using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Digits;

/// A wheel table whose rings bring a digit each, with boards of a hundred numbers. This file has its words and its pace,
/// what refuses the player's hand, and the switch for automatic rounds.
public abstract partial class DigitTable : WheelTable
{
    protected const string PleaseWait = "Please wait", WaitForWheel = "Please wait for wheel to stop!";

    /// The result stays so long before an automatic round follows.
    const double SeriesPause = 4;

    const double SignLingers = 3;

    protected static readonly WheelTexts DigitTexts = new()
    {
        TopUpWaits = "Accept Refresh Amount",
        WaitAtButton = PleaseWait,
        WaitInSeries = PleaseWait,
        TooLittleForSeries = "Insufficient Balance",
        BettingOver = null,
        SecondNotice = null,
        Disconnected = null,
    };

    /// Rebet is offered as soon as the wheels stand.
    protected static readonly WheelPace Brisk = new()
    {
        Alert = 1.5,
        NewAlert = NewAlert.Replaces,
        LinkLost = 2,
        Win = 0,
        AfterWin = 0,
        AutoPause = 0,
        AutoCounts = [10, 25, 50, 100, 200],
    };

    protected static readonly WheelPace
        Lingering = Brisk with { Win = SeriesPause },
        Clocked = Brisk with { NewAlert = NewAlert.IsDropped, LinkLost = 0 };

    int countShown;

    /// The switch for automatic rounds.
    public Toggle? m_Toggle;

    /// Looped by one of the rings while it turns freely.
    public Engine.Audio.AudioClip? SpinSounds => Resources.Load<Engine.Audio.AudioClip>("Table/turning");

    /// A finger that is held anywhere arms every spot to take its bet back.
    public LongPress Press { get; } = new();

    public abstract Board Board { get; }

    public override double minBetAmount => Board.TableMin;

    public double maxTotalBetLimit => Board.TableMax;

    public int noofautospins => Auto.Count;

    /// Between two automatic rounds.
    public bool autowaittime => Auto.IsOn && !bIsWheelRotating;

    public override WheelTexts Texts => DigitTexts;

    protected override bool WantsSeries => m_Toggle?.On == true;

    protected override bool SwapsWindows => true;

    protected override bool AllowsWindows => IsTimed ? BetAcceptFlag : !bIsWheelRotating;

    protected virtual bool HidesSwitch => Auto.IsOn;

    /// An offered top-up is taken without a click.
    protected virtual bool TakesTopUpItself => false;

    protected override void OnStart()
    {
        base.OnStart();
        StartResults();
    }

    protected override void OnFrame()
    {
        Press.Watch();
        if (isRefreshChips && TakesTopUpItself)
            RefreshChips();
        base.OnFrame();
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (areStakesStale)
            ShowStakes();
        ShowTip();
    }

    /// What stands against any chip, whether it is laid or taken back. Without a balance one is told so, and may still take back.
    public bool RefusesAtSpot()
    {
        if (!IsReady || IsLeaving || autowaittime || Refuses(bIsWheelRotating, PleaseWait) || RefusesForTopUp())
            return true;
        if (Refuses(!BetAcceptFlag || isWaitingForResponse, Texts.Closed) || Refuses(IsRebetOffered, Texts.RepeatAtPlacing))
            return true;
        Refuses(dBalance <= 0, "Insufficient Balance To Place Bet ");
        return Refuses(betAmt == 0, Texts.NoChip);
    }

    bool RefusesAtButton() =>
        !IsReady || IsLeaving || autowaittime
        || Refuses(bIsWheelRotating, PleaseWait)
        || Refuses(!BetAcceptFlag || isWaitingForResponse, Texts.Closed)
        || RefusesForTopUp()
        || Refuses(IsTimed && bIsRebetNSpinOn, Texts.RepeatAtPlacing);

    public override void OpenBets()
    {
        base.OpenBets();
        if (!IsRoundRunning)
            OfferKeptTopUp();
    }

    public override void CloseBets()
    {
        base.CloseBets();
        if (Turning is null)
            EndResult();
    }

    /// The rings rest only just before a new round, so the sign tells the win a little longer. The winning cells blink on
    /// until the player bets.
    protected override void OnRoundReady() => After(SignLingers, () =>
    {
        if (BetAcceptFlag)
            sign!.Clear();
    });

    public override void IncreaseAutoSpin()
    {
        if (!WantsSeries)
            Auto.Increase();
    }

    public override void DecreaseAutoSpin()
    {
        if (!WantsSeries)
            Auto.Decrease();
    }

    public sealed override void StopAutoSpin() => stopAutoSpin();

    /// The Stop button.
    public void stopAutoSpin()
    {
        if (Refuses(bIsWheelRotating, WaitForWheel))
            return;
        SkipWin();
        Auto.Stop();
    }

    /// What is left of the count stays.
    protected override void OnSeriesEnded()
    {
        m_Toggle!.On = false;
        ActivateRebet();
    }

    protected override void ShowSeriesButtons()
    {
        if (m_Toggle is null)
            return;
        m_Toggle.Node.Active = !HidesSwitch;
        stopAutoSpinButton!.Active = Auto.IsOn;
        autoIncreaseButton!.Interactable = Auto.CanIncrease && !WantsSeries;
        autoDecreaseButton!.Interactable = Auto.CanDecrease && !WantsSeries;
        if (countShown == Auto.Count)
            return;
        countShown = Auto.Count;
        txtAutoSpinAmount!.Text = NumberText.Of(countShown);
    }
}
