/*
 * Carries one client from the greeting through sign-in to play. Bytes go through the inbox to
 * Take, which makes lines of them, and Handle answers pings, signs the player in, changes the
 * password or passes the message to Obey. Password checks run outside the house's gate because
 * they are slow; what changes the player or the house runs inside it, after a fresh look at
 * HasEnded. Begin must come before Write and Close. Close ends the visit once, whichever side asks
 * for it.
 */
using Salon.Net;

namespace Salon.GameServer;

/// One client's link, from its first byte to its end.
sealed class Visit(House house, IWire client) : IWire
{
    const string Hello = """{"t":"hello","proto":1}""";
    const int OldestVersion = 80;

    readonly LineReader reader = new();
    readonly Outbox outbox = new(client, house.Alarms);
    /// <summary>
    /// Cancelled when the visit ends. It serves both as the flag behind HasEnded and as the token
    /// that stops a password check in progress.
    /// </summary>
    readonly CancellationTokenSource gone = new();
    SilenceWatch watch = null!;
    Inbox inbox = null!;
    bool hasAskedToSignIn;
    volatile bool isSigningIn;

    /// <summary>
    /// The inbox and the watch are null until this has run. Creating the watch also starts the time
    /// that the client has to sign in.
    /// </summary>
    public void Begin()
    {
        inbox = new Inbox(Take);
        watch = new SilenceWatch(house, this);
        outbox.Write(Hello);
    }

    public Player? Player { get; private set; }

    /// Whether the client is neither signed in nor signing in.
    public bool IsStranger => Player == null && !isSigningIn;

    bool HasEnded => gone.IsCancellationRequested;

    public void Write(ReadOnlySpan<byte> bytes)
    {
        // The inbox refuses when too much piles up behind a line that is still being handled.
        if (!inbox.Add(bytes))
            Close();
    }

    async Task Take(ReadOnlyMemory<byte> bytes)
    {
        try
        {
            // The inbox passes on one batch at a time, so lines are handled in order. Once a line
            // has ended the visit, the lines after it are dropped.
            foreach (var line in reader.Take(bytes).TakeWhile(_ => !HasEnded))
                await Handle(line);
        }
        catch (OperationCanceledException) when (HasEnded)
        {
        }
        catch (Exception error) when (error is WireFormatException or InvalidCastException)
        {
            house.Log($"ended the link of {Who}: {error.Message}");
            End("protocol");
        }
        catch (Exception error)
        {
            if (!HasEnded)
                house.Log($"ERROR while {Who} was served: {error}");
            End("error");
        }
    }

    /// Called when the client has disconnected.
    public void Close()
    {
        // Door closes a visit both when reading stops and when the wire closes, so a second call
        // must do nothing.
        lock (house.Gate)
        {
            if (HasEnded)
                return;
            // HasEnded is true as soon as this returns, while the token's callbacks run elsewhere
            // and not under the gate.
            _ = gone.CancelAsync();
            watch.Stop();
            outbox.Close();
            house.SignOut(this, Player);
        }
    }

    public void End(string reason)
    {
        lock (house.Gate)
        {
            // Must precede Close, after which the outbox drops lines. Close enters the gate again,
            // which the same thread may do.
            Send(new() { Kind = MessageKind.ConnectionLost, Reason = reason });
            Close();
        }
    }

    public void Send(TransportMessage message)
    {
        house.FrameLog?.Invoke($"to {Who}: {FrameLog.Describe(message)}");
        var line = FrameSerializer.FormatFrame(message);
        // An extension message needs a signed-in player, as the mischief to play on it is taken
        // from there.
        if (message.Kind == MessageKind.Extension && Player!.TakeMischief(message.Cmd!) is { } mischief)
            outbox.Write(line, mischief);
        else
            outbox.Write(line);
    }

    public void Ping() => outbox.Write(FrameSerializer.Ping);

    string Who => Player?.Name ?? "a stranger";

    async Task Handle(string line)
    {
        // Any line counts as a sign of life, not only the answer to a ping.
        watch.Heard();
        if (FrameSerializer.IsControl(line, out var which))
        {
            if (which == "ping")
                outbox.Write(FrameSerializer.Pong);
            return;
        }
        if (FrameSerializer.ParseFrame(line) is not { } message)
            return;
        house.FrameLog?.Invoke($"from {Who}: {FrameLog.Describe(message)}");
        // A link gets one attempt. A second login ends it as a protocol error: here if the first
        // one failed, in Obey if it succeeded.
        if (message.Kind == MessageKind.Login && !hasAskedToSignIn)
            await SignIn(message);
        else if (Player == null)
            throw new WireFormatException($"{message.Kind} before the sign-in");
        else if (message is { Kind: MessageKind.Extension, Cmd: "CHANGE_PWD" })
            await ChangePassword(message.Params!);
        else
            Obey(message);
    }

