/*
 * Measures what one table costs in time and memory. Of runs its own assembly in child processes
 * and reads their JSON output: one "--table" run for the figures of play, then several "--opening"
 * runs whose medians replace the two opening figures. Measure plays in the current process and
 * leaves those two at 0, so its result is complete only after such a replacement.
 */
using System.Diagnostics;
using System.Text.Json;
using Salon.Client;

namespace Salon.Bench;

/// What one table costs. Opening, LongestFrame and Game are in milliseconds, Garbage is in bytes.
sealed record TableFigures(
    string Room, double Opening, double LongestFrame, double Game, double AgainstBareLoop, double Garbage, double TimesRealTime)
{
    public const double LongestOpening = 400, LongestFrameAllowed = 50;

    const double MinutesPlayed = 10;
    const int Openings = 3;

    /// Opens the table in a new process each time, so that nothing is painted already. Returns the median.
    public static TableFigures Of(string room)
    {
        var figures = InOwnProcess<TableFigures>("--table", room);
        Opening[] openings = [.. Enumerable.Range(0, Openings).Select(_ => InOwnProcess<Opening>("--opening", room))];
        // With three runs sorted, index 3 / 2 = 1 is the middle one. The two medians are picked
        // independently and may stem from different runs.
        return figures with
        {
            Opening = openings.Select(opening => opening.Milliseconds).Order().ElementAt(Openings / 2),
            LongestFrame = openings.Select(opening => opening.LongestFrame).Order().ElementAt(Openings / 2),
        };
    }

    static T InOwnProcess<T>(params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(TableFigures).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true,
        })!;
        // Blocks until the child closes its output, which must hold one JSON value and nothing
        // else.
        return JsonSerializer.Deserialize<T>(process.StandardOutput.ReadToEnd())!;
    }

    public static TableFigures Measure(string room)
    {
        using var window = new FrameCost();
        Casino.RegisterPictures();
        using var evening = Evening.At(room);
        var garbage = window.Garbage(evening);
        AllHabits.Of(room).PlayOneRound(evening);
        var (game, ratio) = window.OfRound(evening, until: () => Evening.Table.IsAtRest);
        // The clock is read after the first round, so opening the table doesn't count. Ten minutes
        // are 600,000 ms; if they take 3,000 ms of thread time, the speed is 200.
        var before = ThreadTime.Milliseconds;
        evening.Seconds(MinutesPlayed * 60);
        var speed = MinutesPlayed * 60_000 / (ThreadTime.Milliseconds - before);
        return new(room, Opening: 0, LongestFrame: 0, game, ratio, garbage, speed);
    }

    public override string ToString() =>
        $"{Room,-28}{Opening,5:F0} ms to open{LongestFrame,5:F0} ms its longest frame"
        + $"{Game,6:F2} ms a frame{AgainstBareLoop,6:F2} × bare{Garbage,6} B{TimesRealTime,7:F0} × real time";
}
