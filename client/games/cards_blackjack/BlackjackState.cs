namespace Salon.Client.CardsBlackjack;

/// Where a round of blackjack stands, in the order in which it goes.
public enum BlackjackState
{
    /// Bets can be placed.
    Betting,

    /// Deal, insurance and moves, until the house has ended the round.
    Playing,

    /// "FINAL" has come, and the dealer's hands are not free yet.
    FinalTold,

    DealerPlays,

    /// The results are shown, and their balance counts.
    Settled,

    /// No bet can be placed before the player has pressed Rebet.
    RebetOffered,
}
