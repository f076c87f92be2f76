using System.Numerics;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelZodiac;

/// The zodiac wheel as the player spins it.
public sealed class RWLogic : RWGameManager
{
    const float RebetPulse = 1.32f;

    public override string loadLevelLabel => "DorarWheel";

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        ShowChips(false);
    }

    /// Rebet is only offered where the balance covers it.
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
