using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelCards;

/// The card wheel with rounds timed by the house's clock.
public sealed class JQKTimerLogic : JQKGameManager, IKitTable
{
    static readonly WheelPace pace = WheelPace.Timed with { AfterWin = 0.2 };
    static readonly ResultFormat format = new() { NumberKey = "result", DistrustsGarbledNumbers = true };

    public override string loadLevelLabel => "RavoZedaviroTimer";

    public override RoundCycle Cycle => RoundCycle.KitWheel;

    public bool TakesAnyTime => true;

    protected override WheelPace Pace => pace;

    protected override ResultFormat Format => format;

    public void CloseApp() => Log.Info("Is doing the waiting GamePlay");

    public override void OpenBets()
    {
        base.OpenBets();
        menu.Leave.State.Interactable = true;
    }

    /// A player who sits down while bets are closed may leave at once; one who saw them close has to stay for the result.
    public override void CloseBets()
    {
        menu.Leave.State.Interactable = !BetAcceptFlag;
        base.CloseBets();
    }

    /// The newest card is only marked if it pushed out the oldest one.
    protected override void Settle(WheelResult result)
    {
        var wasFull = m_prevResults!.IsFull;
        base.Settle(result);
        resetPrevResultHighlight(wasFull);
    }
}
