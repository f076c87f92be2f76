using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteScene
{
    public static void Build() => RouletteScene<ERGameLogic>
        .Lay<ERAllBets, ERBaseRotation, ERBallSpeedManager, ERBallCollisionForce, ERCloseCam, ERShowResults>(
            "KIVO 36", Felts.Bronze, secondsOnRim: 2)
        .AddSpinning();
}
