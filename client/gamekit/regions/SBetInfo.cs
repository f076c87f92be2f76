using Salon.Engine;
using Salon.Net;

namespace Salon.Client.GameKit;

/// What a region is, what it takes, and what lies on it. Limits and payout are 0 until the house has told them.
public record struct SBetInfo(int betType, string betPos, string betName)
{
    public double minRegionLimit, maxRegionLimit, payout, totalBetPlaced;

    /// Lowest first. A new list whenever the stack is built anew.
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
