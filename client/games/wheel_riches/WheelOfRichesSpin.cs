/*
 * Gives the wheel its speed plan and its pointer's flick, and when the wheel stops, passes the
 * pocket in NumberToStop to the results, which mark and announce it.
 */
using Salon.Client.Wheel;

namespace Salon.Client.WheelRiches;

public sealed class WheelOfRichesSpin : WheelSpin
{
    static readonly SpinPlan plan = new() { SpeedLost = 2 };

    public WheelOfRichesResults results = null!;

    protected override SpinPlan Plan => plan;

    protected override void OnStop()
    {
        base.OnStop();
        results.ShowNumber(NumberToStop);
    }
}

public sealed class WheelofRichesCursorDetection : WheelPointer
{
    protected override float FlickDegrees => 14;
}

public sealed class WoRAndroidAppLink : GameKit.LinkTooltip;
