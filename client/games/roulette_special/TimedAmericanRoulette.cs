using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.Video;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.RouletteSpecial;

namespace Salon.Client.RouletteSpecial;

/// A timed table that gets the number and the win in a single "MR" message, and sets its clock by it.
public abstract class TimedAmericanRoulette : TimedRoulette, IVideoTable
{
    /// The picture of the rules video. It plays on top of the rules window, and is hidden with it.
    public Node? GlobalRawImage;

    /// Whether the house has bets of this round from before the player sat down.
    protected bool hasEarlierBets;

    /// How late the last result was, and how far the count is still behind the house because of it. Both in seconds.
    int lateness, lag;

    protected override RoundCycle Cycle => SpecialRules.Timer;

    bool HasStakeAtHouse => hasEarlierBets || Round == RouletteRound.Sent && totalBet > 0;

    /// If true, a result without a hand belongs to the previous round, and its balance doesn't include these bets.
    bool HasConfirmedEarly => Round == RouletteRound.Sent && totalBet > 0 && tot < Cycle.RedFrom;

    bool IVideoTable.isWindowopend
    {
        set
        {
            if (value && !isWindowopend)
                ShowRules();
        }
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (!isWindowopend)
            GlobalRawImage?.Active = false;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (networkManager.betSent != "1")
            return;
        hasEarlierBets = awaitsResult = true;
        clock.SendNow();
        AwaitResult();
    }

    protected override void SetAlertTypes(TableAlert alerts) =>
        alerts.WhileUp(NewAlert.ReplacesWords).With(AlertKind.Notice, 2).With(AlertKind.Closing, 3, LevelSelect);

    protected override void OnLinkLost()
    {
        base.OnLinkLost();
        networkManager.reLoadLoginScreen();
    }

    protected override void updatePayoutsDetails() => PayoutPanel.Fill(this);

    protected override void Prompt() => showAlertBox(Buttons.IsRebetOffered ? Texts.RebetPrompt : "Please Place The Bet", AlertKind.Notice);

    public override void SendBetDetails()
    {
        base.SendBetDetails();
        if (totalBet > 0)
            AwaitResult();
    }

    void AwaitResult() => AwaitAnswer(Math.Max(0, Cycle.DrawAt - tot) + LongestAnswer);

    protected override void Handle(string command, NetObject parameters)
    {
        switch (command)
        {
            case "MR":
                HandleRound(parameters);
                break;
            case PayoutPanel.Message:
                updatePayoutsDetails();
                break;
            case not "PMR":
                base.Handle(command, parameters);
                break;
        }
    }

    void HandleRound(NetObject message)
    {
        var hand = HandResult.NumberIn(message);
        CountSeconds();
        if (IsRepeatedHand(hand) || (!HandResult.IsNumber(hand) && (arrivedHand is not null || HasConfirmedEarly)))
            return;
        Answered();
        HandleNumber(message);
        HandleResult(message);
        OnRoundHeard(message);
        setCorrection(Cycle.DrawAt);
    }

    /// A late result sets the count back, so that its wheel has time. If two are equally late, the house's rounds have
    /// shifted. A result that seems to be later than the close of betting is in fact early.
    void setCorrection(int second)
    {
        var late = (tot + lag - second + Cycle.Length) % Cycle.Length;
        lag = late > 1 && late < Cycle.RedFrom && Math.Abs(late - lateness) > 1 ? late : 0;
        lateness = lag;
        clock.JumpTo(second);
    }

    /// Shortens the next round after a late result. Otherwise its bets would reach the house after the draw.
    protected override void OnStep()
    {
        base.OnStep();
        if (lag == 0 || !BetAcceptFlag || isWheelRotating)
            return;
        clock.Advance(TimeSpan.FromSeconds(lag));
        lag = 0;
    }

    protected virtual void OnRoundHeard(NetObject message)
    {
    }

    /// The next round doesn't open while the house still owes the result of a stake.
    protected override void EndRoundWithoutResult()
    {
        if (HasStakeAtHouse)
            Round = RouletteRound.Awaited;
        else
            base.EndRoundWithoutResult();
    }

    protected override void Settle(HandResult hand)
    {
        hasEarlierBets = false;
        base.Settle(hand);
        if (!hand.HasNumber)
            winLabel.ClearWin();
    }
}
