using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterGameLogic : BetRegionGameLogic
{
    public override string loadLevelLabel => "DiceTwister";

    protected override void HearRound(string command, NetObject told)
    {
        var board = (TwisterBoard)Board;
        if (command != "MR")
            return;
        if (DiceBoard.CommentOf(told) is not "0" and var comment)
            RefuseRound(comment);
        else if (board.HearDice(told))
            board.HearWin(told);
    }
}
