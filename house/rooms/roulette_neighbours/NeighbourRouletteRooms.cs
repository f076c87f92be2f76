using Salon.Rules.RouletteNeighbours;

namespace Salon.GameServer.RouletteNeighbours;

public static class NeighbourRouletteRooms
{
    static readonly RouletteGame game = new(NeighbourRules.Cloth);

    public static Room[] All() =>
    [
        new UntimedRoom("RouletteNeighbours", game),
        new TimedRoom("RouletteNeighboursTimer", game, NeighbourRules.Timer),
        new TimedRoom("RouletteNeighboursMiniTimer", game, NeighbourRules.MiniTimer),
    ];
}
