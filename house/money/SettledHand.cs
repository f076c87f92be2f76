namespace Salon.GameServer;

/// A hand as it stands in the ledger. Win: what it brought back, stakes that won included.
public sealed record SettledHand(long Number, decimal Stake, decimal Win, string Result);
