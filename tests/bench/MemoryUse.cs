using System.Globalization;
using Salon.Client;

namespace Salon.Bench;

/// What the real program uses at a table. Megabytes: once the player has sat down. Pause: the longest that freeing memory took,
/// in milliseconds.
readonly record struct MemoryAtTable(string Room, double Megabytes, double Pause);

/// Measures the memory of the real program.
static class MemoryUse
{
    const int AtOnce = 3, PartsOfSweep = 2;
    const string Swept = "Collected garbage in ";

    /// The scripts set these for drawing on a virtual screen, but ./play doesn't.
    static readonly string[] notInPlay = ["MALLOC_MMAP_THRESHOLD_", "MALLOC_TRIM_THRESHOLD_"];

    /// Returns the megabytes in use, back in the lobby after each pass through all rooms.
    public static List<double> AfterPasses(int count)
    {
        using var screen = new VirtualScreen();
        using var visitor = new Visitor(screen);
        visitor.SignIn();
        visitor.Ask("fill");
        Thread.Sleep(3000);
        var passes = new List<double>();
        while (passes.Count < count)
        {
            foreach (var room in Visitor.Rooms)
            {
                visitor.Open(room);
                Thread.Sleep(300);
                visitor.Leave();
            }
            Thread.Sleep(3000);
            passes.Add(visitor.Program.Megabytes);
        }
        return passes;
    }

    /// Opens each table as `./play --room` does: in a program and a window of its own.
    public static List<MemoryAtTable> AtTables(IEnumerable<string> rooms)
    {
        var folder = Directory.CreateTempSubdirectory("house").FullName;
        using var screen = new VirtualScreen();
        using var house = new StartedProgram("Salon.House.dll", null, "--folder", folder);
        house.WaitFor("open on port");
        var tables = rooms.AsParallel().WithDegreeOfParallelism(AtOnce).Select(Measure).ToList();
        // Several programs that draw in software keep each other waiting, so a long pause only counts in a program that runs alone.
        tables = tables.ConvertAll(table => table.Pause > TableFigures.LongestFrameAllowed ? Measure(table.Room) : table);
        house.Close();
        Directory.Delete(folder, recursive: true);
        return tables;

        MemoryAtTable Measure(string room) => AtTable(room, screen, folder);
    }

    static MemoryAtTable AtTable(string room, VirtualScreen screen, string house)
    {
        (string, string?)[] settings = [("SALON_HOUSE_FOLDER", house), .. notInPlay.Select(name => (name, (string?)null))];
        using var program = new StartedProgram("salon.dll", screen.Name, settings, "--room", room);
        program.WaitFor($"Room name :{room}");
        for (var part = 0; part < PartsOfSweep; part++)
            program.WaitFor(Swept);
        Thread.Sleep(5000);
        var pauses = program.Lines.Where(line => line.StartsWith(Swept)).Select(line => line[Swept.Length..].Split(' ')[0]);
        return new(room, program.Megabytes, pauses.Max(pause => double.Parse(pause, CultureInfo.InvariantCulture)));
    }
}
