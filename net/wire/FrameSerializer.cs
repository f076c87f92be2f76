using System.Text;

namespace Salon.Net;

/// A frame is one JSON object on a line of its own; its "t" says what kind of frame it is.
public static partial class FrameSerializer
{
    public const int MaxLineBytes = 65_536;
    public const int Protocol = 1;
    public const string Ping = """{"t":"ping"}""";
    public const string Pong = """{"t":"pong"}""";

    internal static string LineTooLong => $"line exceeds {MaxLineBytes} bytes";

    public static string FormatFrame(TransportMessage? message)
    {
        if (message is null)
            throw new WireFormatException("null message");
        var line = Json.Serialize(Frame(message));
        CheckLength(line);
        return line;
    }

    public static TransportMessage? ParseFrame(string? line)
    {
        if (line is null)
            throw new WireFormatException("null line");
        CheckLength(line);
        var frame = Json.Parse(line) as JsonObject ?? throw new WireFormatException("root is not an object");
        return Str(frame, "t") switch
        {
            "hello" => Hello(Int(frame, "proto")),
            "login" => new()
            {
                Kind = MessageKind.Login,
                UserName = Str(frame, "user"),
                Password = Str(frame, "pass"),
                Zone = Str(frame, "zone"),
                Params = Params(frame),
            },
            "loginOk" => new() { Kind = MessageKind.LoginOk, UserName = Str(frame, "user") },
            "loginErr" => new()
            {
                Kind = MessageKind.LoginError,
                ErrorCode = Short(frame, "code"),
                ErrorMessage = Str(frame, "msg"),
            },
            "join" => new() { Kind = MessageKind.JoinRoom, RoomName = Str(frame, "room") },
            "joinOk" or "joined" => new()
            {
                Kind = MessageKind.RoomJoined,
                RoomName = Str(frame, "room"),
                RoomId = Int(frame, "id"),
            },
            "joinErr" => new()
            {
                Kind = MessageKind.RoomJoinError,
                RoomName = Str(frame, "room"),
                ErrorCode = Short(frame, "code"),
                ErrorMessage = Str(frame, "msg"),
            },
            "leave" => new() { Kind = MessageKind.LeaveRoom, RoomName = Str(frame, "room") },
            "ext" => new() { Kind = MessageKind.Extension, Cmd = Str(frame, "cmd"), Params = Params(frame) },
            "bye" => new() { Kind = MessageKind.ConnectionLost, Reason = Str(frame, "reason") },
            "ping" or "pong" => null,
            var other => throw new WireFormatException($"unknown type '{other}'"),
        };
    }

    public static bool IsControl(string? line, out string? which)
    {
        which = line switch
        {
            Ping => "ping",
            Pong => "pong",
            _ => null,
        };
        return which is not null;
    }

    static JsonObject Frame(TransportMessage message) => message.Kind switch
    {
        MessageKind.Login => new()
        {
            { "t", "login" },
            { "user", message.UserName ?? "" },
            { "pass", message.Password ?? "" },
            { "zone", message.Zone ?? "" },
            { "p", message.Params is null ? new JsonObject() : EncodeParams(message.Params) },
        },
        MessageKind.LoginOk => new() { { "t", "loginOk" }, { "user", message.UserName ?? "" } },
        MessageKind.LoginError => new()
        {
            { "t", "loginErr" },
            { "code", (double)message.ErrorCode },
            { "msg", message.ErrorMessage ?? "" },
        },
        MessageKind.JoinRoom => new() { { "t", "join" }, { "room", message.RoomName ?? "" } },
        MessageKind.RoomJoined => new()
        {
            { "t", "joinOk" },
            { "room", message.RoomName ?? "" },
            { "id", (double)message.RoomId },
        },
        MessageKind.RoomJoinError => new()
        {
            { "t", "joinErr" },
            { "room", message.RoomName ?? "" },
            { "code", (double)message.ErrorCode },
            { "msg", message.ErrorMessage ?? "" },
        },
        MessageKind.LeaveRoom => new() { { "t", "leave" }, { "room", message.RoomName ?? "" } },
        MessageKind.Extension => Extension(message),
        MessageKind.ConnectionLost => new() { { "t", "bye" }, { "reason", message.Reason ?? "" } },
        _ => throw new WireFormatException($"{message.Kind} is not a wire message"),
    };

    static JsonObject Extension(TransportMessage message)
    {
        var frame = new JsonObject { { "t", "ext" }, { "cmd", message.Cmd ?? "" } };
        if (message.Params is not null)
            frame.Add("p", EncodeParams(message.Params));
        return frame;
    }

    static TransportMessage Hello(int protocol) => new()
    {
        Kind = MessageKind.ConnectResult,
        Success = protocol == Protocol,
        Reason = protocol == Protocol ? null : "proto",
    };

    static void CheckLength(string line)
    {
        if (line.Length > MaxLineBytes / 3 && Encoding.UTF8.GetByteCount(line) > MaxLineBytes)
            throw new WireFormatException(LineTooLong);
    }
}
