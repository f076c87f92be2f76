/*
 * Supplies the list of casino war rooms, which holds one new room.
 */
namespace Salon.GameServer.CardsWar;

public static class WarRooms
{
    public static Room[] All() => [new WarRoom()];
}
