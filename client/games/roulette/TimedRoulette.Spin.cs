using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// The house's messages, the spin, and how a round is settled.
public abstract partial class TimedRoulette
{
    const string NoResultAlert = "Network Is Unstable To Fetch Results";

    /// The house has sent the number, and the wheel has not started for it yet.
    bool wheelResultArrived;
    string wheelResult = "";
    long numberHeardAt;

    /// The number has arrived, but not yet what the hand has won.
    bool isAccountDue;

    /// The house has sent what the player won in this round, and the table has not shown it yet.
    protected bool mrflag;
    protected double winamount;
    protected string handid = "";

    /// The bets on the cloth have been sent to the house.
    protected bool betsAreSent;

    /// The house has yet to send this round's winnings.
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
                showAlertBox(UnsentAlert, AlertKind.Closing);
                break;
            case "refreshChips":
                HearTopUp(parameters, isResultHere: mrflag, isResultDue: awaitsResult || clock.Phase == RoundPhase.Red);
                break;
        }
    }

    /// Another name under which a house may send this table the time.
    protected virtual string OtherName => loadLevelLabel;

    bool AnswersTo(string? game) =>
        loadLevelLabel.Equals(game, StringComparison.OrdinalIgnoreCase) || OtherName.Equals(game, StringComparison.OrdinalIgnoreCase);

    static string HandOf(NetObject message) => message.GetUtfString("handid")?.Trim() ?? "";

    /// The next round may have the same number, but its result can't come that soon.
    bool IsRepeatedNumber(NetObject message) =>
        message.GetUtfString("result") == wheelResult && Time.Clock.GetElapsedTime(numberHeardAt).TotalSeconds < Cycle.Length / 2.0;

    /// A hand counts once, whenever it arrives. A balance without a hand is out of date once new chips are on the cloth.
    bool Expects(string hand) => IsNoHand(hand) ? awaitsResult || !BetAcceptFlag : IsNewHand(hand);

    /// The number and the winnings may arrive in either order.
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
            showAlertBox(UnsentAlert, AlertKind.Closing);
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

    /// Refunds the bets if, after a stall, the result arrived before they could be sent.
    void ReturnUnsentBets()
    {
        if (betsAreSent || !bIsnewBet || totalBet == 0)
            return;
        ClearAllBetOnTable();
        ShowTweenLabel(UnsentAlert);
    }

    /// Called if, after a stall, the next round's number arrives before the wheel has shown this one.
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
            showAlertBox(NoResultAlert, AlertKind.Closing);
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

    /// Called when a new round begins although the wheel has not turned for the previous one.
    protected virtual void EndRoundWithoutResult()
    {
        if (mrflag)
        {
            ReturnUnsentBets();
            EndRound();
        }
        else if (betsAreSent && totalBet > 0)
        {
            showAlertBox(NoResultAlert, AlertKind.Closing);
            EndRound();
        }
        betsAreSent = awaitsResult = false;
        OfferKeptTopUp();
    }

    /// Null for bets from an earlier visit if the house doesn't send their stake.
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
