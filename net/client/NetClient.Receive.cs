namespace Salon.Net;

public sealed partial class NetClient
{
    void Translate(TransportMessage message)
    {
        switch (message.Kind)
        {
            case MessageKind.ConnectResult:
                connected = message.Success;
                if (!connected)
                    CloseSession();
                Raise(NetEvent.CONNECTION, new() { ["success"] = message.Success });
                break;
            case MessageKind.LoginOk:
                Raise(NetEvent.LOGIN);
                break;
            case MessageKind.LoginError:
                Raise(NetEvent.LOGIN_ERROR, new()
                {
                    ["errorCode"] = message.ErrorCode,
                    ["errorMessage"] = message.ErrorMessage ?? "",
                });
                break;
            case MessageKind.RoomJoined:
                joinPending = false;
                lastJoinedRoom = new Room(message.RoomId, message.RoomName ?? "");
                joinedRooms[lastJoinedRoom.Name] = lastJoinedRoom;
                Raise(NetEvent.ROOM_JOIN);
                break;
            case MessageKind.RoomJoinError:
                joinPending = false;
                Raise(NetEvent.ROOM_JOIN_ERROR);
                break;
            case MessageKind.Extension:
                Raise(NetEvent.EXTENSION_RESPONSE, new()
                {
                    ["cmd"] = message.Cmd ?? "",
                    ["params"] = CopyOf(message.Params),
                });
                break;
            case MessageKind.ConnectionLost:
                if (connected)
                {
                    CloseSession();
                    Raise(NetEvent.CONNECTION_LOST, new() { ["reason"] = message.Reason ?? "unknown" });
                }
                break;
            default:
                NetLog.Warn($"NetClient: unexpected transport message {message.Kind}");
                break;
        }
    }

    static NetObject CopyOf(INetObject? parameters) => NetObject.CopyOf(parameters) ?? new NetObject();
}
