/*
 * Runs the timed table on which a win is held until the player collects it. A round's message
 * reaches OnRoundHeard through Handle, and Settle then passes a positive win to HeldWin. While
 * that object is waiting, the overrides here close betting, rebets and the idle state. OnWinTaken
 * asks for the win, and the house's answer comes back through Handle to UpdateWinAmount.
 * Confirming early is a separate path: OnClickBet sends the bets and sets betsPlaced, which locks
 * them until the next round is heard.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.RouletteSpecial;

/// The house keeps a win until the player takes it, and bets can't be changed until then. The player may confirm bets early.
public sealed class SpAmGameLogicTimer2 : SpAmGameManagerTimer2
{
    const string TakeWinPrompt = "Please click on Take Win button";

    public Node takeWinButton = null!;
    public Node betOkButton = null!;
    public Node RaycastBlocker = null!;
    public Node RaycastBlockerWhenWheelRotating = null!;
    public TurningDiamond DiamondAnim = null!;

    /// <summary>
    /// Created in OnStart, after the base has started. The betting properties read it without a
    /// null check, so they depend on that step.
    /// </summary>
    HeldWin heldWin = null!;

    /// The house's last message said that it has this round's bets, so no empty list is sent.
    bool isBetSent;

    /// The stake that the house has sent.
    double? tempBetAmt;

    public override string loadLevelLabel => "JoloRouletteTimer";

    public override RouletteKind Kind => SpecialKinds.TakeWin;

    public override RouletteTexts Texts { get; } = SpecialKinds.Texts with
    {
        RebetWord = "Prev",
        ChipBeforeRebet = "Please Click on Prev button",
        RebetPrompt = "Please click on Prev button",
    };

    /// Whether this round's bets are confirmed.
    public bool betsPlaced { get; private set; }

    /// Becomes true after a round's first second. A player who has just joined can't bet before.
    public bool canAllowClick { get; private set; }

    public override bool TakesBets => base.TakesBets && canAllowClick && !heldWin.IsWaiting;

    public override bool IsAtRest => base.IsAtRest && !heldWin.IsWaiting;

    protected override Node? ConfirmButton => betOkButton;

    protected override bool OffersRebet => base.OffersRebet && !heldWin.IsWaiting;

    /// <summary>
    /// The chips on the table count first, then the stake from the house, then the base's own
    /// answer. With no chips and 25 from the house, the stake is 25.
    /// </summary>
    protected override double? StakeOf(HandResult hand) => totalBet > 0 ? totalBet : tempBetAmt ?? base.StakeOf(hand);

    /// <summary>
    /// While the wheel turns, a held win isn't announced, and the base's words are used instead.
    /// </summary>
    public override string? Invitation => heldWin.IsWaiting && !isWheelRotating ? heldWin.Invitation(winLabel) : base.Invitation;

    protected override string ClosedWords => IsConfirmed ? "BETS CONFIRMED" : base.ClosedWords;

    /// <summary>
    /// betsPlaced alone isn't enough, because it stays set until the next round is heard. The lock
    /// holds only in the green and yellow phases, with the wheel at rest and no refresh of the
    /// chips pending.
    /// </summary>
    bool IsConfirmed => betsPlaced && !isRefreshChips && !isWheelRotating && clock.Phase is (RoundPhase.Green or RoundPhase.Yellow);

    protected override void OnStart()
    {
        base.OnStart();
        // The tip belongs to a spot and its stake, so it is hidden as soon as chips are removed or
        // hidden.
        Placed.Removed += _ => GlobalToolTip.instance?.hideToolTip();
        Placed.AllHidden += () => GlobalToolTip.instance?.hideToolTip();
        Buttons.Hidden += () => GlobalToolTip.instance?.hideToolTip();
        heldWin = new HeldWin(this, takeWinButton, RaycastBlocker, checkNetWork1);
        // Must follow base.OnStart, which finds out whether there are earlier bets. If there are,
        // the round starts out as confirmed and as known to the house.
        betsPlaced = isBetSent = hasEarlierBets;
        RaycastBlockerWhenWheelRotating.Active = false;
        // A player who arrives when the round's full length has already passed is sent back to the
        // level selection.
        if (tot >= Cycle.Length)
            LevelSelect();
    }

    protected override void OnStep()
    {
        base.OnStep();
        // Once set, the flag stays set, even when tot starts again from zero in the next round.
        canAllowClick |= tot >= 1;
        if (TakesBets)
            RaycastBlockerWhenWheelRotating.Active = false;
    }

    protected override void Prompt()
    {
        // An offered win replaces the usual prompt. A win that is waiting but not on offer gets no
        // prompt at all.
        if (heldWin.IsOffered)
            ShowTakeWinAlert(TakeWinPrompt);
        else if (!heldWin.IsWaiting)
            base.Prompt();
    }

    public double getBetRegionAmount(int betPos, BetType bettype) => getBetAmtOnPos(bettype, betPos);

    public void ShowTakeWinAlert(string message) => showAlertBox(message, AlertKind.Notice);

    public override bool MayChangeBets()
    {
        // During a spin this only raises the blocker and leaves the answer to the base. The held
        // win and the confirmation aren't checked then. OnStep lowers the blocker once bets are
        // taken again.
        if (isWheelRotating)
            RaycastBlockerWhenWheelRotating.Active = true;
        else if (heldWin.IsWaiting)
            return Refused(heldWin.IsOffered ? TakeWinPrompt : "Please wait");
        else if (!canAllowClick)
            return false;
        else if (IsConfirmed)
            return Refused("Bet are confirmed, cant change now !");
        return base.MayChangeBets();
    }

    public override bool MayRemoveBets() => IsConfirmed ? Refused("Bet are confirmed, cant cancel now !") : base.MayRemoveBets();

    /// <summary>
    /// Shows the reason and returns false, so that a check can refuse and explain itself in one
    /// expression.
    /// </summary>
    bool Refused(string why)
    {
        ShowTweenLabel(why);
        return false;
    }

    /// Double stays visible.
    protected override void HideActionsInRed()
    {
        Buttons.HideAllButDouble();
        Buttons.IsRebetOffered = false;
    }

    public void OnClickBet()
    {
        // SendNow comes last because it acts on the clock: it must not run for a click without new
        // bets, with a stake of zero, or when changes are refused. A second click after confirming
        // is stopped by MayChangeBets, which also shows why.
        if (!bIsnewBet || totalBet == 0 || !MayChangeBets() || !clock.SendNow())
            return;
        betsPlaced = true;
        Buttons.Hide();
        SendRound();
    }

    public override void SendBetDetails()
    {
        // With no chips on the table, the base runs only if the house hasn't reported holding
        // bets. Otherwise an empty list could stand against the bets it already has.
        if (totalBet > 0 || !isBetSent)
            base.SendBetDetails();
    }

    /// Before the draw, a top-up counts at once.
    protected override bool IsResultDue => tot >= Cycle.DrawAt && base.IsResultDue;

    protected override void Handle(string command, NetObject parameters)
    {
        if (command != HeldWin.Answer)
        {
            base.Handle(command, parameters);
            // A pending refresh has no command of its own here: it is carried out after whichever
            // other command is handled during the red phase.
            if (isRefreshChips && clock.Phase == RoundPhase.Red)
            {
                RefreshChips();
                ShowTweenLabel1("Refresh chips accepted");
            }
            return;
        }
        // Read before the answer is handled, so that it describes the win as it was while still
        // held.
        var isFromEarlierVisit = heldWin.IsFromEarlierVisit;
        if (heldWin.Handle(parameters) is { } taken)
            UpdateWinAmount(taken, isFromEarlierVisit);
    }

    protected override void OnRoundHeard(NetObject message)
    {
        betsPlaced = false;
        // A total that can't be read becomes null rather than zero, which lets StakeOf fall back
        // to the base.
        tempBetAmt = Money.TryRead(message.GetUtfString("totalbet"), out var staked) ? staked : null;
        // With an earlier win still on offer, this replaces whatever hand has been set up to this
        // point.
        if (heldWin.IsOffered)
            arrivedHand = HandResult.None;
    }

    public override void StartWheelRotation()
    {
        base.StartWheelRotation();
        DiamondAnim.Turn();
    }

    protected override void Settle(HandResult hand)
    {
        // The base settles first, and the win is offered only afterwards. A hand without a win
        // offers nothing to take.
        base.Settle(hand);
        DiamondAnim.RunOut();
        if (hand.Won > 0)
            heldWin.Offer(hand.Won);
    }

    public void OnWinTaken()
    {
        if (isWheelRotating)
            ShowTweenLabel("Please Wait!");
        else
            heldWin.Ask();
    }

    /// Called when a win has been taken. The sign names it, unless it still does. A win from an earlier visit also gets its row
    /// in the history.
    void UpdateWinAmount(TakenWin taken, bool isFromEarlierVisit)
    {
        isBetSent = taken.AreBetsSent;
        // SettleBalance takes no arguments, so the new balance and the time are stored before it
        // is called.
        arrivedBalance = taken.Balance;
        settledAt = Time.Now;
        SettleBalance();
        Sound("ModernUI/Audio/mirel_collect");
        // By now the balance is settled and the sound has played. If the sign still shows 70 and
        // 70 was taken in this visit, nothing else needs to change.
        if (!isFromEarlierVisit && winLabel.Won == taken.Win)
            return;
        // A stake of zero is passed on as null, meaning that no stake is known.
        double? staked = taken.Stake > 0 ? taken.Stake : null;
        var number = NumberOf(taken.Result);
        LastResult.Forget();
        // Hand 0 stands for a hand without a number. It also keeps the win out of the history
        // below.
        LastResult.Hand = taken.Hand == 0 ? HandResult.NoNumber : $"{taken.Hand}";
        if (taken.Win > 0)
        {
            // A result that gives no number still shows the win, but without a tablet.
            winLabel.ShowResult(number is { } drawn ? results.TabletOf(drawn) : null);
            ShowWin(taken.Win, staked);
        }
        if (isFromEarlierVisit && taken.Hand != 0)
            HistoryContent(number, staked, taken.Win, LastResult.Hand);
    }
}
