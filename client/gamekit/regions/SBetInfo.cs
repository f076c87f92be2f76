using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// A region's type, limits and stake. Limits and payout are 0 until the house has sent them.
public record struct SBetInfo(int betType, string betPos, string betName)
{
    public double minRegionLimit, maxRegionLimit, payout, totalBetPlaced;

    /// From the lowest to the highest. Replaced by a new list whenever the stack is rebuilt.
    public List<Node> chipsPlaced = [];

    public readonly bool IsBetRegionMaxLimitReached => totalBetPlaced >= maxRegionLimit;

    public readonly NetObject CreateNetObject()
    {
        var bet = new NetObject();
        bet.PutInt("bettype", betType);
        bet.PutUtfString("betpos", betPos);
        bet.PutDouble("betamount", totalBetPlaced);
        return bet;
    }
}
