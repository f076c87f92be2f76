/*
 * Starts a real house process that plays on its own, kills it at a random moment and checks the
 * ledger it leaves, again and again on the same folder. KillAgainAndAgain collects the hand
 * numbers that the process printed, and Check compares them and the balances with the database.
 * Five such series run side by side, each with its own folder and random seed.
 */
using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Salon.GameServer.Tests;

public class KillTests
{
    const int Houses = 5;
    const int KillsEach = 10;

    /// On a busy machine, where a process takes long to start, there are fewer kills in this time.
    static readonly TimeSpan Enough = TimeSpan.FromSeconds(4);

    [Fact]
    public async Task Every_balance_is_the_sum_of_its_changes_even_if_the_house_is_killed_repeatedly() =>
        await Task.WhenAll(Enumerable.Range(0, Houses).Select(seed => Task.Run(() => KillAgainAndAgain(new Random(seed)))));

    static void KillAgainAndAgain(Random chance)
    {
        var folder = Directory.CreateTempSubdirectory("house").FullName;
        var watch = Stopwatch.StartNew();
        // Makes two kills however slow the machine is, so that a house is started at least once on
        // a ledger left by a kill. More follow, up to ten, while time remains.
        for (var kill = 0; kill < KillsEach && (kill < 2 || watch.Elapsed < Enough); kill++)
        {
            using var house = Process.Start(new ProcessStartInfo(HouseProcess.Program, [PlayUntilKilled.Argument, folder])
            {
                RedirectStandardOutput = true,
            })!;
            // Waits for 1 to 39 printed hands, so that the kill comes at a different point of play
            // each time.
            var told = Enumerable.Range(0, chance.Next(1, 40)).Select(_ => house.StandardOutput.ReadLine()).ToList();
            house.Kill();
            // Hands printed before the kill may still be in the pipe and count as told. The piece
            // after the last line break is dropped: it is empty or a number cut short, as 12 could
            // be the start of 123.
            told.AddRange(house.StandardOutput.ReadToEnd().Split('\n')[..^1]);
            Check(Path.Combine(folder, "accounts.db"), told);
        }
        Directory.Delete(folder, recursive: true);
    }

    static void Check(string file, List<string?> handsTold)
    {
        using var ledger = new SqliteConnection($"Data Source={file};Pooling=False");
        ledger.Open();
        Assert.Equal(3L, Ask("SELECT count(*) FROM accounts"));
        // The first chips are booked as a change too, so the sum has to give the whole balance.
        Assert.Equal(0L, Ask("""
            SELECT count(*) FROM accounts
            WHERE balance <> (SELECT sum(amount) FROM changes WHERE changes.name = accounts.name)
            """));
        Assert.Equal(0L, Ask("SELECT count(*) FROM changes WHERE cause = 'hand' AND amount <> paid - stake"));
        // An odd count would mean that a timed round was booked for only some of its players.
        Assert.Equal(0L, Ask("SELECT count(*) FROM changes WHERE room = 'CoinTimer'") % 2);
        // Whatever a player was told must already be in the ledger. A number told twice would fail
        // as well, because the query finds its row once.
        Assert.Equal((long)handsTold.Count, Ask($"SELECT count(*) FROM changes WHERE hand IN ({string.Join(',', handsTold)})"));

        long Ask(string question)
        {
            using var command = ledger.CreateCommand();
            command.CommandText = question;
            return (long)command.ExecuteScalar()!;
        }
    }
}
