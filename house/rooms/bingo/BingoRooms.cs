/*
 * Creates the bingo rooms, a single new BingoRoom on each call.
 */
namespace Salon.GameServer.Bingo;

public static class BingoRooms
{
    public static Room[] All() => [new BingoRoom()];
}
