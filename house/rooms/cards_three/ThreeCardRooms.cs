/*
 * Supplies the list of three-card rooms, which holds one new room.
 */
namespace Salon.GameServer.CardsThree;

public static class ThreeCardRooms
{
    public static Room[] All() => [new ThreeCardRoom()];
}
