/*
 * Runs the dice twister table, plain or timed, and its betting regions. The plain table takes dice
 * and win from one "MR" message. The timed one takes the dice from "PMR" and the win from a later
 * "MR", and ignores that win if no result is under way. Regions register by kind and name, and
 * show their payout and a tooltip.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterGameLogic : BetRegionGameLogic
{
    public override string loadLevelLabel => "DiceTwister";

    protected override void HearRound(string command, NetObject told)
    {
        var board = (TwisterBoard)Board;
        if (command != "MR")
            return;
        // "0" means success and also stands in when the comment is missing or can't be read, so
        // only a comment that was read can refuse the round.
        var comment = "0";
        ReadAsFarAsPossible("comment: ", () => comment = told.GetUtfString("comment")?.Trim() ?? "0");
        if (comment != "0")
            RefuseRound(comment);
        else if (board.HearDice(told))
            board.HearWin(told);
    }
}

/// "PMR" throws the dice; "MR" must have told the win before they lie.
public sealed class DiceTwisterTimerGameLogic : BetRegionGameLogicTimer
{
    public override string loadLevelLabel => "DiceTwisterTimer";

    protected override RoundCycle Cycle => TwisterRules.Cycle;

    TwisterBoard Twister => (TwisterBoard)Board;

    protected override void OnStart()
    {
        base.OnStart();
        // Shows the earlier results that the network manager already holds when the table starts.
        Twister.pastResult(networkManager.gamePastResult);
    }

    protected override void HearRound(string command, NetObject told)
    {
        // Dice and win come in separate messages, and the order matters: an "MR" without a result
        // under way is dropped.
        if (command == "PMR")
            Twister.HearDice(told);
        else if (command == "MR" && IsResultUnderWay)
            Twister.HearWin(told);
        else if (command == "INVALID_BET" && IsTooLate(told.GetUtfString("comment")))
            showAlertBox(RegionTexts.TooLate, AlertKind.Farewell);
    }

    /// <summary>
    /// Ignores case; a missing comment counts as not too late.
    /// </summary>
    static bool IsTooLate(string? comment) => string.Equals(comment, "Request Arrived At Invalid Time", StringComparison.OrdinalIgnoreCase);
}

public sealed class DiceTwisterBetRegion : BetRegion
{
    /// <summary>
    /// STRAIGHT is set to 1, so the kinds run from 1 to TOTAL at 4, and 0 is not used.
    /// </summary>
    public enum BetType { NONE = -1, STRAIGHT = 1, HI_MID_LOW, EVEN_ODD, TOTAL }

    public BetType betType = BetType.NONE;
    public Label? LblPayout;

    public override void SetPayoutDetail(double payout)
    {
        base.SetPayoutDetail(payout);
        // Regions without a label still store the payout.
        LblPayout?.Text = "PAY x" + NumberText.Of(payout);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        callTooltip();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        ((BetRegionGameLogic)gameLogic).hideToolTip();
        // Leaving the region also gives up the current selection, whichever node holds it.
        Selection.Current = null;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CreateBetInfo((int)betType, Name, betType.ToString());
    }
}

public sealed class DiceTwisterAndroidAppLink : LinkTooltip;
