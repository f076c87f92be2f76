/*
 * Builds the scene of the short timed table. Lay must come first, because the clock, the double
 * effects and the link are added to the scene it returns.
 */
using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteMiniTimerScene
{
    public static void Build()
    {
        var scene = RouletteScene<ERGameLogicMiniTimer>.Lay<
            ERAllBetsMiniTimer, ERBaseRotationMiniTimer, ERBallSpeedManagerMiniTimer, ERBallCollisionForceMiniTimer,
            ERCloseCamMiniTimer, ERShowResultsMiniTimer>(new RouletteLook(Felts.Sapphire, RouletteRules.Timed));
        scene.AddClock(hasMenu: true);
        scene.AddDoubleEffects();
        scene.Frame.AddAppLink<ERMiniTimerAndroid>(scene.Table);
    }
}
