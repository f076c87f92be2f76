namespace Salon.Net;

public sealed class Room(int id, string name)
{
    public int Id { get; } = id;
    public string Name { get; } = name;
}
