namespace Salon.GameServer.WheelDouble;

public static class DoubleWheelRooms
{
    public static Room[] All() => [];
}
