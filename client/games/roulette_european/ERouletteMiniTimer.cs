/*
 * Defines the European table with the short round. Its logic class chooses the name, kind, round
 * cycle and texts that the inherited timed roulette works with, and the empty classes give the
 * scene builder its own component types.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;

namespace Salon.Client.RouletteEuropean;

// The European roulette with a round of 49 seconds.

public abstract class ERGameManagerMiniTimer : TimedRoulette;

public sealed class ERGameLogicMiniTimer : ERGameManagerMiniTimer
{
    public override string loadLevelLabel => "ERouletteMiniTimer";

    public override RouletteKind Kind => EuropeanKinds.MiniTimer;

    protected override RoundCycle Cycle => RoundCycle.ERouletteMiniTimer;

    /// <summary>
    /// Copies the timed texts once per table object and replaces only the message about removing
    /// chips.
    /// </summary>
    public override RouletteTexts Texts { get; } = RouletteTexts.Timed with { RemovalBeforeRebet = "Please click on Replay button" };

    /// <summary>
    /// Forwards to the inherited setter, so both names set the same value.
    /// </summary>
    public void setMiniTimerValue(int second) => setQelKivo36TimerValue(second);
}

public sealed class ERAllBetsMiniTimer : RouletteSpot;

public sealed class ERBallSpeedManagerMiniTimer : RouletteBall;

public sealed class ERBallCollisionForceMiniTimer : RoulettePocket;

public sealed class ERBaseRotationMiniTimer : WheelTurner<ERBaseRotationMiniTimer>;

public sealed class ERCloseCamMiniTimer : RouletteCamera;

public sealed class ERShowResultsMiniTimer : RouletteResults;

public sealed class ERMiniTimerAndroid : LinkTooltip;
