/*
 * Stores accounts, balances, held wins and kept amounts through LedgerFile. Public changes run
 * inside Write, which takes the gate and commits everything or nothing. Balances move only in
 * Change, which also adds a row to the changes table, so each movement has its cause beside it.
 * Settling goes through Enter, alone or, in SettleApart, once per hand with a savepoint around
 * each. Chips are decimals outside and whole hundredths in the file: Hundredths converts on the
 * way in, a division by 100 on the way out.
 */
using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// The accounts and every change of their balances, in one file. Each change is written together with its cause or not at
/// all, so the file is consistent even if the process dies. Amounts are stored in hundredths of a chip.
public sealed partial class Ledger : IDisposable
{
    readonly LedgerFile file;
    readonly TimeProvider clock;
    /// <summary>
    /// Guards the file. A thread that holds it may enter again, as OpenAccount does when it calls
    /// SecretOf inside Write.
    /// </summary>
    readonly Lock gate = new();
    long lastHand;

    Ledger(string path, TimeProvider clock)
    {
        this.clock = clock;
        file = new LedgerFile(path);
        // Looks at settled and running hands alike, so a restored hand's number isn't given out
        // again. With 41 settled and 43 still running, the next is 44. An empty ledger gives null,
        // so numbering starts at 1.
        lastHand = file.Number("""
            SELECT max(hand) FROM (SELECT max(hand) AS hand FROM changes UNION ALL SELECT max(hand) FROM unfinished)
            """) ?? 0;
    }

    public static Ledger Open(string path, TimeProvider clock) => new(path, clock);

    public static Ledger InMemory(TimeProvider clock) => new(":memory:", clock);

    public long NextHand() => Interlocked.Increment(ref lastHand);

    public bool OpenAccount(string name, string secret, decimal chips) => Write(() =>
    {
        // Checked inside the write: if two clients open the same name at once, the second gets
        // false and its password is compared with the stored one.
        if (SecretOf(name) != null)
            return false;
        // The balance starts at 0 because Change adds the first chips and records them like any
        // other movement.
        file.Run("INSERT INTO accounts (name, secret, balance) VALUES ($1, $2, 0)", name, secret);
        Change(name, "opened", chips);
        return true;
    });

    public string? SecretOf(string name)
    {
        lock (gate)
            return file.Row("SELECT secret FROM accounts WHERE name = $1", row => row.GetString(0), name);
    }

    public void ChangeSecret(string name, string secret) =>
        Write(() => file.Run("UPDATE accounts SET secret = $2 WHERE name = $1", name, secret));

    /// <summary>
    /// Null if there is no such account, since null divided by 100 stays null. A stored 12345 is
    /// 123.45 chips.
    /// </summary>
    public decimal? BalanceOf(string name) => Number("SELECT balance FROM accounts WHERE name = $1", name) / 100m;

    /// <summary>
    /// count(hand) skips rows without a hand, such as top-ups.
    /// </summary>
    public long HandsOf(string name) => Number("SELECT count(hand) FROM changes WHERE name = $1", name) ?? 0;

    public SettledHand? LastHandOf(string name)
    {
        // The latest by order of settling, which needn't be the highest hand number.
        const string Question = """
            SELECT hand, stake, paid, result FROM changes WHERE name = $1 AND hand IS NOT NULL ORDER BY id DESC LIMIT 1
            """;
        lock (gate)
            return file.Row(Question, Read, name);

        static SettledHand Read(SqliteDataReader row) =>
            new(row.GetInt64(0), row.GetInt64(1) / 100m, row.GetInt64(2) / 100m, row.GetString(3));
    }

    public void TopUp(string name, decimal chips) => Write(() => Change(name, "top-up", chips));

    public HeldHand? HeldFor(string name, string room)
    {
        // The stake and result come from the hand that last added to the held win. A row whose
        // amount is down to zero counts as nothing held.
        const string Question = """
            SELECT held.amount, held.hand, stake, result FROM held JOIN changes ON changes.hand = held.hand
            WHERE held.name = $1 AND held.room = $2 AND held.amount > 0
            """;
        lock (gate)
            return file.Row(Question, Read, name, room);

        static HeldHand Read(SqliteDataReader row) =>
            new(row.GetInt64(0) / 100m, row.GetInt64(1), row.GetInt64(2) / 100m, row.GetString(3));
    }

    /// Moves that much of a held win to the balance.
    public void TakeHeld(string name, string room, decimal chips) => Write(() =>
    {
        // Throws if there is no held row, and then nothing is added to the balance either.
        Release(name, room, chips);
        Change(name, "taken", chips, room);
    });

    /// <summary>
    /// The division binds tighter than ??, so a missing row gives null and then 0.
    /// </summary>
    public decimal KeptFor(string name, string room, string what) =>
        Number("SELECT amount FROM kept WHERE name = $1 AND room = $2 AND what = $3", name, room, what) / 100m ?? 0;

