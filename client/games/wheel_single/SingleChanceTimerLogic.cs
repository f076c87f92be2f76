using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// Orvanta by the house's clock.
public sealed class SingleChanceTimerLogic : SingleChanceGameManager, IKitTable
{
    static readonly WheelPace pace = WheelPace.Timed with { NewAlert = NewAlert.Replaces, SecondNotice = 1.5 };
    static readonly WheelTexts texts = RepeatTexts with { SecondNotice = "Please wait!!" };

    public TimerControllerModule timerController = null!;
    public Node EffectForDouble1 = null!, EffectForRebet1 = null!;

    /// Lies over the board of a player who sat down between two rounds.
    public Node raycastBlocker = null!;

    public KitRounds Kit { get; private set; } = null!;

    public override string loadLevelLabel => "SingleChanceTimer";

    public override RoundCycle Cycle => RoundCycle.KitWheel;

    public override WheelTexts Texts => texts;

    protected override WheelPace Pace => pace;

    protected override bool IsGrey => !BetAcceptFlag;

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
}
