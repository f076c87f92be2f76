/*
 * Groups regions by bet type, so that limits and payouts can be set for a whole type at once.
 * Regions add themselves when they start; the setters reach only those present by then and throw
 * for a type that has none.
 */
namespace Salon.Client.GameKit;

/// All regions of a table, by bet type.
public sealed class BetRegions
{
    readonly Dictionary<int, List<BetRegion>> dictBetRegions = [];

    public IEnumerable<BetRegion> All => dictBetRegions.Values.SelectMany(regions => regions);

    /// <summary>
    /// The type is read once as the key, so CreateBetInfo must have run before.
    /// </summary>
    public void OnBetRegionCreated(BetRegion region)
    {
        dictBetRegions.TryAdd(region.BetInfo.betType, []);
        dictBetRegions[region.BetInfo.betType].Add(region);
    }

    /// <summary>
    /// Returns null for an unknown type or position.
    /// </summary>
    public BetRegion? GetBetRegion(int bettype, int betpos) =>
        dictBetRegions.GetValueOrDefault(bettype)?.Find(region => region.Position == betpos);

    public void SetPayoutDetails(int bettype, double payout) => dictBetRegions[bettype].ForEach(region => region.SetPayoutDetail(payout));

    /// <summary>
    /// The region at position 3 takes payouts[3], so the array must reach the highest position of
    /// the type.
    /// </summary>
    public void SetPayoutDetails(int bettype, double[] payouts) =>
        dictBetRegions[bettype].ForEach(region => region.SetPayoutDetail(payouts[region.Position]));

    public void SetBetDetails(int bettype, double minlimit, double maxlimit) =>
        dictBetRegions[bettype].ForEach(region => region.SetBetDetail(minlimit, maxlimit));
}
