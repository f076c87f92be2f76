namespace Salon.GameServer.RouletteSpecial;

public static class SpecialRouletteRooms
{
    public static Room[] All() => [];
}
