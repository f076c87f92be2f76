using Salon.Net;

namespace Salon.GameServer;

/// A room whose hands take several moves. A player has one play at a time, and who goes has it played to its end:
/// leaving never undoes a bad hand.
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

    /// Tells the table that its command was not taken.
    protected virtual void Refuse(Seat seat, string command, string reason)
    {
    }

    protected TPlay? PlayOf(Seat seat) => plays.GetValueOrDefault(seat);

    protected sealed override void Hear(Seat seat, string command, NetObject parameters)
    {
        var play = PlayOf(seat);
        var hadHand = HasHand(seat);
        try
        {
            var next = play == null ? Begin(seat, command, parameters) : Move(seat, play, command, parameters);
            if (next == null)
                plays.Remove(seat);
            else
                plays[seat] = next;
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            Refuse(seat, command, refusal.Message);
        }
        catch when (hadHand && !HasHand(seat))
        {
            // The ledger failed and the hand is void: its play must not be settled once more.
            plays.Remove(seat);
            throw;
        }
    }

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

    bool HasHand(Seat seat) => seat.Player.Hands.Exists(hand => hand.Room == this);
}
