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

    protected override RoundCycle Cycle => SpecialRules.Timer;

    protected override bool HasStakeAtHouse => hasEarlierBets || base.HasStakeAtHouse;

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
        if (networkManager.betSent != "1" || tot >= Cycle.DrawAt)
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
        var isOnlyNumber = HasNextBets;
        HandleNumber(message);
        clock.JumpToDraw();
        if (isOnlyNumber)
            return;
        HandleResult(message);
        OnRoundHeard(message);
    }

    protected virtual void OnRoundHeard(NetObject message)
    {
    }

    protected override void Settle(HandResult hand)
    {
        hasEarlierBets = false;
        base.Settle(hand);
        if (!hand.HasNumber)
            winLabel.ClearWin();
    }
}
