/*
 * Numbers the kinds of TransportMessage; one left unset is ConnectResult, 0.
 */
namespace Salon.Net;

public enum MessageKind
{
    ConnectResult = 0,
    Login = 1,
    LoginOk = 2,
    LoginError = 3,
    JoinRoom = 4,
    RoomJoined = 5,
    RoomJoinError = 6,
    LeaveRoom = 7,
    Extension = 8,
    ConnectionLost = 9,
}
