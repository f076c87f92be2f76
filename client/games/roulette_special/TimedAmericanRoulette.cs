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

    protected override RoundCycle Cycle => SpecialRules.Timer;

    protected override float ChosenChipScale => 1.3f;

    protected override AlertKind RefusalType => AlertKind.Notice;

    protected override bool NeedsLinkToLeave => false;

    bool HasStakeAtHouse => hasEarlierBets || betsAreSent && totalBet > 0;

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

    protected override void Prompt() => showAlertBox(rebetButton.Active ? Texts.RebetPrompt : "Please Place The Bet", AlertKind.Notice);

    public override void SendBetDetails()
    {
        base.SendBetDetails();
        if (totalBet > 0)
            AwaitResult();
    }

    void AwaitResult() => AwaitAnswer(Math.Max(0, Cycle.DrawAt - tot) + LongestAnswer);

    protected override void Hear(string command, NetObject parameters)
    {
        if (command == "MR")
            HearRound(parameters);
        else if (command != "PMR")
            base.Hear(command, parameters);
    }

    void HearRound(NetObject told)
    {
        var hand = told.GetUtfString("handid")?.Trim() ?? "";
        if (IsRepeatedHand(hand) || (mrflag && hand is "" or "0"))
            return;
        Answered();
        HearNumber(told);
        HearResult(told);
        OnRoundHeard(told);
        clock.JumpTo(Cycle.DrawAt);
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
        if (hid.Text == NoHand)
            ForgetWin();
    }
}
