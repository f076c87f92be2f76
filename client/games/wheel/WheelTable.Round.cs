using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Wheel;

/// A round from top to bottom: the bets are sent, the house answers, the wheel turns and stops, the win is shown, and the same
/// bets are repeated or removed.
public abstract partial class WheelTable
{
    string lastHand = WheelResult.NoHand;
    WheelResult? arrived;

    /// Whether the bets were sent before betting closed.
    bool areSentEarly;

    bool isBonusSettled;

    /// A player who comes back may have left bets in the running round.
    void TakeUpEarlierBets()
    {
        if (Cycle is null)
            return;
        if (networkManager.betSent == "1")
            BetStage = BetStage.SentEarlier;
        AwaitEarlierResult(Cycle);
    }

    void ForgetEarlierBets()
    {
        if (BetStage == BetStage.SentEarlier)
            BetStage = BetStage.New;
    }

    /// Called by the Spin button.
    public virtual void SendBetInfo()
    {
        if (IsTimed || !IsReady || IsLeaving || IsRoundRunning || RefusesForTopUp() || Refuses(bIsRebetNSpinOn, Texts.RepeatAtClear))
            return;
        if (Refuses(totalBet < minBetAmount, "Minimum bet amount is: " + NumberText.Of(minBetAmount)))
            return;
        if (WantsSeries)
            Auto.Start();
        SendStakes();
    }

    /// Sends the bets on the table, which are already paid, and waits for their result.
    protected virtual void SendStakes()
    {
        EndResult();
        HandIdLabel.Text = "";
        prevBetTotal = totalBet;
        BetStage = BetStage.Sent;
        areSentEarly = BetAcceptFlag;
        AwaitAnswer(SecondsToResult);
        SendBetDetails(false);
        Auto.RoundSent();
    }

    void HandleResult(NetObject message)
    {
        if (!IsTimed && !isWaitingForResponse)
            return;
        // After a stall, the clock may not have moved on yet.
        Rounds?.Step();
        if (!BetAcceptFlag)
            ReturnUnsentBets();
        if (Read(message) is not { } result)
        {
            Fail(message);
            return;
        }
        if (IsRepeat(result))
        {
            if (!IsTimed)
                Log.Warning($"Hand {result.Hand} is settled already");
            return;
        }
        CheckIfWheelHasStop();
        if (!isWaitingForResponse)
            prevBetTotal = 0;
        var isWithoutBets = !result.HasHand && isWaitingForResponse && IsTimed;
        // Such a result can't belong to bets that were sent in a round that is still open.
        if (isWithoutBets && areSentEarly && BetAcceptFlag)
        {
            result = result with { IsFromEarlierRound = true };
        }
        else
        {
            if (isWithoutBets)
                TakeBackBets();
            StopWaiting();
            arrivedBalance = result.Balance ?? KnownBalance() + result.Win;
        }
        if (result.HasHand)
            lastHand = result.Hand;
        StartWheelRotation(result);
    }

    /// The house has refused the bets, or they came too late. Either way it has charged nothing.
    void TakeBackBets()
    {
        BetStage = BetStage.New;
        ReturnUnsentBets();
    }

    /// After a stall, several results arrive at once. Those without a hand are compared by their numbers.
    bool IsRepeat(WheelResult result) => result.HasHand
        ? result.Hand == lastHand
        : Turning is { HasHand: false } turning && turning.Bonus == result.Bonus && turning.Numbers.SequenceEqual(result.Numbers);

    /// Ends a failed round; no wheel turns. Bets that the house refused belong to the player again. They stay on the table
    /// unless it is timed.
    protected virtual void Fail(NetObject message)
    {
        var comment = message.TextOf("comment");
        var wasRefused = message.HandOf() == WheelResult.NoHand;
        var refund = wasRefused && isWaitingForResponse ? prevBetTotal : 0;
        var balance = message.AmountOf("realchips") ?? KnownBalance() + refund;
        CheckIfWheelHasStop();
        StopWaiting();
        if (wasRefused && !IsTimed)
            BetStage = BetStage.New;
        ShowChips(bIsnewBet);
        TakeBalance(balance);
        Auto.Stop();
        HideAlertBox();
        var isError = comment is not (null or "0") || (wasRefused && !IsTimed);
        var why = isError ? "ERROR - Server response: " + comment : NetworkAlert;
        if (refund > 0 && IsTimed)
            ExplainReturn(why);
        else
            ShowTweenLabel(why);
    }

