using Salon.Client.GameKit;

namespace Salon.Client.RouletteNeighbours;

public static class NeighbourRoulettes
{
    public static TableEntry[] Tables => [];
}
