using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// All that a table needs for the round-timer kit. It only has to name IKitTable.
public abstract partial class OneWheelTable
{
    /// From a result to the question for the time: the wheel turns and the win is shown.
    const double KitPause = 9;

    public TimerControllerModule timerController = null!;

    /// Lies over the board of a player who sat down between two rounds.
    public Node? raycastBlocker;

    public KitRounds Kit { get; private set; } = null!;

    public void DoTheWaitingGamePlay(INetObject? dataObject) => raycastBlocker?.Active = true;

    /// For a click on that blocker.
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
