namespace Salon.GameServer;

/// A settled hand as recorded in the ledger. Win: what it paid back, including winning stakes.
public sealed record SettledHand(long Number, decimal Stake, decimal Win, string Result);
