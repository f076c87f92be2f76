namespace Salon.Platform.Tests;

public class FramePacerTests
{
    static readonly TimeSpan display = TimeSpan.FromMilliseconds(10);

    /// waits: whether handing over a picture waits for the display to show it.
    [Theory]
    [InlineData(true, 1)]
    [InlineData(true, 7)]
    [InlineData(false, 1)]
    [InlineData(false, 7)]
    public void Frames_follow_the_display(bool waits, double cost)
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
            if (waits)
                now = TimeSpan.FromTicks((now.Ticks / display.Ticks + 1) * display.Ticks);
            pacer.End(swapped, now, display);
            waited = now - swapped;
        }
        Assert.InRange(now / frames / display, 0.96, 1.02);
        // The later a frame begins, the fresher is what it shows.
        Assert.InRange(waited.TotalMilliseconds, 0, 2.5);
    }
}
