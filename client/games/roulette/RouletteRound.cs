namespace Salon.Client.Roulette;

/// Where the round stands whose bets are on the cloth.
public enum RouletteRound
{
    /// The player places bets and pays for them at once.
    Betting,

    /// A timed table has sent the bets to the house, which draws the number at its own time.
    Sent,

    /// The table is locked until the house sends the result.
    Awaited,

    Spinning,

    /// The bets on the cloth are the previous round's. The player may pay for them again.
    Settled,
}
