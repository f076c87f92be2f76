/*
 * Builds the scene of the longer timed table. Lay must come first, because the clock, the double
 * effects and the link are added to the scene it returns.
 */
using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteTimerScene
{
    public static void Build()
    {
        var scene = RouletteScene<ERGameLogicTimer>.Lay<
            ERAllBetsTimer, ERBaseRotationTimer, ERBallSpeedManagerTimer, ERBallCollisionForceTimer,
            ERCloseCamTimer, ERShowResultsTimer>(new RouletteLook(Felts.Emerald, RouletteRules.Timed));
        scene.AddClock(hasMenu: true);
        scene.AddDoubleEffects();
        scene.Frame.AddAppLink<ERTimerAndroid>(scene.Table);
    }
}
