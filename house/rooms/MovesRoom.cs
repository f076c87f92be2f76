using Salon.Net;

namespace Salon.GameServer;

/// A room whose hands take several moves. Each player has one play at a time. If the player leaves or the house dies, the
/// play is still finished, so neither can undo a bad hand.
public abstract class MovesRoom<TPlay>(string id) : Room(id) where TPlay : class
{
    readonly Dictionary<Seat, TPlay> plays = [];

    /// Handles a command of a player who has no play. Returns the play that it began, or null if nothing is left to
    /// decide. Throws BetRefused, before anything is staked, if the command isn't allowed.
    protected abstract TPlay? Begin(Seat seat, string command, NetObject parameters);

    /// Handles a command during a play. Returns the play as it continues, or null once it is settled. Throws BetRefused,
    /// before anything is changed, if the move isn't available.
    protected abstract TPlay? Move(Seat seat, TPlay play, string command, NetObject parameters);

    /// Decides for a player who has left (stand, fold, the free spins) and settles the hand. No messages are needed.
    protected abstract void Finish(Seat seat, TPlay play);

    /// Converts a play that isn't settled yet to text, which Read can restore.
    protected virtual string Write(TPlay play) => throw new NotSupportedException($"{Id} settles its hands at once.");

    /// Restores a play. Only Finish will be called for it.
    protected virtual TPlay Read(Hand hand, string play) => throw new NotSupportedException($"{Id} settles its hands at once.");

    /// Notifies the table that its command was refused.
    protected virtual void Refuse(Seat seat, string command, string reason)
    {
    }

    protected TPlay? PlayOf(Seat seat) => plays.GetValueOrDefault(seat);

    protected sealed override void Handle(Seat seat, string command, NetObject parameters)
    {
        var hand = HandOf(seat);
        try
        {
            // Messages are sent only after the ledger is written, so the player never knows more than the ledger.
            seat.TellAfter(() => Obey(seat, command, parameters));
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            Refuse(seat, command, refusal.Message);
        }
        catch when (hand != null && HandOf(seat) != hand)
        {
            // The ledger failed, and the play must not be settled again.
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
