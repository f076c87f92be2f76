using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Digits;

namespace Salon.Client.Digits;

/// Placing, removing, doubling and repeating bets. A row or a column places a chip on each of its ten numbers.
public abstract partial class DigitTable
{
    /// The chips with a design of their own on the board.
    static readonly int[] chipFaces = [2, 5, 10, 20, 50, 100, 500, 1000];

    protected Stakes<Spot> Stakes => Numbers.Stakes;

    public override double totalBet => Stakes.Total;

    /// If the old bets are not offered, the next chip removes them.
    protected override bool OffersOldBets => !IsTimed || dBalance + TopUps.Amount >= totalBet;

    /// The single digits in the order in which they were placed, then the numbers.
    public override NetArray allBets
    {
        get
        {
            var bets = new NetArray();
            foreach (var (spot, amount) in Stakes.OrderBy(stake => SendRank(stake.Key)))
            {
                var bet = new NetObject();
                bet.PutInt("bettype", spot.Type);
                bet.PutUtfString("betpos", spot.Position);
                bet.PutDouble("betamount", amount);
                bets.AddNetObject(bet);
            }
            return bets;
        }
    }

    /// Returns the value of the chip whose colours a stake has.
    public static int getChipName(double stake) => chipFaces.LastOrDefault(chip => chip <= stake, chipFaces[0]);

    public void AddChip2() => AddChip(2, 1);
    public void AddChip5() => AddChip(5, 2);
    public void AddChip10() => AddChip(10, 3);
    public void AddChip20() => AddChip(20, 4);
    public void AddChip50() => AddChip(50, 5);
    public void AddChip100() => AddChip(100, 6);
    public void AddChip500() => AddChip(500, 7);
    public void AddChip1k() => AddChip(1000, 8);
    public void AddChip3k() => AddChip(3000, 9);

    /// Lower ranks are sent first.
    protected abstract int SendRank(Spot spot);

    /// Returns how much of the chip may be placed; 0 or less if nothing. It tells the player why.
    protected abstract double checkValidness(int kind, Spot spot, double chip);

    /// Returns whether the amount can't be added to the stake on the spot. It tells the player why.
    protected abstract bool RefusesToJoin(Spot spot, double amount);

    /// Places the chosen chip on one number.
    public void AddNetBetObject(int kind, Spot spot)
    {
        if (Refuses(bIsRebetNSpinOn, Texts.RepeatAtPlacing))
            return;
        var amount = checkValidness(kind, spot, betAmt);
        if (amount <= 0)
            return;
        DropOldBets();
        if (Refuses(amount > spot.Max, DigitTexts.MaximumOf(spot)))
            return;
        if (amount > dBalance && Refuses(dBalance <= 0 || Stakes[spot] + dBalance <= spot.Min, "Insufficient balance to play"))
            return;
        amount = Math.Min(amount, dBalance);
        EndResult();
        if (Stakes[spot] > 0 ? RefusesToJoin(spot, amount) : RefusesFirstChip(amount))
            return;
        Sound(Stakes[spot] > 0 ? "Table/chip" : "Table/chip_felt");
        Numbers.Place(spot, amount, kind);
        Pay(amount);
    }

    bool RefusesFirstChip(double amount) =>
        Refuses(totalBet + amount > maxTotalBetLimit, "Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip")
        || RefusesOnPlate(Stakes.Count >= DigitSpots.MaxSpotsStaked, DigitTexts.LimitReached);

    void Pay(double amount)
    {
        Credit(-amount);
        ShowTotal();
    }

    void DropOldBets()
    {
        if (bIsnewBet)
            return;
        EndResult();
        ClearAllBetOnTable();
    }

    /// From a row or a column, removes only the bets that such a spot has placed.
    public void RemoveBet(int kind, IReadOnlyList<Spot> spots) =>
        Remove(spots.Where(spot => spots.Count == 1 || Numbers.IsOfKind(spot, kind)));

    /// Refunds only bets that are paid for.
    protected void Remove(IEnumerable<Spot> spots)
    {
        var removed = Numbers.Remove(spots);
        if (removed == 0)
            return;
        HideRefusal();
        if (bIsnewBet)
            Credit(removed);
        Sound("ModernUI/Audio/mirel_collect");
        HasDoubled &= Stakes.Count > 0;
        ShowTotal();
    }

    public override void ClearAllBet()
    {
        if (RefusesAtButton())
            return;
        HideRefusal();
        if (UnsentStake > 0)
            Sound("ModernUI/Audio/mirel_collect");
        ClearAllBetOnTable();
        EndResult();
    }

    public override void Rebet()
    {
        base.Rebet();
        if (HasOldBets || !TakesBets)
            return;
        HandIdLabel.Text = "";
        // The balance didn't cover the bets.
        if (totalBet == 0)
            m_Toggle?.On = false;
    }

    public override void DoubleBet()
    {
        if (RefusesAtButton() || UnsentStake == 0 || Refuses(2 * totalBet >= maxTotalBetLimit, "Spot play Reached MaxBet "))
            return;
        if (isAnyBetReachedMaxBet(out var betLimit))
        {
            ShowTweenLabel($"Spot play is exceeding maximum play amount  {betLimit} for Board Bets");
            return;
        }
        if (Refuses(totalBet > dBalance, "Insufficient Balance!"))
            return;
        foreach (var (spot, amount) in Stakes.ToList().TakeWhile(stake => stake.Value <= dBalance))
        {
            Numbers.Raise(spot, amount);
            Pay(amount);
        }
        Sound("Table/chip");
        HasDoubled = true;
    }

    bool isAnyBetReachedMaxBet(out int betLimit)
    {
        betLimit = Stakes.Keys.FirstOrDefault(spot => 2 * Stakes[spot] > spot.Max)?.Max ?? 0;
        return betLimit > 0;
    }

    protected override void DropBets() => Numbers.Clear();

    protected override void ShowChips(bool shown) => Numbers.HasChips = shown;
}
