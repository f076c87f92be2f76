namespace Salon.Platform;

/// Decides when to start the next frame: as late as possible for the display's next refresh.
sealed class FramePacer
{
    /// Swapping normally waits for the display. Keeping a part of that wait as a reserve prevents late frames.
    static readonly TimeSpan margin = TimeSpan.FromMilliseconds(1.5);

    const int MaxLateInARow = 4, FramesNotHeldBack = 3600;

    TimeSpan began, cost, lastShown;
    int lateInARow, freeFrames;
    bool wasHeldBack;

    public TimeSpan Next { get; private set; }

    public void Begin(TimeSpan now) => began = now;

    /// swapped: when the swap was started; shown: when it returned.
    public void End(TimeSpan swapped, TimeSpan shown, TimeSpan interval)
    {
        var took = swapped - began;
        cost = took > cost ? took : cost * 0.9 + took * 0.1;
        var latest = shown + interval - cost - margin;
        // If swapping doesn't wait, this alone limits the frame rate.
        var earliest = began + interval * 0.97;
        NoteLateness(shown - lastShown > interval * 1.02);
        lastShown = shown;
        wasHeldBack = freeFrames == 0 && latest > earliest;
        Next = wasHeldBack ? latest : earliest;
    }

    /// Without a graphics card, a swap is work instead of waiting, so starting later would only make every picture late.
    void NoteLateness(bool isLate)
    {
        lateInARow = wasHeldBack && isLate ? lateInARow + 1 : 0;
        freeFrames = lateInARow == MaxLateInARow ? FramesNotHeldBack : Math.Max(0, freeFrames - 1);
    }
}
