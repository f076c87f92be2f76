using System.Collections.Immutable;
using System.Globalization;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The bets on the cloth: sending, doubling, repeating and clearing them.
public abstract partial class RouletteTable
{
    public double STRAIGHTMAX => Kind.Cloth.StraightMax;

    public double maxTotalBetLimit => Kind.Cloth.TableMax;

    protected PlacedBets Placed => field ??= new PlacedBets(this);

    protected BetBook Book => Placed.Book;

    public IReadOnlyList<betInfo> allBetsInfo => Placed.Stacks;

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

    public ImmutableArray<int> getnos(BetType bettype, int betpos) => Kind.Cloth.Layout.Covered(bettype, betpos);

    public double getBetAmtOnPos(BetType bettype, int betPos) => Book.AmountOn(bettype, betPos);

    public double StakeAt(int index) => Book.Bets[index].Amount;

    /// Returns the chips on a spot, lowest first.
    public List<Node> ChipsOn(BetType kind, int position) =>
        Book.IndexOf(kind, position) is >= 0 and var index ? allBetsInfo[index].chipsPlaced : [];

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
        Alerts.HideRefusal();
        LastResult.Forget();
        Credit(-totalBet);
        Placed.Double();
        ShowTotal();
        if (Kind.SoundsRestakes)
            Play(clipSound);
        if (!Kind.DoubleKeepsBeckoning)
            Buttons.CalmDouble();
    }

    /// Repeats the previous round's bets.
    public void Rebet()
    {
        if (!MayRebet())
            return;
        if (dBalance < totalBet)
        {
            ShowTweenLabel("Insufficient Balance", Kind.Prompts);
            Buttons.IsRebetOffered = false;
            ClearAllBetOnTable();
            OnRebetRefused();
            return;
        }
        Credit(-totalBet);
        BeginRound();
        HideNotice();
        LastResult.Forget();
        Buttons.IsRebetOffered = false;
        Buttons.Show();
        Placed.Show();
        ShowTotal();
        if (Kind.SoundsRestakes)
            Play(clipSound);
    }

    /// Called when the balance doesn't cover the repeated bets.
    protected virtual void OnRebetRefused()
    {
    }

    /// Removes all bets from the cloth, if the player may do so now.
    public virtual void ClearAllBet()
    {
        if (!MayChangeBets())
            return;
        Alerts.HideRefusal();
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
        Placed.Clear();
        totalBetLabel.Show(null);
        BeginRound();
        if (!InsufficientFund)
            LastResult.Forget();
        hideToolTip();
        Buttons.Hide();
        Buttons.IsRebetOffered = false;
    }

    /// Called when the bets on the cloth are no longer the previous round's.
    void BeginRound()
    {
        if (Round == RouletteRound.Settled)
            Round = RouletteRound.Betting;
    }

    /// Clears the table if the balance no longer covers the previous round's bets, and no top-up waits that might.
    protected bool checkNclearReBet()
    {
        if (dBalance >= prevBetTotal || isRefreshChips)
            return true;
        if (Texts.CannotReplay is { } refusal)
            Refuse(refusal);
        ClearAllBetOnTable(InsufficientFund: true);
        return false;
    }

    protected void ShowTotal() => totalBetLabel.Show(totalBet);

    /// The chips on one spot, lowest first.
    public sealed record betInfo(List<Node> chipsPlaced, int maxBet);
}
