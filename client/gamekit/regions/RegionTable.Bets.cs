using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Regions, chips, and what a chip must pass to be laid.
public abstract partial class RegionTable
{
    readonly Dictionary<int, List<BetRegion>> dictBetRegions = [];
    readonly List<BetRegion> placed = [];
    BetRegionChipScript[] betChips = [];
    int iChipSelected = -1;

    /// Parent of the chips in the tray.
    public Node Chips = null!;

    /// What every chip on a region is a copy of.
    public Node? pfChipPlaced;
    public Vector3 ChipScale = Vector3.One;

    /// Each is named by the value of its chip.
    public List<Sprite> SpriteChips = [];

    /// A chip that doesn't fit is cut to what fits.
    public bool PlaceBetPartially;

    /// Taking a bet off takes no more than the chosen chip.
    public bool RemoveBetPartially;

    public bool MultipleChipsOnBetRegion = true;

    /// Of all bets together.
    public double MinBetLimit = 1, MaxBetLimit = 1000;

    /// In the order in which they got their first chip.
    public IReadOnlyList<BetRegion> betsPlaced => placed;

    public double totalBetPlaced { get; private set; }

    public double BetAmount => iChipSelected < 0 ? 0 : betChips[iChipSelected].ChipValue;

    public bool IsTableMaxBetLimitReached => totalBetPlaced >= MaxBetLimit;

    string TableMaximum => $"The maximum allowed bet is {NumberText.Of(MaxBetLimit)}.";

    public void OnBetRegionCreated(BetRegion region)
    {
        dictBetRegions.TryAdd(region.BetInfo.betType, []);
        dictBetRegions[region.BetInfo.betType].Add(region);
    }

    public BetRegion? GetBetRegion(int bettype, int betpos) =>
        dictBetRegions.GetValueOrDefault(bettype)?.Find(region => region.Position == betpos);

    public void SetPayoutDetails(int bettype, double payout) => dictBetRegions[bettype].ForEach(region => region.SetPayoutDetail(payout));

    public void SetPayoutDetails(int bettype, double[] payouts) =>
        dictBetRegions[bettype].ForEach(region => region.SetPayoutDetail(payouts[region.Position]));

    public void SetBetDetails(int bettype, double minlimit, double maxlimit) =>
        dictBetRegions[bettype].ForEach(region => region.SetBetDetail(minlimit, maxlimit));

    public virtual void EnableBetRegions(bool enabled)
    {
        foreach (var region in Regions)
            region.Node.Active = enabled;
    }

    protected void SetRegionButtons(bool usable)
    {
        foreach (var region in Regions)
            region.Node.Get<Button>()!.Interactable = usable;
    }

    IEnumerable<BetRegion> Regions => dictBetRegions.Values.SelectMany(regions => regions);

    /// Smallest first.
    public IReadOnlyList<BetRegionChipScript> GetChips() => betChips;

    public void SelectChip(double chipvalue)
    {
        if (iChipSelected >= 0)
            betChips[iChipSelected].IsEnabled = true;
        iChipSelected = Array.FindIndex(betChips, chip => chip.ChipValue == chipvalue);
        betChips[iChipSelected].IsEnabled = false;
    }

    bool IsAbleToPlaceOrder() => !IsLeaving && Passes(
        IsGameInProgress ? "Please wait"
        : IsRefreshChips && IsRefreshButtonEnabled() ? RegionTexts.AcceptTopUp
        : !canAcceptBet ? "No more play Please"
        : IsRebet ? Texts.RebetWaits
        : iChipSelected < 0 ? Texts.NoChipChosen
        : null);

    bool IsBetValid(BetRegion region) => Passes(Board.Objection(region) ?? Objection(region.BetInfo));

    /// Says the objection, if there is one.
    bool Passes(string? objection)
    {
        if (objection is not null)
            ShowAlert(objection);
        return objection is null;
    }

    /// To the chosen chip on that region.
    protected virtual string? Objection(SBetInfo bet) => BetAmount < bet.minRegionLimit ? RegionMinimum(bet) : UpperObjection(bet);

    protected static string RegionMinimum(SBetInfo bet) =>
        $"The minimum allowed bet for {bet.betName} is {NumberText.Of(bet.minRegionLimit)}.";

    protected string? UpperObjection(SBetInfo bet)
    {
        if (PlaceBetPartially ? dBalance <= 0 : BetAmount > dBalance)
            return RegionTexts.NoBalance;
        if (PlaceBetPartially ? IsTableMaxBetLimitReached : totalBetPlaced + BetAmount > MaxBetLimit)
            return TableMaximum;
        if (PlaceBetPartially ? bet.IsBetRegionMaxLimitReached : bet.totalBetPlaced + BetAmount > bet.maxRegionLimit)
            return $"The maximum allowed bet for {bet.betName} is {NumberText.Of(bet.maxRegionLimit)}.";
        return null;
    }

    public void PlaceBet(BetRegion region)
    {
        if (!IsAbleToPlaceOrder() || !IsBetValid(region))
            return;
        var amount = BetAmount;
        if (PlaceBetPartially)
        {
            amount = Math.Min(Math.Min(amount, dBalance), region.BetInfo.maxRegionLimit - region.Stake);
            if (amount <= 0 || !Passes(totalBetPlaced + amount > MaxBetLimit ? TableMaximum : null))
                return;
        }
        Play(ClickSound);
        Do([(region, amount)]);
    }

    public void RemoveBet(BetRegion region)
    {
        if (region.Stake > 0 && IsAbleToPlaceOrder())
            Do([(region, -(RemoveBetPartially ? Math.Min(BetAmount, region.Stake) : region.Stake))]);
    }

    protected virtual void AddBet_Private(BetRegion region, double amount)
    {
        var wasEmpty = totalBetPlaced <= 0;
        totalBetPlaced += amount;
        SetTotalBetLabel(totalBetPlaced);
        Credit(-amount);
        if (!placed.Contains(region))
            placed.Add(region);
        region.OnBetAdded(amount);
        if (wasEmpty)
            ShowActions(true);
    }

    /// The bets of a round that is over bring nothing back, and leave their total on its label.
    void RemoveBet_Private(BetRegion region, double amount)
    {
        totalBetPlaced -= amount;
        if (!IsRebet)
        {
            SetTotalBetLabel(totalBetPlaced);
            Credit(amount);
        }
        region.OnBetRemoved(amount);
        if (region.Stake <= 0)
            placed.Remove(region);
        if (totalBetPlaced <= 0)
            ShowActions(false);
    }
}
