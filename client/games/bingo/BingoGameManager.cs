using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// The values are the same as in the messages. Choosing: a win is waiting for the player's choice.
public enum BingoState { Betting = 0, Taking = 1, Doubling = 2, TakingJackpot = 3, Choosing = 10 }

/// What all bingo tables have in common: a move is put together entry by entry and then sent.
public abstract class BingoGameManager : TableLogic
{
    const string betAmount = "betamount", bettype = "bettype";
    protected const double maxTotalBetLimit = BingoRules.TableMax;

    NetArray allBets = new();

    protected BingoState state;

    public RollingNumber totalBetLabel = null!;

    public abstract double totalBet { get; }

    public int getState() => (int)state;

    public void setState(int value) => state = (BingoState)value;

    public abstract void SendBetDetails();

    /// Starts the animation that shows the draw.
    public abstract void PlayAnimation();

    protected void BeginMove(BingoState move)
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
        if (state == BingoState.Betting)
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
