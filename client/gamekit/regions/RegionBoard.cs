using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What a game makes of a table of regions: it reads the house's messages and marks the result. A game's plain and timed
/// table have no base in common, so both hold one.
public abstract class RegionBoard : Component
{
    public RegionTable Table = null!;

    /// Whether any of the dice is still moving.
    public abstract bool IsRolling { get; }

    public abstract void HearLimits(NetObject message);

    public abstract void HearPayouts(NetObject message);

    /// The game's own objection to a chip on this region, if it has one.
    public virtual string? Objection(BetRegion region) => null;

    public abstract void ShowResult();

    public abstract void ResetResult();

    /// While the bets of the round still lie on the table.
    public abstract void UpdateHistory();
}
