using System.Globalization;

namespace Salon.Bench;

/// The crash game in flight, in the real program's window at 1920 × 1080. Own is the processor time of the game's thread,
/// in milliseconds per frame.
readonly record struct CrashFlight(double FramesASecond, double Own)
{
    const int StretchesWatched = 6;

    static readonly TimeSpan stretch = TimeSpan.FromSeconds(3);

    /// Returns the slowest stretch, since the wake grows as the ship climbs.
    public static CrashFlight Measure()
    {
        using var screen = new VirtualScreen();
        using var visitor = new Visitor(screen);
        visitor.SignIn();
        visitor.Ask("fill");
        visitor.Ask("luck");
        Thread.Sleep(3000);
        visitor.Open(Guide.CrashGame);
        Thread.Sleep(2000);
        var before = Number(visitor.Ask("chips"));
        visitor.Program.Do("key Return sleep 1");
        var stretches = Enumerable.Range(0, StretchesWatched).Select(_ => Watch(visitor)).ToList();
        visitor.Program.Do("key Return sleep 1");
        visitor.Program.Check(Number(visitor.Ask("chips")) > before, "The ship was not in flight");
        return stretches.MinBy(watched => watched.FramesASecond);
    }

    static CrashFlight Watch(Visitor visitor)
    {
        var first = Count(visitor);
        Thread.Sleep(stretch);
        var last = Count(visitor);
        var frames = last.Frames - first.Frames;
        return new(frames / (last.Seconds - first.Seconds), (last.Own - first.Own) / frames);
    }

    static (double Frames, double Seconds, double Own) Count(Visitor visitor)
    {
        var told = Array.ConvertAll(visitor.Ask("frames").Split(' '), Number);
        return (told[0], told[1], told[2]);
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
