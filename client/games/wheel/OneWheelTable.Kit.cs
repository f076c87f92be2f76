using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// Everything a table needs for the round-timer kit. The table only has to declare IKitTable.
public abstract partial class OneWheelTable
{
    /// Seconds from a result until the table asks for the time. Meanwhile the wheel turns and the win is shown.
    const double KitPause = 9;

    public TimerControllerModule timerController = null!;

    /// Covers the board for a player who sits down between two rounds.
    public Node? raycastBlocker;

    public KitRounds Kit { get; private set; } = null!;

    public void DoTheWaitingGamePlay(INetObject? dataObject) => raycastBlocker?.Active = true;

    /// Called when that blocker is clicked.
    public void ShowNextRoundAlert() => Refuses(true, Texts.WaitAtSpot);

    public override void OpenBets()
    {
        base.OpenBets();
        raycastBlocker?.Active = false;
    }

    void StartKit()
    {
        if (this is IKitTable table)
            Rounds = Kit = new KitRounds(table, Cycle!, timerController, pause: _ => KitPause);
    }
}
