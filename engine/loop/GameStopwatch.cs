namespace Salon.Engine;

/// Measures time by the game's clock.
public sealed class GameStopwatch
{
    TimeSpan before;
    long startedAt;

    public static GameStopwatch StartNew()
    {
        var watch = new GameStopwatch();
        watch.Start();
        return watch;
    }

    public bool IsRunning { get; private set; }
    public TimeSpan Elapsed => IsRunning ? before + Time.Clock.GetElapsedTime(startedAt) : before;
    public long ElapsedMilliseconds => (long)Elapsed.TotalMilliseconds;

    public void Start()
    {
        if (IsRunning)
            return;
        IsRunning = true;
        startedAt = Time.Clock.GetTimestamp();
    }

    public void Stop()
    {
        before = Elapsed;
        IsRunning = false;
    }

    /// Stops it and goes back to zero.
    public void Reset() => (before, IsRunning) = (TimeSpan.Zero, false);
}
