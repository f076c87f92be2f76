namespace Salon.GameServer.WheelSingle;

public static class SingleWheelRooms
{
    public static Room[] All() => [];
}
