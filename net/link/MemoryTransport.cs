namespace Salon.Net;

/// The same link without a socket and without a thread: whoever holds the other end is handed this object
/// when the client connects, hears the client's lines and answers with lines.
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
