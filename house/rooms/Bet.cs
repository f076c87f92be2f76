using Salon.Net;

namespace Salon.GameServer;

/// One bet as sent by a table. Its amount is above zero, but its spot may not exist on any cloth.
public readonly record struct Bet(int Type, string Position, double Amount)
{
    /// Reads the bets of an "MD". The limits that the client sends along are ignored.
    public static List<Bet> ReadAll(NetObject move)
    {
        var bets = new List<Bet>();
        foreach (var item in move.GetNetArray("MDOS") ?? new NetArray())
        {
            var sent = (INetObject)item;
            var amount = sent.GetDouble("betamount");
            if (!(amount > 0))
                throw new BetRefused($"{amount} is no stake");
            bets.Add(new Bet(sent.GetInt("bettype"), sent.GetUtfString("betpos") ?? "", amount));
        }
        return bets;
    }
}

/// What a player staked, and what it pays back for a result, including winning stakes.
public sealed record Wager(double Total, Func<string, double> PaysBack)
{
    /// The bets as they were sent.
    public IReadOnlyList<Bet> Bets { get; init; } = [];
}

/// Thrown when a bet isn't accepted. The reason is only logged; players never see it.
public sealed class BetRefused(string reason) : Exception(reason);
