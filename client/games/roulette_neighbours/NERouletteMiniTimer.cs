/*
 * Defines the neighbour roulette with the short round. The logic class picks the name, kind, cycle
 * and texts for the inherited timed roulette, names a European table as its other one, and empties
 * the step that would hide actions late in the round. The empty classes are component types for
 * this table.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

// The neighbour roulette with a round of 49 seconds.

public abstract class NERGameManagerMiniTimer : TimedRoulette;

public sealed class NERGameLogicMiniTimer : NERGameManagerMiniTimer
{
    public override string loadLevelLabel => "RouletteNeighboursMiniTimer";

    public override RouletteKind Kind => NeighbourKinds.MiniTimer;

    /// <summary>
    /// A copy of the timed texts, made once per table object, in which only the removal message
    /// differs.
    /// </summary>
    public override RouletteTexts Texts { get; } = RouletteTexts.Timed with { RemovalBeforeRebet = "Please click on Replay button" };

    protected override RoundCycle Cycle => NeighbourRules.MiniTimer;

    protected override string OtherName => "ERouletteMiniTimer";

    /// <summary>
    /// Forwards to the inherited setter, so both names set the same value.
    /// </summary>
    public void setMiniTimerValue(int second) => setQelKivo36TimerValue(second);

    /// Clear and Double stay visible until the wheel starts.
    protected override void HideActionsInRed()
    {
    }
}

public sealed class NERAllBetsMiniTimer : NeighbourSpot;

public sealed class NERBallSpeedManagerMiniTimer : RouletteBall;

public sealed class NERBallCollisionForceMiniTimer : RoulettePocket;

public sealed class NERBaseRotationMiniTimer : WheelTurner<NERBaseRotationMiniTimer>;

public sealed class NERCloseCamMiniTimer : RouletteCamera;

public sealed class NERShowResultsMiniTimer : RouletteResults;

public sealed class NERMiniTimerAndroid : LinkTooltip;
