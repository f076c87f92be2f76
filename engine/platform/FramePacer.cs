namespace Salon.Platform;

/// Tells when to begin the next frame: as late as it can still be shown at the display's next picture.
sealed class FramePacer
{
    /// Swapping waits for the display where it can. What is left of that wait keeps frames from coming too late.
    static readonly TimeSpan margin = TimeSpan.FromMilliseconds(1.5);

    const int MostLateInARow = 4, FramesNotHeldBack = 3600;

    TimeSpan began, cost, lastShown;
    int lateInARow, freeFrames;
    bool wasHeldBack;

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
        NoteLateness(shown - lastShown > interval * 1.02);
        lastShown = shown;
        wasHeldBack = freeFrames == 0 && latest > earliest;
        Next = wasHeldBack ? latest : earliest;
    }

    /// Without a graphics card a swap is work and no wait, and to begin later only makes each picture late.
    void NoteLateness(bool isLate)
    {
        lateInARow = wasHeldBack && isLate ? lateInARow + 1 : 0;
        freeFrames = lateInARow == MostLateInARow ? FramesNotHeldBack : Math.Max(0, freeFrames - 1);
    }
}
