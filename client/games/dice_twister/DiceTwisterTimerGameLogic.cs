/*
 * Plays the timed table, where dice and win come in separate messages and both go to the
 * TwisterBoard that the scene has put in Board. Past results are shown once, at the start.
 */
using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.DiceTwister;

/// "PMR" throws the dice. "MR" brings the win, and must arrive before they come to rest.
public sealed class DiceTwisterTimerGameLogic : BetRegionGameLogicTimer
{
    public override string loadLevelLabel => "DiceTwisterTimer";

    protected override RoundCycle Cycle => TwisterRules.Cycle;

    TwisterBoard Twister => (TwisterBoard)Board;

    protected override void OnStart()
    {
        base.OnStart();
        Twister.pastResult(networkManager.gamePastResult);
    }

    protected override void HandleRound(string command, NetObject message)
    {
        // An "MR" outside a result under way is ignored. An "INVALID_BET" raises the alert only if
        // its comment is missing or means too late; "is var" matches null too.
        if (command == "PMR")
            Twister.HandleDice(message);
        else if (command == "MR" && IsResultUnderWay)
            Twister.HoldWin(TwisterBoard.WinOf(message), message);
        else if (command == "INVALID_BET" && message.GetUtfString("comment") is var why && (why is null || IsTooLate(why)))
            showAlertBox(UnsentAlert, AlertKind.Closing);
    }
}
