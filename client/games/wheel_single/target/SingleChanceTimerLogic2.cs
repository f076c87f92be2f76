using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// The target game. Bet sends the bets before the clock does, and every win waits at the house until it is taken.
public sealed class SingleChanceTimerLogic2 : SingleChanceGameManager2
{
    const string TakeWinHint = "Please click on Take Win button", PrevHint = "Please click on Prev button";
    const string AlreadyPlaced = "Bets already placed";

    /// The wheel stops about when the next round opens, so its result stays a while into that.
    const double ResultLingers = 3;

    static readonly WheelPace pace = WheelPace.Timed with { Win = 0, Hint = 0, LinkLost = 2 };

    static readonly WheelTexts texts = new()
    {
        RepeatAtSpot = PrevHint,
        RepeatAtPlacing = "Please Click on Prev button",
        RepeatHint = PrevHint,
        BettingOver = null,
        SecondNotice = null,
    };

    CountedRounds rounds = null!;
    HeldWin held = null!;
    bool isLeavingBarred;

    public Node betButton = null!, takeWinButton = null!, RaycastBlocker = null!;
    public Label m_timerLabel = null!;
    public Picture m_clockTimer = null!;
    public BlinkEffect timerBg = null!;

    public override string loadLevelLabel => "JoloTargetTimer";

    public override RoundCycle Cycle => RoundCycle.CountedWheel;

    public override WheelTexts Texts => texts;

    public override bool IsAtRest => base.IsAtRest && !held.IsWaiting;

    public override bool TakesSpotKeys => base.TakesSpotKeys && !held.IsOffered;

    public bool betsPlaced => AreBetsIn;

    protected override WheelPace Pace => pace;

    protected override double SecondsToResult => Math.Max(0, Cycle.DrawAt - rounds.Second);

    protected override bool AllowsHistory => AllowsWindows && !held.IsOffered;

    protected override bool ShowsRebet => base.ShowsRebet && !held.IsOffered;

    protected override bool HintsOnArrival => rounds.Second == 0;

    protected override string? Hint => held.IsOffered && !isRefreshChips ? (HasOldBets ? TakeWinHint : null) : base.Hint;

    protected override void OnStart()
    {
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        held = new HeldWin(this, takeWinButton, RaycastBlocker, checkNetWork1);
        Rounds = rounds = new CountedRounds(this, Cycle, networkManager.SecondOfRound);
        base.OnStart();
        if (betsPlaced)
            rounds.SendNow();
    }

    protected override void ShowButtons()
    {
        base.ShowButtons();
        betButton.Active = clearButton!.Active;
        leaveTable.Interactable = !isLeavingBarred;
        sign!.OpenWords = held.IsOffered ? "TAKE YOUR WIN" : "PLACE YOUR BETS";
    }

    public override bool RefusesAtSpot(bool isRemoval) =>
        RefusesAtTable(isRemoval ? "Bet are confirmed, cant cancel now !" : AlreadyPlaced) || base.RefusesAtSpot(isRemoval);

    public override void OddEvenBet(bool odd)
    {
        if (!RefusesAtTable(AlreadyPlaced))
            base.OddEvenBet(odd);
    }

    bool RefusesAtTable(string confirmed) =>
        Refuses(held.IsOffered, TakeWinHint) || Refuses(betsPlaced && BetAcceptFlag && !bIsWheelRotating && !isRefreshChips, confirmed);

    public override void Rebet()
    {
        base.Rebet();
        if (CanArrangeBets)
            cursor.StopBlinkEffect();
    }

    public void OnClickBet()
    {
        if (CanArrangeBets)
            rounds.SendNow();
    }

    public void OnWinTaken()
    {
        if (Refuses(bIsWheelRotating, Texts.WaitAtSpot))
            return;
        HideAlertBox();
        held.Ask();
    }

    public override void OpenBets()
    {
        base.OpenBets();
        isLeavingBarred = false;
    }

    public override void CloseBets()
    {
        base.CloseBets();
        if (!held.IsWaiting)
            EndResult();
    }

    public override void ShowClock(int left, RoundPhase phase)
    {
        base.ShowClock(left, phase);
        isLeavingBarred |= phase == RoundPhase.Red;
        m_timerLabel.Text = phase == RoundPhase.Closed ? " " : $"00:{left:00}";
        m_clockTimer.FillAmount = Cycle.ShareOf(left);
        m_clockTimer.Color = m_timerLabel.Color = phase switch
        {
            RoundPhase.Green => new(0, 1, 0),
            RoundPhase.Yellow => new(1, 0.92156863f, 0.015686275f),
            RoundPhase.Red => new(1, 0, 0),
            _ => new(0, 0, 0, 0),
        };
        if (phase != RoundPhase.Yellow)
        {
            timerBg.StopBlinkEffect();
            return;
        }
        timerBg.StartBlinkEffect();
        cursor.StopBlinkEffect();
    }

    protected override void OnRoundReady()
    {
        var lingering = Shown;
        After(ResultLingers, () =>
        {
            if (Shown == lingering && !held.IsWaiting)
                EndResult();
        });
    }

    protected override void Hear(string command, NetObject told)
    {
        if (command != HeldWin.Answer)
        {
            base.Hear(command, told);
            return;
        }
        var isFromEarlierVisit = held.IsFromEarlierVisit;
        if (held.Hear(told) is { } taken)
            UpdateWinAmount(taken, isFromEarlierVisit);
    }

    void UpdateWinAmount(TakenWin taken, bool isFromEarlierVisit)
    {
        var underWay = isWaitingForResponse && !taken.AreBetsSent ? prevBetTotal : 0;
        TakeBalance(taken.Balance - underWay);
        lastWin!.Text = NumberText.Of(taken.Win);
        Sound("ModernUI/Audio/mirel_collect");
        OnRoundReady();
        if (!isFromEarlierVisit)
            return;
        HandIdLabel.Text = taken.Hand == 0 ? "-----" : $"{taken.Hand}";
        if (taken.Hand == 0 || ResultNumbers.TryRead(taken.Result) is not [var number] || !IsNumber(number))
            return;
        var bonus = taken.Bonus >= 0 && IsBonus(taken.Bonus) ? taken.Bonus : 0;
        HistoryContent(new WheelResult([number], bonus, taken.Win, taken.Balance, $"{taken.Hand}") { Stake = taken.Stake });
        sign!.ShowResult(TabletOf(number));
        sign.ShowWin(taken.Win);
    }

    /// A win is not in the balance until it is taken.
    protected override WheelResult? Read(NetObject told) =>
        base.Read(told) is { } result ? result with { Balance = result.Balance ?? KnownBalance() } : null;

    protected override void Fail(NetObject told)
    {
        base.Fail(told);
        isLeavingBarred = false;
        if (AmountOf(told, "winamount") > 0)
            held.Offer();
    }

    /// While the wheel turns the balance has nothing to give away, so a top-up counts at once.
    protected override void OnTopUp(NetObject told)
    {
        var balance = told.GetDouble("realchips");
        if (Turning is null || isWaitingForResponse || !Money.IsAmount(balance))
        {
            base.OnTopUp(told);
            return;
        }
        TakeBalance(balance);
        ShowAlert("Refresh chips accepted");
    }

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        isLeavingBarred = false;
        if (result.Win > 0)
            held.Offer();
        if (HasOldBets && dBalance < totalBet)
            ClearAllBetOnTable(isInsufficientBalance: true);
    }
}
