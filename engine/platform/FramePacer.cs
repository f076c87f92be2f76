namespace Salon.Platform;

/// Tells when to begin the next frame: as late as it can still be shown at the display's next picture.
sealed class FramePacer
{
    /// Swapping waits for the display where it can. What is left of that wait keeps frames from coming too late.
    static readonly TimeSpan margin = TimeSpan.FromMilliseconds(1.5);

    TimeSpan began, cost;

    public TimeSpan Next { get; private set; }

    public void Begin(TimeSpan now) => began = now;

    /// swapped: when the picture was handed over; shown: when that call came back.
    public void End(TimeSpan swapped, TimeSpan shown, TimeSpan interval)
    {
        var took = swapped - began;
        cost = took > cost ? took : cost * 0.9 + took * 0.1;
        var latest = shown + interval - cost - margin;
        // Where swapping doesn't wait, this alone sets the pace.
        var earliest = began + interval * 0.97;
        Next = latest > earliest ? latest : earliest;
    }
}
