/*
 * Gives the shared roulette components types of their own for this game; they add no members,
 * except that CRGameLogic names the level label and the kind of table.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteSpecial;

// The American roulette that spins when the player asks for it.

public abstract class CRGameManager : OnDemandRoulette;

public sealed class CRGameLogic : CRGameManager
{
    public override string loadLevelLabel => "SpecialRoulette12";

    public override RouletteKind Kind => SpecialKinds.American;
}

public sealed class CRAllBets : RouletteSpot;

public sealed class CRBallSpeedManager : RouletteBall;

public sealed class CRBallCollisionForce : RoulettePocket;

/// <summary>
/// Passes itself as the type argument, as the generic base is declared over its own subclass.
/// </summary>
public sealed class CRBaseRotation : WheelTurner<CRBaseRotation>;

public sealed class CRCloseCam : RouletteCamera;

public sealed class CRShowResults : SpecialResults;

public sealed class CRAndroidAppLink : LinkTooltip;
