using Salon.Net;

namespace Salon.GameServer;

/// An account while it is signed in or has a hand running.
sealed class Player(House house, string name)
{
    public string Name => name;

    public Visit? Visit { get; set; }

    public Seat? Seat { get; set; }

    public List<Hand> Hands { get; } = [];

    public bool NextBetIsRefused { get; set; }

    public List<Mischief> Mischief { get; } = [];

    /// What the player may still stake.
    public decimal Balance => house.Ledger.BalanceOf(name)!.Value - Hands.Sum(hand => hand.Stake);

    public void Tell(string command, NetObject parameters) =>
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
        if (NextBetIsRefused)
        {
            NextBetIsRefused = false;
            throw new BetRefused("the console said so");
        }
        var hand = new Hand(this, room, house.Ledger.NextHand());
        hand.Raise(chips);
        Hands.Add(hand);
        return hand;
    }

    /// Tells of chips that came in without any doing of the player's table.
    public void TellOfIncrease(decimal chips)
    {
        if (Seat is { HasArrived: false })
        {
            Seat.Untold += chips;
            return;
        }
        var told = new NetObject();
        told.PutDouble("realchips", (double)Balance);
        told.PutDouble("refreshAmount", (double)chips);
        Tell("refreshChips", told);
    }
}
