namespace Salon.GameServer;

/// A player's part in one round. Its stake is set aside, but nothing is charged until the room settles the hand.
public sealed class Hand
{
    internal Player Player { get; }

    internal Hand(Player player, Room room, long number, decimal heldStake = 0)
    {
        Stake = HeldStake = heldStake;
        Player = player;
        Room = room;
        Number = number;
    }

    /// Restores a hand that was still running when the house died.
    internal Hand(Player player, Room room, UnfinishedHand left) : this(player, room, left.Number)
    {
        Stake = left.Stake;
        Win = left.Win;
        Recorded = left;
    }

    public string Name => Player.Name;

    public Room Room { get; }

    public long Number { get; }

    public decimal Stake { get; private set; }

    /// What the hand pays back, including winning stakes.
    public decimal Win { get; private set; }

    /// If true, the win isn't added to the balance but held until the player takes it.
    public bool IsHeld { get; private set; }

    /// The part of the stake that is paid from a held win.
    internal decimal HeldStake { get; }

    /// What is taken from the balance, and what is added to it.
    internal decimal Charged => Stake - HeldStake;

    internal decimal Credited => IsHeld ? 0 : Win;

    /// The hand as recorded in the ledger while it runs; null in a room whose hands are void if the house dies.
    internal UnfinishedHand? Recorded { get; set; }

    /// What the hand sets aside from the balance while it runs.
    internal decimal SetAside => Charged - (Recorded?.Win ?? 0);

    internal Dictionary<string, decimal> ToKeep { get; } = [];

    /// Sets more chips aside, for a double or a split. Throws BetRefused if the player doesn't have them.
    public void Raise(double chips)
    {
        var more = Chips.Exactly(chips);
        if (more > Player.Balance)
            throw new BetRefused($"{Name} has {Player.Balance} chips, not {more}");
        Stake += more;
    }

    public void Pay(double chips) => Win += Chips.Rounded(chips);

    public void Hold() => IsHeld = true;

    /// Keeps a number for the player, such as a pot, in whole hundredths. It is written when the hand is settled.
    public void Keep(string what, decimal amount) => ToKeep[what] = amount;
}
