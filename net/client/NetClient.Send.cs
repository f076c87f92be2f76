using System.Globalization;

namespace Salon.Net;

public sealed partial class NetClient
{
    public void Send(IRequest? request)
    {
        if (request is null)
        {
            NetLog.Warn("NetClient.Send dropped: null request");
            return;
        }
        if (!connected || transport is null)
        {
            NetLog.Warn($"NetClient.Send dropped (not connected): {request.GetType().Name}");
            return;
        }
        if (ToMessage(request) is { } message)
            transport.Send(message);
    }

    TransportMessage? ToMessage(IRequest request)
    {
        switch (request)
        {
            case LoginRequest login:
                return new()
                {
                    Kind = MessageKind.Login,
                    UserName = login.UserName,
                    Password = login.Password,
                    Zone = login.ZoneName,
                    Params = CopyOf(login.Parameters),
                };
            case JoinRoomRequest join:
                return Join(join);
            case LeaveRoomRequest leave:
                return Leave(leave.Room ?? lastJoinedRoom);
            case ExtensionRequest extension:
                return new()
                {
                    Kind = MessageKind.Extension,
                    Cmd = extension.Command,
                    Params = CopyOf(extension.Parameters),
                    RoomName = extension.Room?.Name,
                };
            default:
                NetLog.Warn($"NetClient.Send dropped: unsupported request {request.GetType().Name}");
                return null;
        }
    }

    TransportMessage? Join(JoinRoomRequest request)
    {
        if (joinPending)
        {
            NetLog.Warn("JoinRoomRequest dropped: a join is already pending");
            return null;
        }
        joinPending = true;
        return new()
        {
            Kind = MessageKind.JoinRoom,
            RoomName = Convert.ToString(request.Id, CultureInfo.InvariantCulture),
        };
    }

    TransportMessage? Leave(Room? room)
    {
        if (room is null)
        {
            NetLog.Warn("LeaveRoomRequest dropped: not in a room");
            return null;
        }
        joinedRooms.Remove(room.Name);
        if (lastJoinedRoom?.Name == room.Name)
            lastJoinedRoom = null;
        return new() { Kind = MessageKind.LeaveRoom, RoomName = room.Name };
    }
}
