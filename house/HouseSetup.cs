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

    public Action<string> Log { get; init; } = _ => { };

    /// Gets every frame, without its passwords.
    public Action<string>? FrameLog { get; init; }
}
