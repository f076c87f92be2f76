using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// What a timed table does at the turns of its round. It names its Cycle and sets Rounds when it starts.
public abstract partial class WheelTable
{
    bool hasEarlierBets, wasClosed, isInRedZone;

    public CountdownRing? TimerLabel;

    public bool BetAcceptFlag { get; protected set; }

    /// None where the player spins.
    public virtual RoundCycle? Cycle => null;

    public bool IsTimed => Cycle is not null;

    /// The house has this round's bets, be it from an earlier visit.
    protected bool AreBetsIn => isWaitingForResponse || hasEarlierBets;

    /// For tables that may send long before the draw.
    protected virtual double SecondsToResult => 0;

    /// The hint is also for a player who sits down in an open round.
    protected virtual bool HintsOnArrival => false;

    /// What the player is told when a round opens.
    protected virtual string? Hint =>
        isRefreshChips ? "Accept Refresh Amount"
        : bIsRebetNSpinOn ? Texts.RepeatHint
        : betAmt == 0 ? Texts.NoChip
        : "Please Place The Bet";

    public virtual void OpenBets()
    {
        ReturnUnsentBets();
        BetAcceptFlag = true;
        hasEarlierBets &= !wasClosed;
        if (wasClosed || HintsOnArrival)
            StartRoutine(StartResetCoroutine());
    }

    /// Old bets that were not repeated leave now.
    public virtual void CloseBets()
    {
        var wasOpen = BetAcceptFlag;
        BetAcceptFlag = false;
        wasClosed = true;
        StopRoutine(nameof(StartResetCoroutine));
        CloseWindows();
        if (HasOldBets)
            ClearAllBetOnTable();
        if (!wasOpen)
        {
            After(Pace.SecondNotice, TellLateComer);
            return;
        }
        Sound("ModernUI/Audio/mirel_nomorebets");
        ShowAlert(Texts.BettingOver);
        After(Pace.SecondNotice, ShowAlertInRed);
    }

    public void SendBets()
    {
        if (UnsentStake > 0)
            SendStakes();
        else
            SendBetDetails(true);
    }

    public void AskTime() => Send("GET_TIME", new NetObject());

    public virtual void ShowClock(int left, RoundPhase phase)
    {
        TimerLabel?.Show(left, Cycle!.ShareOf(left), phase);
        hasEarlierBets &= phase != RoundPhase.Closed;
        isInRedZone = phase == RoundPhase.Red;
    }

    /// Who sits down in the red zone has not seen betting close, and only gets the second notice.
    void TellLateComer()
    {
        if (isInRedZone)
            ShowAlertInRed();
    }

    void ShowAlertInRed()
    {
        if (Texts.SecondNotice is null || BetAcceptFlag || Turning is not null)
            return;
        HideAlertBox();
        ShowAlert(Texts.SecondNotice);
    }

    IEnumerator<Wait> StartResetCoroutine()
    {
        yield return Wait.Seconds(Pace.Hint);
        while (Turning is not null || isShowingWin)
            yield return Wait.Frame;
        checkNclearRebet();
        if (UnsentStake == 0 && !AreBetsIn)
            ShowAlert(Hint);
        OnRoundReady();
    }

    /// The new round is open, and the last one's win has left.
    protected virtual void OnRoundReady() => EndResult();
}
