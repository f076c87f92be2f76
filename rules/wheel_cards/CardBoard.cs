/*
 * Sets up the bets on a wheel of thirteen cards and names its fields. A card's number is 3 * suit
 * + rank, and both the groups on the board and NameOf rely on that.
 */
namespace Salon.Rules.WheelCards;

/// The wheel of thirteen cards: jack, queen and king of clubs, spades, hearts and diamonds, then the joker.
public static class CardBoard
{
    public const int Cards = 13, Joker = 12;

    /// Bet types.
    public const int Rank = 2, Suit = 3, Parity = 4;

    /// Positions.
    public const int FirstRank = 13, FirstSuit = 16, Even = 20, Odd = 21;

    /// <summary>
    /// The order is part of the numbering: card 7 is suit 7 / 3 = 2 and rank 7 % 3 = 1, "Heart Q".
    /// </summary>
    static readonly string[] suits = ["Club", "Spade", "Heart", "Diamond"], ranks = ["J", "Q", "K"];

    public static readonly WheelPays Pays = new(Cards, OneField: 12, Min: 2, Max: 5000);

    /// <summary>
    /// Without a bonus, a rank pays 12 / 4 = 3 and a suit 12 / 3 = 4.
    /// </summary>
    public static readonly Board Board = new(
        [
            .. Pays.Straights,
            .. Enumerable.Range(0, 3).Select(rank => Pays.Group(Rank, FirstRank + rank, rank, rank + 3, rank + 6, rank + 9)),
            .. Enumerable.Range(0, 4).Select(suit => Pays.Group(Suit, FirstSuit + suit, 3 * suit, 3 * suit + 1, 3 * suit + 2)),
            Pays.Even(Parity, Even),
            Pays.Odd(Parity, Odd),
        ],
        TableMin: 2,
        TableMax: 20_000);

    public static string NameOf(int card) => card switch
    {
        Joker => "Joker",
        >= 0 and < Joker => $"{suits[card / 3]} {ranks[card % 3]}",
        _ => "",
    };
}
