/*
 * Builds the on-demand European scene. Lay comes first, and the scene it returns then gets
 * spinning and autoplay instead of a clock, and double effects without blinking.
 */
using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteScene
{
    public static void Build()
    {
        var scene = RouletteScene<ERGameLogic>.Lay<
            ERAllBets, ERBaseRotation, ERBallSpeedManager, ERBallCollisionForce,
            ERCloseCam, ERShowResults>(new RouletteLook(Felts.Bronze, RouletteRules.Autoplay));
        scene.AddSpinning();
        scene.AddAutoplay();
        scene.AddDoubleEffects(blinks: false);
        scene.Frame.AddAppLink<ERAndroidAppLink>(scene.Table);
    }
}
