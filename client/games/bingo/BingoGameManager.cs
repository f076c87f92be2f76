using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// What all bingo tables have in common: a move is put together entry by entry and then sent.
public abstract class BingoGameManager : TableLogic
{
    const string betAmount = "betamount", bettype = "bettype";
    protected const double maxTotalBetLimit = BingoRules.TableMax;

    /// The state while a win is waiting for the player's choice.
    protected const BingoMove Choosing = (BingoMove)10;

    NetArray allBets = new();

    /// The last move, or Choosing. Between hands it is Play.
    protected BingoMove state;

    public RollingNumber totalBetLabel = null!;

    public abstract double totalBet { get; }

    public int getState() => (int)state;

    public void setState(int value) => state = (BingoMove)value;

    public abstract void SendBetDetails();

    /// Starts the animation that shows the draw.
    public abstract void PlayAnimation();

    protected void BeginMove(BingoMove move)
    {
        state = move;
        var entry = new NetObject();
        entry.PutInt("state", (int)move);
        allBets = new NetArray();
        allBets.AddNetObject(entry);
    }

    public void AddNetBetObject(int _betType, double betAmt)
    {
        var entry = new NetObject();
        entry.PutInt(bettype, _betType);
        if (state == BingoMove.Play)
            entry.PutDouble(betAmount, betAmt);
        allBets.AddNetObject(entry);
    }

    protected void SendMove()
    {
        var move = new NetObject();
        move.PutNetArray("MDOS", allBets);
        Send("MD", move);
        AwaitAnswer();
    }
}
