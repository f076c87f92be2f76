using Salon.Net;

namespace Salon.GameServer;

/// An account while it is signed in or has a running hand.
sealed class Player(House house, string name)
{
    public string Name => name;

    public Visit? Visit { get; set; }

    public Seat? Seat { get; set; }

    public List<Hand> Hands { get; } = [];

    public bool NextBetIsRefused { get; set; }

    public List<Mischief> Mischief { get; } = [];

    /// What the player can still stake.
    public decimal Balance => house.Ledger.BalanceOf(name)!.Value - Hands.Sum(hand => hand.SetAside);

    public Ledger Ledger => house.Ledger;

    /// The pending check whether the player needs a top-up after his last hand.
    public IDisposable? Refill { get; set; }

    public void Send(string command, NetObject parameters) =>
        Visit?.Send(new() { Kind = MessageKind.Extension, Cmd = command, Params = parameters });

    public Mischief? TakeMischief(string command)
    {
        var mischief = Mischief.Find(due => due.Strikes(command));
        if (mischief != null)
            Mischief.Remove(mischief);
        return mischief;
    }

    public Hand Stake(Room room, double chips)
    {
        ObeyConsole();
        var hand = new Hand(this, room, Ledger.NextHand());
        hand.Raise(chips);
        Hands.Add(hand);
        return hand;
    }

    public Hand StakeHeld(Room room)
    {
        ObeyConsole();
        var held = HeldIn(room);
        return held > 0 ? FreeHand(room, held) : throw new BetRefused("no win is held");
    }

    public Hand FreeHand(Room room, decimal heldStake = 0)
    {
        var hand = new Hand(this, room, Ledger.NextHand(), heldStake);
        Hands.Add(hand);
        return hand;
    }

    public decimal HeldIn(Room room) =>
        (Ledger.HeldFor(name, room.Id)?.Win ?? 0) - Hands.Where(hand => hand.Room == room).Sum(hand => hand.HeldStake);

    public decimal TakeHeld(Room room)
    {
        var held = HeldIn(room);
        if (held > 0)
        {
            Ledger.TakeHeld(name, room.Id, held);
            house.RefillLater(this);
        }
        return held;
    }

    /// Notifies the player of chips that were added without any action at his table.
    public void TellOfIncrease(decimal chips)
    {
        if (Seat is { HasArrived: false })
        {
            Seat.Untold += chips;
            return;
        }
        var message = new NetObject();
        message.PutDouble("realchips", (double)Balance);
        message.PutDouble("refreshAmount", (double)chips);
        Send("refreshChips", message);
    }

    void ObeyConsole()
    {
        if (!NextBetIsRefused)
            return;
        NextBetIsRefused = false;
        throw new BetRefused("the console said so");
    }
}
