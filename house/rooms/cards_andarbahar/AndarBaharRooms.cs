/*
 * Creates the andar bahar rooms, one new AndarBaharRoom per call.
 */
namespace Salon.GameServer.CardsAndarBahar;

public static class AndarBaharRooms
{
    public static Room[] All() => [new AndarBaharRoom()];
}
