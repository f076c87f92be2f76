using System.Collections.Immutable;
using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The bets on the cloth: sent, doubled, staked again and cleared.
public abstract partial class RouletteTable
{
    /// The bets on the cloth are this round's and paid for. Otherwise they are those of the round before.
    protected bool bIsnewBet = true;

    /// The bets of the round before may be staked again.
    public bool bIsRebetNSpinOn => !bIsnewBet && totalBet > 0 && !isWheelRotating;

    /// The button that stakes them is up.
    public bool IsRebetOffered { get; protected set => rebetButton.Active = field = value; }

    /// From the moment when bets can't be changed any more until the round is settled.
    public bool isWheelRotating { get; protected set; }

    public double STRAIGHTMAX => Kind.Cloth.StraightMax;

    public double maxTotalBetLimit => Kind.Cloth.TableMax;

    public double totalBet => Book.Total;

    /// What the bets of the round before would cost again.
    public double prevBetTotal { get; protected set; }

    /// The bets as the house gets them.
    public NetArray allBets
    {
        get
        {
            var bets = new NetArray();
            foreach (var bet in Book.Bets)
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

    protected BetBook Book => field ??= new BetBook(STRAIGHTMAX);

    /// How messages about a refused chip are shown.
    protected virtual AlertKind RefusalType => AlertKind.Notice;

    public bool BIsWheelRotating() => isWheelRotating;

    /// New bets would be taken now.
    public virtual bool TakesBets => !isWheelRotating;

    /// What the player is to do now, as the sign puts it.
    public virtual string? Invitation => !TakesBets ? null : IsRebetOffered ? RebetInvitation : TableSign.PlaceBets;

    string RebetInvitation => (Texts.ChipBeforeRebet is null ? "BET OR PRESS " : "PRESS ") + Texts.RebetWord.ToUpperInvariant();

    public ImmutableArray<int> getnos(BetType bettype, int betpos) => Kind.Cloth.Layout.Covered(bettype, betpos);

    public double getBetAmtOnPos(BetType bettype, int betPos) => Book.AmountOn(bettype, betPos);

    /// Says why bets can't be changed now, if so.
    public abstract bool MayChangeBets();

    public virtual bool MayRemoveBets() => MayChangeBets();

    public void DoubleBet()
    {
        if (!MayChangeBets())
            return;
        var isStakedAgain = !bIsnewBet;
        if (Kind.ChecksSpotsFirst && Book.isAnyBetReachedMaxBet())
            ShowTweenLabel(Texts.SomeBetsAtMaximum);
        else if (!Book.Shares.isStriaghtPlayReached())
            ShowTweenLabel("Max Straight Bet Reached ");
        else if (totalBet * 2 >= maxTotalBetLimit)
            ShowTweenLabel("Spot play Reached MaxBet ");
        else if (Book.isAnyBetReachedMaxBet())
            ShowTweenLabel(Texts.SomeBetsAtMaximum);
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
        Book.Double();
        ShowTotal();
        for (var i = 0; i < allBetsInfo.Count; i++)
            addChipsStack(i, allBetsInfo[i].chipsPlaced[0].Position);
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
            IsRebetOffered = false;
            ClearAllBetOnTable();
            OnRebetRefused();
            return;
        }
        Credit(-totalBet);
        bIsnewBet = true;
        HideNotice();
        ForgetLastResult();
        IsRebetOffered = false;
        ShowActions();
        OnRebet();
    }

    protected virtual AlertKind RebetRefusalType => AlertKind.Notice;

    protected abstract bool MayRebet();

    /// The balance does not cover them.
    protected virtual void OnRebetRefused()
    {
    }

    protected virtual void OnRebet()
    {
    }

    /// Takes all bets off the cloth, if the player may do so now.
    public virtual void ClearAllBet()
    {
        if (MayChangeBets())
            ClearAllBetOnTable();
    }

    /// Takes all bets off the cloth. Stakes of this round come back. Bets that nobody paid again leave their result on show.
    protected virtual void ClearAllBetOnTable(bool InsufficientFund = false)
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
        Book.Clear();
        bIsnewBet = true;
        if (!InsufficientFund)
        {
            ForgetLastResult();
            totalBetLabel.Show(null);
        }
        hideToolTip();
        HideActions();
        IsRebetOffered = false;
    }

    /// Clears the table when the balance no longer covers the bets of the round before.
    protected bool checkNclearReBet()
    {
        if (dBalance >= prevBetTotal)
            return true;
        if (Texts.CannotReplay is { } refusal)
            Refuse(refusal);
        ClearAllBetOnTable(InsufficientFund: true);
        return false;
    }

    protected void ShowTotal() => totalBetLabel.Show(totalBet);

    protected void ForgetLastResult()
    {
        AppendPrevResult();
        WinningNumber = null;
        results.ClearBet();
        ForgetWin();
        Hand = "";
    }
}
