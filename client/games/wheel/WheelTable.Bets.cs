using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// The bets as a whole. Those on the table are either paid and still to be sent, or sent, or the last round's: then they lie
/// unseen until Rebet pays them again.
public abstract partial class WheelTable
{
    const double UnsentAlertSeconds = 4;

    public abstract double totalBet { get; }

    /// What was staked in the last round sent.
    public double prevBetTotal { get; private set; }

    /// The smallest total of a round that the player spins.
    public abstract double minBetAmount { get; }

    /// The balance shown is without the bets on the table, and they have not been sent.
    public bool bIsnewBet { get; protected set; } = true;

    /// The last round's bets lie on the table, unpaid. Nothing moves until they are repeated.
    public virtual bool bIsRebetNSpinOn => HasOldBets;

    public bool IsRebet => bIsRebetNSpinOn;

    /// The round is open for bets.
    public bool TakesBets => BetAcceptFlag && !bIsWheelRotating && !AreBetsIn && !Auto.IsOn && !IsLeaving;

    /// And nothing has to be pressed first: a click would lay a chip.
    public virtual bool TakesChips => TakesBets && !bIsRebetNSpinOn && !isRefreshChips;

    protected bool HasOldBets => totalBet > 0 && !bIsnewBet && !isWaitingForResponse && Turning is null;

    protected double UnsentStake => bIsnewBet ? totalBet : 0;

    /// There are bets to clear, double or send.
    protected bool CanArrangeBets => UnsentStake > 0 && TakesBets;

    /// The buttons for that are shown.
    public bool ShowsBetButtons => CanArrangeBets && !IsWindowOpened;

    protected virtual bool IsRebetOffered => HasOldBets && !IsRoundRunning;

    /// Forgets all bets and takes their chips away. No money moves.
    protected abstract void DropBets();

    /// Shows or hides the chips of the bets, which stay as they are.
    protected abstract void ShowChips(bool shown);

    /// The bet objects of "MDOS".
    public abstract NetArray allBets { get; }

    public abstract void DoubleBet();

    protected void ShowTotal() => totalBetLabel.Show(totalBet);

    /// The refusals that come before any change of the bets. wait and repeat: its words for those two.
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

    /// Gives back what is paid and not sent.
    public virtual void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        if (UnsentStake > 0)
            Credit(UnsentStake);
        DropBets();
        bIsnewBet = true;
        HasDoubled = false;
        ShowTotal();
    }

    /// Gives back what a stall kept from being sent before the draw.
    protected void ReturnUnsentBets()
    {
        if (!IsTimed || UnsentStake == 0)
            return;
        ClearAllBetOnTable();
        // A result that came during the stall would take the message away at once.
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

    /// Clears the last round's bets if the balance, with a top-up that waits, doesn't cover them. Answers whether they stay.
    protected bool checkNclearRebet()
    {
        if (!HasOldBets || dBalance + TopUps.Amount >= totalBet)
            return true;
        ClearAllBetOnTable(isInsufficientBalance: true);
        return false;
    }

    /// Makes the last round's bets new ones, if the balance covers them.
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

    /// A round that the player spun is over, and no automatic one follows.
    protected virtual void ActivateRebet() => ShowAlert(Texts.RepeatOffer);
}
