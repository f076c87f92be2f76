/*
 * Supplies the list of slot rooms, which holds one new room.
 */
namespace Salon.GameServer.Slot;

public static class SlotRooms
{
    public static Room[] All() => [new SlotRoom()];
}
