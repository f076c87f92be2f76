using System.Diagnostics;
using Salon.Platform;

namespace Salon.Bench;

/// The time from the program's start to the sign-in on the screen: the curtain lifts, and the first field has the keyboard.
static class StartTime
{
    const int Rounds = 5;

    /// Returns the median of several starts, in milliseconds. Bare: the time of a program that only opens a window and paints it black.
    public static (double Ours, double Bare) Measure()
    {
        var (ours, bare) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            ours.Add(Start("[Mirel] login skin on", "salon.dll"));
            bare.Add(Start("First picture", "Salon.Bench.dll", "--bare"));
        }
        return (ours.Order().ElementAt(Rounds / 2), bare.Order().ElementAt(Rounds / 2));
    }

    /// The bare program.
    public static void OpenWindow()
    {
        using var window = new SystemWindow("Bare", 1280, 720);
        Presenter.Clear();
        window.Swap();
        Console.Error.WriteLine("First picture");
    }

    /// Returns the time until the program logs a line that starts with these words.
    static double Start(string ready, string program, params string[] arguments)
    {
        var path = Path.Combine(AppContext.BaseDirectory, program);
        var start = new ProcessStartInfo("dotnet", [path, .. arguments]) { RedirectStandardError = true };
        start.Environment["SALON_LOG"] = "info";
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(start)!;
        while (process.StandardError.ReadLine() is { } line)
        {
            if (!line.StartsWith(ready))
                continue;
            watch.Stop();
            process.Kill();
            process.WaitForExit();
            return watch.Elapsed.TotalMilliseconds;
        }
        throw new InvalidOperationException($"{program} never showed a picture");
    }
}
