using Salon.Rules;

namespace Salon.GameServer;

/// The settings of a house. Without a ledger, accounts are only kept in memory.
public sealed record HouseSetup
{
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Random Chance { get; init; } = new SecureRandom();
    public Ledger? Ledger { get; init; }
    public Passwords Passwords { get; init; } = new();

    /// The chips of a new account.
    public decimal FirstChips { get; init; } = 10_000;

    /// A player with less than this, nothing staked and nothing to take at his table is topped up to FirstChips.
    public decimal RefillsBelow { get; init; } = Money.RefillsBelow;

    public int MaxPlayers { get; init; } = 1_000;

    /// If null, passwords are hashed on the caller's thread, and guessing isn't slowed down.
    public PasswordQueue? PasswordQueue { get; init; }

    public Action<string> Log { get; init; } = _ => { };

    /// Called with every frame, without its passwords.
    public Action<string>? FrameLog { get; init; }
}
