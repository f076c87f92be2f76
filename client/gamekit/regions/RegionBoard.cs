using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// A game's own part of a table of regions: it reads the house's messages and marks the result. The game's plain and its timed
/// table each have one.
public abstract class RegionBoard : Component
{
    public RegionTable Table = null!;

    /// Whether any of the dice is still rolling.
    public abstract bool IsRolling { get; }

    public abstract void HandleLimits(NetObject message);

    public abstract void HandlePayouts(NetObject message);

    /// Returns the game's own objection to a chip on this region, or null.
    public virtual string? Objection(BetRegion region) => null;

    public abstract void ShowResult();

    public abstract void ResetResult();

    /// Called while the round's bets are still on the table.
    public abstract void UpdateHistory();
}
