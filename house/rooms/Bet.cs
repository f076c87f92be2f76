using Salon.Net;

namespace Salon.GameServer;

/// One bet as a table sends it. Its amount is above zero; the spot may still be one that no cloth has.
public readonly record struct Bet(int Type, string Position, double Amount)
{
    /// The bets of an "MD". The limits that the client sends along are its own business.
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

/// What a player staked, and what it brings back for a result, the stakes that won included.
public sealed record Wager(double Total, Func<string, double> PaysBack)
{
    /// As they were sent.
    public IReadOnlyList<Bet> Bets { get; init; } = [];
}

/// Why a bet is not taken. Players never see the text, the log does.
public sealed class BetRefused(string reason) : Exception(reason);
