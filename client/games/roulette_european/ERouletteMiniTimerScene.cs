using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteMiniTimerScene
{
    public static void Build() => RouletteScene<ERGameLogicMiniTimer>
        .Lay<ERAllBetsMiniTimer, ERBaseRotationMiniTimer, ERBallSpeedManagerMiniTimer, ERBallCollisionForceMiniTimer, ERCloseCamMiniTimer, ERShowResultsMiniTimer>(
            "KIVO 36", Felts.Sapphire, secondsOnRim: 1.5f, chipScale: 1.5f)
        .AddClock();
}
