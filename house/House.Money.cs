using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// How hands end, and how a player who has lost everything gets new chips.
public sealed partial class House
{
    readonly (decimal Below, decimal To) refill;

    internal void Settle(Room room, string result, Hand hand)
    {
        hand.Player.Hands.Remove(hand);
        try
        {
            Ledger.Settle(result, hand);
        }
        catch
        {
            // Most hands are simply void, but one recorded in the ledger is finished when its player signs in again.
            if (hand.Recorded != null)
                hand.Player.Hands.Add(new Hand(hand.Player, room, hand.Recorded));
            throw;
        }
        TellOf(room, hand);
    }

    internal IReadOnlyList<Hand> SettleApart(Room room, string result, IReadOnlyCollection<Hand> hands)
    {
        foreach (var hand in hands)
            hand.Player.Hands.Remove(hand);
        List<Hand> failed;
        try
        {
            failed = Ledger.SettleApart(result, hands);
        }
        catch (SqliteException error)
        {
            Log($"ERROR {error.Message}");
            failed = [.. hands];
        }
        foreach (var hand in failed)
        {
            Log($"{room.Id}: hand {hand.Number} of {hand.Name} is void");
            Forget(hand.Player);
        }
        foreach (var hand in hands.Except(failed))
            TellOf(room, hand);
        return failed;
    }

    /// Tops up a player who has too few chips. Returns how many were added.
    internal decimal Refill(Player player)
    {
        if (player.Balance >= refill.Below || player.Hands.Count > 0
            || player.Seat is { } seat && (seat.Held > 0 || seat.Room.Owes(seat)))
            return 0;
        var chips = refill.To - player.Balance;
        try
        {
            Ledger.TopUp(player.Name, chips);
        }
        catch (SqliteException error)
        {
            Log($"ERROR {player.Name} gets no new chips: {error.Message}");
            return 0;
        }
        return chips;
    }

    /// Tops up a player who has too few chips once his table has shown him the loss.
    internal void RefillLater(Player player)
    {
        player.Refill?.Dispose();
        if (player.Visit == null || player.Balance >= refill.Below)
            return;
        player.Refill = Alarms.After(TimeSpan.FromSeconds(player.Seat?.Room.ShowingSeconds ?? 0), () =>
        {
            if (Refill(player) is > 0 and var chips)
                player.TellOfIncrease(chips);
        });
    }

    /// Finishes what was running when the house died or the ledger failed, as if the players had left their rooms now.
    /// returning: only for this player, who signs in again.
    void EndWhatWasLeft(Player? returning = null)
    {
        returning?.Hands.RemoveAll(hand => hand.Recorded != null);
        foreach (var (name, roomId) in Ledger.WhoWasPlaying(returning?.Name))
        {
            if (rooms.Find(room => room.Id == roomId) is not { } room)
                continue;
            var player = returning ?? new Player(this, name);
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
        catch (SqliteException error) when (error.SqliteErrorCode != LedgerFile.Violation)
        {
            Log($"ERROR {seat.Room.Id}: hand {left.Number} of {seat.Name} can't be settled now: {error.Message}");
        }
        catch (Exception error)
        {
            Log($"ERROR {seat.Room.Id}: hand {left.Number} of {seat.Name} is void: {error}");
            seat.Player.Hands.RemoveAll(hand => hand.Number == left.Number);
            Ledger.Forget(left.Number);
        }
    }

    void TellOf(Room room, Hand settled)
    {
        var player = settled.Player;
        if (settled.Credited > 0 && !room.Tells(player.Seat))
            player.TellOfIncrease(settled.Credited);
        RefillLater(player);
        Forget(player);
    }
}