    /// Charges a hand's stake and pays its win.
    public void Settle(string result, Hand hand) => Write(() => Enter(hand, result));

    /// Charges and pays every hand that can be settled, in one write. Returns the others.
    public List<Hand> SettleApart(string result, IReadOnlyCollection<Hand> hands) =>
        Write(() => hands.Where(hand => !TryEnter(hand, result)).ToList());

    public void Dispose()
    {
        lock (gate)
            file.Dispose();
    }

    bool TryEnter(Hand hand, string result)
    {
        // Runs inside the transaction of SettleApart. The savepoint lets one failed hand be undone
        // while the others stay.
        file.Run("SAVEPOINT hand");
        try
        {
            Enter(hand, result);
            file.Run("RELEASE hand");
            return true;
        }
        catch (Exception error) when (error is SqliteException or HouseException or OverflowException)
        {
            // ROLLBACK TO undoes the work but leaves the savepoint open, so it must be released as
            // well.
            file.Run("ROLLBACK TO hand; RELEASE hand");
            return false;
        }
    }

    void Enter(Hand hand, string result)
    {
        var room = hand.Room.Id;
        var cause = hand.IsHeld ? "hand, win held" : "hand";
        if (hand.HeldStake > 0)
        {
            Release(hand.Name, room, hand.HeldStake);
            cause += ", held win staked";
        }
        // Say the stake is 10, of which 4 come from a held win, and the hand wins 25. The balance
        // changes by 25 - 6 = 19. If the new win is held, it changes by -6 and the 25 go to the
        // held table below.
        Change(hand.Name, cause, hand.Credited - hand.Charged, room, hand, result);
        if (hand.IsHeld && hand.Win > 0)
        {
            // Adds to what is already held in this room and points to this hand, where HeldFor
            // finds the stake and result.
            file.Run("INSERT INTO held VALUES ($1, $2, $3, $4) ON CONFLICT DO UPDATE SET amount = amount + $3, hand = $4",
                hand.Name, room, Hundredths(hand.Win), hand.Number);
        }
        // Removed in the same write that settles the hand, so a restart can't restore a hand that
        // was already paid.
        if (hand.Recorded != null)
            file.Run("DELETE FROM unfinished WHERE hand = $1", hand.Number);
        foreach (var (what, amount) in hand.ToKeep)
            file.Run("INSERT OR REPLACE INTO kept VALUES ($1, $2, $3, $4)", hand.Name, room, what, Hundredths(amount));
    }

    /// <summary>
    /// The update returns no row if nothing matches, and the null becomes the exception.
    /// </summary>
    void Release(string name, string room, decimal chips) =>
        _ = file.Number(
            "UPDATE held SET amount = amount - $3 WHERE name = $1 AND room = $2 RETURNING amount", name, room, Hundredths(chips))
            ?? throw new HouseException($"Nothing is held for '{name}'.");

    void Change(string name, string cause, decimal chips, string? room = null, Hand? hand = null, string? result = null)
    {
        var amount = Hundredths(chips);
        // Updating and reading in one statement yields the new balance, which is stored with the
        // change. An unknown name matches no row and throws, which undoes the caller's write.
        var balance = file.Number("UPDATE accounts SET balance = balance + $2 WHERE name = $1 RETURNING balance", name, amount)
            ?? throw new HouseException($"There is no account '{name}'.");
        // The stake, win and hand number stay null for changes that aren't hands; the questions
        // about hands rely on that.
        file.Run("INSERT INTO changes VALUES (NULL, $1, $2, $3, $4, $5, $6, $7, $8, $9, $10)",
            clock.GetUtcNow().ToString("O"), name, cause, amount, balance, room, hand?.Number,
            hand is null ? null : Hundredths(hand.Stake), hand is null ? null : Hundredths(hand.Win), result);
    }

    long? Number(string question, params object?[] values)
    {
        lock (gate)
            return file.Number(question, values);
    }

    void Write(Action write) => Write(() =>
    {
        write();
        return true;
    });

    T Write<T>(Func<T> write)
    {
        lock (gate)
        {
            // If write throws, Commit is never reached and disposing the change abandons it.
            using var change = file.Begin();
            // The work must be finished when this returns. A lazy sequence would run after the
            // commit, so SettleApart ends with ToList.
            var answer = write();
            change.Commit();
            return answer;
        }
    }

    static long Hundredths(decimal chips)
    {
        var amount = chips * 100;
        // Refuses instead of rounding: 1.25 becomes 125, but 0.125 would be 12.5 and throws. An
        // amount too large for a long throws OverflowException, which TryEnter treats as a failed
        // hand.
        return amount == decimal.Truncate(amount)
            ? (long)amount
            : throw new HouseException($"{chips} chips is no whole number of hundredths.");
    }
}
