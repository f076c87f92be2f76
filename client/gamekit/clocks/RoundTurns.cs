using Salon.Rules;

namespace Salon.Client.GameKit;

/// Tells a table each turn of a round once, however often its clock finds it due.
sealed class RoundTurns(ITimedTable table)
{
    bool? isOpen;
    bool wasOpened;
    (int Left, RoundPhase Phase)? shown;

    public ITimedTable Table => table;

    public bool IsOpen => isOpen == true;

    /// Closes the round before, if a stall has jumped over its end.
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
