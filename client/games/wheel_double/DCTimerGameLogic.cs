using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelDouble;

namespace Salon.Client.WheelDouble;

/// The double wheel that spins for all players. The table counts the seconds itself, and each result corrects the count.
public sealed class DCTimerGameLogic : DCGameManager
{
    const double PanelHidesAt = 1, LateResultSeconds = 4;

    static readonly WheelPace pace = DigitPace.Timed with { Hint = 0 };

    CountedRounds clock = null!;
    DelayedCall? panelHides;

    public override string loadLevelLabel => "DoubleChanceTimer";

    public override RoundCycle Cycle => DoubleRules.Cycle;

    /// The second of the round.
    public int tot => clock.Second;

    protected override WheelPace Pace => pace;

    protected override bool TakesTopUpItself => tot >= Cycle.RedFrom && tot < Cycle.DrawAt;

    protected override void OnStart()
    {
        base.OnStart();
        Rounds = clock = new CountedRounds(this, Cycle, networkManager.SecondOfRound, setBy: "MR");
    }

    protected override bool HintsOnArrival => tot == 0;

    protected override void OnRoundReady()
    {
        base.OnRoundReady();
        StartRoutine(InsistOnHint());
        HidePanelAfter(PanelHidesAt);
    }

    /// Does nothing if the panel is about to hide anyway: a late result stays for longer.
    void HidePanelAfter(double seconds)
    {
        if (panelHides is { Waiting: true })
            return;
        panelHides = After(seconds, () =>
        {
            if (Turning is null)
                HidePanel();
        });
    }

    /// Repeats the hint until it is shown, since the plate of a win may block it at first.
    IEnumerator<Wait> InsistOnHint()
    {
        while (tot == 0 && UnsentStake == 0 && Alerts.Message != Hint)
        {
            ShowAlert(Hint);
            yield return Wait.Frame;
        }
    }

    protected override void ReadKeys()
    {
        if (Input.WentDown(Key.C))
            ClearAllBet();
        else if (Input.WentDown(Key.D))
            DoubleBet();
        else if ((Input.WentDown(Key.Delete) || Input.WentDown(Key.PadPoint)) && IsRebetOffered)
            Rebet();
    }

    /// In the last seconds before the draw, a top-up is not offered: it comes with the balance of the result.
    protected override void OnTopUp(NetObject message) =>
        HandleTopUp(message, isResultHere: Turning is not null, isResultDue: tot > Cycle.RedFrom && tot <= Cycle.DrawAt);

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        wheelPanel.Halt();
        DisplayPanelOfWheel();
    }

    protected override bool EndsRound(int ring, int restedBefore) => restedBefore == 1;

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        if (result.Win > 0 && WinScreen!.IsFree)
            WinScreen.ShowWin(result.Win, StakeOf(result));
        // The next round has begun already if the result was late.
        if (BetAcceptFlag)
            HidePanelAfter(LateResultSeconds);
    }
}
