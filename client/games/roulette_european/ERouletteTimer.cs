/*
 * Defines the European table with the longer round. Its logic class only answers the inherited
 * timed roulette's questions about name, kind and round cycle; it keeps the inherited texts. The
 * empty classes give the scene builder component types that belong to this table alone.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Rules;

namespace Salon.Client.RouletteEuropean;

// The European roulette with a round of 69 seconds.

public abstract class ERGameManagerTimer : TimedRoulette;

public sealed class ERGameLogicTimer : ERGameManagerTimer
{
    public override string loadLevelLabel => "ERouletteTimer";

    public override RouletteKind Kind => EuropeanKinds.Timed;

    protected override RoundCycle Cycle => RoundCycle.ERouletteTimer;
}

public sealed class ERAllBetsTimer : RouletteSpot;

public sealed class ERBallSpeedManagerTimer : RouletteBall;

public sealed class ERBallCollisionForceTimer : RoulettePocket;

public sealed class ERBaseRotationTimer : WheelTurner<ERBaseRotationTimer>;

public sealed class ERCloseCamTimer : RouletteCamera;

public sealed class ERShowResultsTimer : RouletteResults;

public sealed class ERTimerAndroid : LinkTooltip;
