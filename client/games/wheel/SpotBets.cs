using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// Stack holds the one chip. A new chip always comes with a new list.
public sealed record betInfo(WheelSpot Spot, double betPlaced, List<Node> Stack)
{
    public Node chipsPlaced => Stack[0];

    public int maxBet => Spot.maxBetLimit;

    public int bettype => Spot.BetTypeNumber;

    public string betpos => Spot.BetPos;
}

/// The bets at a table with one wheel: one for each spot, with a single chip that shows the amount. No money moves here.
public sealed class SpotBets
{
    readonly List<betInfo> bets = [];

    /// In the order in which the spots were first bet on.
    public IReadOnlyList<betInfo> All => bets;

    public double Total
    {
        get
        {
            double total = 0;
            foreach (var bet in bets)
                total += bet.betPlaced;
            return total;
        }
    }

    /// The stake on a spot.
    public double On(int type, string position) => IndexOf(type, position) is >= 0 and var index ? bets[index].betPlaced : 0;

    /// Replaces the spot's bet and its chip.
    public void Set(WheelSpot spot, double amount, Node chip)
    {
        var bet = new betInfo(spot, amount, [chip]);
        var index = IndexOf(spot.BetTypeNumber, spot.BetPos);
        if (index < 0)
        {
            bets.Add(bet);
            return;
        }
        bets[index].chipsPlaced.Destroy();
        bets[index] = bet;
    }

    /// Returns the stake that was on the spot, or 0.
    public double Remove(int type, string position)
    {
        var index = IndexOf(type, position);
        if (index < 0)
            return 0;
        var bet = bets[index];
        bet.chipsPlaced.Destroy();
        bets.RemoveAt(index);
        return bet.betPlaced;
    }

    public void Clear()
    {
        bets.ForEach(bet => bet.chipsPlaced.Destroy());
        bets.Clear();
    }

    public void ShowChips(bool shown) => bets.ForEach(bet => bet.chipsPlaced.Active = shown);

    /// Returns the bet objects for "MDOS".
    public NetArray ToSend()
    {
        var all = new NetArray();
        foreach (var bet in bets)
        {
            var sent = new NetObject();
            sent.PutInt("bettype", bet.bettype);
            sent.PutUtfString("betpos", bet.betpos);
            sent.PutDouble("betamount", bet.betPlaced);
            sent.PutInt("maxbetlimit", bet.maxBet);
            all.AddNetObject(sent);
        }
        return all;
    }

    int IndexOf(int type, string position) => bets.FindIndex(bet => bet.bettype == type && bet.betpos == position);
}
