using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// What the players were in the middle of, for when the house has died or the ledger failed.
public sealed partial class Ledger
{
    /// Records the state of a running hand.
    internal void Record(Hand hand, string play)
    {
        var record = new UnfinishedHand(hand.Number, hand.Stake, hand.Win, play);
        if (hand.Recorded == record)
            return;
        Write(() => file.Run("INSERT OR REPLACE INTO unfinished VALUES ($1, $2, $3, $4, $5, $6)",
            hand.Number, hand.Name, hand.Room.Id, Hundredths(hand.Stake), Hundredths(hand.Win), play));
        hand.Recorded = record;
    }

    internal void Forget(long hand) => Write(() => file.Run("DELETE FROM unfinished WHERE hand = $1", hand));

    /// Returns the players who have a running hand, a held win or a kept amount, and in which room. name: only this player.
    internal List<(string Name, string Room)> WhoWasPlaying(string? name)
    {
        const string Question = """
            SELECT name, room FROM (
                SELECT name, room FROM unfinished UNION SELECT name, room FROM held WHERE amount > 0
                UNION SELECT name, room FROM kept WHERE amount > 0)
            WHERE name = $1 OR $1 IS NULL
            """;
        lock (gate)
            return [.. file.Rows(Question, row => (row.GetString(0), row.GetString(1)), name)];
    }

    internal List<UnfinishedHand> UnfinishedHands(string name, string room)
    {
        const string Question = "SELECT hand, stake, paid, play FROM unfinished WHERE name = $1 AND room = $2";
        lock (gate)
            return [.. file.Rows(Question, Read, name, room)];

        static UnfinishedHand Read(SqliteDataReader row) =>
            new(row.GetInt64(0), row.GetInt64(1) / 100m, row.GetInt64(2) / 100m, row.GetString(3));
    }
}
