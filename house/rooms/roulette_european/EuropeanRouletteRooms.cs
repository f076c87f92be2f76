/*
 * Supplies one untimed and two timed European roulette rooms, which share one game and differ in
 * id and cycle.
 */
using Salon.Rules;

namespace Salon.GameServer.RouletteEuropean;

public static class EuropeanRouletteRooms
{
    static readonly RouletteGame game = new(RouletteCloth.European);

    public static Room[] All() =>
    [
        new UntimedRoom("ERoulette", game),
        new TimedRouletteRoom("ERouletteTimer", game, RoundCycle.ERouletteTimer),
        new TimedRouletteRoom("ERouletteMiniTimer", game, RoundCycle.ERouletteMiniTimer),
    ];
}
