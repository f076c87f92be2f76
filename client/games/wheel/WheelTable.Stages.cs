namespace Salon.Client.Wheel;

/// Where a round stands, and what the player can do about his bets. All of it follows from the two stages, which only
/// WheelTable.Round.cs changes.
public abstract partial class WheelTable
{
    public BetStage BetStage { get; private set; }

    public WheelStage WheelStage { get; private set; }

    /// The result that the wheel is turning to.
    public WheelResult? Turning => WheelStage == WheelStage.Turning ? arrived : null;

    /// The result shown, from the wheel's stop until the table is ready for the next round.
    public WheelResult? Shown { get; private set; }

    /// Whether the bets on the table are already taken off the balance shown, but not yet sent.
    public bool bIsnewBet => BetStage == BetStage.New;

    /// Whether bets have been sent and their result hasn't arrived.
    public bool isWaitingForResponse => BetStage == BetStage.Sent;

    /// Whether the house has this round's bets, possibly from an earlier visit.
    protected bool AreBetsIn => BetStage is BetStage.Sent or BetStage.SentEarlier;

    protected bool HasOldBets => BetStage == BetStage.Played && Turning is null && totalBet > 0;

    public bool bIsWheelRotating => Turning is not null || (isWaitingForResponse && !IsTimed);

    public bool BIsWheelRotating() => bIsWheelRotating;

    protected bool IsRoundRunning => isWaitingForResponse || WheelStage != WheelStage.AtRest || Auto.IsOn;

    public override bool IsAtRest =>
        !AreBetsIn && !IsAnswerPending && Turning is null && UnsentStake == 0 && !isRefreshChips && !Auto.IsOn;

    /// Whether the round is open for bets.
    public bool TakesBets => BetAcceptFlag && !bIsWheelRotating && !AreBetsIn && !Auto.IsOn && !IsLeaving;

    /// Whether a click on a spot would place a chip: the round is open, and no button has to be pressed first.
    public bool TakesChips => TakesBets && !bIsRebetNSpinOn && !isRefreshChips && !HoldsWin;

    /// Whether the player first has to take a win that the house holds back.
    protected virtual bool HoldsWin => false;

    /// Whether there are bets to clear, double or send.
    protected bool CanArrangeBets => UnsentStake > 0 && TakesBets;

    /// Whether the buttons for that are visible.
    public bool ShowsBetButtons => CanArrangeBets && !IsWindowOpened;

    /// Whether the last round's bets are still on the table, unpaid. The player can't place or send others until they are repeated.
    public bool bIsRebetNSpinOn => HasOldBets && OffersOldBets;

    public bool IsRebet => bIsRebetNSpinOn;

    /// If false, the player can place other bets although there are old ones.
    protected virtual bool OffersOldBets => true;

    protected bool IsRebetOffered => bIsRebetNSpinOn && !IsRoundRunning && !HoldsWin;
}
