using Salon.Net;

namespace Salon.GameServer;

/// A player's stay in a room, from joining to leaving.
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

    /// What the player can still stake.
    public decimal Balance => Player.Balance;

    /// The player's held win in this room, which isn't part of the balance. It is kept if the link is lost or the house
    /// stops.
    public decimal Held => Player.HeldIn(Room);

    /// The last hand that added to the held win.
    public HeldHand? HeldFrom => Player.Ledger.HeldFor(Name, Room.Id);

    /// If false, the player joined less than a second ago: his table is still being built from the room state and must
    /// not be sent anything else.
    public bool HasArrived { get; internal set; }

    internal Player Player { get; }

    internal decimal Untold { get; set; }

    internal IDisposable? Arrival { get; set; }

    public void Send(string command, NetObject parameters)
    {
        if (heldBack == null)
            Player.Send(command, parameters);
        else
            heldBack.Add((command, parameters));
    }

    /// Runs an action and sends its messages afterwards, or not at all if the action fails.
    internal void TellAfter(Action action)
    {
        heldBack = [];
        var withheld = heldBack;
        try
        {
            action();
        }
        finally
        {
            heldBack = null;
        }
        withheld.ForEach(message => Send(message.Command, message.Parameters));
    }

    /// Begins a hand. Throws BetRefused if the player can't pay for it.
    public Hand Stake(double chips) => Player.Stake(Room, chips);

    /// Begins a hand that costs nothing.
    public Hand FreeHand() => Player.FreeHand(Room);

    /// Begins a hand whose stake is the held win. Throws BetRefused if there is none.
    public Hand StakeHeld() => Player.StakeHeld(Room);

    /// Moves the held win to the balance and returns its amount.
    public decimal TakeHeld() => Player.TakeHeld(Room);

    /// Returns what the last settled hand passed to Hand.Keep under that name; 0 at first.
    public decimal Kept(string what) => Player.Ledger.KeptFor(Name, Room.Id, what);
}
