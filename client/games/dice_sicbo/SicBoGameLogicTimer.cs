/*
 * Adds a round clock to the sic bo table: OnStart runs the base start, then starts the clock with
 * the rules' cycle, so timer must be assigned before.
 */
using Salon.Client.GameKit;
using Salon.Rules;

namespace Salon.Client.DiceSicBo;

public abstract class SicBoBetRegionGameLogicTimer : SicboBetRegionGameLogic
{
    public SicboTimer timer = null!;

    protected override void OnStart()
    {
        base.OnStart();
        SetGameTime();
    }

    void SetGameTime() => StartClock(timer, SicBoRules.Cycle);
}

public sealed class SicBoGameLogicTimer : SicBoBetRegionGameLogicTimer
{
    public override string loadLevelLabel => "SicBoTimer";
}
