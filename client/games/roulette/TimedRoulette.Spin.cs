using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What the house tells, the spin, and how a round is settled.
public abstract partial class TimedRoulette
{
    const string NoResultAlert = "Network Is Unstable To Fetch Results";

    /// The wheel has yet to start for the number that the house has told.
    bool wheelResultArrived;
    string wheelResult = "";
    long numberHeardAt;

    /// The number is here, and the hand's account is still to come.
    bool isAccountDue;

    /// The house has told what the round brought the player, and the table has not shown it yet.
    protected bool mrflag;
    protected double winamount;
    protected string handid = "";

    /// The bets on the cloth are at the house.
    protected bool betsAreSent;

    /// The house owes the table an account of this round.
    protected bool awaitsResult;

    protected override double CloseCameraSeconds => 1;

    protected override void Hear(string command, NetObject parameters)
    {
        CountSeconds();
        switch (command)
        {
            case "PMR" when !IsRepeatedNumber(parameters):
                HearNumber(parameters);
                break;
            case "MR" when Expects(HandOf(parameters)):
                HearResult(parameters);
                break;
            case "TIME" when AnswersTo(parameters.GetUtfString("game_name")?.Trim()):
                clock.Correct(parameters.GetInt("timer"));
                break;
            case "INVALID_BET" when IsTooLate(parameters.GetUtfString("comment")):
                showAlertBox(UnsentAlert, AlertKind.Farewell);
                break;
            case "refreshChips":
                HearTopUp(parameters, isResultHere: mrflag, isResultDue: awaitsResult || clock.Phase == RoundPhase.Red);
                break;
        }
    }

    /// A second name by which a house may tell this table the time.
    protected virtual string OtherName => loadLevelLabel;

    bool AnswersTo(string? game) =>
        loadLevelLabel.Equals(game, StringComparison.OrdinalIgnoreCase) || OtherName.Equals(game, StringComparison.OrdinalIgnoreCase);

    static string HandOf(NetObject told) => told.GetUtfString("handid")?.Trim() ?? "";

    /// After a stall the same number may come again for the next round, but not that soon.
    bool IsRepeatedNumber(NetObject told) =>
        told.GetUtfString("result") == wheelResult && Time.Clock.GetElapsedTime(numberHeardAt).TotalSeconds < Cycle.Length / 2.0;

    /// A hand is heard once, whenever that may be. Without one, the balance is out of date once new chips lie on the cloth.
    bool Expects(string hand) => IsNoHand(hand) ? awaitsResult || !BetAcceptFlag : IsNewHand(hand);

    /// The number and the hand's account may come in any order.
    protected void HearNumber(NetObject parameters)
    {
        var number = parameters.GetUtfString("result") ?? "";
        if (wheelResultArrived || mrflag && isWheelRotating)
            ShowResultAtOnce();
        numberHeardAt = Time.Clock.GetTimestamp();
        isAccountDue = awaitsResult;
        wheelResult = number;
        wheelResultArrived = true;
    }

    protected void HearResult(NetObject result)
    {
        var (won, balance, comment) = (result.AmountInText("winamount"), result.AmountInText("realchips"), result.GetUtfString("comment"));
        if (IsTooLate(comment) || comment?.Trim() == "-1")
            showAlertBox(UnsentAlert, AlertKind.Farewell);
        Answered();
        (winamount, arrivedBalance, handid) = (won, balance, HandOf(result));
        awaitsResult = isAccountDue = false;
        mrflag = true;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        FitWheelToScreen();
        if (!wheelResultArrived)
            return;
        wheelResultArrived = false;
        wheelResults(wheelResult);
    }

    void wheelResults(string result)
    {
        ReturnUnsentBets();
        SpinTo(result);
        getTime();
    }

    /// After a stall the result may be here before the bets could go out.
    void ReturnUnsentBets()
    {
        if (betsAreSent || !bIsnewBet || totalBet == 0)
            return;
        ClearAllBetOnTable();
        ShowTweenLabel(UnsentAlert);
    }

    /// After a stall the next round's number is here before the wheel has shown this one.
    void ShowResultAtOnce()
    {
        ReturnUnsentBets();
        m_sBallPos ??= NumberOf(wheelResult);
        if (m_sBallPos is { } number)
        {
            results.ShowPastResult(number);
            AppendPrevPastResult();
        }
        if (mrflag)
            EndRound();
    }

    public override void StartWheelRotation()
    {
        if (isResultOver)
            ForgetLastResult();
        isResultOver = false;
        base.StartWheelRotation();
        HideActions();
        IsRebetOffered = false;
    }

    public override void CheckIfWheelHasStop()
    {
        EndCloseLook();
        AppendPrevResultHere();
        if (isAccountDue)
            showAlertBox(NoResultAlert, AlertKind.Farewell);
        EndRound();
    }

    protected virtual void EndRound()
    {
        WinningNumber = m_sBallPos;
        settledAt = Time.Now;
        if (mrflag)
            Settle();
        ShowChips(false);
        hideToolTip();
        prevBetTotal = totalBet;
        bIsnewBet = false;
        isWheelRotating = false;
        betsAreSent = false;
        m_sBallPos = null;
        mrflag = false;
    }

    /// A new round begins, and the wheel has not turned for the one before.
    protected virtual void EndRoundWithoutResult()
    {
        if (mrflag)
        {
            ReturnUnsentBets();
            EndRound();
        }
        else if (betsAreSent && totalBet > 0)
        {
            showAlertBox(NoResultAlert, AlertKind.Farewell);
            EndRound();
        }
        betsAreSent = awaitsResult = false;
        OfferKeptTopUp();
    }

    /// None for bets from an earlier visit, if the house doesn't tell.
    protected virtual double? StakeOfRound => totalBet > 0 || IsNoHand(handid) ? totalBet : null;

    protected virtual void Settle()
    {
        var won = Math.Round(winamount, 2);
        ShowWin(won, StakeOfRound);
        Hand = IsNoHand(handid) ? NoHand : handid;
        if (Hand != NoHand)
            HistoryContent(m_sBallPos, StakeOfRound, won, handid);
        SettleBalance();
    }

    void pastResult()
    {
        foreach (var result in networkManager.gamePastResult)
        {
            if (NumberOf(result) is not { } number)
            {
                Log.Warning("exception came in pastresult");
                continue;
            }
            results.ShowPastResult(number);
            AppendPrevPastResult();
        }
        results.ClearBet();
    }
}
