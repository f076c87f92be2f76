using Salon.Rules.Cards;

namespace Salon.Rules.CardsWar;

/// What table and house agree on. Returns are so many times the stake, the stake included.
public static class WarRules
{
    public const int Decks = 6, MinBet = 10, MaxBet = 10_000, MaxTieBet = 1000;

    /// The first number of an "md".
    public const int DealMove = 0, FoldMove = 3, WarMove = 4;

    public const double WinReturns = 2, TieBetReturns = 11, FoldReturns = 0.5;

    /// Times the play amount, which by then lies twice.
    public const double WonWarReturns = 3, TiedWarReturns = 4;

    /// The "tiewin" of an answer in which the tie bet brought nothing.
    public const string NoTieWin = "0.0";

    public static readonly ChipSet Chips = new(10, 20, 50, 100, 500, 1000, 3000);

    /// Above 0 when the player's card is higher. Aces are high.
    public static int Compare(PlayingCard player, PlayingCard dealer) => player.RankAceHigh - dealer.RankAceHigh;
}
