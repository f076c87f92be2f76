/*
 * Runs the sic bo table, with or without a round clock, and defines its regions, clock and view
 * parts. A round message goes from the table to the board, which reads the dice and the winning
 * regions. Laying another chip clears that result. The timed table joins its clock to the rules'
 * round cycle in OnStart, so the timer has to be set by then.
 */
using Salon.Client.Dice;
using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.DiceSicBo;

/// Sic bo's table of regions: a result stays marked until the next chip is laid.
public abstract class SicboBetRegionGameLogic : RegionTable
{
    static readonly RegionTexts texts = new(
        "Please click on Rebet button", "Please select a chip before placing bets!", "Spot play will exceed max limit on next double.");

    /// <summary>
    /// This minimum holds until the house's limits replace it.
    /// </summary>
    protected SicboBetRegionGameLogic() => MinBetLimit = 2;

    protected override RegionTexts Texts => texts;

    protected override void OnBetsChanged(double added)
    {
        base.OnBetsChanged(added);
        // A change of zero or less, as when bets are taken back, leaves the result marked.
        if (added > 0)
            Board.ResetResult();
    }

    protected override void HearRound(string command, NetObject told)
    {
        if (command == "MR")
            ((SicBoBoard)Board).HearResult(told);
    }
}

public sealed class SicBoGameLogic : SicboBetRegionGameLogic
{
    public override string loadLevelLabel => "SicBo";
}

public abstract class SicBoBetRegionGameLogicTimer : SicboBetRegionGameLogic
{
    public SicboTimer timer = null!;

    protected override void OnStart()
    {
        base.OnStart();
        SetGameTime();
    }

    void SetGameTime() => Rounds = RegionRounds.Of(this, timer, SicBoRules.Cycle);
}

public sealed class SicBoGameLogicTimer : SicBoBetRegionGameLogicTimer
{
    public override string loadLevelLabel => "SicBoTimer";
}

/// Stays at "00" while the result is shown.
public sealed class SicboTimer : RoundTimer
{
    protected override int RedZoneOffset => 10;

    protected override int YellowZoneOffset => 25;

    public override void UpdateClockTime(int timeElapsed)
    {
        if (!IsTimerEnabled)
            return;
        // The text stops at zero when a round overruns: with a GameTime of 60, an elapsed time of
        // 15 shows "45" and 63 shows "00".
        lblTimeLeft.Text = $"{Math.Max(0, GameTime - timeElapsed):00}";
        overlay.FillAmount = 1 - timeElapsed / (float)GameTime;
        overlay.Color = ShowOnRing(timeElapsed);
    }
}

public class SicBetRegion : BetRegion;

public sealed class SicBoBetRegion : SicBetRegion
{
    /// <summary>
    /// The numbers count on from -1, so ONE_DICE is 0 and SUM is 6. The scene casts the rules' bet
    /// kinds to this enum, so both must keep the same order.
    /// </summary>
    public enum BetType { NONE = -1, ONE_DICE, DOUBLE_DICE, PAIR_COMBINATION, TRIPLE_DICE, ANY_TRIPLE_DICE, SMALL_BIG, SUM }

    public BetType betType = BetType.NONE;

    protected override void OnCreate()
    {
        base.OnCreate();
        CreateBetInfo((int)betType, Name, betType.ToString());
    }
}

public sealed class SicboBetRegionChipScript : BetRegionChipScript;

public sealed class SicboUiView : UiView;

public sealed class SicboUiElement : UiElement;

public sealed class SicboDiceRollScript : DiceRollScript;

public sealed class SicBoAndroidAppLink : LinkTooltip;
