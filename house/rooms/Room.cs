using Salon.Net;

namespace Salon.GameServer;

/// A room that players join by its id. Everything here runs inside the house's gate: one call at a time, and no call may
/// block.
public abstract class Room(string id)
{
    /// How long a player's table takes to be built after joining.
    protected static readonly TimeSpan ArrivalTime = TimeSpan.FromSeconds(1);

    readonly Queue<string> arranged = [];
    readonly List<Seat> seats = [];
    House? house;

    public string Id => id;

    public IReadOnlyList<Seat> Seats => seats;

    /// How long the table takes at most to show a result that is settled now. Then a player who has lost everything gets new
    /// chips.
    public virtual double ShowingSeconds { get; init; } = 12;

    /// Returns whether something besides a held win still waits for the player here. If so, he gets no top-up yet.
    public virtual bool Owes(Seat seat) => false;

    protected TimeProvider Clock => House.Clock;

    protected Random Chance => House.Chance;

    House House => house ?? throw new InvalidOperationException($"{id} is in no house.");

    /// Called once, when the house opens.
    protected virtual void Open()
    {
    }

    /// Puts the balance into the room state, under the key that the player's table reads.
    protected virtual void PutBalance(NetObject state, double balance) => state.PutDouble("realchips", balance);

    /// Completes the room state, from which the player's table is built.
    protected virtual void Describe(Seat seat, NetObject state)
    {
    }

    /// Called a second after joining, when the player's table has been built.
    protected virtual void Welcome(Seat seat)
    {
    }

    /// Handles a command from the table. One that makes no sense is ignored.
    protected abstract void Handle(Seat seat, string command, NetObject parameters);

    /// Called when the player has left or the link is lost. Gives back the stakes of running hands, unless the room plays
    /// them to their end.
    protected virtual void Leave(Seat seat) => seat.Player.Hands.RemoveAll(hand => hand.Room == this && hand.Recorded == null);

    /// Finishes a play that the room had recorded. Its player has left.
    protected virtual void Finish(Seat seat, Hand hand, string play)
    {
    }

    protected abstract string DrawResult(Random chance);

    protected abstract bool CanCome(string result);

    /// Returns whether the room itself tells this player what his hands have won.
    protected virtual bool TellsResultsTo(Seat seat) => true;

    /// Returns the next result: an arranged one if there is any, else a drawn one.
    protected virtual string TakeResult() => arranged.TryDequeue(out var result) ? result : DrawResult(House.Chance);

    /// Charges the stake of a hand and pays its win. A player who has left the room is notified.
    protected void Settle(string result, Hand hand) => House.Settle(this, result, hand);

    /// Settles the hands of several players separately: one that can't be settled is void and doesn't affect the others.
    /// Returns the void ones.
    protected IReadOnlyList<Hand> SettleApart(string result, IReadOnlyCollection<Hand> hands) => House.SettleApart(this, result, hands);

    /// Looks again whether the player needs a top-up, once his table has shown what it was just sent.
    protected void RefillLater(Seat seat) => House.RefillLater(seat.Player);

    /// Records the state of a running hand. If the house dies, it finishes the hand at its next start.
    protected void Record(Hand hand, string play) => House.Ledger.Record(hand, play);

    /// Runs an action later, inside the house's gate.
    protected IDisposable After(TimeSpan delay, Action action) => House.Alarms.After(delay, action);

    protected void Log(string line) => House.Log($"{id}: {line}");

    internal void OpenIn(House owner)
    {
        house = owner;
        Open();
    }

    internal void SeatDown(Seat seat)
    {
        seats.Add(seat);
        var state = new NetObject();
        PutBalance(state, (double)seat.Balance);
        Describe(seat, state);
        seat.Send("LR", state);
        seat.Arrival = After(ArrivalTime, () => Arrive(seat));
    }

    internal void Finish(Seat seat, UnfinishedHand left)
    {
        var hand = new Hand(seat.Player, this, left);
        seat.Player.Hands.Add(hand);
        Finish(seat, hand, left.Play);
    }

    internal void StandUp(Seat seat)
    {
        seat.Arrival?.Dispose();
        seats.Remove(seat);
        Leave(seat);
    }

    internal void Take(Seat seat, string command, NetObject parameters) => Handle(seat, command, parameters);

    internal bool Tells(Seat? seat) => seat?.Room == this && TellsResultsTo(seat);

    internal void Arrange(string result)
    {
        if (!CanCome(result))
            throw new HouseException($"'{result}' is no result of {id}.");
        arranged.Enqueue(result);
    }

    void Arrive(Seat seat)
    {
        seat.HasArrived = true;
        if (seat.Untold > 0)
            seat.Player.TellOfIncrease(seat.Untold);
        Welcome(seat);
    }
}
