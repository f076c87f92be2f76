using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// The bets as a whole. Bets on the table are paid and not yet sent, or sent, or left over from the last round. Those are
/// hidden until Rebet pays for them again.
public abstract partial class WheelTable
{
    const double UnsentAlertSeconds = 4;

    public abstract double totalBet { get; }

    /// The total stake of the last round that was sent.
    public double prevBetTotal { get; private set; }

    /// The smallest total stake of a round that the player spins.
    public abstract double minBetAmount { get; }

    /// Whether the bets on the table are already taken off the balance shown, but not yet sent.
    public bool bIsnewBet { get; protected set; } = true;

    /// Whether the last round's bets are still on the table, unpaid. The player can't place or send others until they are repeated.
    public virtual bool bIsRebetNSpinOn => HasOldBets;

    public bool IsRebet => bIsRebetNSpinOn;

    /// Whether the round is open for bets.
    public bool TakesBets => BetAcceptFlag && !bIsWheelRotating && !AreBetsIn && !Auto.IsOn && !IsLeaving;

    /// Whether a click on a spot would place a chip: the round is open, and no button has to be pressed first.
    public virtual bool TakesChips => TakesBets && !bIsRebetNSpinOn && !isRefreshChips;

    protected bool HasOldBets => totalBet > 0 && !bIsnewBet && !isWaitingForResponse && Turning is null;

    protected double UnsentStake => bIsnewBet ? totalBet : 0;

    /// Whether there are bets to clear, double or send.
    protected bool CanArrangeBets => UnsentStake > 0 && TakesBets;

    /// Whether the buttons for that are visible.
    public bool ShowsBetButtons => CanArrangeBets && !IsWindowOpened;

    protected virtual bool IsRebetOffered => HasOldBets && !IsRoundRunning;

    /// Forgets all bets and removes their chips. No money moves.
    protected abstract void DropBets();

    /// Shows or hides the chips. The bets stay as they are.
    protected abstract void ShowChips(bool shown);

    /// The bet objects for "MDOS".
    public abstract NetArray allBets { get; }

    public abstract void DoubleBet();

    protected void ShowTotal() => totalBetLabel.Show(totalBet);

    /// Refuses any change of the bets while none is possible. wait is the text for a running round, repeat the one for old bets.
    protected bool RefusesChange(string wait, string repeat) =>
        Refuses(bIsWheelRotating, wait)
        || !IsReady || IsLeaving
        || RefusesForTopUp()
        || Refuses(!BetAcceptFlag, Texts.Closed)
        || Refuses(AreBetsIn, wait)
        || Refuses(Auto.IsOn, Texts.WaitInSeries)
        || Refuses(bIsRebetNSpinOn, repeat);

    public virtual void ClearAllBet()
    {
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtClear))
            return;
        if (UnsentStake > 0)
            Sound("ModernUI/Audio/mirel_collect");
        ClearAllBetOnTable();
        EndResult();
    }

    /// Gives back stakes that are paid but not sent.
    public virtual void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        if (UnsentStake > 0)
            Credit(UnsentStake);
        DropBets();
        bIsnewBet = true;
        HasDoubled = false;
        ShowTotal();
    }

    /// Gives back stakes that a stall kept from being sent before the draw.
    protected void ReturnUnsentBets()
    {
        if (!IsTimed || UnsentStake == 0)
            return;
        ClearAllBetOnTable();
        // A result that arrived during the stall would remove the message at once.
        After(0, () =>
        {
            if (Alerts.Show(UnsentAlert, seconds: UnsentAlertSeconds))
                Sound("ModernUI/Audio/mirel_error");
        });
    }

    public virtual void Rebet()
    {
        if (RefusesForTopUp() || Refuses(!BetAcceptFlag, Texts.Closed) || !IsRebetOffered || IsLeaving)
            return;
        HideAlertBox();
        EndResult();
        if (PayAgain())
            return;
        ShowTweenLabel(Texts.TooLittleToRepeat);
        ClearAllBetOnTable();
    }

    /// Clears the last round's bets if the balance, including a waiting top-up, doesn't cover them. Returns whether they stay.
    protected bool checkNclearRebet()
    {
        if (!HasOldBets || dBalance + TopUps.Amount >= totalBet)
            return true;
        ClearAllBetOnTable(isInsufficientBalance: true);
        return false;
    }

    /// Turns the last round's bets into new ones if the balance covers them.
    protected virtual bool PayAgain()
    {
        if (dBalance < totalBet)
            return false;
        Credit(-totalBet);
        bIsnewBet = true;
        HasDoubled = false;
        HandIdLabel.Text = "";
        ShowChips(true);
        Sound("Table/chip");
        return true;
    }

    /// Called after a round that the player spun, if no automatic one follows.
    protected virtual void ActivateRebet() => ShowAlert(Texts.RepeatOffer);
}
