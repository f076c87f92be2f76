using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// The ledger's database. Only one house can have it open; the next one waits while the last one is closing.
sealed class LedgerFile : IDisposable
{
    /// The error code of a change that breaks the ledger's rules, such as one to a balance below zero.
    public const int Violation = 19;

    const int Busy = 5, Corrupt = 11, Full = 13, NoDatabase = 26;

    const string Schema = """
        CREATE TABLE IF NOT EXISTS accounts (
            name TEXT PRIMARY KEY,
            secret TEXT NOT NULL,
            balance INTEGER NOT NULL CHECK (balance >= 0)) STRICT, WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS changes (
            id INTEGER PRIMARY KEY,
            at TEXT NOT NULL,
            name TEXT NOT NULL REFERENCES accounts (name),
            cause TEXT NOT NULL,
            amount INTEGER NOT NULL,
            balance INTEGER NOT NULL,
            room TEXT, hand INTEGER, stake INTEGER, paid INTEGER, result TEXT) STRICT;
        CREATE UNIQUE INDEX IF NOT EXISTS one_change_a_hand ON changes (hand) WHERE hand IS NOT NULL;
        CREATE TABLE IF NOT EXISTS held (
            name TEXT NOT NULL REFERENCES accounts (name),
            room TEXT NOT NULL,
            amount INTEGER NOT NULL CHECK (amount >= 0),
            hand INTEGER NOT NULL,
            PRIMARY KEY (name, room)) STRICT, WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS kept (
            name TEXT NOT NULL REFERENCES accounts (name),
            room TEXT NOT NULL,
            what TEXT NOT NULL,
            amount INTEGER NOT NULL,
            PRIMARY KEY (name, room, what)) STRICT, WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS unfinished (
            hand INTEGER PRIMARY KEY,
            name TEXT NOT NULL REFERENCES accounts (name),
            room TEXT NOT NULL,
            stake INTEGER NOT NULL,
            paid INTEGER NOT NULL,
            play TEXT NOT NULL) STRICT;
        """;

    readonly SqliteConnection connection;

    public LedgerFile(string path)
    {
        connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 5 }.ToString());
        try
        {
            connection.Open();
            Run("PRAGMA locking_mode = EXCLUSIVE");
            using (var check = Command("PRAGMA quick_check(1)", []))
                if (check.ExecuteScalar() is not "ok")
                    throw new SqliteException("", Corrupt);
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
            Run(Schema);
        }
        catch (SqliteException error)
        {
            connection.Dispose();
            throw new HouseException(error.SqliteErrorCode switch
            {
                Busy => $"Another house already keeps its accounts in {path}.",
                Corrupt or NoDatabase => $"The accounts are damaged. Restore a copy or, to start afresh, move away {path}.",
                Full => $"The disk that holds {path} is full.",
                _ => $"The accounts in {path} can't be written: the disk may be full or read-only.",
            });
        }
    }

    public SqliteTransaction Begin() => connection.BeginTransaction();

    /// Runs a statement. The values replace $1, $2 and so on.
    public void Run(string text, params object?[] values)
    {
        using var command = Command(text, values);
        command.ExecuteNonQuery();
    }

    public long? Number(string text, params object?[] values) => Row(text, row => row[0] as long?, values);

    /// Returns the first row of the result, if there is one.
    public T? Row<T>(string text, Func<SqliteDataReader, T> read, params object?[] values) => Rows(text, read, values).FirstOrDefault();

    public IEnumerable<T> Rows<T>(string text, Func<SqliteDataReader, T> read, params object?[] values)
    {
        using var command = Command(text, values);
        using var rows = command.ExecuteReader();
        while (rows.Read())
            yield return read(rows);
    }

    public void Dispose() => connection.Dispose();

    SqliteCommand Command(string text, object?[] values)
    {
        // The database would store a lone surrogate as U+FFFD, and two names would then share one balance.
        if (values.OfType<string>().Any(value => !Accounts.IsText(value)))
            throw new HouseException("That is no text.");
        var command = connection.CreateCommand();
        command.CommandText = text;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
        return command;
    }
}
