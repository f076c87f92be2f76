using Salon.Rules;

namespace Salon.Tests;

/// A line of the rules, by its first word, and what a winning chip on that bet returns, including the chip itself.
public readonly record struct Promise(string Bet, double Returns)
{
    public static Promise Of(string bet, Board board, Enum type, int position, params int[] result) =>
        Of(bet, board, Convert.ToInt32(type), position, result);

    /// Calculates the promise from a result with which the bet wins.
    public static Promise Of(string bet, Board board, int type, int position, params int[] result) =>
        new(bet, board.Find(type, $"{position}")!.Returns(result));

    public static Promise Of(string bet, RouletteCloth cloth, BetType kind, int position)
    {
        var book = new BetBook(cloth.StraightMax);
        cloth.Accept(book, kind, position, 2);
        return new(bet, cloth.PaysBack(book, cloth.Find(kind, position)!.Numbers[0]) / 2);
    }
}
