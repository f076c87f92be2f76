using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Client.Video;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.RouletteSpecial;

namespace Salon.Client.RouletteSpecial;

/// A timed table that hears number and win in one "MR", and sets its clock by it.
public abstract class TimedAmericanRoulette : TimedRoulette, IVideoTable
{
    /// The rules video's picture. It plays over the rules window, and goes with it.
    public Node? GlobalRawImage;

    /// The house has bets of this round from before the player sat down.
    protected bool hasEarlierBets;

    /// Seconds by which the last result was late, and those of them that the count is still behind the house.
    int lateness, lag;

    protected override RoundCycle Cycle => SpecialRules.Timer;

    protected override float ChosenChipScale => 1.3f;

    protected override AlertKind RefusalType => AlertKind.Notice;

    protected override bool NeedsLinkToLeave => false;

    bool HasStakeAtHouse => hasEarlierBets || betsAreSent && totalBet > 0;

    /// A result without a hand that comes now is that of the round before, and its balance knows nothing of these bets.
    bool HasConfirmedEarly => betsAreSent && totalBet > 0 && !isWheelRotating && tot < Cycle.RedFrom;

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
        alerts.WhileUp(NewAlert.ReplacesWords).With(AlertKind.Notice, 2).With(AlertKind.Farewell, 3, LevelSelect);

    protected override void OnLinkLost()
    {
        base.OnLinkLost();
        networkManager.reLoadLoginScreen();
    }

    protected override void updatePayoutsDetails() => PayoutPanel.Fill(this);

    protected override void Prompt() => showAlertBox(IsRebetOffered ? Texts.RebetPrompt : "Please Place The Bet", AlertKind.Notice);

    public override void SendBetDetails()
    {
        base.SendBetDetails();
        if (totalBet > 0)
            AwaitResult();
    }

    void AwaitResult() => AwaitAnswer(Math.Max(0, Cycle.DrawAt - tot) + LongestAnswer);

    protected override void Hear(string command, NetObject parameters)
    {
        switch (command)
        {
            case "MR":
                HearRound(parameters);
                break;
            case PayoutPanel.Message:
                updatePayoutsDetails();
                break;
            case not "PMR":
                base.Hear(command, parameters);
                break;
        }
    }

    void HearRound(NetObject told)
    {
        var hand = told.GetUtfString("handid")?.Trim() ?? "";
        CountSeconds();
        if (IsRepeatedHand(hand) || (hand is "" or "0" && (mrflag || HasConfirmedEarly)))
            return;
        Answered();
        HearNumber(told);
        HearResult(told);
        OnRoundHeard(told);
        setCorrection(Cycle.DrawAt);
    }

    /// A late result sets the count back, so that its wheel has time. Two that are equally late tell that the house's
    /// rounds have moved; one that seems later than the bets close is early.
    void setCorrection(int second)
    {
        var late = (tot + lag - second + Cycle.Length) % Cycle.Length;
        lag = late > 1 && late < Cycle.RedFrom && Math.Abs(late - lateness) > 1 ? late : 0;
        lateness = lag;
        clock.JumpTo(second);
    }

    /// The next round makes up for a late result, or its bets would reach the house after the draw.
    protected override void OnStep()
    {
        base.OnStep();
        if (lag == 0 || !BetAcceptFlag || isWheelRotating)
            return;
        clock.Advance(TimeSpan.FromSeconds(lag));
        lag = 0;
    }

    protected virtual void OnRoundHeard(NetObject told)
    {
    }

    /// As long as the result of a stake is owed, the next round does not open.
    protected override void EndRoundWithoutResult()
    {
        if (HasStakeAtHouse)
            isWheelRotating = true;
        else
            base.EndRoundWithoutResult();
    }

    protected override void Settle()
    {
        hasEarlierBets = false;
        base.Settle();
        if (Hand == NoHand)
            ForgetWin();
    }
}
