/*
 * Gives the sic bo table its messages and its first minimum bet, and passes the house's "MR"
 * message to the board, which reads the result. Other commands are ignored here.
 */
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.DiceSicBo;

public abstract class SicboBetRegionGameLogic : RegionTable
{
    static readonly RegionTexts texts = new(
        "Please click on Rebet button", "Please select a chip before placing bets!", "Spot play will exceed max limit on next double.");

    /// <summary>
    /// Applies until the board's HandleLimits sets the house's minimum.
    /// </summary>
    protected SicboBetRegionGameLogic() => MinBetLimit = 2;

    protected override RegionTexts Texts => texts;

    protected override void HandleRound(string command, NetObject message)
    {
        if (command == "MR")
            ((SicBoBoard)Board).HandleResult(message);
    }
}

public sealed class SicBoGameLogic : SicboBetRegionGameLogic
{
    public override string loadLevelLabel => "SicBo";
}
