namespace Salon.Engine;

/// Measures time by the game's clock.
public sealed class GameStopwatch
{
    long startedAt;

    public static GameStopwatch StartNew()
    {
        var watch = new GameStopwatch();
        watch.Start();
        return watch;
    }

    public bool IsRunning { get; private set; }
    public TimeSpan Elapsed => IsRunning ? Time.Clock.GetElapsedTime(startedAt) : TimeSpan.Zero;
    public long ElapsedMilliseconds => (long)Elapsed.TotalMilliseconds;

    public void Start()
    {
        if (IsRunning)
            return;
        IsRunning = true;
        startedAt = Time.Clock.GetTimestamp();
    }

    /// Stops it and resets it to zero.
    public void Reset() => IsRunning = false;
}
