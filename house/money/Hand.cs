namespace Salon.GameServer;

/// <summary>
/// A player's part in one round. Its stake is set aside, but nothing is charged until the room settles the hand.
/// </summary>
public sealed class Hand
{
    internal Player Player { get; }

    internal Hand(Player player, Room room, long number)
    {
        Player = player;
        Room = room;
        Number = number;
    }

    public string Name => Player.Name;

    public Room Room { get; }

    public long Number { get; }

    public decimal Stake { get; private set; }

    /// <summary>What the hand brings back, stakes that won included.</summary>
    public decimal Win { get; private set; }

    /// <summary>Sets more chips aside, for a double or a split. Throws <see cref="BetRefused"/> when they are missing.</summary>
    public void Raise(double chips)
    {
        var more = Chips.Exactly(chips);
        if (more > Player.Balance)
            throw new BetRefused($"{Name} has {Player.Balance} chips, not {more}");
        Stake += more;
    }

    public void Pay(double chips) => Win += Chips.Rounded(chips);
}
