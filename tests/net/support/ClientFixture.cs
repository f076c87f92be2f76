/*
 * Puts a NetClient on an in-memory link, so that a test can play the server and inspect the
 * results. The constructor sets the static factory and log hooks and subscribes Record to the
 * client's events. Connect makes the client create its link, which fills server, and Answer
 * delivers lines to it. Dispose clears the static hooks, which would otherwise outlive the test.
 */
namespace Salon.Net.Tests;

/// A client whose server is the test, with everything that it sends, raises and logs.
public abstract class ClientFixture : IDisposable
{
    readonly FakeTimeProvider clock = new();
    protected readonly List<string> log = [];
    protected readonly List<string> heard = [];
    protected readonly List<string> events = [];
    protected readonly NetClient client = new(false);
    protected MemoryTransport? server;

    protected ClientFixture()
    {
        NetLog.Warn = log.Add;
        NetLog.Error = log.Add;
        NetTransportFactory.Create = () => new MemoryTransport(
            link =>
            {
                server = link;
                link.LineSent += heard.Add;
            },
            clock);
        foreach (var type in new[]
        {
            NetEvent.CONNECTION, NetEvent.CONNECTION_LOST, NetEvent.LOGIN, NetEvent.LOGIN_ERROR,
            NetEvent.ROOM_JOIN, NetEvent.ROOM_JOIN_ERROR, NetEvent.EXTENSION_RESPONSE,
        })
        {
            client.AddEventListener(type, Record);
        }
    }

    public void Dispose()
    {
        NetLog.Warn = _ => { };
        NetLog.Error = _ => { };
        NetTransportFactory.Create = null;
    }

    protected void Connect()
    {
        client.Connect("", 0);
        Answer("""{"t":"hello","proto":1}""");
        Assert.True(client.IsConnected);
    }

    /// <summary>
    /// Needs Connect first, because server is null until then. Delivered lines wait in the link
    /// until ProcessEvents lets the client take them and raise its events.
    /// </summary>
    protected void Answer(params string[] lines)
    {
        foreach (var line in lines)
            server!.Deliver(line);
        client.ProcessEvents();
    }

    protected void Record(BaseEvent evt)
    {
        Assert.Same(client, evt.Target);
        // Each parameter adds a space and key=value, so an id of 4 adds " id=4"; a NetObject is
        // shown as its dump.
        var values = evt.Params.Select(pair => $" {pair.Key}={(pair.Value as NetObject)?.GetDump() ?? pair.Value}");
        events.Add(evt.Type + string.Concat(values));
    }
}
