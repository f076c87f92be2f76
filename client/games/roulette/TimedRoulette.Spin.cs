using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// What the house tells, the spin, and how a round is settled.
public abstract partial class TimedRoulette
{
    const string TooLate = "Request Arrived At Invalid Time";
    const string NoResultAlert = "Network Is Unstable To Fetch Results";
    const string TooLateAlert = "Play request did not reach the server in time,Play amount not deducted";

    bool wheelResultArrived;
    string wheelResult = "";

    /// The house has told what the round brought the player, and the table has not shown it yet.
    bool mrflag;
    double winamount;
    string handid = "";

    /// The bets on the cloth are at the house.
    bool betsAreSent;

    /// The house owes the table an account of this round.
    bool awaitsResult;

    double numberHeardAt = double.NegativeInfinity;

    protected override double CloseCameraSeconds => 1;

    protected override void Hear(string command, NetObject parameters)
    {
        try
        {
            switch (command)
            {
                case "PMR" when Time.Now - numberHeardAt > Cycle.Length / 2.0:
                    HearNumber(parameters);
                    break;
                case "MR" when awaitsResult:
                    HearResult(parameters);
                    break;
                case "TIME" when string.Equals(parameters.GetUtfString("game_name")?.Trim(), loadLevelLabel, StringComparison.OrdinalIgnoreCase):
                    clock.Correct(parameters.GetInt("timer"));
                    break;
                case "INVALID_BET" when IsTooLate(parameters.GetUtfString("comment")):
                    showAlertBox(TooLateAlert, AlertKind.Farewell);
                    break;
                case "refreshChips":
                    HearTopUp(parameters, isResultHere: mrflag, isResultDue: awaitsResult || clock.Phase == RoundPhase.Red);
                    break;
            }
        }
        catch (InvalidCastException error)
        {
            Log.Warning($"Unreadable {command}: {error.Message}");
            checkNetWork1();
        }
    }

    static bool IsTooLate(string? comment) => string.Equals(comment, TooLate, StringComparison.OrdinalIgnoreCase);

    void HearNumber(NetObject parameters)
    {
        numberHeardAt = Time.Now;
        awaitsResult = true;
        mrflag = false;
        wheelResult = parameters.GetUtfString("result") ?? "";
        wheelResultArrived = true;
    }

    void HearResult(NetObject result)
    {
        awaitsResult = false;
        var comment = result.GetUtfString("comment");
        if (IsTooLate(comment) || comment?.Trim() == "-1")
            showAlertBox(TooLateAlert, AlertKind.Farewell);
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
        closeCamera?.SwitchOn();
        StartWheelRotation();
        getTime();
        StopAt(result);
    }

    /// After a stall the result may be here before the bets could go out.
    void ReturnUnsentBets()
    {
        if (betsAreSent || !bIsnewBet || totalBet == 0)
            return;
        ClearAllBetOnTable();
        ShowTweenLabel(TooLateAlert);
    }

    public override void StartWheelRotation()
    {
        base.StartWheelRotation();
        HideActions();
        rebetButton.Active = false;
    }

    public override void CheckIfWheelHasStop()
    {
        closeCamera?.SetCamPosition();
        SwitchCloseCameraOffLater();
        AddToStrip();
        if (!mrflag)
            showAlertBox(NoResultAlert, AlertKind.Farewell);
        EndRound();
    }

    void EndRound()
    {
        if (mrflag)
            Settle();
        ShowChips(false);
        hideToolTip();
        prevBetTotal = totalBet;
        bIsnewBet = false;
        isWheelRotating = false;
        betsAreSent = false;
        mrflag = false;
    }

    /// A new round begins, and the house has said nothing of the one before.
    void EndRoundWithoutResult()
    {
        if (betsAreSent && totalBet > 0)
        {
            showAlertBox(NoResultAlert, AlertKind.Farewell);
            EndRound();
        }
        betsAreSent = awaitsResult = false;
        OfferKeptTopUp();
    }

    void Settle()
    {
        var hand = handid == "0" ? NoHand : handid;
        var won = Math.Round(winamount, 2);
        ShowWin(won);
        hid.Text = hand;
        if (hand != NoHand)
            AddToHistory(m_sBallPos == "37" ? "00" : m_sBallPos, won, hand);
        SettleBalance();
    }

    void pastResult()
    {
        foreach (var result in networkManager.gamePastResult)
        {
            if (int.TryParse(result, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
                results.ShowPastResult(number);
            else
                Log.Warning("exception came in pastresult");
            AddToStrip();
        }
        results.ClearBet();
    }
}
