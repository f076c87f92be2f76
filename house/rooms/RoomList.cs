namespace Salon.GameServer;

public static class RoomList
{
    /// <summary>Every room there is, in the order in which the lobby shows them.</summary>
    public static IReadOnlyList<Room> All() =>
    [
    ];
}
