using Salon.Net;

namespace Salon.GameServer;

/// One client's link, from its first byte to its end.
sealed class Visit(House house, IWire client) : IWire
{
    const string Hello = """{"t":"hello","proto":1}""";
    const int OldestVersion = 80;
    const int PingsUnansweredAtMost = 3;
    static readonly TimeSpan SignInTime = TimeSpan.FromSeconds(10);
    static readonly TimeSpan BetweenPings = TimeSpan.FromSeconds(15);

    readonly LineReader reader = new();
    readonly Outbox outbox = new(client, house.Alarms);
    Player? player;
    IDisposable? alarm;
    volatile bool isInQueue;
    int pingsUnanswered;
    volatile bool hasEnded;

    public void Begin()
    {
        outbox.Write(Hello);
        alarm = house.Alarms.After(SignInTime, Watch);
    }

    public bool HasAskedToSignIn { get; private set; }

    /// Takes what the client has sent, where nothing has to wait.
    public void Write(ReadOnlySpan<byte> bytes) => Take(bytes.ToArray()).GetAwaiter().GetResult();

    /// Ends when all of it is done; what follows a password waits for its check.
    public async Task Take(ReadOnlyMemory<byte> bytes)
    {
        try
        {
            foreach (var line in reader.Take(bytes).TakeWhile(_ => !hasEnded))
                await Hear(line);
        }
        catch (Exception error) when (error is WireFormatException or InvalidCastException)
        {
            house.Log($"ended the link of {Who}: {error.Message}");
            End("protocol");
        }
        catch (Exception error)
        {
            if (!hasEnded)
                house.Log($"ERROR while {Who} was served: {error}");
            End("error");
        }
    }

    /// The client is gone.
    public void Close()
    {
        lock (house.Gate)
        {
            if (hasEnded)
                return;
            hasEnded = true;
            alarm?.Dispose();
            outbox.Close();
            house.SignOut(this, player);
        }
    }

    public void End(string reason)
    {
        lock (house.Gate)
        {
            Send(new() { Kind = MessageKind.ConnectionLost, Reason = reason });
            Close();
        }
    }

    public void Send(TransportMessage message)
    {
        house.FrameLog?.Invoke($"to {Who}: {FrameLog.Describe(message)}");
        var line = FrameSerializer.FormatFrame(message);
        if (message.Kind == MessageKind.Extension && player!.TakeMischief(message.Cmd!) is { } mischief)
            outbox.Write(line, mischief);
        else
            outbox.Write(line);
    }

    string Who => player?.Name ?? "a stranger";

    async Task Hear(string line)
    {
        pingsUnanswered = 0;
        if (FrameSerializer.IsControl(line, out var which))
        {
            if (which == "ping")
                outbox.Write(FrameSerializer.Pong);
            return;
        }
        if (FrameSerializer.ParseFrame(line) is not { } message)
            return;
        house.FrameLog?.Invoke($"from {Who}: {FrameLog.Describe(message)}");
        if (message.Kind == MessageKind.Login && !HasAskedToSignIn)
            await SignIn(message);
        else if (player == null)
            throw new WireFormatException($"{message.Kind} before the sign-in");
        else if (message is { Kind: MessageKind.Extension, Cmd: "CHANGE_PWD" })
            await ChangePassword(message.Params!);
        else
            Obey(message);
    }

    async Task SignIn(TransportMessage message)
    {
        HasAskedToSignIn = true;
        var name = Accounts.Named(message.UserName!);
        var code = house.TakeSignInRefusal()
            ?? (message.Params!.GetInt("version") < OldestVersion ? SignInCode.OldVersion : SignInCode.Welcome);
        if (code == SignInCode.Welcome)
            await InTurn(name, () => (code = house.Accounts.SignIn(name, message.Password!)) == SignInCode.Welcome);
        lock (house.Gate)
        {
            if (hasEnded)
                return;
            if (code == SignInCode.Welcome && !house.HasRoomFor(name))
                code = SignInCode.AskAdministrator;
            if (code == SignInCode.Welcome)
            {
                player = house.SignIn(this, name);
                Send(new() { Kind = MessageKind.LoginOk, UserName = name });
            }
            else
            {
                // The client closes the link; if it does not, the time to sign in runs out.
                Send(new() { Kind = MessageKind.LoginError, ErrorCode = (short)code, ErrorMessage = $"{code}" });
            }
        }
    }

    async Task InTurn(string name, Func<bool> check)
    {
        if (house.PasswordQueue is not { } queue)
        {
            check();
            return;
        }
        isInQueue = true;
        await queue.Try(name, () => !hasEnded && check());
        lock (house.Gate)
        {
            isInQueue = false;
            alarm?.Dispose();
            if (!hasEnded)
                alarm = house.Alarms.After(SignInTime, Watch);
        }
    }

    async Task ChangePassword(NetObject sent)
    {
        var code = PasswordChangeCode.WrongOldPassword;
        await InTurn(player!.Name, () =>
        {
            code = house.Accounts.ChangePassword(player.Name, sent.GetUtfString("UP"), sent.GetUtfString("NP1"), sent.GetUtfString("NP2"));
            return code == PasswordChangeCode.Changed;
        });
        var answer = new NetObject();
        answer.PutBool("success", code == PasswordChangeCode.Changed);
        answer.PutInt("status_code", (int)code);
        lock (house.Gate)
            player.Tell("CHANGE_PWD_RES", answer);
    }

    void Obey(TransportMessage message)
    {
        lock (house.Gate)
        {
            if (hasEnded)
                return;
            switch (message.Kind)
            {
                case MessageKind.JoinRoom:
                    house.Join(player!, message.RoomName!);
                    break;
                case MessageKind.LeaveRoom when player!.Seat?.Room.Id == message.RoomName:
                    House.Leave(player);
                    break;
                case MessageKind.LeaveRoom:
                    break;
                case MessageKind.Extension:
                    SessionCommands.Obey(house, player!, message.Cmd!, message.Params!);
                    break;
                default:
                    throw new WireFormatException($"{message.Kind} from a client");
            }
        }
    }

    void Watch()
    {
        if (isInQueue)
        {
            // Nothing is read meanwhile, so no answer is expected; the ping keeps the client's end alive.
            outbox.Write(FrameSerializer.Ping);
            alarm = house.Alarms.After(SignInTime, Watch);
        }
        else if (player == null)
        {
            End("no sign-in");
        }
        else
        {
            Ping();
        }
    }

    void Ping()
    {
        if (pingsUnanswered++ == PingsUnansweredAtMost)
        {
            house.Log($"{Who} has fallen silent");
            Close();
            return;
        }
        outbox.Write(FrameSerializer.Ping);
        player!.Tell("CHTBT", new NetObject());
        alarm = house.Alarms.After(BetweenPings, Watch);
    }
}
