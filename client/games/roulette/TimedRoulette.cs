using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A roulette whose rounds run on the house's clock. Bets are sent automatically, and all players see the same result.
/// This file follows the clock; what happens to the bets in a round is in TimedRoulette.Round.cs.
public abstract partial class TimedRoulette : RouletteTable
{
    /// The least time for which a result is shown, in seconds, however soon betting closes.
    const double ShortestResult = 3;

    public CountdownRing TimerLabel = null!;

    protected RoundClock clock = null!;

    long countedFrom;
    bool betsWereOpen;
    bool isPromptDue, wasPrompted;

    /// When the round that is shown was settled, or its win was taken.
    protected double settledAt;

    /// When the last result will be hidden. Null before betting closes.
    double? hideResultAt;

    protected abstract RoundCycle Cycle { get; }

    /// The second of the round.
    public int tot => clock.Second;

    public bool BetAcceptFlag => clock.TakesBets;

    public override bool TakesBets => BetAcceptFlag && base.TakesBets;

    public override RouletteTexts Texts => RouletteTexts.Timed;

    /// While the ring is red, a top-up may be waiting for the round's result.
    public override bool IsAtRest => base.IsAtRest && !awaitsResult && arrivedHand is null && clock.Phase != RoundPhase.Red && !IsBeingLeft;

    protected override void OnStart()
    {
        base.OnStart();
        Time.Scale = 1;
        timerStart();
        getTime();
        StartMenu();
        pastResult();
        AwaitEarlierResult(Cycle);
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

    /// A second beyond the end of the round restarts the count.
    public void setQelKivo36TimerValue(int second)
    {
        if (second >= Cycle.Length || second == 0 && tot < 0)
            clock = new RoundClock(Cycle, 0);
    }

    /// Another name under which a house may send this table the time.
    protected virtual string OtherName => loadLevelLabel;

    bool AnswersTo(string? game) =>
        loadLevelLabel.Equals(game, StringComparison.OrdinalIgnoreCase) || OtherName.Equals(game, StringComparison.OrdinalIgnoreCase);

    /// Asks the house for the time, unless the table sets its clock by the results alone.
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
        if (BetAcceptFlag && Round != RouletteRound.Spinning && arrivedNumber is null)
        {
            EndRoundWithoutResult();
            OfferOldBets();
        }
        ShowRound();
        if (Time.Now >= hideResultAt)
        {
            hideResultAt = null;
            LastResult.Forget();
        }
        if (clock.TakeSend())
            SendRound();
        if (clock.TakeAsk())
            getTime();
    }

    void ShowRound()
    {
        switch (clock.Phase)
        {
            case RoundPhase.Green or RoundPhase.Yellow:
                ShowBetting();
                break;
            case RoundPhase.Red:
                ShowNoMoreBets();
                break;
            case RoundPhase.Closed:
                ShowClosed();
                break;
        }
        winLabel.ClosedWords = ClosedWords;
        TimerLabel.Show(clock.SecondsLeft, 1 - clock.Second / (float)Cycle.CountdownEnd, clock.Phase);
    }

    /// What the sign says while no bets can be placed. A late wheel delays them although the ring is green.
    protected virtual string ClosedWords => BetAcceptFlag && isWheelRotating ? TableSign.WaitForWheel : TableSign.NoMoreBets;

    void ShowBetting()
    {
        OpenRound();
        isPromptDue |= clock.Second == 0 && !wasPrompted;
        if (isPromptDue && !isWheelRotating)
        {
            isPromptDue = false;
            if (!Alerts.IsUp && !isWindowopend)
                Prompt();
            wasPrompted = Alerts.IsUp;
        }
        betsWereOpen = true;
        SetRoundButtons(usable: true);
    }

    void ShowNoMoreBets()
    {
        if (betsWereOpen)
        {
            hideResultAt = isWheelRotating ? null : settledAt + ShortestResult;
            Sound("ModernUI/Audio/mirel_nomorebets");
        }
        betsWereOpen = false;
        closeWindows();
        HideActionsInRed();
        if (isRefreshChips)
            RefreshChips();
        SetRoundButtons(usable: false);
    }

    protected virtual void HideActionsInRed() => Buttons.Hide();

    void ShowClosed()
    {
        betsWereOpen = wasPrompted = false;
        if (OffersRebet && !IsBeingLeft && clock.Second >= Cycle.Length - 2)
            checkNclearReBet();
    }

    /// Invites the player to bet in the first second of a round or, if the wheel is late, when it stops.
    protected virtual void Prompt()
    {
        if (Buttons.IsRebetOffered)
            showAlertBox(Texts.RebetPrompt, AlertKind.Notice);
        else if (totalBet == 0 && dBalance >= 2)
            showAlertBox("Please Place The Bet", Kind.Prompts);
    }
}
