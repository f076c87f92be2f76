namespace Salon.GameServer;

/// How hands end, and how a player who has lost everything gets new chips.
public sealed partial class House
{
    /// After this time, every table has shown its result.
    static readonly TimeSpan ShowingTime = TimeSpan.FromSeconds(15);

    readonly (decimal Below, decimal To) refill;

    internal void Settle(Room room, string result, IReadOnlyCollection<Hand> hands)
    {
        End(hands);
        try
        {
            Ledger.Settle(result, hands);
        }
        catch
        {
            // Most hands are simply void, but those recorded in the ledger are finished at the next start.
            foreach (var hand in hands.Where(hand => hand.Recorded != null))
                hand.Player.Hands.Add(new Hand(hand.Player, room, hand.Recorded!));
            throw;
        }
        TellOf(room, hands);
    }

    internal IReadOnlyList<Hand> SettleApart(Room room, string result, IReadOnlyCollection<Hand> hands)
    {
        End(hands);
        List<Hand> failed;
        try
        {
            failed = Ledger.SettleApart(result, hands);
        }
        catch (Microsoft.Data.Sqlite.SqliteException error)
        {
            Log($"ERROR {error.Message}");
            failed = [.. hands];
        }
        foreach (var hand in failed)
        {
            Log($"{room.Id}: hand {hand.Number} of {hand.Name} is void");
            Forget(hand.Player);
        }
        TellOf(room, hands.Except(failed));
        return failed;
    }

    /// Tops up a player who has too few chips. Returns how many were added.
    internal decimal Refill(Player player)
    {
        if (player.Balance >= refill.Below || player.Hands.Count > 0 || Ledger.HeldFor(player.Name) > 0
            || player.Seat is { } seat && seat.Room.Owes(seat))
            return 0;
        var chips = refill.To - player.Balance;
        Ledger.TopUp(player.Name, chips);
        return chips;
    }

    internal void RefillLater(Player player)
    {
        player.Refill?.Dispose();
        if (player.Visit == null || player.Balance >= refill.Below)
            return;
        player.Refill = Alarms.After(ShowingTime, () =>
        {
            if (player.Seat?.Room.TakesTopUps != false && Refill(player) is > 0 and var chips)
                player.TellOfIncrease(chips);
        });
    }

    /// Finishes what was running when the house died, as if the players had left their rooms now.
    void EndWhatWasLeft()
    {
        foreach (var (name, roomId) in Ledger.WhoWasPlaying())
        {
            if (rooms.Find(room => room.Id == roomId) is not { } room)
                continue;
            var player = new Player(this, name);
            player.Seat = new Seat(player, room);
            Ledger.UnfinishedHands(name, roomId).ForEach(hand => Finish(player.Seat, hand));
            Leave(player);
        }
    }

    void Finish(Seat seat, UnfinishedHand left)
    {
        try
        {
            seat.Room.Finish(seat, left);
        }
        catch (Exception error)
        {
            Log($"ERROR {seat.Room.Id}: hand {left.Number} of {seat.Name} is void: {error}");
            Ledger.Forget(left.Number);
        }
    }

    static void End(IEnumerable<Hand> hands)
    {
        foreach (var hand in hands)
            hand.Player.Hands.Remove(hand);
    }

    void TellOf(Room room, IEnumerable<Hand> settled)
    {
        foreach (var hand in settled)
        {
            if (hand.Credited > 0 && !room.Tells(hand.Player.Seat))
                hand.Player.TellOfIncrease(hand.Credited);
            RefillLater(hand.Player);
            Forget(hand.Player);
        }
    }
}
