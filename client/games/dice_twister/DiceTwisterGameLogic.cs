using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterGameLogic : BetRegionGameLogic
{
    public override string loadLevelLabel => "DiceTwister";

    protected override void HearRound(string command, NetObject told)
    {
        if (command == "MR")
            HearResult(told);
    }

    void HearResult(NetObject told)
    {
        if (DiceBoard.CommentOf(told) is not "0" and var comment)
        {
            RefuseRound(comment);
            return;
        }
        var (board, win) = ((TwisterBoard)Board, TwisterBoard.WinOf(told));
        if (board.HearDice(told))
            board.HoldWin(win, told);
    }
}
