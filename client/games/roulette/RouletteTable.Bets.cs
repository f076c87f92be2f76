using System.Collections.Immutable;
using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The bets on the cloth: sending, doubling, repeating and clearing them.
public abstract partial class RouletteTable
{
    protected RouletteRound Round { get; set; }

    /// If true, the player has paid for the bets on the cloth, and they can still win.
    protected bool bIsnewBet => Round is RouletteRound.Betting or RouletteRound.Sent or RouletteRound.Awaited;

    /// Whether the previous round's bets may be repeated.
    public bool bIsRebetNSpinOn => Round == RouletteRound.Settled && totalBet > 0;

    /// Whether the Rebet button is visible.
    public bool IsRebetOffered { get; protected set => rebetButton.Active = field = value; }

    /// True from the moment when the table is locked until the round is settled.
    public bool isWheelRotating => Round is RouletteRound.Awaited or RouletteRound.Spinning;

    public double STRAIGHTMAX => Kind.Cloth.StraightMax;

    public double maxTotalBetLimit => Kind.Cloth.TableMax;

    public double totalBet => Book.Total;

    /// What it would cost to repeat the previous round's bets.
    public double prevBetTotal { get; protected set; }

    /// The bets in the form in which they are sent to the house.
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

    /// The kind of alert that tells the player why a chip was refused.
    protected virtual AlertKind RefusalType => AlertKind.Notice;

    public bool BIsWheelRotating() => isWheelRotating;

    /// Whether the table takes new bets now.
    public virtual bool TakesBets => !isWheelRotating;

    /// What the sign asks the player to do now.
    public virtual string? Invitation =>
        !TakesBets ? null : IsRebetOffered || isWindowopend && OffersRebet ? RebetInvitation : TableSign.PlaceBets;

    string RebetInvitation => (Texts.ChipBeforeRebet is null ? "BET OR PRESS " : "PRESS ") + Texts.RebetWord.ToUpperInvariant();

    public ImmutableArray<int> getnos(BetType bettype, int betpos) => Kind.Cloth.Layout.Covered(bettype, betpos);

    public double getBetAmtOnPos(BetType bettype, int betPos) => Book.AmountOn(bettype, betPos);

    /// Returns whether bets can be changed now. If not, it tells the player why.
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

    /// Repeats the previous round's bets.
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
        BeginRound();
        HideNotice();
        ForgetLastResult();
        IsRebetOffered = false;
        ShowActions();
        OnRebet();
    }

    protected virtual AlertKind RebetRefusalType => AlertKind.Notice;

    protected abstract bool MayRebet();

    /// Called when the balance doesn't cover the repeated bets.
    protected virtual void OnRebetRefused()
    {
    }

    protected virtual void OnRebet()
    {
    }

    /// Removes all bets from the cloth, if the player may do so now.
    public virtual void ClearAllBet()
    {
        if (MayChangeBets())
            ClearAllBetOnTable();
    }

    /// Removes all bets from the cloth and refunds this round's stakes. If InsufficientFund is true, the last result stays visible.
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
        BeginRound();
        if (!InsufficientFund)
        {
            ForgetLastResult();
            totalBetLabel.Show(null);
        }
        hideToolTip();
        HideActions();
        IsRebetOffered = false;
    }

    /// Called when the bets on the cloth are no longer the previous round's.
    void BeginRound()
    {
        if (Round == RouletteRound.Settled)
            Round = RouletteRound.Betting;
    }

    /// Clears the table if the balance no longer covers the previous round's bets.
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
