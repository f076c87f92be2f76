using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.WheelDouble;

/// The double wheel that the player spins. Its rings start when the bets are sent, and the first one to stop ends the round.
public sealed class DCGameLogic : DCGameManager
{
    /// Whether the house has reported a problem with this round. The rings turn all the same.
    bool hasServerProblem;

    bool isSwitchBack;

    /// Enables the test spinner.
    public bool testWheel;

    public override string loadLevelLabel => "DoubleChance";

    protected override WheelPace Pace => DigitPace.Lingering;

    /// Once it is turned on, the switch is hidden until Rebet or Clear brings it back, or the table is empty.
    protected override bool HidesSwitch => Auto.IsOn || WantsSeries && !isSwitchBack;

    protected override bool AllowsWindows => base.AllowsWindows || hasServerProblem;

    protected override void OnStart()
    {
        base.OnStart();
        m_Toggle!.Changed.Add(ToggleValueChanged);
    }

    void ToggleValueChanged(bool isOn) => isSwitchBack = false;

    public override void Rebet()
    {
        base.Rebet();
        isSwitchBack |= UnsentStake > 0;
    }

    public override void ClearAllBet()
    {
        base.ClearAllBet();
        if (HidesSwitch && totalBet == 0)
            m_Toggle!.On = false;
    }

    protected override void ShowSeriesButtons()
    {
        isSwitchBack |= totalBet == 0;
        base.ShowSeriesButtons();
    }

    public void ClearAllBetInfoForRebet() => chipAmounts.Active = false;

    public void ResetAllBetInfo() => chipAmounts.Active = true;

    /// For an animation that ends the round itself. A round is settled only once, whatever ends it.
    public void AnimationCombineResult() => CheckIfWheelHasStop();

    public void AnimationCombineBonusResult()
    {
        CheckIfWheelHasStop();
        if (Shown is { } result)
            wheelPanel.Hub.AnimationCombineResult(Figures(result), BonusText(result.Bonus));
    }

    public void StopAnimationCombineBonusResult() => wheelPanel.Hub.StopAnimationCombineResult();

    protected override void SendStakes()
    {
        hasServerProblem = false;
        base.SendStakes();
        DisplayPanelOfWheel();
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "PAYOUT")
            Log.Info("payout calling ");
        base.Handle(command, message);
    }

    protected override WheelResult? Read(NetObject message)
    {
        var result = base.Read(message);
        hasServerProblem = message.TextOf("comment") != "0";
        return hasServerProblem && result is not null ? result with { Hand = WheelResult.NoHand } : result;
    }

    protected override void Turn(WheelResult result)
    {
        base.Turn(result);
        Refuses(hasServerProblem, DigitTexts.ServerProblem);
    }

    protected override bool EndsRound(int ring, int restedBefore) => restedBefore == 0;

    protected override RowCell HistoryCell(Tablet result) => hasServerProblem ? "" : result;

    /// Brings back the chart, however a round or a series has ended.
    protected override void ActivateRebet() => HidePanel();
}
