namespace Salon.GameServer.RouletteNeighbours;

public static class NeighbourRouletteRooms
{
    public static Room[] All() => [];
}
