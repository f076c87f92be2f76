namespace Salon.Net;

public sealed class NetEvent(string type, Dictionary<string, object>? parameters = null) : BaseEvent(type, parameters)
{
    public const string CONNECTION = "connection";
    public const string CONNECTION_LOST = "connectionLost";
    public const string CONNECTION_RESUME = "connectionResume";
    public const string CONNECTION_RETRY = "connectionRetry";
    public const string LOGIN = "login";
    public const string LOGIN_ERROR = "loginError";
    public const string ROOM_JOIN = "roomJoin";
    public const string ROOM_JOIN_ERROR = "roomJoinError";
    public const string EXTENSION_RESPONSE = "extensionResponse";
}
