using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;

namespace Salon.Net;

/// Handles the server's lines, whatever carries them: expects the greeting first, answers pings,
/// queues frames, and ends with exactly one record that says why the link ended.
public abstract class LineTransport : ITransport
{
    public const int ConnectTimeoutMs = 10_000;
    public const int IdleTimeoutMs = 45_000;

    readonly Action<string> log;
    readonly ConcurrentQueue<TransportMessage> inbox = new();
    readonly ITimer silence;
    volatile bool closed;
    volatile bool ready;
    volatile int ended;

    protected LineTransport(Action<string>? log, TimeProvider clock)
    {
        this.log = log ?? (_ => { });
        silence = clock.CreateTimer(_ => SilentForTooLong(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    int Patience => ready ? IdleTimeoutMs : ConnectTimeoutMs;

    protected bool Over => closed || ended != 0;

    public abstract void Open();

    public void Send(TransportMessage? message)
    {
        if (message is null || closed || !ready)
            return;
        string line;
        try
        {
            line = FrameSerializer.FormatFrame(message);
        }
        catch (WireFormatException error)
        {
            Log($"dropped {message.Kind}: {error.Message}");
            return;
        }
        WriteLine(line);
    }

    public bool TryReceive([NotNullWhen(true)] out TransportMessage? message) => inbox.TryDequeue(out message);

    public void Close()
    {
        closed = true;
        silence.Dispose();
        CloseSocket();
    }

    protected abstract void WriteLine(string line);

    protected abstract void CloseSocket();

    protected void Log(string text) => log($"NetworkTransport: {text}");

    protected void Heard()
    {
        if (!Over)
            silence.Change(TimeSpan.FromMilliseconds(Patience), Timeout.InfiniteTimeSpan);
    }

    /// Returns false when there is nothing more to read.
    protected bool Accept(string line)
    {
        if (closed)
            return false;
        if (line.EndsWith('\r'))
            line = line[..^1];
        if (FrameSerializer.IsControl(line, out var which))
        {
            if (which == "ping")
                WriteLine(FrameSerializer.Pong);
            return true;
        }
        var message = FrameSerializer.ParseFrame(line);
        if (message is null)
            return true;
        return ready ? Take(message) : Greet(message);
    }

    bool Greet(TransportMessage message)
    {
        if (message.Kind != MessageKind.ConnectResult)
            throw new WireFormatException($"expected hello, got {message.Kind}");
        if (!message.Success)
        {
            Terminal(message);
            return false;
        }
        ready = true;
        Heard();
        inbox.Enqueue(message);
        return true;
    }

    bool Take(TransportMessage message)
    {
        if (message.Kind == MessageKind.ConnectionLost)
        {
            Terminal(message);
            return false;
        }
        inbox.Enqueue(message);
        return true;
    }

    protected void Fail(Exception error)
    {
        if (ready)
            Lost(error is WireFormatException ? "protocol" : "io", $"link lost: {error.Message}");
        else
            Refused("connect", $"connect failed: {error.Message}");
    }

    /// Until the greeting has arrived, the client expects a failed connection, not a lost one.
    protected void Broken(string? remark = null)
    {
        if (ready)
            Lost("io", remark);
        else
            Refused("connect", remark);
    }

    protected void Refused(string reason, string? remark = null) =>
        Terminal(new() { Kind = MessageKind.ConnectResult, Reason = reason }, remark);

    void Lost(string reason, string? remark) =>
        Terminal(new() { Kind = MessageKind.ConnectionLost, Reason = reason }, remark);

    void SilentForTooLong() => Fail(new TimeoutException($"nothing heard for {Patience} ms"));

    void Terminal(TransportMessage last, string? remark = null)
    {
        if (Interlocked.Exchange(ref ended, 1) == 0 && !closed)
        {
            if (remark is not null)
                Log(remark);
            inbox.Enqueue(last);
        }
        silence.Dispose();
        CloseSocket();
    }
}
