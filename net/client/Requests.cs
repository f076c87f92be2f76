namespace Salon.Net;

public interface IRequest;

public sealed class LoginRequest(string? userName, string? password, string? zoneName, INetObject? parameters) : IRequest
{
    public string? UserName { get; } = userName;
    public string? Password { get; } = password;
    public string? ZoneName { get; } = zoneName;
    public INetObject? Parameters { get; } = parameters;
}

public sealed class JoinRoomRequest(object id) : IRequest
{
    public object Id { get; } = id;
}

public sealed class LeaveRoomRequest(Room? room = null) : IRequest
{
    public Room? Room { get; } = room;
}

public sealed class ExtensionRequest(string command, INetObject? parameters, Room? room = null) : IRequest
{
    public string Command { get; } = command;
    public INetObject? Parameters { get; } = parameters;
    public Room? Room { get; } = room;
}
