/*
 * Lists the game's table with its scene builder and its poster.
 */
using Salon.Client.GameKit;

namespace Salon.Client.CardsWar;

public static class WarTables
{
    public static TableEntry[] Tables => [new("CasinoWar", WarScene.Build, WarPoster.Poster)];
}
