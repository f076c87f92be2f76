using Salon.Net;

namespace Salon.GameServer;

/// A player's stay in a room, from one joining to the next.
public sealed class Seat
{
    List<(string Command, NetObject Parameters)>? heldBack;

    internal Seat(Player player, Room room)
    {
        Player = player;
        Room = room;
    }

    public string Name => Player.Name;

    public Room Room { get; }

    /// What the player may still stake.
    public decimal Balance => Player.Balance;

    /// The win that waits in this room, apart from the balance. It outlives link and house.
    public decimal Held => Player.HeldIn(Room);

    /// The hand that the held win came from.
    public HeldHand? HeldFrom => Player.Ledger.HeldFor(Name, Room.Id);

    /// False for the first second: the player's table is being built from the room's state and must hear nothing else.
    public bool HasArrived { get; internal set; }

    internal Player Player { get; }

    internal decimal Untold { get; set; }

    internal IDisposable? Arrival { get; set; }

    public void Tell(string command, NetObject parameters)
    {
        if (heldBack == null)
            Player.Tell(command, parameters);
        else
            heldBack.Add((command, parameters));
    }

    /// What is told during the action goes out after it, and never if it fails.
    internal void TellAfter(Action action)
    {
        heldBack = [];
        var told = heldBack;
        try
        {
            action();
        }
        finally
        {
            heldBack = null;
        }
        told.ForEach(message => Tell(message.Command, message.Parameters));
    }

    /// Begins a hand. Throws BetRefused when the player can't pay for it.
    public Hand Stake(double chips) => Player.Stake(Room, chips);

    /// Begins a hand that costs nothing.
    public Hand FreeHand() => Player.FreeHand(Room);

    /// Begins a hand whose stake is the held win. Throws BetRefused when there is none.
    public Hand StakeHeld() => Player.StakeHeld(Room);

    /// Moves the held win to the balance, and answers how much it was.
    public decimal TakeHeld() => Player.TakeHeld(Room);

    /// What the last settled hand gave to Hand.Keep under that name; 0 at first.
    public decimal Kept(string what) => Player.Ledger.KeptFor(Name, Room.Id, what);
}
