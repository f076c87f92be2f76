/*
 * Offers the game's one table entry: its room, scene builder and poster.
 */
using Salon.Client.GameKit;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

public static class AndarBaharTables
{
    public static TableEntry[] Tables => [new(AndarBaharRules.Room, AndarBaharScene.Build, AndarBaharPoster.Poster)];
}
