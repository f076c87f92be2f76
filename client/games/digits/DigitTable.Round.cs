using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Digits;

/// From the sending of the bets to the rings' rest.
public abstract partial class DigitTable
{
    readonly HashSet<string> handslist = [];
    DelayedCall? ringsStart;

    public DigitRings wheelPanel = null!;

    /// The digits that "MR" tells, from the outermost ring inwards. None where one can't be read.
    protected abstract int?[] ReadDigits(NetObject told);

    /// Whether the rest of this ring, after so many others, ends the round.
    protected abstract bool EndsRound(int ring, int restedBefore);

    /// The Spin button. While the last round's bets wait for Rebet, it pays them again.
    public void sendBetsInfo()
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

    public sealed override void SendBetInfo() => sendBetsInfo();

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

    protected override void Hear(string command, NetObject told)
    {
        if (command != "MR" || TextOf(told, "handid") is not { } hand || hand == WheelResult.NoHand)
            base.Hear(command, told);
        else if (!handslist.Add(hand))
            HearAgain(hand, told);
        else if (!IsTimed && !isWaitingForResponse)
            TakeLateBalance(told);
        else
            base.Hear(command, told);
    }

    /// No hand is booked twice. Where the player spins and waits, his round ends without a result.
    void HearAgain(string hand, NetObject told)
    {
        Log.Warning("Exception due to same hand id received from server:" + hand);
        if (IsTimed)
        {
            Alerts.Show("Network Disconnected", AlertKind.LinkLost);
            return;
        }
        if (!isWaitingForResponse)
            return;
        var balance = told.AmountInText("realchips");
        StopWaiting();
        HaltRings();
        TakeBalance(balance);
        ShowChips(false);
        Auto.Stop();
        OnRoundVoid();
    }

    /// The true answer to a round that a repeated one has ended.
    void TakeLateBalance(NetObject told)
    {
        var balance = told.AmountInText("realchips");
        if (Turning is null)
            TakeBalance(balance);
        else
            arrivedBalance = balance;
    }

    protected virtual void OnRoundVoid() => ActivateRebet();

    void HaltRings()
    {
        ringsStart?.Cancel();
        wheelPanel.Halt();
        wheelPanel.Hub.StopUpdatingBonus(null);
    }

    protected override WheelResult? Read(NetObject told)
    {
        var digits = ReadDigits(told);
        var hasNoComment = told.GetUtfString("comment") is null;
        if (digits.Any(digit => digit is not (>= 0 and <= 9)) || hasNoComment && IsTimed)
            return null;
        var bonus = WholeOf(told, "bonus") is >= 0 and var index && index < bonusStrings.Length ? index : 0;
        var win = Math.Round(told.AmountInText("winamount"), 2);
        var hand = TextOf(told, "handid") ?? WheelResult.NoHand;
        return new WheelResult([.. digits.Select(digit => digit!.Value)], bonus, win, told.AmountInText("realchips"), hand)
        {
            Stake = AmountOf(told, "totalbet"),
        };
    }

    /// Nobody knows where the rings should stop.
    protected override void Fail(NetObject told)
    {
        Log.Warning("wheel result fatching exception");
        checkNetWork1();
    }

    /// Who has no hand in a timed round has no bets in it either. Those that a stall kept from being sent come back.
    protected override void Turn(WheelResult result)
    {
        if (IsTimed && !result.HasHand)
        {
            ReturnUnsentBets();
            ClearAllBetOnTable();
        }
        wheelPanel.DestFinalWheelPosition(result.Numbers);
    }

    /// For a wheel that is still on its way to its place.
    protected void StartRingsAfter(double seconds)
    {
        ringsStart?.Cancel();
        ringsStart = After(seconds, StartRings);
    }

    /// Rings that start before the house has answered turn on until it has.
    protected void StartRings()
    {
        wheelPanel.StartRotating(awaitsDigits: Turning is null);
        wheelPanel.Hub.StartBonusUpdating(bonusStrings);
    }

    public override void StopUpdatingBonus()
    {
        if (Turning is { } result)
            wheelPanel.Hub.StopUpdatingBonus(BonusText(result.Bonus));
    }

    internal void OnRingRests(int ring, int restedBefore)
    {
        if (EndsRound(ring, restedBefore))
            CheckIfWheelHasStop();
    }
}
