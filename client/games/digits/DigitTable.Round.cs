using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Digits;

/// A round: the bets are sent, the house answers, and the rings turn to its digits.
public abstract partial class DigitTable
{
    /// Hands that the house has sent.
    readonly HashSet<string> handslist = [];

    public DigitRings wheelPanel = null!;

    /// Same as SendBetInfo; the Spin button calls it by this name.
    public void sendBetsInfo() => SendBetInfo();

    /// If the previous round's bets are waiting for Rebet, they are repeated first.
    public sealed override void SendBetInfo()
    {
        if (IsTimed || RefusesForTopUp() || IsRoundRunning || betAmt == 0 || IsLeaving)
            return;
        if (bIsRebetNSpinOn && !PayAgain())
        {
            ClearAllBetOnTable();
            ShowTweenLabel("Not Enough Balance To Rebet");
        }
        else if (UnsentStake > 0)
        {
            base.SendBetInfo();
        }
    }

    protected override void SendStakes()
    {
        CloseWindows();
        base.SendStakes();
    }

    public override void SendBetDetails(bool bEmpty)
    {
        var move = new NetObject();
        move.PutNetArray("MDOS", bEmpty ? new NetArray() : allBets);
        Send("MD", move);
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command != "MR" || message.HandOf() is var hand && hand == WheelResult.NoHand)
            base.Handle(command, message);
        else if (!handslist.Add(hand))
            HandleAgain(hand, message);
        else if (!IsTimed && !isWaitingForResponse)
            TakeLateBalance(message);
        else
            base.Handle(command, message);
    }

    /// Called if the house sends a hand a second time. If a player who spins is waiting for a result, the round ends without one.
    void HandleAgain(string hand, NetObject message)
    {
        Log.Warning("Exception due to same hand id received from server:" + hand);
        if (IsTimed)
        {
            Alerts.Show("Network Disconnected", AlertKind.LinkLost);
            return;
        }
        if (!isWaitingForResponse)
            return;
        var balance = message.AmountInText("realchips");
        StopWaiting();
        wheelPanel.Halt();
        TakeBalance(balance);
        ShowChips(false);
        Auto.Stop();
        ActivateRebet();
    }

    /// Takes the balance from the real result of a round that a repeated hand has ended.
    void TakeLateBalance(NetObject message)
    {
        var balance = message.AmountInText("realchips");
        if (Turning is null)
            TakeBalance(balance);
        else
            arrivedBalance = balance;
    }

    protected override WheelResult? Read(NetObject message)
    {
        var digits = ReadDigits(message);
        var hasNoComment = message.GetUtfString("comment") is null;
        if (digits.Any(digit => digit is not (>= 0 and <= 9)) || hasNoComment && IsTimed)
            return null;
        var bonus = message.WholeOf("bonus") is >= 0 and var index && index < bonusStrings.Length ? index : 0;
        var win = Math.Round(message.AmountInText("winamount"), 2);
        return new WheelResult([.. digits.Select(digit => digit!.Value)], bonus, win, message.AmountInText("realchips"), message.HandOf())
        {
            Stake = message.AmountOf("totalbet"),
        };
    }

    /// Reads the digits from "MR", from the outermost ring inwards. A digit is null if it can't be read.
    protected abstract int?[] ReadDigits(NetObject message);

    /// Called if the result can't be read: the rings don't know where to stop.
    protected override void Fail(NetObject message)
    {
        Log.Warning("wheel result fatching exception");
        checkNetWork1();
    }

    /// A player without a hand in a timed round has no bets in it either. New chips belong to the next round.
    protected override void Turn(WheelResult result)
    {
        if (IsTimed && !result.HasHand && UnsentStake == 0)
            ClearAllBetOnTable();
        wheelPanel.DestFinalWheelPosition(result.Numbers);
    }

    protected override void SettleBonus(string text) => wheelPanel.Hub.StopUpdatingBonus(text);

    internal void OnRingRests(int ring, int restedBefore)
    {
        if (EndsRound(ring, restedBefore))
            CheckIfWheelHasStop();
    }

    /// Returns whether the round ends when this ring stops. restedBefore: the number of rings that have stopped already.
    protected abstract bool EndsRound(int ring, int restedBefore);
}
