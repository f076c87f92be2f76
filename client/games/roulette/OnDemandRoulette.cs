using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Roulette;

/// A roulette that spins when the player asks for it.
public abstract partial class OnDemandRoulette : RouletteTable
{
    public Node spinButton = null!;

    /// The bets have been sent, and the house has not answered yet.
    bool awaitsResult;
    bool resultArrivedFlag;
    string wheelResult = "";
    double winamount;
    string handid = "";

    public double minBetAmount => 2;

    public override RouletteTexts Texts => RouletteTexts.OnDemand;

    public override bool IsAtRest => base.IsAtRest && !getIsAutoPlay();

    protected override double CloseCameraSeconds => 0.5;

    protected override void OnStart()
    {
        base.OnStart();
        SetUpAutoplay();
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.ReplacesWords)
        .With(AlertKind.Notice, 2)
        .With(AlertKind.LinkLost, 3, () => networkManager.reLoadLoginScreen());

    protected override void OnLinkLost()
    {
        EndAutoplay();
        showAlertBox(NetworkAlert, AlertKind.LinkLost);
    }

    public override bool TakesBets => base.TakesBets && !autowaittime;

    public override bool MayChangeBets()
    {
        if (autowaittime || IsLeaving)
            return false;
        if (isWheelRotating)
            ShowTweenLabel("Please wait");
        else if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount");
        else
            return true;
        return false;
    }

    protected override bool HasRoomForNewBets()
    {
        if (autowaittime)
            return false;
        if (bIsRebetNSpinOn && Texts.ChipBeforeRebet is { } refusal)
            ShowTweenLabel(refusal);
        else if (bIsRebetNSpinOn)
            ClearAllBetOnTable();
        return !bIsRebetNSpinOn;
    }

    protected override bool MayRebet()
    {
        if (autowaittime || IsLeaving || isWheelRotating)
            return false;
        if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount");
        return !isRefreshChips;
    }

    protected override void ShowActions()
    {
        base.ShowActions();
        spinButton.Active = true;
    }

    protected override void HideActions()
    {
        base.HideActions();
        spinButton.Active = false;
    }

    /// Requests a spin.
    public void sendBetsInfo()
    {
        if (isRefreshChips)
        {
            ShowTweenLabel("Accept Refresh Amount");
            return;
        }
        if (bIsRebetNSpinOn && dBalance < totalBet)
        {
            checkNclearReBet();
            ShowTweenLabel("Not Enough Balance To Rebet");
            return;
        }
        if (IsLeaving || isWheelRotating || betAmt == 0 || totalBet == 0 || dBalance + totalBet < minBetAmount)
            return;
        if (bIsRebetNSpinOn)
            Rebet();
        ForgetLastResult();
        closeWindows();
        isWheelRotating = true;
        awaitsResult = true;
        SendBetDetails();
        AwaitAnswer();
        HideActions();
        SetWindowButtons(usable: false);
        CountAutoplay();
    }

    protected override void Hear(string command, NetObject parameters)
    {
        if (command == "MR" && awaitsResult)
            HearResult(parameters);
        else if (command == "refreshChips")
            HearTopUp(parameters, isResultHere: isWheelRotating && !awaitsResult, isResultDue: isWheelRotating || isautoplay);
    }

    void HearResult(NetObject result)
    {
        awaitsResult = false;
        Answered();
        if ((result.GetUtfString("comment")?.Trim() ?? "0") != "0")
        {
            TakeBetsBack();
            return;
        }
        wheelResult = result.GetUtfString("wheelresult") ?? "";
        handid = result.GetUtfString("handid")?.Trim() ?? "";
        winamount = result.AmountInText("winamount");
        arrivedBalance = result.AmountInText("realchips");
        resultArrivedFlag = true;
    }

    /// Called when the house has not charged the bets.
    void TakeBetsBack()
    {
        EndAutoplay();
        isWheelRotating = false;
        ClearAllBetOnTable();
        Hand = NoHand;
        SetWindowButtons(usable: true);
        ShowTweenLabel("Internal server problem occured please try again");
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        FitWheelToScreen();
        if (!resultArrivedFlag)
            return;
        resultArrivedFlag = false;
        resultAction();
    }

    void resultAction() => SpinTo(wheelResult);

    public override void CheckIfWheelHasStop()
    {
        if (IsRepeatedHand(handid))
            return;
        EndCloseLook();
        var won = Math.Round(winamount, 2);
        WinningNumber = m_sBallPos;
        ShowWin(won, totalBet);
        Hand = IsNoHand(handid) ? NoHand : handid;
        HistoryContent(m_sBallPos, totalBet, won, Hand);
        AppendPrevResultHere();
        SettleBalance();
        isWheelRotating = false;
        IsRebetOffered = true;
        SetWindowButtons(usable: true);
        GoOnWithAutoplay();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (PlayKey.WentDown && spinButton.Shown)
            sendBetsInfo();
    }

    public override void LevelSelect()
    {
        EndAutoplay();
        base.LevelSelect();
    }
}
