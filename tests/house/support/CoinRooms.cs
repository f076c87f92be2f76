using Salon.Rules;

namespace Salon.GameServer.Tests;

/// Heads or tails, for double the stake: the simplest game that a room can play.
class CoinGame : BetGame
{
    const double Limit = 500;

    public override Wager Accept(NetObject move)
    {
        var bets = Bet.ReadAll(move);
        foreach (var bet in bets)
        {
            if (bet.Type != 1 || !CanCome(bet.Position) || bet.Amount > Limit)
                throw new BetRefused($"no {bet.Amount} on {bet.Position}");
        }
        return new Wager(
            bets.Sum(bet => bet.Amount),
            result => bets.Where(bet => bet.Position == result).Sum(bet => 2 * bet.Amount));
    }

    public override string Draw(Random chance) => chance.Next(2) == 0 ? "heads" : "tails";

    public override bool CanCome(string result) => result is "heads" or "tails";
}

/// Always tails, so that a player who bets on heads loses exactly his stake.
sealed class TailsGame : CoinGame
{
    public override string Draw(Random chance) => "tails";
}

static class CoinRooms
{
    public const string Untimed = "Coin";
    public const string Timed = "CoinTimer";

    public static readonly RoundCycle Cycle = new()
    {
        YellowFrom = 10,
        RedFrom = 15,
        SendFrom = 16,
        CountdownEnd = 19,
        DrawAt = 20,
        PayAt = 21,
        Length = 30,
    };

    public static Room[] All() =>
    [
        new UntimedRoom(Untimed, new CoinGame()),
        new TimedRoom(Timed, new CoinGame(), Cycle),
    ];
}
