using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// The bets as a whole: what they cost, and when the player can change them.
public abstract partial class WheelTable
{
    public abstract double totalBet { get; }

    /// The total stake of the last round that was sent.
    public double prevBetTotal { get; private set; }

    /// The spots that take bets, and the limits.
    public abstract Board Board { get; }

    /// The smallest total stake of a round that the player spins.
    public double minBetAmount => Board.TableMin;

    public virtual double maxTotalBetLimit => Board.TableMax;

    protected double UnsentStake => bIsnewBet ? totalBet : 0;

    /// The bet objects for "MDOS".
    public abstract NetArray allBets { get; }

    /// Forgets all bets and removes their chips. No money moves.
    protected abstract void DropBets();

    /// Shows or hides the chips. The bets stay as they are.
    protected abstract void ShowChips(bool shown);

    protected void ShowTotal() => totalBetLabel.Show(totalBet);

    public virtual void SendBetDetails(bool bEmpty)
    {
        var move = new NetObject();
        if (!bEmpty)
            move.PutNetArray("MDOS", allBets);
        Send("MD", move);
    }

    /// Refuses any change of the bets while none is possible. wait is the text for a running round, repeat the one for old bets.
    protected bool RefusesChange(string wait, string repeat) =>
        Refuses(bIsWheelRotating, wait)
        || !IsReady || IsLeaving
        || RefusesForTopUp()
        || Refuses(!BetAcceptFlag, Texts.Closed)
        || Refuses(AreBetsIn, wait)
        || Refuses(Auto.IsOn, Texts.WaitInSeries)
        || Refuses(bIsRebetNSpinOn, IsRebetOffered ? repeat : wait);

    public abstract void DoubleBet();

    public virtual void ClearAllBet()
    {
        if (RefusesChange(Texts.WaitAtButton, Texts.RepeatAtClear))
            return;
        Alerts.HideRefusal();
        if (UnsentStake > 0)
            Sound("ModernUI/Audio/mirel_collect");
        ClearAllBetOnTable();
        EndResult();
    }

    /// Gives back stakes that don't take part in the draw, and tells the player.
    protected void ReturnUnsentBets()
    {
        if (!IsTimed || UnsentStake == 0)
            return;
        ClearAllBetOnTable();
        ExplainReturn();
    }

    /// The balance including all that the player only has to take.
    protected virtual double WithinReach => dBalance + TopUps.Amount;

    /// Clears the last round's bets if they are out of reach. Returns whether they stay.
    protected bool checkNclearRebet()
    {
        if (!HasOldBets || WithinReach >= totalBet)
            return true;
        ClearAllBetOnTable(isInsufficientBalance: true);
        return false;
    }
}
