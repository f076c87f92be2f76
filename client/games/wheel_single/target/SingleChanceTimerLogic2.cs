/*
 * Runs the target game's round around two helpers: rounds, which sends the bets on a click or by
 * the clock, and held, which keeps a win until the player takes it. Settle offers a win,
 * OnWinTaken asks the house for it, and Handle passes the answer to UpdateWinAmount, which books
 * the new balance. While a win is on offer, new bets are refused. isLeavingBarred is set as the
 * clock turns red and cleared by a result, a failure or the next opening of bets.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// The target game. The Bet button sends the bets before the clock does, and every win stays with the house until the player takes it.
public sealed partial class SingleChanceTimerLogic2 : SingleChanceGameManager2
{
    public const string TakeWinHint = "Please click on Take Win button";

    const string PrevHint = "Please click on Prev button", AlreadyPlaced = "Bets already placed";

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

    public override string loadLevelLabel => "JoloTargetTimer";

    public override RoundCycle Cycle => RoundCycle.CountedWheel;

    public override WheelTexts Texts => texts;

    /// <summary>
    /// A result alone doesn't end the round here: a win still waiting keeps the table busy.
    /// </summary>
    public override bool IsAtRest => base.IsAtRest && !held.IsWaiting;

    public override string? Invitation => HoldsWin && !bIsWheelRotating ? held.Invitation(lastWin!) : base.Invitation;

    public bool betsPlaced => AreBetsIn;

    protected override WheelPace Pace => pace;

    /// Once the player has asked for the win, it only holds up old bets that he can't repeat without it.
    protected override bool HoldsWin => held.IsOffered || (held.IsWaiting && HasOldBets && dBalance < totalBet);

    /// <summary>
    /// A held win counts as money the player can reach: 50 held adds 50 to the base amount, and no
    /// held win adds 0.
    /// </summary>
    protected override double WithinReach => base.WithinReach + (held.Amount ?? 0);

    /// The Bet button may send the bets long before the draw.
    protected override double SecondsToResult => Math.Max(0, Cycle.DrawAt - rounds.Second);

    /// <summary>
    /// The bets may be in while betting is still open, and then the base class's words for a closed
    /// table would not fit.
    /// </summary>
    protected override string ClosedWords =>
        betsPlaced && BetAcceptFlag && !bIsWheelRotating ? "BETS CONFIRMED" : base.ClosedWords;

    protected override bool HintsOnArrival => rounds.Second == 0;

    /// <summary>
    /// With a win on offer the hint appears just when old bets could be repeated; without them
    /// there is none at all, not even the base one.
    /// </summary>
    protected override string? Hint => held.IsOffered && !isRefreshChips ? (HasOldBets ? TakeWinHint : null) : base.Hint;

    protected override void OnStart()
    {
        networkManager = Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;
        // Both helpers must exist before base.OnStart, since overrides such as IsAtRest and
        // HintsOnArrival read them without a null check.
        held = new HeldWin(this, takeWinButton, RaycastBlocker, checkNetWork1);
        Rounds = rounds = new CountedRounds(this, Cycle, networkManager.SecondOfRound, setBy: "MR");
        base.OnStart();
        // Bets can already be in when the player arrives. They are then passed to rounds at once,
        // and an answer is awaited if the draw is still ahead: with the draw at 50 and the clock
        // at 20, for 30 seconds. From the draw on, SecondsToResult is 0 and no wait starts.
        if (!betsPlaced)
            return;
        rounds.SendNow();
        if (SecondsToResult > 0)
            AwaitAnswer(SecondsToResult);
    }

    protected override void ShowButtons()
    {
        base.ShowButtons();
        EnableBetButton(ShowsBetButtons);
        leaveTable.Interactable = !isLeavingBarred;
    }

    void EnableBetButton(bool bEnabled) => betButton.Active = bEnabled;

    public void ShowTakeWinAlert(string message) => Refuses(true, bIsWheelRotating ? Texts.WaitAtSpot : message);

    /// <summary>
    /// The table's own reasons are tried first; the base class is asked only if none of them
    /// refuses.
    /// </summary>
    public override bool RefusesAtSpot(bool isRemoval) =>
        RefusesAtTable(isRemoval ? "Bet are confirmed, cant cancel now !" : AlreadyPlaced) || base.RefusesAtSpot(isRemoval);

    public override void OddEvenBet(bool odd)
    {
        if (!RefusesAtTable(AlreadyPlaced))
            base.OddEvenBet(odd);
    }

    /// <summary>
    /// A turning wheel gives false, which leaves the refusal to the base class. An offered win goes
    /// before confirmed bets, so the player is first told what he can act on.
    /// </summary>
    bool RefusesAtTable(string confirmed) => !bIsWheelRotating
        && (Refuses(held.IsOffered, TakeWinHint) || Refuses(betsPlaced && BetAcceptFlag && !isRefreshChips, confirmed));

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
        // A win can't be asked for during a turn; the player gets the waiting text, and the win
        // stays held.
        if (Refuses(bIsWheelRotating, Texts.WaitAtSpot))
            return;
        HideAlertBox();
        held.Ask();
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command != HeldWin.Answer)
        {
            base.Handle(command, message);
            return;
        }
        // Read before held.Handle, which deals with the answer and may change the held win's
        // state.
        var isFromEarlierVisit = held.IsFromEarlierVisit;
        if (held.Handle(message) is { } taken)
            UpdateWinAmount(taken, isFromEarlierVisit);
    }

    void UpdateWinAmount(TakenWin taken, bool isFromEarlierVisit)
    {
        // Bets sent but not yet counted in the answer's balance must be taken off, or they would
        // seem to return to the player: a balance of 500 with 40 under way becomes 460. When the
        // answer says they are counted, nothing is taken off.
        var underWay = isWaitingForResponse && !taken.AreBetsSent ? prevBetTotal : 0;
        TakeBalance(taken.Balance - underWay);
        checkNclearRebet();
        Sound("ModernUI/Audio/mirel_collect");
        // The timer from the round's opening leaves the result alone while a win is waiting, so a
        // new one is started to clear it.
        OnRoundReady();
        // A number is accepted only if there is a hand and its result holds exactly one valid
        // number; otherwise it is null.
        int? number = taken.Hand != 0 && ResultNumbers.TryRead(taken.Result) is [var read] && IsNumber(read) ? read : null;
        // If the amount taken is the one already on show, the display stays as it is.
        if (lastWin!.Won != taken.Win)
        {
            lastWin.ShowResult(number is { } drawn ? TabletOf(drawn) : null);
            lastWin.ShowOutcome(taken.Win, taken.Stake);
        }
        // The rest restores the hand's label and history for a win from an earlier visit; a win
        // from this visit stops here.
        if (!isFromEarlierVisit)
            return;
        HandIdLabel.Text = taken.Hand == 0 ? "-----" : $"{taken.Hand}";
        // Without a readable number there is no history entry, though the label above is still
        // set.
        if (number is null)
            return;
        var bonus = PastBonus(taken.Bonus) ?? 0;
        HistoryContent(new WheelResult([number.Value], bonus, taken.Win, taken.Balance, $"{taken.Hand}") { Stake = taken.Stake });
    }

    protected override void Fail(NetObject message)
    {
        base.Fail(message);
        isLeavingBarred = false;
        // A failure message can carry an untaken win, which is offered like a fresh one; zero
        // offers nothing.
        if (message.AmountOf("winamount") is > 0 and var win)
            held.Offer(win);
    }

    /// A top-up counts at once even while the wheel turns: wins are held back, so the balance can't reveal the result.
    protected override void OnTopUp(NetObject message)
    {
        // The base class handles a top-up when the wheel stands still, when an answer is awaited
        // or when the message has no balance.
        if (Turning is null || isWaitingForResponse || message.AmountOrNone("realchips") is not { } balance)
        {
            base.OnTopUp(message);
            return;
        }
        TakeBalance(balance);
        ShowAlert("Refresh chips accepted");
    }

    protected override void Settle(WheelResult result)
    {
        // An earlier win may have been taken while the wheel turned.
        lastWin!.Clear();
        base.Settle(result);
        isLeavingBarred = false;
        // The offer follows base.Settle, so the result is dealt with before the win begins to hold
        // up new bets. A win of 0 offers nothing.
        if (result.Win > 0)
            held.Offer(result.Win);
        checkNclearRebet();
    }
}
