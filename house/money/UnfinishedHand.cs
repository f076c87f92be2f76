namespace Salon.GameServer;

/// A running hand as recorded in the ledger. Play is text written by the room, from which the room can finish the hand.
sealed record UnfinishedHand(long Number, decimal Stake, decimal Win, string Play);
