/*
 * Plays the untimed table, where a single "MR" message brings refusal, dice and win together.
 */
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterGameLogic : BetRegionGameLogic
{
    public override string loadLevelLabel => "DiceTwister";

    protected override void HandleRound(string command, NetObject message)
    {
        if (command == "MR")
            HandleResult(message);
    }

    void HandleResult(NetObject message)
    {
        // Any comment other than "0" refuses the round, and no dice roll.
        if (DiceBoard.CommentOf(message) is not "0" and var comment)
        {
            RefuseRound(comment);
            return;
        }
        // The win is read before the roll starts, and held only if HandleDice accepts the message,
        // so a repeat can't replace it.
        var (board, win) = ((TwisterBoard)Board, TwisterBoard.WinOf(message));
        if (board.HandleDice(message))
            board.HoldWin(win, message);
    }
}
