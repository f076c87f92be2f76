namespace Salon.GameServer.DiceColor;

public static class DiceColorRooms
{
    public static Room[] All() => [];
}
