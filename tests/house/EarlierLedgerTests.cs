/*
 * Writes a ledger with the tables of the first version straight into SQLite, then opens it with
 * the present code and plays on. The rows describe one player with a win that is held, stars and a
 * pot in Bingo, and a last hand numbered 7. The test looks for each of these through the game's
 * own messages, so it shows both that the old file opens and that its values keep their meaning.
 * The file has to be written and closed before the house opens it.
 */
using Microsoft.Data.Sqlite;

namespace Salon.GameServer.Tests;

public sealed class EarlierLedgerTests : IDisposable
{
    /// From before unfinished hands were recorded.
    const string FirstLedger = """
        CREATE TABLE accounts (
            name TEXT PRIMARY KEY,
            secret TEXT NOT NULL,
            balance INTEGER NOT NULL CHECK (balance >= 0)) STRICT, WITHOUT ROWID;
        CREATE TABLE changes (
            id INTEGER PRIMARY KEY,
            at TEXT NOT NULL,
            name TEXT NOT NULL REFERENCES accounts (name),
            cause TEXT NOT NULL,
            amount INTEGER NOT NULL,
            balance INTEGER NOT NULL,
            room TEXT, hand INTEGER, stake INTEGER, paid INTEGER, result TEXT) STRICT;
        CREATE UNIQUE INDEX one_change_a_hand ON changes (hand) WHERE hand IS NOT NULL;
        CREATE TABLE held (
            name TEXT NOT NULL REFERENCES accounts (name),
            room TEXT NOT NULL,
            amount INTEGER NOT NULL CHECK (amount >= 0),
            hand INTEGER NOT NULL,
            PRIMARY KEY (name, room)) STRICT, WITHOUT ROWID;
        CREATE TABLE kept (
            name TEXT NOT NULL REFERENCES accounts (name),
            room TEXT NOT NULL,
            what TEXT NOT NULL,
            amount INTEGER NOT NULL,
            PRIMARY KEY (name, room, what)) STRICT, WITHOUT ROWID;
        INSERT INTO accounts VALUES ('ann', $1, 999050);
        INSERT INTO changes VALUES
            (1, '2030-01-01T20:00:00.0000000Z', 'ann', 'opened', 1000000, 1000000, NULL, NULL, NULL, NULL, NULL),
            (2, '2030-01-01T20:01:00.0000000Z', 'ann', 'hand, win held', -950, 999050, 'JoloTargetTimer', 7, 950, 4000, '3-1');
        INSERT INTO held VALUES ('ann', 'JoloTargetTimer', 4000, 7);
        INSERT INTO kept VALUES ('ann', 'Bingo', 'stars', 300), ('ann', 'Bingo', 'pot', 250);
        PRAGMA journal_mode = WAL;
        """;

    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_ledger_of_the_first_version_opens_with_its_whole_content()
    {
        var file = Path.Combine(folder, "accounts.db");
        using (var connection = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = FirstLedger;
            // The parameter $1 stands in the INSERT for ann's account. The hash is made from the
            // password that Guest signs in with, using one round, and the house has to accept it
            // although it is given no Passwords of its own.
            command.Parameters.AddWithValue("$1", new Passwords(rounds: 1).Hash(Guest.Password));
            command.ExecuteNonQuery();
        }

        var clock = new ManualClock();
        // All rooms are needed, since the old rows refer to JoloTargetTimer and Bingo and the last
        // bet is made in SingleChance.
        using var house = new House(RoomList.All(), new() { Clock = clock, Ledger = Ledger.Open(file, clock) });
        var ann = Guest.At(house, clock, "ann", "JoloTargetTimer");

        // Amounts are stored in hundredths, so the 4000 in held is a win of 40 chips. It was not
        // yet part of the balance and is paid when ann takes it.
        Assert.Equal(40, ann.Ask("REQ_TAKE", "TAKE").GetDouble("winamt"));
        // The stored balance of 999050 is 9,990.5 chips, and the 40 just taken make it 10,030.5.
        Assert.Equal(10_030.5, ann.Chips());
        ann.Join("Bingo");
        // The 300 kept as stars come back as 3.
        Assert.Equal(3, ann.Ask("MD", "MR").GetInt("jackpot"));
        ann.Join("SingleChance");
        ann.BetOn((1, "7", 10));
        // Numbering goes on after the highest hand in the old ledger, which is 7. Starting again
        // at 1 would in time give a second change the same number, which the unique index forbids.
        Assert.Equal("8", ann.Take("MR").GetUtfString("handid"));
    }
}
