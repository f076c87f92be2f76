/*
 * Checks that the log file keeps its form and size whatever clients send, and that trouble with
 * files stops neither the caller nor later lines. The first test feeds the log through a house,
 * while the others write to HouseLog directly. Files are read after the log has been disposed.
 */
using System.Text;

namespace Salon.GameServer.Tests;

public sealed class HouseLogTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("house").FullName;
    readonly ManualClock clock = new();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Anything_a_client_sends_is_logged_as_one_short_line_and_the_files_stay_small()
    {
        var file = Path.Combine(folder, "house.log");
        // The house is disposed before the log, as the later of the two, so what it writes while
        // closing still reaches the file.
        using (var log = new HouseLog(file, clock))
        using (var house = new House(CoinRooms.All(), new() { Clock = clock, Passwords = new Passwords(rounds: 1), Log = log.Write }))
        {
            var ann = Guest.At(house, clock, "ann", CoinRooms.Untimed);
            // Logged in full, these bets would take 60 MB.
            for (var i = 0; i < 1_000; i++)
                ann.Bet((new string('7', 60_000), 1));
            // The backslashes are part of the JSON, so the house decodes them to a real line
            // break, an escape character and a line separator. Written out like that, the kind
            // would look like a second entry about bob; the log has to escape them again.
            var forged = """{"t":"x\n2030-01-01 20:00:00 bob signed in\u001b[2K\u2028"}""";
            house.Connect(new NoWire()).Write(Encoding.UTF8.GetBytes(forged + '\n'));
        }

        var lines = File.ReadAllLines(file);
        Assert.EndsWith(@"'x\n2030-01-01 20:00:00 bob signed in\u001b[2K\u2028'", lines[^2]);
        Assert.All(lines, line => Assert.True(line.StartsWith("2030-01-01 20:00:00 ") && line.Length < 5_000));
        Assert.InRange(Directory.GetFiles(folder).Sum(each => new FileInfo(each).Length), 1_000_000, 2_200_000);
    }

    [Fact]
    public void With_a_full_disk_only_the_log_stops()
    {
        // Linux opens this device normally but fails every write to it for lack of space. The test
        // passes if neither Write nor Dispose throws.
        using var log = new HouseLog("/dev/full", clock);

        log.Write("ann signed in");
    }

    [Fact]
    public void If_no_new_file_can_be_created_the_log_continues_in_the_old_one_or_begins_later()
    {
        var file = Path.Combine(folder, "logs", "house.log");
        using (var log = new HouseLog(file, clock))
        {
            // The folder logs does not exist yet, so this line can't be stored and is missing from
            // the count below.
            log.Write("lost");
            // Creates logs as well, so that writing can begin, and puts a folder where the full
            // log file would be moved.
            Directory.CreateDirectory(Path.Combine(folder, "logs", "house.log.old"));
            for (var i = 0; i < 300; i++)
                log.Write(new string('x', 4_000));
            log.Write("last");
        }

        var lines = File.ReadAllLines(file);
        // The 300 long lines, about 1.2 MB, and the last one are all in the one file.
        Assert.Equal(301, lines.Length);
        Assert.EndsWith("last", lines[^1]);
    }

    sealed class NoWire : IWire
    {
        public void Write(ReadOnlySpan<byte> bytes)
        {
        }

        public void Close()
        {
        }
    }
}
