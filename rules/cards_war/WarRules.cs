using Salon.Rules.Cards;

namespace Salon.Rules.CardsWar;

/// The rules that the table and the house share. Returns are multiples of the stake and include it.
public static class WarRules
{
    public const int Decks = 6, MinBet = 10, MaxBet = 10_000, MaxTieBet = 1000;

    /// The first number of an "md".
    public const int DealMove = 0, FoldMove = 3, WarMove = 4;

    public const double WinReturns = 2, TieBetReturns = 11, FoldReturns = 0.5;

    /// Multiples of the play amount, which has been staked twice by then.
    public const double WonWarReturns = 3, TiedWarReturns = 4;

    /// The "tiewin" of an answer if the tie bet won nothing.
    public const string NoTieWin = "0.0";

    public static readonly ChipSet Chips = new(10, 20, 50, 100, 500, 1000, 3000);

    /// Returns a number above 0 if the player's card is higher. Aces are high.
    public static int Compare(PlayingCard player, PlayingCard dealer) => player.RankAceHigh - dealer.RankAceHigh;
}
