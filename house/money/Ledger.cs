using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// The accounts and every change of their balances, in one file. A change is written together with what caused it
/// or not at all, so the file is right whenever the process dies. Amounts are stored in hundredths of a chip.
public sealed class Ledger : IDisposable
{
    const int Busy = 5;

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
        """;

    readonly SqliteConnection file;
    readonly TimeProvider clock;
    readonly Lock gate = new();
    long lastHand;

    Ledger(string path, TimeProvider clock)
    {
        this.clock = clock;
        file = new SqliteConnection(new SqliteConnectionStringBuilder
        {
            DataSource = path,
            Pooling = false,
            DefaultTimeout = 1,
        }.ToString());
        try
        {
            file.Open();
            Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
            Run(Schema);
            lastHand = Number("SELECT max(hand) FROM changes") ?? 0;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Busy)
        {
            file.Dispose();
            throw new HouseException($"Another house already keeps its accounts in {path}.");
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    public static Ledger Open(string path, TimeProvider clock) => new(path, clock);

    public static Ledger InMemory(TimeProvider clock) => new(":memory:", clock);

    public long NextHand() => Interlocked.Increment(ref lastHand);

    public bool OpenAccount(string name, string secret, decimal chips)
    {
        lock (gate)
        {
            if (SecretOf(name) != null)
                return false;
            using var change = file.BeginTransaction();
            Run("INSERT INTO accounts (name, secret, balance) VALUES ($name, $secret, 0)",
                ("$name", name), ("$secret", secret));
            Change(name, "opened", chips);
            change.Commit();
            return true;
        }
    }

    public string? SecretOf(string name)
    {
        lock (gate)
        {
            using var command = Command("SELECT secret FROM accounts WHERE name = $name", ("$name", name));
            return (string?)command.ExecuteScalar();
        }
    }

    public void ChangeSecret(string name, string secret)
    {
        lock (gate)
            Run("UPDATE accounts SET secret = $secret WHERE name = $name", ("$name", name), ("$secret", secret));
    }

    public decimal? BalanceOf(string name)
    {
        lock (gate)
            return Number("SELECT balance FROM accounts WHERE name = $name", ("$name", name)) / 100m;
    }

    public void TopUp(string name, decimal chips)
    {
        lock (gate)
        {
            using var change = file.BeginTransaction();
            Change(name, "top-up", chips);
            change.Commit();
        }
    }

    /// Charges and pays all these hands, or none of them.
    public void Settle(string room, string result, IReadOnlyCollection<Hand> hands)
    {
        if (hands.Count == 0)
            return;
        lock (gate)
        {
            using var change = file.BeginTransaction();
            foreach (var hand in hands)
            {
                Change(hand.Name, "hand", hand.Win - hand.Stake,
                    ("$room", room), ("$hand", hand.Number), ("$result", result),
                    ("$stake", Hundredths(hand.Stake)), ("$paid", Hundredths(hand.Win)));
            }
            change.Commit();
        }
    }

    public void Dispose()
    {
        lock (gate)
            file.Dispose();
    }

    void Change(string name, string cause, decimal chips, params (string, object)[] more)
    {
        var amount = Hundredths(chips);
        var balance = Number("UPDATE accounts SET balance = balance + $amount WHERE name = $name RETURNING balance",
            ("$name", name), ("$amount", amount)) ?? throw new HouseException($"There is no account '{name}'.");
        var columns = string.Concat(more.Select(value => ", " + value.Item1[1..]));
        var values = string.Concat(more.Select(value => ", " + value.Item1));
        Run($"INSERT INTO changes (at, name, cause, amount, balance{columns}) "
            + $"VALUES ($at, $name, $cause, $amount, $balance{values})",
            [("$at", clock.GetUtcNow().ToString("O")), ("$name", name), ("$cause", cause),
             ("$amount", amount), ("$balance", balance), .. more]);
    }

    static long Hundredths(decimal chips)
    {
        var amount = chips * 100;
        return amount == decimal.Truncate(amount)
            ? (long)amount
            : throw new HouseException($"{chips} chips is no whole number of hundredths.");
    }

    void Run(string text, params (string, object)[] values)
    {
        using var command = Command(text, values);
        command.ExecuteNonQuery();
    }

    long? Number(string text, params (string, object)[] values)
    {
        using var command = Command(text, values);
        return command.ExecuteScalar() as long?;
    }

    SqliteCommand Command(string text, params (string, object)[] values)
    {
        var command = file.CreateCommand();
        command.CommandText = text;
        foreach (var (name, value) in values)
            command.Parameters.AddWithValue(name, value);
        return command;
    }
}
