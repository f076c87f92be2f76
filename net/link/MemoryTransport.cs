namespace Salon.Net;

/// The same link without a socket or a thread: when the client connects, the other end gets this object,
/// receives the client's lines and replies with lines.
public sealed class MemoryTransport(Action<MemoryTransport> connect, TimeProvider clock, Action<string>? log = null)
    : LineTransport(log, clock)
{
    bool opened;
    bool ended;

    public event Action<string>? LineSent;

    public event Action? Ended;

    public override void Open()
    {
        if (opened)
            return;
        opened = true;
        Heard();
        connect(this);
    }

    public void Deliver(string line)
    {
        if (ended)
            return;
        Heard();
        try
        {
            Accept(line);
        }
        catch (WireFormatException error)
        {
            Fail(error);
        }
    }

    public void Cut()
    {
        if (!ended)
            Broken();
    }

    protected override void WriteLine(string line)
    {
        if (!ended)
            LineSent?.Invoke(line);
    }

    protected override void CloseSocket()
    {
        if (ended)
            return;
        ended = true;
        Ended?.Invoke();
    }
}
