namespace Salon.GameServer.DiceSicBo;

public static class SicBoRooms
{
    public static Room[] All() => [];
}
