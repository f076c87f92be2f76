namespace Salon.Client.CardsBlackjack;

/// The states of a blackjack round, in order.
public enum BlackjackState
{
    /// Bets can be placed.
    Betting,

    /// Deal, insurance and moves, until the house ends the round.
    Playing,

    /// "FINAL" has come, but the dealer's hands aren't free yet.
    FinalReceived,

    DealerPlays,

    /// The results are shown, and their balance is in force.
    Settled,

    /// The player must press Rebet before placing bets.
    RebetOffered,
}
