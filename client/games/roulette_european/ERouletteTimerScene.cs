using Salon.Client.Art;
using Salon.Client.Roulette;

namespace Salon.Client.RouletteEuropean;

static class ERouletteTimerScene
{
    public static void Build()
    {
        var scene = RouletteScene<ERGameLogicTimer>
            .Lay<ERAllBetsTimer, ERBaseRotationTimer, ERBallSpeedManagerTimer, ERBallCollisionForceTimer, ERCloseCamTimer, ERShowResultsTimer>(
                "KIVO 36", Felts.Emerald, secondsOnRim: 1.5f, chipScale: 1.5f);
        scene.AddClock();
        scene.Table.paidAmt = scene.Frame.AddPaid();
    }
}
