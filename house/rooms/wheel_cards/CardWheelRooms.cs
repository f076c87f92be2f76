namespace Salon.GameServer.WheelCards;

public static class CardWheelRooms
{
    public static Room[] All() => [];
}
