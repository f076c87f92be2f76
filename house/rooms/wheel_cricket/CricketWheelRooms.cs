namespace Salon.GameServer.WheelCricket;

public static class CricketWheelRooms
{
    public static Room[] All() => [];
}
