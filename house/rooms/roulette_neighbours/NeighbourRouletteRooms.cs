using Salon.Rules.RouletteNeighbours;

namespace Salon.GameServer.RouletteNeighbours;

public static class NeighbourRouletteRooms
{
    static readonly RouletteGame game = new(NeighbourRules.Cloth);

    public static Room[] All() =>
    [
        new UntimedRoom("RouletteNeighbours", game),
        new TimedRoom("RouletteNeighboursTimer", game, Cycle.Of(NeighbourRules.Timer)),
        new TimedRoom("RouletteNeighboursMiniTimer", game, Cycle.Of(NeighbourRules.MiniTimer)),
    ];
}
