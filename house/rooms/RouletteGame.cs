using System.Globalization;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// A roulette: bets on a cloth, and one number, all of them equally likely.
public sealed class RouletteGame(RouletteCloth cloth) : BetGame
{
    public override Wager Accept(NetObject move)
    {
        var book = new BetBook(cloth.StraightMax);
        var bets = Bet.ReadAll(move);
        foreach (var bet in bets)
        {
            // "00" would be read as 0, which isn't what the client meant.
            if (!int.TryParse(bet.Position, NumberStyles.None, CultureInfo.InvariantCulture, out var position)
                || bet.Position is ['0', _, ..])
                throw new BetRefused($"there is no spot '{bet.Position}'");
            if (cloth.Accept(book, (BetType)bet.Type, position, bet.Amount) is { } reason)
                throw new BetRefused(reason);
        }
        return new Wager(book.Total, result => cloth.PaysBack(book, int.Parse(result, CultureInfo.InvariantCulture))) { Bets = bets };
    }

    public override string Draw(Random chance) =>
        cloth.Numbers[chance.Next(cloth.Numbers.Length)].ToString(CultureInfo.InvariantCulture);

    public override bool CanCome(string result) =>
        cloth.Numbers.Any(number => number.ToString(CultureInfo.InvariantCulture) == result);
}
