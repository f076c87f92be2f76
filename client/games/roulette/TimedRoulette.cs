using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A roulette whose rounds the house clocks. The bets go out by themselves, and all players see the same result.
public abstract partial class TimedRoulette : RouletteTable
{
    static readonly Color green = new(0, 1, 0);
    static readonly Color yellow = new(1, 0.92156863f, 0.015686275f);
    static readonly Color red = new(1, 0, 0);

    public Label TimerLabel = null!;
    public CountdownRing Countdown = null!;

    protected RoundClock clock = null!;

    Picture? ring;
    long countedFrom;
    int labelled = int.MinValue;
    bool betsWereOpen;
    bool isPromptDue;

    protected abstract RoundCycle Cycle { get; }

    /// The second of the round.
    public int tot => clock.Second;

    public bool BetAcceptFlag => clock.TakesBets;

    public override bool TakesBets => BetAcceptFlag && base.TakesBets;

    public override RouletteTexts Texts => RouletteTexts.Timed;

    /// While the ring is red, a top-up may be waiting for the round's result.
    public override bool IsAtRest => base.IsAtRest && !awaitsResult && !mrflag && clock.Phase != RoundPhase.Red && !IsBeingLeft;

    protected override void OnStart()
    {
        base.OnStart();
        ring = Find.ByName("pink_circle")?.Get<Picture>();
        Time.Scale = 1;
        timerStart();
        getTime();
        StartMenu();
        pastResult();
    }

    void timerStart()
    {
        clock = new RoundClock(Cycle, networkManager.timeValue);
        countedFrom = Time.Clock.GetTimestamp();
    }

    protected void CountSeconds()
    {
        var now = Time.Clock.GetTimestamp();
        clock.Advance(Time.Clock.GetElapsedTime(countedFrom, now));
        countedFrom = now;
    }

    /// A second past the round's end begins the count anew.
    public void setQelKivo36TimerValue(int second)
    {
        if (second >= Cycle.Length || second == 0 && tot < 0)
            clock = new RoundClock(Cycle, 0);
    }

    /// A table that has no seconds for asking is set by its results alone.
    public void getTime()
    {
        if (!Cycle.AskTimeAt.IsEmpty)
            Send("GET_TIME", new NetObject());
    }

    protected override void OnStep()
    {
        CountSeconds();
        base.OnStep();
        if (IsLeaving)
            return;
        if (BetAcceptFlag && !isWheelRotating && !wheelResultArrived)
        {
            EndRoundWithoutResult();
            OfferOldBets();
        }
        ShowRound();
        if (clock.TakeSend())
            SendRound();
        if (clock.TakeAsk())
            getTime();
    }

    void ShowRound()
    {
        switch (clock.Phase)
        {
            case RoundPhase.Green:
                ShowBetting(green);
                break;
            case RoundPhase.Yellow:
                ShowBetting(yellow);
                break;
            case RoundPhase.Red:
                ShowNoMoreBets();
                break;
            case RoundPhase.Closed:
                ShowClosed();
                break;
        }
    }

    void ShowBetting(Color color)
    {
        isPromptDue |= clock.Second == 0;
        if (isPromptDue && !isWheelRotating)
        {
            isPromptDue = false;
            if (!Alerts.IsUp)
                Prompt();
        }
        betsWereOpen = true;
        if (!ButtonRules.Interactable)
            SetRoundButtons(usable: true);
        ShowCountdown(color);
    }

    void ShowNoMoreBets()
    {
        if (betsWereOpen)
        {
            ForgetLastResult();
            Sound("ModernUI/Audio/mirel_nomorebets");
        }
        betsWereOpen = false;
        closeWindows();
        HideActionsInRed();
        if (isRefreshChips)
            RefreshChips();
        if (ButtonRules.Interactable)
            SetRoundButtons(usable: false);
        ShowCountdown(red);
    }

    protected virtual void HideActionsInRed() => HideActions();

    void ShowClosed()
    {
        betsWereOpen = false;
        TimerLabel.Text = " ";
        SetRing(Color.Clear, 0);
        if (OffersRebet && !IsBeingLeft && clock.Second >= Cycle.Length - 2)
            checkNclearReBet();
    }

    void ShowCountdown(Color color)
    {
        SetRing(color, 1 - clock.Second / (float)Cycle.CountdownEnd);
        if (labelled != clock.Second)
            TimerLabel.Text = Texts.TimeLeft + clock.SecondsLeft;
        else if (clock.SecondsLeft == 0)
            TimerLabel.Text = " ";
        labelled = clock.Second;
    }

    void SetRing(Color color, float fill)
    {
        Countdown.Show(clock.SecondsLeft, fill, clock.Phase);
        if (ring is null)
            return;
        ring.Color = color;
        ring.FillAmount = fill;
    }

    /// Invites to play in the first second of a round or, if the wheel is late, when it stands.
    protected virtual void Prompt()
    {
        if (totalBet > 0 && rebetButton.Active)
            showAlertBox(Texts.RebetPrompt, AlertKind.Notice);
        else if (dBalance >= 2)
            showAlertBox("Please Place The Bet", InvitationType);
    }

    protected virtual AlertKind InvitationType => AlertKind.Notice;

    /// Once a round, what lies on the cloth goes to the house: nothing, if it is from the round before.
    protected void SendRound()
    {
        if (bIsnewBet)
            SendCloth();
        else
            SendEmptyBetDetails();
    }

    void SendEmptyBetDetails()
    {
        ClearAllBetOnTable();
        SendCloth();
    }

    void SendCloth()
    {
        betsAreSent = awaitsResult = true;
        SendBetDetails();
        ShowTotal();
        Menu?.Shut();
    }
}
