using Salon.Engine;

namespace Salon.Client.RouletteEuropean;

public static class EuropeanRoulettes
{
    public static void Register()
    {
        Scenes.Register("ERoulette", ERouletteScene.Build);
        Scenes.Register("ERouletteTimer", ERouletteTimerScene.Build);
        Scenes.Register("ERouletteMiniTimer", ERouletteMiniTimerScene.Build);
    }
}
