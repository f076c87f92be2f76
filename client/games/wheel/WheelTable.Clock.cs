using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Wheel;

/// What a timed table does at each stage of its round. The table overrides Cycle, and sets Rounds when it starts.
public abstract partial class WheelTable
{
    /// The phase on the clock. Null until the clock is shown for the first time.
    RoundPhase? phase;

    public CountdownRing? TimerLabel;

    public bool BetAcceptFlag { get; protected set; }

    /// Null if the player starts the rounds.
    public virtual RoundCycle? Cycle => null;

    public bool IsTimed => Cycle is not null;

    /// From sending the bets to the result.
    protected virtual double SecondsToResult => Cycle is { } cycle ? cycle.DrawAt - cycle.SendFrom : 0;

    /// Whether a player who sits down in an open round also gets the hint.
    protected virtual bool HintsOnArrival => false;

    /// The hint shown when a round opens.
    protected virtual string? Hint =>
        isRefreshChips ? "Accept Refresh Amount"
        : bIsRebetNSpinOn ? Texts.RepeatHint
        : betAmt == 0 ? Texts.NoChip
        : "Please Place The Bet";

    public virtual void OpenBets()
    {
        ReturnUnsentBets();
        BetAcceptFlag = true;
        areSentEarly = false;
        var isArrival = phase is null;
        if (!isArrival)
            ForgetEarlierBets();
        if (!isArrival || HintsOnArrival)
            StartRoutine(StartResetCoroutine());
    }

    /// Old bets that were not repeated are removed now.
    public virtual void CloseBets()
    {
        var wasOpen = BetAcceptFlag;
        BetAcceptFlag = false;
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
        this.phase = phase;
        if (phase == RoundPhase.Closed)
            ForgetEarlierBets();
    }

    /// A player who sits down in the red zone hasn't seen betting close, and only gets the second notice.
    void TellLateComer()
    {
        if (phase == RoundPhase.Red)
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
        while (WheelStage != WheelStage.AtRest)
            yield return Wait.Frame;
        checkNclearRebet();
        if (UnsentStake == 0 && !AreBetsIn)
            ShowAlert(Hint);
        OnRoundReady();
    }

    /// Called when the new round is open and the last win is no longer shown.
    protected virtual void OnRoundReady() => EndResult();
}
