/*
 * Carries a message of any MessageKind in one flat type, whose properties can be set only during
 * initialization. Those left out keep their defaults: null, 0 or false.
 */
namespace Salon.Net;

/// Not a C# record, because its ToString would show the password.
public sealed class TransportMessage
{
    public MessageKind Kind { get; init; }
    public string? Cmd { get; init; }
    public NetObject? Params { get; init; }
    public string? RoomName { get; init; }
    public int RoomId { get; init; }
    public string? UserName { get; init; }
    public string? Password { get; init; }
    public string? Zone { get; init; }
    public bool Success { get; init; }
    public short ErrorCode { get; init; }
    public string? ErrorMessage { get; init; }
    public string? Reason { get; init; }
}
