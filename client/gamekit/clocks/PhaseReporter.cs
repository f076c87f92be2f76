using Salon.Rules;

namespace Salon.Client.GameKit;

/// Reports each phase of a round to the table once, however often the clock finds it due.
sealed class PhaseReporter(ITimedTable table)
{
    bool? isOpen;
    bool wasOpened;
    (int Left, RoundPhase Phase)? shown;

    public ITimedTable Table => table;

    public bool IsOpen => isOpen == true;

    /// Closes the previous round first, if a stall has skipped its end.
    public void BeginRound()
    {
        if (IsOpen)
            Close();
        wasOpened = false;
    }

    public void Open()
    {
        if (wasOpened)
            return;
        wasOpened = true;
        isOpen = true;
        table.OpenBets();
    }

    public void Close()
    {
        if (isOpen == false)
            return;
        isOpen = false;
        table.CloseBets();
    }

    public void Show(int left, RoundPhase phase)
    {
        if (shown == (left, phase))
            return;
        shown = (left, phase);
        table.ShowClock(left, phase);
    }
}
