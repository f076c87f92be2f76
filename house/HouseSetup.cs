namespace Salon.GameServer;

/// What a house is given. Without a ledger it keeps its accounts in memory.
public sealed record HouseSetup
{
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Random Chance { get; init; } = new SecureRandom();
    public Ledger? Ledger { get; init; }
    public Passwords Passwords { get; init; } = new();

    /// What a new account begins with.
    public decimal FirstChips { get; init; } = 10_000;

    /// A player who has less than this, and nothing staked or held, is topped up to the first chips.
    public decimal RefillsBelow { get; init; }

    public int MostPlayers { get; init; } = 1_000;

    /// Without one, a password is hashed at once by whoever brings it, and nobody is slowed.
    public PasswordQueue? PasswordQueue { get; init; }

    public Action<string> Log { get; init; } = _ => { };

    /// Gets every frame, without its passwords.
    public Action<string>? FrameLog { get; init; }
}
