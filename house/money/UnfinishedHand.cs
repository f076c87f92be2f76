namespace Salon.GameServer;

/// A running hand as the ledger has it. The play is its room's text, from which the room can finish it.
sealed record UnfinishedHand(long Number, decimal Stake, decimal Win, string Play);
