/*
 * Chooses from the arguments what to measure. The modes with dashes do one job and return 0
 * without judging it; the others send their figures through Budgets and return 1 if any was
 * missed, or 2 if no name was recognised. Without arguments everything is measured, and the tables
 * are only summed up by their worst and median.
 */
using System.Text.Json;
using Salon.Bench;
using Salon.Client;
using Salon.Client.Skins;

switch (args)
{
    // StartTime runs this very program again with this argument, waits for the line that
    // OpenWindow logs, and kills it.
    case ["--bare"]:
        StartTime.OpenWindow();
        return 0;
    case ["--table", var room]:
        Console.WriteLine(JsonSerializer.Serialize(TableFigures.Measure(room)));
        return 0;
    case ["--opening", var room]:
        Console.WriteLine(JsonSerializer.Serialize(Opening.Measure(room)));
        return 0;
    case ["program"]:
        MeasureProgram();
        return Budgets.AreMet ? 0 : 1;
    case ["memory"]:
        MeasureMemory();
        return Budgets.AreMet ? 0 : 1;
    // The fixed words must stand before the cases below, which take any arguments as names of
    // families or rooms.
    case ["crash" or Guide.CrashGame]:
        MeasureCrashGame();
        return Budgets.AreMet ? 0 : 1;
    case []:
        MeasureProgram();
        MeasureTables(AllHabits.All, tellsEach: false);
        MeasureCrashGame();
        MeasureMemory();
        return Budgets.AreMet ? 0 : 1;
    // One name that matches is enough to go on to the default case. This guard also keeps an empty
    // choice from MeasureTables, which needs at least one table.
    case var _ when !AllHabits.Named(args).Any():
        Console.Error.WriteLine($"No family or room is called {string.Join(' ', args)}.");
        return 2;
    default:
        MeasureTables(AllHabits.Named(args), tellsEach: true);
        return Budgets.AreMet ? 0 : 1;
}

static void MeasureProgram()
{
    var (start, bare) = StartTime.Measure();
    Budgets.AtMost("start to sign-in", start, 1500, "ms", $"a bare window takes {bare:F0}");
    Budgets.AtMost("a frame's line read and written, of JsonNode's", FrameLine.Ratio(), 1, "×");
    // One window serves the three measurements that follow, as each of them draws through it.
    using var window = new FrameCost();
    Casino.RegisterPictures();
    Budgets.AtMost("longest frame while the kit's art is baked", Baking.LongestFrame(window), 20, "ms");
    Budgets.AtMost("longest frame while the lobby's posters are painted", PosterPainting.LongestFrame(window), 50, "ms");
    using var evening = Evening.InLobby(scenes: () => SkinChoice.Apply(ModernUiBootstrap.Skin.Mirel));
    // With a budget of 0, a single byte is a miss. Garbage sorts 120 frames and returns the one at
    // index 108, so up to 11 frames may still leave something.
    Budgets.AtMost("garbage of a frame in the lobby", window.Garbage(evening), 0, "B");
}

static void MeasureTables(IEnumerable<Habits> chosen, bool tellsEach)
{
    var tables = new List<TableFigures>();
    foreach (var habits in chosen)
    {
        tables.Add(TableFigures.Of(habits.Room));
        if (tellsEach)
            Console.WriteLine(tables[^1]);
    }
    Tell("opening a table", table => table.Opening, TableFigures.LongestOpening, "ms");
    Tell("its longest frame", table => table.LongestFrame, TableFigures.LongestFrameAllowed, "ms");
    Tell("step and draw list of its busiest frames", table => table.Game, 1, "ms");
    Tell("such a frame with its drawing, of a bare loop's", table => table.AgainstBareLoop, 1.5, "×");
    Tell("garbage of a steady frame", table => table.Garbage, 0, "B");
    // Here the smallest figure is the worst, so the order is ascending, unlike in Tell. Remark
    // relies on the worst being first.
    var slowest = tables.OrderBy(table => table.TimesRealTime).ToList();
    Budgets.AtLeast("a table in tests, of real time", slowest[0].TimesRealTime, 500, "×", Remark(slowest, table => table.TimesRealTime));

    void Tell(string what, Func<TableFigures, double> figure, double most, string unit)
    {
        var worst = tables.OrderByDescending(figure).ToList();
        Budgets.AtMost(what, figure(worst[0]), most, unit, Remark(worst, figure));
    }

    static string Remark(List<TableFigures> worstFirst, Func<TableFigures, double> figure)
    {
        // With an even count this is the better of the two middle figures: 9, 7, 4, 2 milliseconds
        // give 4. With one table it is that table again.
        var median = worstFirst[worstFirst.Count / 2];
        return $"{worstFirst[0].Room}; the median is {figure(median):0.##}, {median.Room}";
    }
}

static void MeasureCrashGame()
{
    var flight = CrashFlight.Measure();
    var remark = $"at 1920 × 1080; the game's thread works {flight.Own:F1} ms a frame";
    // Rounded before it is judged, so 59.6 frames a second meet the budget of 60.
    Budgets.AtLeast("the crash game in flight, frames a second", Math.Round(flight.FramesASecond), 60, "", remark);
}

static void MeasureMemory()
{
    // Each table is measured in a fresh program, while the passes below keep one program running
    // through all rooms.
    var tables = MemoryUse.AtTables(AllTables.Entries.Select(table => table.Room));
    Tell("memory at a table, as ./play opens it", table => table.Megabytes, 400, "MB");
    Tell("longest pause to free it", table => table.Pause, TableFigures.LongestFrameAllowed, "ms");

    var passes = MemoryUse.AfterPasses(3);
    Budgets.AtMost("memory after three visits to every table", passes[^1], 600, "MB", "at 1920 × 1080");
    // Compares the last pass with the first, which has already loaded every room, so growth means
    // memory that isn't given back. From 500 MB to 540 MB is 1.08 and passes.
    Budgets.AtMost("the same, of that after the first", passes[^1] / passes[0], 1.1, "×");

    void Tell(string what, Func<MemoryAtTable, double> figure, double most, string unit)
    {
        // Each figure is sorted separately, so the worst room for memory and the worst for pauses
        // can differ.
        var worst = tables.OrderByDescending(figure).ToList();
        var median = worst[worst.Count / 2];
        Budgets.AtMost(what, figure(worst[0]), most, unit, $"{worst[0].Room}; the median is {figure(median):0.##}, {median.Room}");
    }
}
