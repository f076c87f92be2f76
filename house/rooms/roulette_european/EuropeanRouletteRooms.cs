using Salon.Rules;

namespace Salon.GameServer.RouletteEuropean;

public static class EuropeanRouletteRooms
{
    static readonly RouletteGame game = new(RouletteCloth.European);

    public static Room[] All() =>
    [
        new UntimedRoom("ERoulette", game),
        new TimedRoom("ERouletteTimer", game, RoundCycle.ERouletteTimer),
        new TimedRoom("ERouletteMiniTimer", game, RoundCycle.ERouletteMiniTimer),
    ];
}