    /// Called when the result of the bets has arrived, or will never come.
    protected void StopWaiting()
    {
        Answered();
        if (AreBetsIn)
            BetStage = totalBet > 0 ? BetStage.Played : BetStage.New;
    }

    protected void StartWheelRotation(WheelResult result)
    {
        HideAlertBox();
        EndResult();
        arrived = result;
        WheelStage = WheelStage.Turning;
        isBonusSettled = false;
        txtBonus?.Flicker(bonusStrings, Pace.Bonus);
        Turn(result);
    }

    /// Starts the wheel, which calls CheckIfWheelHasStop when it has stopped.
    protected abstract void Turn(WheelResult result);

    /// Lets the flickering multipliers settle on the result's, once for each result.
    public void StopUpdatingBonus()
    {
        if (Turning is not { } result || isBonusSettled)
            return;
        isBonusSettled = true;
        SettleBonus(BonusText(result.Bonus));
    }

    protected virtual void SettleBonus(string text) => txtBonus?.Settle(text);

    public virtual string BonusText(int bonus) => bonusStrings[bonus];

    public virtual void CheckIfWheelHasStop()
    {
        if (Turning is not { } result)
            return;
        StopUpdatingBonus();
        WheelStage = WheelStage.ShowingWin;
        Shown = result;
        if (!result.IsFromEarlierRound)
            TakeBalance(arrivedBalance);
        if (HasOldBets)
            ShowChips(false);
        HandIdLabel.Text = result.HandText;
        Settle(result);
        StopRoutine(nameof(ResetWinScreen));
        StartRoutine(ResetWinScreen());
    }

    /// Shows the result. The balance from the house has been taken over by then.
    protected abstract void Settle(WheelResult result);

    IEnumerator<Wait> ResetWinScreen()
    {
        yield return Wait.Seconds(Pace.Win);
        HideWin();
        if (Pace.AfterWin > 0)
            yield return Wait.Seconds(Pace.AfterWin);
        bMsgDirty = false;
        ActivateMainWindow();
        bMsgDirty = false;
        EndWin();
    }

    /// Hides the win at once, and skips what would have followed it.
    protected void SkipWin()
    {
        StopRoutine(nameof(ResetWinScreen));
        EndWin();
        HideWin();
    }

    /// Called when the win has been shown for its time.
    protected virtual void HideWin() { }

    /// The wheel may be turning to the next result already.
    void EndWin()
    {
        if (WheelStage == WheelStage.ShowingWin)
            WheelStage = WheelStage.AtRest;
    }

    /// Goes on with a series, or offers the same bets again.
    protected void ActivateMainWindow()
    {
        if (IsTimed)
            return;
        if (!Auto.RoundEnded())
        {
            if (HasOldBets)
                ActivateRebet();
        }
        else if (WithinReach < totalBet)
        {
            EndSeriesUnpaid();
            Auto.Stop();
        }
        else
        {
            EndResult();
        }
    }

    /// Called after a round that the player spun, if no automatic one follows.
    protected virtual void ActivateRebet() => ShowAlert(Texts.RepeatOffer);

    public virtual void Rebet()
    {
        if (RefusesForTopUp() || Refuses(!BetAcceptFlag, Texts.Closed) || !IsRebetOffered || IsLeaving)
            return;
        HideAlertBox();
        EndResult();
        if (PayAgain())
            return;
        ShowTweenLabel(Texts.TooLittleToRepeat);
        ClearAllBetOnTable();
    }

    /// Turns the last round's bets into new ones if the balance covers them.
    protected virtual bool PayAgain()
    {
        if (dBalance < totalBet)
            return false;
        Credit(-totalBet);
        BetStage = BetStage.New;
        HasDoubled = false;
        HandIdLabel.Text = "";
        ShowChips(true);
        Sound("Table/chip");
        return true;
    }

    /// Gives back stakes that are paid but not sent.
    public virtual void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        if (UnsentStake > 0)
            Credit(UnsentStake);
        DropBets();
        if (!AreBetsIn)
            BetStage = BetStage.New;
        HasDoubled = false;
        ShowTotal();
    }

    /// Stops showing the result, because a new round begins. Often called when none is shown.
    protected virtual void EndResult()
    {
        Shown = null;
        if (Turning is null)
            txtBonus?.Show("");
        lastWin?.Clear();
    }
}
