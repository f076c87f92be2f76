using System.Diagnostics;
using System.Globalization;
using Raylib_cs;

namespace Salon.Bench;

/// From the program's start to the sign-in on the screen.
static class StartTime
{
    const int Rounds = 5;

    /// In milliseconds; Bare: what a program needs that only opens a window and paints it black.
    public static (double Ours, double Bare) Measure()
    {
        var (ours, bare) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            ours.Add(Start("salon.dll"));
            bare.Add(Start("Salon.Bench.dll", "bare"));
        }
        return (ours.Min(), bare.Min());
    }

    /// What the bare program does.
    public static void OpenWindow()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitWindow(1280, 720, "Bare");
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Color.Black);
        Raylib.EndDrawing();
        var since = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Console.Error.WriteLine(string.Create(CultureInfo.InvariantCulture, $"First picture after {since.TotalMilliseconds:F0} ms"));
    }

    static double Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. arguments]) { RedirectStandardError = true };
        start.Environment["SALON_LOG"] = "info";
        using var process = Process.Start(start)!;
        while (process.StandardError.ReadLine() is { } line)
        {
            if (!line.StartsWith("First picture"))
                continue;
            process.Kill();
            process.WaitForExit();
            return double.Parse(line.Split(' ')[3], CultureInfo.InvariantCulture);
        }
        throw new InvalidOperationException($"{program} never showed a picture");
    }
}
