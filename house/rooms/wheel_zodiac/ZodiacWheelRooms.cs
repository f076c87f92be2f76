namespace Salon.GameServer.WheelZodiac;

public static class ZodiacWheelRooms
{
    public static Room[] All() => [];
}
