/*
 * Checks that a house stays usable while its ledger refuses writes, and catches up once they work
 * again. OpenOnFullDisk prepares an account and a trigger that makes each new row in changes fail
 * until the manual clock has moved on by an hour. Each test first acts within that hour, then
 * advances the clock and signs in again to see what was made up for.
 */
using Microsoft.Data.Sqlite;
using Salon.GameServer.CardsWar;

namespace Salon.GameServer.Tests;

/// For its first hour, the ledger can't write any change of a balance.
public sealed class FullDiskTests : IDisposable
{
    const string Room = "CasinoWar";

    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    readonly ManualClock clock = new();
    readonly List<string> log = [];

    /// <summary>
    /// The opposite of the usual check: without a logged error the trigger never struck, and the
    /// test would have proved nothing.
    /// </summary>
    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        Assert.Contains(log, line => line.StartsWith("ERROR"));
    }

    [Fact]
    public void A_player_with_few_chips_can_sign_in_and_gets_new_ones_later()
    {
        using var house = OpenOnFullDisk(balance: 5);
        var ann = Guest.At(house, clock, "ann");
        // Five chips are few enough for a refill to FirstChips, but that can't be written. The
        // sign-in has to succeed with the old balance all the same.
        Assert.Equal(5, ann.Chips());

        clock.Advance(TimeSpan.FromHours(1));

        ann = Guest.At(house, clock, "ann");
        Assert.Equal(100, ann.Chips());
    }

    [Fact]
    public void An_unsettled_hand_is_settled_when_its_player_signs_in_again()
    {
        using var house = OpenOnFullDisk(balance: 100);
        var ann = Guest.At(house, clock, "ann", Room);
        // Two sevens tie, so the hand is still open when ann hangs up.
        house.NextResult(Room, "H7 S7");
        var deal = new NetObject();
        deal.PutUtfString("md", "0,0`50");
        ann.Say("MD", deal);
        ann.HangUp();
        // The stake of 50 is missing from her chips although the hand could not be settled in the
        // ledger, so she can't bet it a second time.
        Assert.Equal(50, Guest.At(house, clock, "ann").Chips());

        clock.Advance(TimeSpan.FromHours(1));

        // Leaving a tied hand costs half the stake, so 100 - 25 = 75 remain. The count of 1 shows
        // that the hand was booked once, despite the failed attempt before.
        Assert.Equal((75, 1), (Guest.At(house, clock, "ann").Chips(), house.HandsOf("ann")));
        Assert.Single(house.WhoIsOn());
    }

    House OpenOnFullDisk(int balance)
    {
        var file = Path.Combine(folder, "accounts.db");
        // The account must exist before the trigger does, because opening it also writes a change,
        // which would be refused.
        using (var ledger = Ledger.Open(file, clock))
            ledger.OpenAccount("ann", new Passwords(rounds: 1).Hash(Guest.Password), balance);
        using (var connection = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            // The overflow makes the write fail.
            command.CommandText = $"""
                CREATE TRIGGER full BEFORE INSERT ON changes WHEN NEW.at < '{clock.GetUtcNow().AddHours(1):O}'
                BEGIN SELECT abs(-9223372036854775807 - 1); END
                """;
            command.ExecuteNonQuery();
        }
        return new House([new WarRoom()], new()
        {
            Clock = clock,
            Ledger = Ledger.Open(file, clock),
            Passwords = new Passwords(rounds: 1),
            FirstChips = 100,
            Log = log.Add,
        });
    }
}