    async Task SignIn(TransportMessage message)
    {
        // From here on the client is no stranger, so Door doesn't close its link to make room
        // while the password is checked.
        hasAskedToSignIn = isSigningIn = true;
        var name = Accounts.Named(message.UserName!);
        var code = await Check(name, message);
        lock (house.Gate)
        {
            // The client may have left during the check. Signing it in now would leave a player
            // whom no later Close signs out.
            if (HasEnded)
                return;
            // Asked under the same gate as the sign-in below, so that no one else can take the
            // place in between.
            if (code == SignInCode.Welcome && !house.HasRoomFor(name))
                code = SignInCode.AskAdministrator;
            if (code == SignInCode.Welcome)
            {
                Player = house.SignIn(this, name);
                Send(new() { Kind = MessageKind.LoginOk, UserName = name });
            }
            else
            {
                // The client closes the link; if it doesn't, the time to sign in runs out.
                Send(new() { Kind = MessageKind.LoginError, ErrorCode = (short)code, ErrorMessage = $"{code}" });
            }
            // Cleared only after Player is set; otherwise a client that was just welcomed would
            // count as a stranger for a moment.
            isSigningIn = false;
        }
    }

    async Task<SignInCode> Check(string name, TransportMessage login)
    {
        // The cheap refusals come first, so an old client or an impossible name costs no hashing.
        if (house.TakeSignInRefusal() is { } refusal)
            return refusal;
        if (login.Params!.GetInt("version") < OldestVersion)
            return SignInCode.OldVersion;
        if (!Accounts.IsName(name))
            return SignInCode.UnknownName;
        // This is the answer if too many are waiting already.
        var code = SignInCode.AskAdministrator;
        // The token keeps a client that has left from opening an account. The cancellation then
        // surfaces in Take, which ignores it.
        await InTurn(name, () => (code = house.Accounts.SignIn(name, login.Password!, gone.Token)) == SignInCode.Welcome);
        return code;
    }

    async Task ChangePassword(NetObject sent)
    {
        PasswordChangeCode? code = null;
        await InTurn(Player!.Name, () =>
        {
            // A missing field arrives as null or empty and is answered with FieldMissing.
            code = house.Accounts.ChangePassword(Player.Name, sent.GetUtfString("UP"), sent.GetUtfString("NP1"), sent.GetUtfString("NP2"));
            return code == PasswordChangeCode.Changed;
        });
        // If too many are waiting already, the lobby gets no answer and asks the player to try again.
        if (code == null)
            return;
        var answer = new NetObject();
        answer.PutBool("success", code == PasswordChangeCode.Changed);
        answer.PutInt("status_code", (int)code);
        lock (house.Gate)
            Player.Send("CHANGE_PWD_RES", answer);
    }

    /// Runs a password check, unless too many are waiting already.
    async Task InTurn(string name, Func<bool> check)
    {
        // Without a queue the check runs at once, and the caller waits for it.
        if (house.PasswordQueue is not { } queue)
        {
            check();
            return;
        }
        watch.Pause();
        await queue.Try(name, check, gone.Token);
        // Close stops the watch under this gate. Without the gate, Resume could set a new alarm
        // just after that, for a visit that has ended.
        lock (house.Gate)
        {
            if (!HasEnded)
                watch.Resume();
        }
    }

    void Obey(TransportMessage message)
    {
        lock (house.Gate)
        {
            if (HasEnded)
                return;
            switch (message.Kind)
            {
                case MessageKind.JoinRoom:
                    house.Join(Player!, message.RoomName!);
                    break;
                case MessageKind.LeaveRoom when Player!.Seat?.Room.Id == message.RoomName:
                    house.Leave(Player);
                    break;
                // A request to leave a room where the player doesn't sit is ignored. Without this
                // case it would reach the default and cost the client its link.
                case MessageKind.LeaveRoom:
                    break;
                case MessageKind.Extension:
                    SessionCommands.Obey(house, Player!, message.Cmd!, message.Params!);
                    break;
                default:
                    throw new WireFormatException($"{message.Kind} from a client");
            }
        }
    }
}
