using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What the house tells, the spin, and how a round is settled.
public abstract partial class TimedRoulette
{
    const string NoResultAlert = "Network Is Unstable To Fetch Results";

    bool wheelResultArrived;
    string wheelResult = "";

    /// The house has told what the round brought the player, and the table has not shown it yet.
    protected bool mrflag;
    protected double winamount;
    protected string handid = "";

    /// The bets on the cloth are at the house.
    protected bool betsAreSent;

    /// The house owes the table an account of this round.
    protected bool awaitsResult;

    double numberHeardAt = double.NegativeInfinity;

    protected override double CloseCameraSeconds => 1;

    protected override void Hear(string command, NetObject parameters)
    {
        switch (command)
        {
            case "PMR" when Time.Now - numberHeardAt > Cycle.Length / 2.0:
                HearNumber(parameters);
                break;
            case "MR" when awaitsResult:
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

    protected void HearNumber(NetObject parameters)
    {
        numberHeardAt = Time.Now;
        awaitsResult = true;
        mrflag = false;
        wheelResult = parameters.GetUtfString("result") ?? "";
        wheelResultArrived = true;
    }

    protected void HearResult(NetObject result)
    {
        awaitsResult = false;
        var comment = result.GetUtfString("comment");
        if (IsTooLate(comment) || comment?.Trim() == "-1")
            showAlertBox(UnsentAlert, AlertKind.Farewell);
        handid = result.GetUtfString("handid")?.Trim() ?? "";
        mrflag = Money.TryRead(result.GetUtfString("winamount"), out winamount)
            && Money.TryRead(result.GetUtfString("realchips"), out arrivedBalance);
        if (!mrflag)
            checkNetWork1();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        FitWheelToScreen();
        if (wheelResultArrived)
        {
            wheelResultArrived = false;
            wheelResults(wheelResult);
        }
        if (mrflag && !isWheelRotating)
            EndRound();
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

    public override void StartWheelRotation()
    {
        base.StartWheelRotation();
        HideActions();
        IsRebetOffered = false;
    }

    public override void CheckIfWheelHasStop()
    {
        EndCloseLook();
        AppendPrevResultHere();
        if (!mrflag)
            showAlertBox(NoResultAlert, AlertKind.Farewell);
        EndRound();
    }

    protected virtual void EndRound()
    {
        WinningNumber = m_sBallPos;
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

    /// A new round begins, and the house has said nothing of the one before.
    protected virtual void EndRoundWithoutResult()
    {
        if (betsAreSent && totalBet > 0)
        {
            showAlertBox(NoResultAlert, AlertKind.Farewell);
            EndRound();
        }
        betsAreSent = awaitsResult = false;
        OfferKeptTopUp();
    }

    protected virtual double StakeOfRound => totalBet;

    protected virtual void Settle()
    {
        var won = Math.Round(winamount, 2);
        ShowWin(won, StakeOfRound);
        Hand = handid is "" or "0" ? NoHand : handid;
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
