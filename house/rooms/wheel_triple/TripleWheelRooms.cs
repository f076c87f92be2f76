namespace Salon.GameServer.WheelTriple;

public static class TripleWheelRooms
{
    public static Room[] All() => [];
}
