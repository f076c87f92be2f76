using Salon.Net;

namespace Salon.GameServer;

/// A room whose hands take several moves. A player has one play at a time. When the player goes, or the house dies, it is
/// played to its end: neither undoes a bad hand.
public abstract class MovesRoom<TPlay>(string id) : Room(id) where TPlay : class
{
    readonly Dictionary<Seat, TPlay> plays = [];

    /// A command of a player who has no play. Answers the play that it began, or none if nothing is left to decide.
    /// Throws BetRefused, before anything is staked, for what is not allowed.
    protected abstract TPlay? Begin(Seat seat, string command, NetObject parameters);

    /// A command during a play. Answers the play as it goes on, or none once it is settled. Throws BetRefused, before
    /// anything is changed, for a move that isn't open.
    protected abstract TPlay? Move(Seat seat, TPlay play, string command, NetObject parameters);

    /// Decides for a player who has gone (stand, fold, the free spins) and settles. Nobody is there to be told.
    protected abstract void Finish(Seat seat, TPlay play);

    /// How a play stands whose hand isn't settled yet, in a form that Read takes.
    protected virtual string Write(TPlay play) => throw new NotSupportedException($"{Id} settles its hands at once.");

    /// Only Finish will be called for it.
    protected virtual TPlay Read(Hand hand, string play) => throw new NotSupportedException($"{Id} settles its hands at once.");

    /// Tells the table that its command was not taken.
    protected virtual void Refuse(Seat seat, string command, string reason)
    {
    }

    protected TPlay? PlayOf(Seat seat) => plays.GetValueOrDefault(seat);

    protected sealed override void Hear(Seat seat, string command, NetObject parameters)
    {
        var hand = HandOf(seat);
        try
        {
            // The player learns nothing that the ledger doesn't have.
            seat.TellAfter(() => Obey(seat, command, parameters));
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            Refuse(seat, command, refusal.Message);
        }
        catch when (hand != null && HandOf(seat) != hand)
        {
            // The ledger failed, and the play must not be settled once more.
            plays.Remove(seat);
            throw;
        }
    }

    protected sealed override void Finish(Seat seat, Hand hand, string play) => Finish(seat, Read(hand, play));

    protected override void Leave(Seat seat)
    {
        try
        {
            if (plays.Remove(seat, out var play))
                Finish(seat, play);
        }
        finally
        {
            base.Leave(seat);
        }
    }

    void Obey(Seat seat, string command, NetObject parameters)
    {
        var next = PlayOf(seat) is { } play ? Move(seat, play, command, parameters) : Begin(seat, command, parameters);
        if (next == null)
            plays.Remove(seat);
        else
            plays[seat] = next;
        if (next != null && HandOf(seat) is { } hand)
            Record(hand, Write(next));
    }

    Hand? HandOf(Seat seat) => seat.Player.Hands.FindLast(hand => hand.Room == this);
}
