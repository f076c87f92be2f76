using Salon.Rules.Cards;

namespace Salon.Rules.Bingo;

/// The "state" of a move.
public enum BingoMove { Play = 0, Take = 1, DoubleUp = 2, TakeJackpot = 3 }

/// Six tickets of five rows. The column of each letter has its own five numbers: B 1 to 5, I 6 to 10 and so on.
public static class BingoRules
{
    public const string Letters = "BINGO";
    public const int Tickets = 6, Side = 5, Stars = 10, BonusTimes = 2;
    public const int FirstBet = 2, TableMax = 2000;

    /// The first tap on a ticket may take the total above the limit.
    public const int MaxStaked = TableMax + FirstBet - 1;

    /// One letter in 10 draws no number; one draw in 20 is a bonus.
    public const int BlankOneIn = 10, BonusOneIn = 20;

    /// The fraction of every stake that goes to the player's own pot.
    public const decimal PotShare = 0.03m;

    /// The "bettype" of a double-up.
    public const int Small = 10, Big = 11;

    public static int Number(int ticket, int column, int row) =>
        Side * column + 1 + ((ticket == Tickets - 1 ? Side - 1 - row : row) + ticket * column) % Side;

    /// Returns how many times the ticket's bet is paid for that many marks side by side in a row.
    public static int Pays(int marks) => marks switch { 3 => 7, 4 => 30, 5 => 150, _ => 0 };

    /// Returns whether the guess was right. A seven is neither small nor big.
    public static bool Doubles(int guess, PlayingCard card) => guess == Big ? card.Rank > 7 : card.Rank < 7;
}
