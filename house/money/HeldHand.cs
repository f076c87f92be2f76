namespace Salon.GameServer;

/// A win that the house holds until the player takes it, and the last hand that added to it.
public sealed record HeldHand(decimal Win, long Number, decimal Stake, string Result);
