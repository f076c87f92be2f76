using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelTriple;

namespace Salon.Client.WheelTriple;

/// The triple wheel that spins for all players, in every round of the house's clock.
public sealed class TripleWheelTimerLogic : TWGameManager, IKitTable
{
    const double PauseAfterResult = 9;
    const int TakesTopUpsFrom = 85, IgnoresTopUpsFrom = 86;

    static readonly WheelTexts texts = DigitTexts.Usual with { BettingOver = "Betting Time is over, Please wait!" };

    /// Whether the player has seen a result since sitting down.
    bool refreshatend;

    public TimerControllerModule timerController = null!;
    public Button LeaveTable = null!;

    public KitRounds Kit { get; private set; } = null!;

    public override string loadLevelLabel => "TripleWheelTimer";

    public override Board Board => TripleRules.TimedBoard;

    public override RoundCycle Cycle => TripleRules.Cycle;

    public override WheelTexts Texts => texts;

    protected override WheelPace Pace => DigitPace.Timed;

    protected override bool TakesTopUpItself => Kit.tot >= TakesTopUpsFrom && Kit.tot < Cycle.CountdownEnd;

    protected override void OnStart()
    {
        base.OnStart();
        Rounds = Kit = new KitRounds(this, Cycle, timerController, pause: _ => PauseAfterResult);
    }

    /// The table stays open and waits for the next result, whatever the room's state was.
    public void CloseApp() => Log.Info("Is doing the waiting GamePlay");

    public void ShowAlert()
    {
    }

    public override void OpenBets()
    {
        base.OpenBets();
        LeaveTable.Interactable = true;
    }

    /// A player who arrives between two rounds may still leave. One who arrives in the red zone is told that betting is over.
    public override void CloseBets()
    {
        var wasOpen = BetAcceptFlag;
        base.CloseBets();
        if (Turning is null)
            HandIdLabel.Text = "";
        if (!timerController.runTimer)
            return;
        LeaveTable.Interactable = false;
        if (!wasOpen)
            ShowAlert(texts.BettingOver);
    }

    public override void Rebet()
    {
        if (!RefusesOnPlate(isRefreshChips, Texts.TopUpWaits))
            base.Rebet();
    }

    protected override void ReadKeys()
    {
        if (Input.WentDown(Key.D))
            DoubleBet();
    }

    /// A top-up that is not offered is included in the balance of the next result.
    protected override void OnTopUp(NetObject message)
    {
        float second = Kit.tot, sessions = networkManager.timeValue;
        var isOffered = second > sessions ? refreshatend : second < sessions && second < IgnoresTopUpsFrom;
        HandleTopUp(message, isResultHere: Turning is not null, isResultDue: !isOffered);
    }

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        refreshatend = true;
    }
}
