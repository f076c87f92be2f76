using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.DiceColor;

/// The bets of the dice color table. After a round they stay on the table unpaid, and are charged again with the next spin or change.
public abstract class DiceColorManager : TableLogic
{
    public const int MaxStraightBets = 6;

    protected const string AcceptTopUp = "Accept Refresh Amount";

    const string NoBalanceToRenew = "Insufficient Balance to proceed with previous play";
    const string SpotIsFull = "Max Bet Limit Reached!";

    public RollingNumber totalBetLabel = null!, paidAmt = null!;
    public Label handIDText = null!;
    public Node spinButton = null!, clearButton = null!, doubleButton = null!;
    public AudioClip? clipSound;
    public ColorStacks Stacks = null!;

    public ColorChipTray Tray { get; } = new();

    public double betAmt => Tray.betAmt;

    public Stakes<DiceColorAllBets> allBets { get; } = new() { IsPaid = true };

    public double totalBet => allBets.Total;

    public double maxTotalBetLimit => DiceColorRules.TableMax;

    /// True from the spin until the result is shown.
    public bool bIsDiceRotating { get; protected set; }

    public override bool IsAtRest => !bIsDiceRotating && !isRefreshChips && (totalBet == 0 || !allBets.IsPaid);

    /// Whether the bets of the last round are still on the table. The next spin plays them again.
    public bool BetsStand => totalBet > 0 && !allBets.IsPaid;

    /// What has yet to be charged for the bets on the table.
    double Unpaid => allBets.IsPaid ? 0 : totalBet;

    public bool CoversBets => Unpaid <= dBalance;

    /// Clears everything that shows the last result.
    protected abstract void ResetTotalResult();

    /// Shows the objection, if there is one, and returns whether there is.
    protected bool Refuses(string? objection)
    {
        if (objection is not null)
            ShowTweenLabel(objection);
        return objection is not null;
    }

    protected bool TopUpWaits() => Refuses(isRefreshChips ? AcceptTopUp : null);

    public void AddNetBetObject(DiceColorAllBets spot)
    {
        if (TopUpWaits() || !checkValidness(spot))
            return;
        ResetTotalResult();
        if (!KeepsOldBets() || Refuses(dBalance - Unpaid < betAmt ? "Insufficient Balance To Place Bet!" : null))
            return;
        Alerts.HideRefusal();
        var room = spot.maxBetLimit - allBets[spot];
        if (betAmt > room)
            ShowTweenLabel(SpotIsFull);
        var isOverTable = totalBet + Math.Min(betAmt, spot.maxBetLimit) > maxTotalBetLimit;
        if (room <= 0 || Refuses(isOverTable ? "Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip" : null))
            return;
        Renew();
        Play(allBets[spot] > 0 ? clipSound : Resources.Load<AudioClip>("Table/chip_felt"));
        Raise(spot, Math.Min(betAmt, room));
    }

    bool checkValidness(DiceColorAllBets spot) => !Refuses(
        isStraightMaxCountReached(spot) ? "MaxBet Limit Reached For This Position"
        : dBalance <= 0 ? "Insufficient Funds To Place Bet"
        : totalBet >= maxTotalBetLimit ? "MaxBet Limit Reached"
        : null);

    bool isStraightMaxCountReached(DiceColorAllBets spot) => allBets.Keys.Count(other => other != spot) == MaxStraightBets;

    /// If the balance doesn't cover the bets of the last round, removes them and returns false.
    protected bool KeepsOldBets()
    {
        if (!Refuses(CoversBets ? null : NoBalanceToRenew))
            return true;
        ClearAllBetOnTable();
        return false;
    }

    /// Charges the bets of the last round.
    protected void Renew()
    {
        Credit(-Unpaid);
        allBets.IsPaid = true;
    }

    public void RemoveBet(DiceColorAllBets spot)
    {
        if (TopUpWaits())
            return;
        ResetTotalResult();
        if (allBets[spot] == 0 || Refuses(Unpaid - allBets[spot] > dBalance ? NoBalanceToRenew : null))
            return;
        Alerts.HideRefusal();
        var amount = allBets.Remove(spot);
        if (allBets.IsPaid)
            Collect(amount);
        Renew();
        ShowBet(spot);
    }

    public void ClearAllBet()
    {
        if (bIsDiceRotating || TopUpWaits())
            return;
        ResetTotalResult();
        Alerts.HideRefusal();
        ClearAllBetOnTable();
    }

    void ClearAllBetOnTable()
    {
        Collect(totalBet - Unpaid);
        var spots = allBets.Keys.ToList();
        allBets.Clear();
        allBets.IsPaid = true;
        spots.ForEach(ShowBet);
        totalBetLabel.Show(null);
        paidAmt.Show(null);
        handIDText.Text = "";
    }

    void Collect(double chips)
    {
        Credit(chips);
        if (chips > 0)
            Sound("ModernUI/Audio/mirel_collect");
    }

    /// Doubles every bet, up to its spot's maximum, or none at all.
    public void DoubleBet()
    {
        if (bIsDiceRotating || TopUpWaits())
            return;
        var raises = allBets.Select(bet => (Spot: bet.Key, Amount: Math.Min(bet.Value, bet.Key.maxBetLimit - bet.Value))).ToList();
        var objection = isAnyBetReachedMaxBet() ? "Splot play Reached MaxBet "
            : 2 * totalBet > maxTotalBetLimit ? "Bets Will Reach Max limits when doubleup."
            : dBalance < Math.Max(totalBet, Unpaid + raises.Sum(raise => raise.Amount)) ? "Insufficient balance to Double"
            : null;
        if (Refuses(objection))
            return;
        ResetTotalResult();
        Renew();
        raises.ForEach(raise => Raise(raise.Spot, raise.Amount));
        Play(clipSound);
    }

    bool isAnyBetReachedMaxBet() => allBets.Any(bet => bet.Value >= bet.Key.maxBetLimit);

    void Raise(DiceColorAllBets spot, double amount)
    {
        allBets.Add(spot, amount);
        Credit(-amount);
        ShowBet(spot);
    }

    void ShowBet(DiceColorAllBets spot)
    {
        Stacks.Show(spot, allBets[spot]);
        totalBetLabel.Show(totalBet);
        ShowActions(totalBet > 0);
    }

    protected void ShowActions(bool shown) => spinButton.Active = clearButton.Active = doubleButton.Active = shown;

    protected void SendBetDetails()
    {
        var bets = new NetArray();
        foreach (var (spot, amount) in allBets)
        {
            var bet = new NetObject();
            bet.PutInt("bettype", (int)spot.betType + 1);
            bet.PutUtfString("betpos", spot.betPos);
            bet.PutDouble("betamount", amount);
            bet.PutInt("maxbetlimit", spot.maxBetLimit);
            bets.AddNetObject(bet);
        }
        networkManager.SendBetDetails(bets);
    }
}
