using System.Collections.Immutable;
using System.Globalization;
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The bets on the cloth: removed, doubled, staked again and cleared.
public abstract partial class RouletteTable
{
    readonly BetBook book = new(RouletteCloth.European.StraightMax);

    /// The bets on the cloth are this round's and paid for. Otherwise they are those of the round before.
    protected bool bIsnewBet = true;

    /// The bets of the round before may be staked again.
    public bool bIsRebetNSpinOn => !bIsnewBet && totalBet > 0 && !isWheelRotating;

    /// From the moment when bets can't be changed any more until the round is settled.
    public bool isWheelRotating { get; protected set; }

    public double STRAIGHTMAX => RouletteCloth.European.StraightMax;

    public double maxTotalBetLimit => RouletteCloth.European.TableMax;

    public double totalBet => book.Total;

    /// What the bets of the round before would cost again.
    public double prevBetTotal { get; protected set; }

    /// The bets as the house gets them.
    public NetArray allBets
    {
        get
        {
            var bets = new NetArray();
            foreach (var bet in book.Bets)
            {
                var sent = new NetObject();
                sent.PutInt("bettype", (int)bet.Kind);
                sent.PutUtfString("betpos", bet.Position.ToString(CultureInfo.InvariantCulture));
                sent.PutDouble("betamount", bet.Amount);
                sent.PutInt("maxbetlimit", bet.Maximum);
                bets.AddNetObject(sent);
            }
            return bets;
        }
    }

    public virtual void SendBetDetails() => networkManager.SendBetDetails(allBets);

    protected virtual RouletteLayout Layout => RouletteLayout.European;

    /// How messages about a refused chip are shown.
    protected virtual AlertKind RefusalType => AlertKind.Notice;

    protected virtual string SomeBetsAtMaximum => "SomeBets Will Reach MaxBet Limit, While Doing Double";

    public bool BIsWheelRotating() => isWheelRotating;

    /// New bets would be taken now.
    public virtual bool TakesBets => !isWheelRotating;

    /// A double has reached the maximum of the table: no more chips.
    public virtual bool BIsTableMaxBetLimit() => false;

    public ImmutableArray<int> getnos(BetType bettype, int betpos) => Layout.Covered(bettype, betpos);

    public double getBetAmtOnPos(BetType bettype, int betPos) => book.AmountOn(bettype, betPos);

    /// Says why bets can't be changed now, if so.
    public abstract bool MayChangeBets();

    /// Bets of the round before go when the player touches the cloth instead of staking them again.
    public void DropOldBets()
    {
        if (rebetButton.Active)
            ClearAllBetOnTable();
    }

    /// Takes a spot's whole bet off the cloth.
    public void RemoveBet(BetType kind, int position)
    {
        if (!MayChangeBets())
            return;
        if (bIsRebetNSpinOn)
            Rebet();
        var index = book.IndexOf(kind, position);
        if (index >= 0)
        {
            Credit(book.Bets[index].Amount);
            removePlacedChips(index);
            allBetsInfo.RemoveAt(index);
            book.RemoveAt(index);
            ShowTotal();
            hideToolTip();
        }
        if (book.Bets.Count == 0)
            HideActions();
    }

    public void DoubleBet()
    {
        if (!MayChangeBets())
            return;
        var isStakedAgain = !bIsnewBet;
        if (!book.Shares.MayDouble())
            ShowTweenLabel("Max Straight Bet Reached ");
        else if (totalBet * 2 >= maxTotalBetLimit)
            ShowTweenLabel("Spot play Reached MaxBet ");
        else if (book.AnyWouldPassMaximumDoubled())
            ShowTweenLabel(SomeBetsAtMaximum);
        else if (totalBet * (isStakedAgain ? 2 : 1) > dBalance)
            ShowTweenLabel("Insufficient Balance!");
        else
            Double(isStakedAgain);
    }

    void Double(bool isStakedAgain)
    {
        if (isStakedAgain)
            Rebet();
        ForgetLastResult();
        Credit(-totalBet);
        book.Double();
        ShowTotal();
        for (var i = 0; i < allBetsInfo.Count; i++)
            RestackChips(i, allBetsInfo[i].chipsPlaced[0].Position);
        OnDoubled();
    }

    protected virtual void OnDoubled()
    {
    }

    /// Stakes the bets of the round before again.
    public void Rebet()
    {
        if (!MayRebet())
            return;
        if (dBalance < totalBet)
        {
            ShowTweenLabel("Insufficient Balance", RebetRefusalType);
            rebetButton.Active = false;
            ClearAllBetOnTable();
            return;
        }
        Credit(-totalBet);
        bIsnewBet = true;
        ForgetLastResult();
        rebetButton.Active = false;
        ShowActions();
        OnRebet();
    }

    protected virtual AlertKind RebetRefusalType => AlertKind.Notice;

    protected abstract bool MayRebet();

    protected virtual void OnRebet()
    {
    }

    /// Takes all bets off the cloth, if the player may do so now.
    public virtual void ClearAllBet()
    {
        if (MayChangeBets())
            ClearAllBetOnTable();
    }

    /// Takes all bets off the cloth. Stakes of this round come back.
    protected virtual void ClearAllBetOnTable()
    {
        if (bIsnewBet && totalBet > 0)
        {
            Credit(totalBet);
            Sound("ModernUI/Audio/mirel_collect");
        }
        prevBetTotal = totalBet;
        for (var i = 0; i < allBetsInfo.Count; i++)
            removePlacedChips(i);
        allBetsInfo.Clear();
        book.Clear();
        bIsnewBet = true;
        ForgetLastResult();
        hideToolTip();
        totalBetLabel.Text = "";
        if (paidAmt is not null)
            paidAmt.Text = "";
        HideActions();
        rebetButton.Active = false;
    }

    /// Clears the table when the balance no longer covers the bets of the round before.
    protected bool checkNclearReBet()
    {
        if (dBalance >= prevBetTotal)
            return true;
        Refuse("Insufficient Balance to Replay");
        ClearAllBetOnTable();
        return false;
    }

    protected void ShowTotal() => totalBetLabel.Text = NumberText.Of(totalBet);

    protected void ForgetLastResult()
    {
        results.ClearBet();
        ForgetWin();
        hid.Text = "";
    }
}
