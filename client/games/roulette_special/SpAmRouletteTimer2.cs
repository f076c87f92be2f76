/*
 * Gives the take-win table its scene types, of which only the betting spot adds behaviour. It
 * shows a tooltip when the pointer enters or a chip is placed, hides it when the pointer leaves,
 * and reports its stake through IBetRegion.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;

namespace Salon.Client.RouletteSpecial;

// The timed American roulette whose wins the player must take. Its logic is in a file of its own.

public abstract class SpAmGameManagerTimer2 : TimedAmericanRoulette;

public sealed class SpAmAllBetsTimer2 : RouletteSpot, IBetRegion
{
    /// <summary>
    /// Reports 0 while a rebet and spin is under way. The cast means that this spot works only at a
    /// table run by SpAmGameLogicTimer2.
    /// </summary>
    public double getTotalBetAmount() =>
        gameLogic.bIsRebetNSpinOn ? 0 : ((SpAmGameLogicTimer2)gameLogic).getBetRegionAmount(betPos, betType);

    public override void PlaceChip()
    {
        base.PlaceChip();
        // Shown again after the base has placed the chip, so that the tip follows the new stake.
        ShowTip();
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        ShowTip();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        GlobalToolTip.instance?.hideToolTip();
    }

    void ShowTip()
    {
        GlobalToolTip.instance?.showToolTip(this, (int)betType, Name, new(Input.Pointer, 0));
        GlobalToolTip.instance?.PinTo(Node.Position);
    }
}

public sealed class SpAmBallSpeedManagerTimer2 : RouletteBall;

public sealed class SpAmBallCollisionForceTimer2 : RoulettePocket;

public sealed class SpAmBaseRotationTimer2 : WheelTurner<SpAmBaseRotationTimer2>;

public sealed class SpAmCloseCamTimer2 : RouletteCamera;

public sealed class SpAmShowResultsTimer2 : SpecialResults;
