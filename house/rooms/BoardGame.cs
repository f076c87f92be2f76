using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// Bets on a board, and a result with one number drawn from each of the odds: a wheel and its multiplier, or three dice.
public class BoardGame(Board board, params IReadOnlyList<Odds> odds) : BetGame
{
    public Board Board => board;

    public override Wager Accept(NetObject move)
    {
        var bets = Read(move);
        var stakes = new Stakes<Spot>();
        foreach (var bet in bets)
        {
            var spot = board.Find(bet.Type, bet.Position) ?? throw new BetRefused($"there is no spot {bet.Type} '{bet.Position}'");
            if (!(bet.Amount > 0 && double.IsInteger(bet.Amount)))
                throw new BetRefused($"{bet.Amount} is no stake");
            stakes.Add(spot, bet.Amount);
        }
        if (board.Objection(stakes) is { } objection)
            throw new BetRefused(objection);
        return new Wager(stakes.Total, result => PaysBack(stakes, ResultNumbers.Read(result))) { Bets = bets };
    }

    public override string Draw(Random chance) => ResultNumbers.Write(odds.Select(each => each.Draw(chance)));

    public override bool CanCome(string result) =>
        ResultNumbers.TryRead(result) is { } numbers
        && numbers.Length == odds.Count
        && numbers.Zip(odds).All(pair => pair.Second.Values.Contains(pair.First))
        && ResultNumbers.Write(numbers) == result;

    /// Reads the bets. Overridden for tables that don't send them as a list "MDOS".
    protected virtual List<Bet> Read(NetObject move) => Bet.ReadAll(move);

    static double PaysBack(Stakes<Spot> stakes, int[] numbers) => stakes.Sum(stake => stake.Value * stake.Key.Returns(numbers));
}
