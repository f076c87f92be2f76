using System.Globalization;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// A round, from sending its bets to the house's answer.
public abstract partial class WheelTable
{
    const string ResultCommand = "MR", NoError = "0";

    string lastHand = WheelResult.NoHand;
    bool tellsBalance;

    /// Whether bets have been sent and their result hasn't arrived.
    public bool isWaitingForResponse { get; private set; }

    public bool bIsWheelRotating => Turning is not null || (isWaitingForResponse && !IsTimed);

    public override bool IsAtRest =>
        !AreBetsIn && !IsAnswerPending && Turning is null && UnsentStake == 0 && !isRefreshChips && !Auto.IsOn;

    protected bool IsRoundRunning => isWaitingForResponse || Turning is not null || isShowingWin || Auto.IsOn;

    public bool BIsWheelRotating() => bIsWheelRotating;

    /// Reads "MR" and checks its keys, types and ranges. Returns null if the round failed.
    protected abstract WheelResult? Read(NetObject message);

    /// Called by the Spin button.
    public virtual void SendBetInfo()
    {
        if (IsTimed || RefusesForTopUp() || !IsReady || IsLeaving || Refuses(bIsRebetNSpinOn, Texts.RepeatAtClear) || IsRoundRunning)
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
        bIsnewBet = false;
        isWaitingForResponse = true;
        AwaitAnswer(LongestAnswer + SecondsToResult);
        SendBetDetails(false);
        Auto.RoundSent();
    }

    public virtual void SendBetDetails(bool bEmpty)
    {
        var move = new NetObject();
        if (!bEmpty)
            move.PutNetArray("MDOS", allBets);
        Send("MD", move);
    }

    protected override void Hear(string command, NetObject message)
    {
        if (command == ResultCommand)
            HearResult(message);
        else if (command == "refreshChips")
            OnTopUp(message);
    }

    protected virtual void OnTopUp(NetObject message) =>
        HearTopUp(message, isResultHere: Turning is not null && tellsBalance, isResultDue: isWaitingForResponse && !IsTimed);

    void HearResult(NetObject message)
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
        var isRepeat = IsRepeat(result);
        if (isRepeat && IsTimed)
            return;
        if (isRepeat)
        {
            Log.Warning($"Hand {result.Hand} is settled already");
            return;
        }
        CheckIfWheelHasStop();
        // A result without a hand can't belong to bets that were sent in a round that is still open.
        tellsBalance = result.HasHand || !(isWaitingForResponse && IsTimed && BetAcceptFlag);
        if (tellsBalance)
        {
            StopWaiting();
            arrivedBalance = result.Balance ?? KnownBalance() + result.Win;
        }
        if (result.HasHand)
            lastHand = result.Hand;
        StartWheelRotation(result);
    }

    /// After a stall, several results arrive at once. Those without a hand are compared by their numbers.
    bool IsRepeat(WheelResult result) => result.HasHand
        ? result.Hand == lastHand
        : Turning is { HasHand: false } turning && turning.Bonus == result.Bonus && turning.Numbers.SequenceEqual(result.Numbers);

    protected void StopWaiting()
    {
        Answered();
        isWaitingForResponse = hasEarlierBets = false;
    }

    /// Returns what the house's balance should be, by the table's own count.
    protected double KnownBalance()
    {
        OfferKeptTopUp();
        return Purse.Total + UnsentStake + TopUps.Amount;
    }

    /// Ends a failed round; no wheel turns. Bets that the house refused belong to the player again. They stay on the table
    /// unless it is timed.
    protected virtual void Fail(NetObject message)
    {
        var comment = TextOf(message, "comment");
        var wasRefused = TextOf(message, "handid") is null or WheelResult.NoHand;
        var refund = wasRefused && isWaitingForResponse ? prevBetTotal : 0;
        var balance = Money.TryRead(TextOf(message, "realchips"), out var read) ? read : KnownBalance() + refund;
        CheckIfWheelHasStop();
        StopWaiting();
        bIsnewBet |= wasRefused && !IsTimed;
        ShowChips(bIsnewBet);
        TakeBalance(balance);
        Auto.Stop();
        HideAlertBox();
        var isError = comment is not (null or NoError) || (wasRefused && !IsTimed);
        ShowTweenLabel(isError ? "ERROR - Server response: " + comment : NetworkAlert);
    }

    /// Returns null if the key is missing or its value isn't text.
    protected static string? TextOf(NetObject message, string key)
    {
        try
        {
            return message.GetUtfString(key)?.Trim();
        }
        catch (InvalidCastException)
        {
            return null;
        }
    }

    protected static int? WholeOf(NetObject message, string key) =>
        int.TryParse(TextOf(message, key), CultureInfo.InvariantCulture, out var whole) ? whole : null;

    protected static double? AmountOf(NetObject message, string key) => Money.TryRead(TextOf(message, key), out var amount) ? amount : null;

    /// Takes over a balance from the house, which doesn't know about bets that are still to be sent.
    protected void TakeBalance(double balance)
    {
        if (UnsentStake > balance)
            ClearAllBetOnTable(isInsufficientBalance: true);
        arrivedBalance = balance - UnsentStake;
        SettleBalance();
        arrivedBalance = balance;
    }
}
