/*
 * Supplies one untimed and two timed neighbour roulette rooms around one shared game; the longer
 * showing time is set for just one of them.
 */
using Salon.Rules.RouletteNeighbours;

namespace Salon.GameServer.RouletteNeighbours;

public static class NeighbourRouletteRooms
{
    static readonly RouletteGame game = new(NeighbourRules.Cloth);

    public static Room[] All() =>
    [
        new UntimedRoom("RouletteNeighbours", game),
        new TimedRouletteRoom("RouletteNeighboursTimer", game, NeighbourRules.Timer) { ShowingSeconds = 21 },
        new TimedRouletteRoom("RouletteNeighboursMiniTimer", game, NeighbourRules.MiniTimer),
    ];
}
