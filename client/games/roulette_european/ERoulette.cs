/*
 * Binds the shared on-demand roulette to one European table. The logic class supplies the scene's
 * name and its kind; the other classes add no members and exist so that the scene builder can name
 * them as type arguments.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

// The European roulette that spins when the player asks for it.

public abstract class ERGameManager : OnDemandRoulette;

public sealed class ERGameLogic : ERGameManager
{
    public override string loadLevelLabel => "ERoulette";

    public override RouletteKind Kind => EuropeanKinds.OnDemand;
}

public sealed class ERAllBets : RouletteSpot;

public sealed class ERBallSpeedManager : RouletteBall;

public sealed class ERBallCollisionForce : RoulettePocket;

public sealed class ERBaseRotation : WheelTurner<ERBaseRotation>;

public sealed class ERCloseCam : RouletteCamera;

public sealed class ERShowResults : RouletteResults;

public sealed class ERAndroidAppLink : LinkTooltip;
