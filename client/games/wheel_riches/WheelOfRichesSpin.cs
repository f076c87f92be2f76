using Salon.Client.Wheel;

namespace Salon.Client.WheelRiches;

public sealed class WheelOfRichesSpin : WheelSpin
{
    static readonly SpinPlan plan = new() { SpeedLost = 2 };

    protected override SpinPlan Plan => plan;

    protected override void OnStop() => ((WheelOfRichesLogic)gameLogic).OnWheelRest(NumberToStop);
}

public sealed class WheelofRichesCursorDetection : WheelPointer;

public sealed class WoRAndroidAppLink : GameKit.LinkTooltip;
