namespace Salon.Net.Tests;

[Collection("process-wide")]
public sealed class NetClientTests : IDisposable
{
    readonly FakeTimeProvider clock = new();
    readonly List<string> log = [];
    readonly List<string> heard = [];
    readonly List<string> events = [];
    readonly NetClient client = new(false);
    MemoryTransport? server;

    public NetClientTests()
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

    [Fact]
    public void An_evening_from_connection_to_goodbye()
    {
        Connect();
        client.Send(new LoginRequest("ann", "secret", "checkingserver", null));
        Answer("""{"t":"loginErr","code":3,"msg":"no"}""", """{"t":"loginOk","user":"ann"}""");
        client.Send(new JoinRoomRequest("SicBo"));
        Answer("""{"t":"joinOk","room":"SicBo","id":7}""", """{"t":"ext","cmd":"LR","p":{"realchips":["d",5]}}""");
        Assert.Equal(7, client.LastJoinedRoom!.Id);
        Assert.Same(client.LastJoinedRoom, client.GetRoomByName("SicBo"));
        client.Send(new LeaveRoomRequest());
        Assert.Null(client.LastJoinedRoom);
        Assert.Null(client.GetRoomByName("SicBo"));
        Answer("""{"t":"bye","reason":"closing"}""");

        Assert.False(client.IsConnected);
        Assert.Equal(
            [
                """{"t":"login","user":"ann","pass":"secret","zone":"checkingserver","p":{}}""",
                """{"t":"join","room":"SicBo"}""",
                """{"t":"leave","room":"SicBo"}""",
            ],
            heard);
        Assert.Equal(
            [
                "connection success=True", "loginError errorCode=3 errorMessage=no", "login", "roomJoin",
                "extensionResponse cmd=LR params={ realchips: (DOUBLE) 5; }", "connectionLost reason=closing",
            ],
            events);
        Assert.Empty(log);
    }

    [Fact]
    public void Misuse_is_dropped_with_a_warning()
    {
        client.Send(new ExtensionRequest("MD", null));
        Connect();
        client.Connect("", 0);
        client.Send(null);
        client.Send(new Unheard());
        client.Send(new LeaveRoomRequest());
        client.Send(new JoinRoomRequest(1));
        client.Send(new JoinRoomRequest(2));
        Answer("""{"t":"login","user":"","pass":"","zone":""}""", """{"t":"joinErr","room":"1","code":1,"msg":""}""");
        client.Send(new JoinRoomRequest(3));

        Assert.Equal(["""{"t":"join","room":"1"}""", """{"t":"join","room":"3"}"""], heard);
        Assert.Equal(
            [
                "NetClient.Send dropped (not connected): ExtensionRequest",
                "NetClient.Connect ignored: a session is already open",
                "NetClient.Send dropped: null request",
                "NetClient.Send dropped: unsupported request Unheard",
                "LeaveRoomRequest dropped: not in a room",
                "JoinRoomRequest dropped: a join is already pending",
                "NetClient: unexpected transport message Login",
            ],
            log);
    }

    [Fact]
    public void Parameters_are_copied_when_they_are_sent()
    {
        Connect();
        NetObject? first = null;
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, evt => first ??= (NetObject)evt.Params["params"]);
        var bet = new NetObject();
        bet.PutInt("x", 1);
        NetTransportFactory.Create = null;

        client.Send(new ExtensionRequest("MD", bet));
        bet.PutInt("x", 2);
        Answer("""{"t":"ext","cmd":"MR"}""");

        Assert.Equal(["""{"t":"ext","cmd":"MD","p":{"x":["i",1]}}"""], heard);
        Assert.Equal(0, first!.Size());
    }

    [Fact]
    public void A_refused_connection_leaves_the_client_ready_for_another()
    {
        client.Connect("", 0);
        client.Disconnect();
        client.ProcessEvents();
        Assert.Empty(events);

        client.Connect("", 0);
        Answer("""{"t":"hello","proto":2}""");
        Connect();
        client.Disconnect();
        client.Disconnect();
        client.ProcessEvents();

        Assert.Equal(["connection success=False", "connection success=True", "connectionLost reason=manual"], events);
    }

    [Fact]
    public void Without_a_transport_the_connection_fails_at_the_next_pump()
    {
        NetTransportFactory.Create = null;

        client.Connect("", 0);
        Assert.Empty(events);
        client.ProcessEvents();

        Assert.Equal(["connection success=False"], events);
        Assert.Equal(["NetClient.Connect: no transport configured (NetTransportFactory.Create is null)"], log);
    }

    [Fact]
    public void A_listener_runs_as_often_as_it_was_added_and_in_that_order()
    {
        Connect();
        events.Clear();
        client.AddEventListener(NetEvent.LOGIN, Second);
        client.AddEventListener(NetEvent.LOGIN, Record);

        SignIn();
        client.RemoveEventListener(NetEvent.LOGIN, Record);
        SignIn();
        client.RemoveEventListener(NetEvent.LOGIN, Record);
        client.RemoveEventListener(NetEvent.LOGIN, Record);
        SignIn();
        client.RemoveAllEventListeners();
        SignIn();

        Assert.Equal(["login", "second", "login", "login", "second", "second"], events);

        void Second(BaseEvent evt) => events.Add("second");
        void SignIn() => Answer("""{"t":"loginOk","user":"ann"}""");
    }

    [Fact]
    public void What_follows_a_failing_listener_waits_for_the_next_pump()
    {
        Connect();
        events.Clear();
        var failing = true;
        client.RemoveAllEventListeners();
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, Fail);
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, Record);
        foreach (var cmd in new[] { "one", "two", "three" })
            server!.Deliver($$"""{"t":"ext","cmd":"{{cmd}}"}""");

        var error = Assert.ThrowsAny<Exception>(client.ProcessEvents);
        Assert.Empty(events);
        failing = false;
        Answer("""{"t":"ext","cmd":"four"}""");

        Assert.Equal(["two", "three", "four"], events.Select(text => text.Split('=', ' ')[2]));
        Assert.StartsWith("Error dispatching event extensionResponse: table fell over    at ", error.Message);
        Assert.IsType<FormatException>(error.InnerException);
        Assert.StartsWith(
            "Error dispatching event extensionResponse: System.FormatException: table fell over",
            Assert.Single(log));

        void Fail(BaseEvent evt)
        {
            if (failing)
                throw new FormatException("table fell over");
        }
    }

    [Fact]
    public void Nothing_is_delivered_while_thread_safe_mode_is_off()
    {
        client.ThreadSafeMode = false;
        client.Connect("", 0);
        Answer("""{"t":"hello","proto":1}""");
        Assert.Empty(events);

        client.ThreadSafeMode = true;
        client.ProcessEvents();
        Assert.Equal(["connection success=True"], events);
    }

    void Connect()
    {
        client.Connect("", 0);
        Answer("""{"t":"hello","proto":1}""");
        Assert.True(client.IsConnected);
    }

    void Answer(params string[] lines)
    {
        foreach (var line in lines)
            server!.Deliver(line);
        client.ProcessEvents();
    }

    void Record(BaseEvent evt)
    {
        Assert.Same(client, evt.Target);
        var values = evt.Params.Select(pair => $" {pair.Key}={(pair.Value as NetObject)?.GetDump() ?? pair.Value}");
        events.Add(evt.Type + string.Concat(values));
    }

    sealed class Unheard : IRequest;
}
