using System.Numerics;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel with rounds that the player starts.
public sealed class RWLogic : RWGameManager
{
    const float RebetPulse = 1.32f;

    public override string loadLevelLabel => "DorarWheel";

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        ShowChips(false);
    }

    /// Rebet is only offered if the balance covers it.
    protected override void ActivateRebet()
    {
        if (!checkNclearRebet())
        {
            ShowAlert("Please Place a Bet!");
            return;
        }
        StopRebetPulse();
        rebetButton!.ScaleTo(RebetPulse, 0.5).Eased(Ease.Linear).Loop();
    }

    protected override void EndResult()
    {
        base.EndResult();
        StopRebetPulse();
    }

    void StopRebetPulse()
    {
        Tweens.Kill(rebetButton!);
        rebetButton!.LocalScale = Vector3.One;
    }
}
