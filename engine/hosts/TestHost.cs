namespace Salon.Engine;

/// Plays the game without window, thread or sleep: an hour takes seconds and always goes the same way.
public partial class TestHost : IDisposable
{
    public TestHost(string? scene = null, double framesPerSecond = 60)
    {
        Frame = TimeSpan.FromSeconds(1 / framesPerSecond);
        Game.Begin(Clock);
        Preferences.UseMemory();
        if (scene is not null)
            Open(scene);
    }

    public ManualClock Clock { get; } = new();
    public TimeSpan Frame { get; set; }

    /// Called after the clock moved and before the frame: where a test lets its server act.
    public Action? BeforeFrame { get; set; }

    public void Open(string? scene = null) => Game.Open(scene);

    public void Step()
    {
        Clock.Advance(Frame);
        BeforeFrame?.Invoke();
        Game.Step(Frame);
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Step();
    }

    public void Seconds(double seconds) => Frames((int)Math.Ceiling(seconds / Frame.TotalSeconds - 1e-3));

    /// Steps until it holds; an error after so many seconds of game time.
    public void Until(Func<bool> holds, double within = 10, string what = "what was waited for")
    {
        for (var left = within; !holds(); left -= Frame.TotalSeconds)
        {
            if (left <= 0)
                throw new TimeoutException($"{what} did not come within {within} s");
            Step();
        }
    }

    /// The window stood still for so long, as while it is dragged.
    public void Stall(double seconds)
    {
        var span = TimeSpan.FromSeconds(seconds);
        Clock.Advance(span);
        Game.Step(span);
    }

    public virtual void Dispose()
    {
        Game.End();
        SynchronizationContext.SetSynchronizationContext(null);
        GC.SuppressFinalize(this);
    }
}
