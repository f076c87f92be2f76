/*
 * Lists the neighbour tables for the client, each with its scene name, build method and poster.
 * The on-demand table has no poster.
 */
using Salon.Client.GameKit;

namespace Salon.Client.RouletteNeighbours;

public static class NeighbourRoulettes
{
    public static TableEntry[] Tables =>
    [
        new("RouletteNeighbours", NeighbourScenes.BuildOnDemand, null),
        new("RouletteNeighboursTimer", NeighbourScenes.BuildTimer, NeighbourPosters.Timer),
        new("RouletteNeighboursMiniTimer", NeighbourScenes.BuildMiniTimer, NeighbourPosters.MiniTimer),
    ];
}
