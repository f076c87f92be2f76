using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// What any bingo table has: a move that is put together entry by entry, and sent.
public abstract class BingoGameManager : TableLogic
{
    protected const string betAmount = "betamount", bettype = "bettype";
    protected const double maxTotalBetLimit = BingoRules.TableMax;

    protected NetArray allBets = new();

    public Label totalBetLabel = null!;

    public abstract double totalBet { get; }

    public abstract void AddNetBetObject(int _betType, double betAmt);

    public abstract void SendBetDetails();

    /// Sets the machine going that shows the draw.
    public abstract void PlayAnimation();
}
