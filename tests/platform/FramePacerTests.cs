namespace Salon.Platform.Tests;

public class FramePacerTests
{
    static readonly TimeSpan display = TimeSpan.FromMilliseconds(10);

    /// waits: whether presenting a picture waits for the display. swap: how long presenting takes, in milliseconds.
    [Theory]
    [InlineData(true, 1, 0)]
    [InlineData(true, 7, 0)]
    [InlineData(false, 1, 0)]
    [InlineData(false, 7, 0)]
    [InlineData(false, 3, 6)]
    public void Frames_follow_the_display(bool waits, double cost, double swap)
    {
        var pacer = new FramePacer();
        var now = TimeSpan.Zero;
        var waited = TimeSpan.Zero;
        const int frames = 200;
        for (var i = 0; i < frames; i++)
        {
            now = now > pacer.Next ? now : pacer.Next;
            pacer.Begin(now);
            now += TimeSpan.FromMilliseconds(cost);
            var swapped = now;
            now += TimeSpan.FromMilliseconds(swap);
            if (waits)
                now = TimeSpan.FromTicks((now.Ticks / display.Ticks + 1) * display.Ticks);
            pacer.End(swapped, now, display);
            waited = now - swapped;
        }
        Assert.InRange(now / frames / display, 0.96, 1.02);
        // The later a frame starts, the more recent is what it shows.
        Assert.InRange(waited.TotalMilliseconds - swap, 0, 2.5);
    }
}
