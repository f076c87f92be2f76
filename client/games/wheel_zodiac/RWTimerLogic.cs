using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel by the house's clock.
public sealed class RWTimerLogic : RWGameManager, IKitTable
{
    public TimerControllerModule timerController = null!;

    /// Lies over the board of a player who sat down between two rounds.
    public Node raycastBlocker = null!;

    public KitRounds Kit { get; private set; } = null!;

    public override string loadLevelLabel => "DorarWheelTimer";

    public override RoundCycle Cycle => RoundCycle.KitWheel;

    protected override void OnStart()
    {
        base.OnStart();
        Rounds = Kit = KitRoundsOf(this, timerController);
    }

    public void DoTheWaitingGamePlay(INetObject? dataObject) => raycastBlocker.Active = true;

    public override void OpenBets()
    {
        base.OpenBets();
        raycastBlocker.Active = false;
    }

    /// The player stays: the next result brings the clock.
    public void CloseApp() => Log.Info("Is doing the waiting GamePlay");
}
