namespace Salon.GameServer;

/// A player's part in one round. Its stake is set aside, but nothing is charged until the room settles the hand.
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

    /// What the hand brings back, stakes that won included.
    public decimal Win { get; private set; }

    /// Sets more chips aside, for a double or a split. Throws BetRefused when they are missing.
    public void Raise(double chips)
    {
        var more = Chips.Exactly(chips);
        if (more > Player.Balance)
            throw new BetRefused($"{Name} has {Player.Balance} chips, not {more}");
        Stake += more;
    }

    public void Pay(double chips) => Win += Chips.Rounded(chips);
}
