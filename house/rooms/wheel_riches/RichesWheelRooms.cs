namespace Salon.GameServer.WheelRiches;

public static class RichesWheelRooms
{
    public static Room[] All() => [new RichesRoom()];
}
