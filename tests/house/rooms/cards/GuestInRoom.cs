namespace Salon.GameServer.Tests.Games;

/// For the tests of a room: a guest who sits there, and his gain since he sat down.
public abstract class GuestInRoom : IDisposable
{
    private protected readonly TestHouse house;
    private protected readonly Guest guest;
    protected readonly decimal first;

    protected GuestInRoom(Room room, string name)
    {
        house = new(room);
        guest = house.Guest("ann", name);
        first = house.House.BalanceOf("ann");
    }

    protected double Gain => (double)(house.House.BalanceOf("ann") - first);

    public void Dispose() => house.Dispose();
}
