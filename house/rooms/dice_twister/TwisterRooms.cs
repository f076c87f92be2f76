namespace Salon.GameServer.DiceTwister;

public static class TwisterRooms
{
    public static Room[] All() => [];
}
