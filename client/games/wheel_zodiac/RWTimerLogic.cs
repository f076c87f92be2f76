using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel with rounds timed by the house's clock.
public sealed class RWTimerLogic : RWGameManager, IKitTable
{
    public override string loadLevelLabel => "DorarWheelTimer";

    public override RoundCycle Cycle => RoundCycle.KitWheel;

    /// The player stays: the next result brings the clock's time.
    public void CloseApp() => Log.Info("Is doing the waiting GamePlay");
}
