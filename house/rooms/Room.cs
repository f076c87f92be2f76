using Salon.Net;

namespace Salon.GameServer;

/// <summary>
/// A room that players join by its id. Everything here runs inside the house's gate: one call at a time, and no call
/// may wait for anything.
/// </summary>
public abstract class Room(string id)
{
    /// <summary>How long a player's table takes to stand after joining.</summary>
    protected static readonly TimeSpan ArrivalTime = TimeSpan.FromSeconds(1);

    readonly Queue<string> arranged = [];
    readonly List<Seat> seats = [];
    House? house;

    public string Id => id;

    public IReadOnlyList<Seat> Seats => seats;

    protected TimeProvider Clock => House.Clock;

    House House => house ?? throw new InvalidOperationException($"{id} is in no house.");

    /// <summary>Called once, when the house opens.</summary>
    protected virtual void Open()
    {
    }

    /// <summary>Completes the room state, from which the player's table is built.</summary>
    protected virtual void Describe(Seat seat, NetObject state)
    {
    }

    /// <summary>Called a second after joining, when the player's table stands.</summary>
    protected virtual void Welcome(Seat seat)
    {
    }

    /// <summary>A command of the table. One that makes no sense is left unanswered.</summary>
    protected abstract void Hear(Seat seat, string command, NetObject parameters);

    /// <summary>
    /// The player has left, or the link is lost. Hands that still run are given back, unless the room plays them to
    /// their end.
    /// </summary>
    protected virtual void Leave(Seat seat) => seat.Player.Hands.RemoveAll(hand => hand.Room == this);

    protected abstract string DrawResult(Random chance);

    protected abstract bool CanCome(string result);

    /// <summary>Whether the room itself tells this seat what its hands have won.</summary>
    protected virtual bool TellsResultsTo(Seat seat) => true;

    /// <summary>Takes the next result: the one that was arranged, or else a drawn one.</summary>
    protected string TakeResult() => arranged.TryDequeue(out var result) ? result : DrawResult(House.Chance);

    /// <summary>
    /// Charges the stakes and pays the wins of these hands, all or none. Players who are elsewhere by now are told.
    /// </summary>
    protected void Settle(string result, params IReadOnlyCollection<Hand> hands) => House.Settle(this, result, hands);

    /// <summary>Does something later, inside the house's gate.</summary>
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
        state.PutDouble("realchips", (double)seat.Balance);
        Describe(seat, state);
        seat.Tell("LR", state);
        seat.Arrival = After(ArrivalTime, () => Arrive(seat));
    }

    internal void StandUp(Seat seat)
    {
        seat.Arrival?.Dispose();
        seats.Remove(seat);
        Leave(seat);
    }

    internal void Take(Seat seat, string command, NetObject parameters) => Hear(seat, command, parameters);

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
