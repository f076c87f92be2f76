using Salon.Net;

namespace Salon.GameServer;

/// A player's stay in a room, from one joining to the next.
public sealed class Seat
{
    internal Seat(Player player, Room room)
    {
        Player = player;
        Room = room;
    }

    public string Name => Player.Name;

    public Room Room { get; }

    /// What the player may still stake.
    public decimal Balance => Player.Balance;

    /// False for the first second: the player's table is being built from the room's state and must hear nothing else.
    public bool HasArrived { get; internal set; }

    internal Player Player { get; }

    internal decimal Untold { get; set; }

    internal IDisposable? Arrival { get; set; }

    public void Tell(string command, NetObject parameters) => Player.Tell(command, parameters);

    /// Begins a hand. Throws BetRefused when the player can't pay for it.
    public Hand Stake(double chips) => Player.Stake(Room, chips);
}
