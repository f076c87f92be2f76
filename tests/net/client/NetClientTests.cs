/*
 * Takes the client through connecting, signing in, entering rooms and closing, against a server
 * that the test plays itself. The heard list holds the JSON that the client sent, events what its
 * listeners received and log its warnings, so each test can check all three sides. Requests act at
 * once, but events only reach listeners when the queue is pumped, which is why the order of calls
 * matters.
 */
namespace Salon.Net.Tests;

[Collection("process-wide")]
public sealed class NetClientTests : ClientFixture
{
    [Fact]
    public void A_whole_session_from_connection_to_goodbye_works()
    {
        Connect();
        client.Send(new LoginRequest("ann", "secret", "checkingserver", null));
        // A refused login leaves the connection open, so the acceptance that follows still counts.
        Answer("""{"t":"loginErr","code":3,"msg":"no"}""", """{"t":"loginOk","user":"ann"}""");
        client.Send(new JoinRoomRequest("SicBo"));
        Answer("""{"t":"joinOk","room":"SicBo","id":7}""", """{"t":"ext","cmd":"LR","p":{"realchips":["d",5]}}""");
        Assert.Equal(7, client.LastJoinedRoom!.Id);
        Assert.Same(client.LastJoinedRoom, client.GetRoomByName("SicBo"));
        client.Send(new LeaveRoomRequest());
        // Leaving takes effect when the request is sent; the client does not wait for an answer,
        // and no event reports it.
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
    public void Invalid_calls_are_ignored_with_a_warning()
    {
        // Sent before there is a connection, so it is dropped and not kept for later.
        client.Send(new ExtensionRequest("MD", null));
        Connect();
        client.Connect("", 0);
        client.Send(null);
        client.Send(new Unheard());
        client.Send(new LeaveRoomRequest());
        client.Send(new JoinRoomRequest(1));
        // Only one join may be under way. Room 2 is dropped while room 1 is unanswered, and the
        // refusal of room 1 then clears the way for room 3.
        client.Send(new JoinRoomRequest(2));
        // A login message belongs to the direction from client to server, so its arrival here is
        // only logged.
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
        // Keeps the parameters of the first response only.
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, evt => first ??= (NetObject)evt.Params["params"]);
        var bet = new NetObject();
        bet.PutInt("x", 1);
        // An open session keeps its own transport, so clearing the factory now must not disturb
        // it.
        NetTransportFactory.Create = null;

        client.Send(new ExtensionRequest("MD", bet));
        // The bet is changed after sending, yet the server must still read 1.
        bet.PutInt("x", 2);
        Answer("""{"t":"ext","cmd":"MR"}""");

        Assert.Equal(["""{"t":"ext","cmd":"MD","p":{"x":["i",1]}}"""], heard);
        // The answer had no parameters, and the listener gets an empty object for them, not null.
        Assert.Equal(0, first!.Size());
    }

    [Fact]
    public void A_refused_connection_leaves_the_client_ready_for_another()
    {
        client.Connect("", 0);
        // Given up before the server's greeting, so there is neither a success nor a loss to
        // report.
        client.Disconnect();
        client.ProcessEvents();
        Assert.Empty(events);

        client.Connect("", 0);
        // The greeting names protocol 2 where the successful ones name 1, so the connection fails.
        Answer("""{"t":"hello","proto":2}""");
        Connect();
        client.Disconnect();
        // The second call finds no session and adds no further connectionLost.
        client.Disconnect();
        client.ProcessEvents();

        Assert.Equal(["connection success=False", "connection success=True", "connectionLost reason=manual"], events);
    }

    [Fact]
    public void Without_a_transport_the_connection_fails_at_the_next_pump()
    {
        NetTransportFactory.Create = null;

        client.Connect("", 0);
        // The failure is queued like other events, so Connect does not call listeners from within
        // itself.
        Assert.Empty(events);
        client.ProcessEvents();

        Assert.Equal(["connection success=False"], events);
        Assert.Equal(["NetClient.Connect: no transport configured (NetTransportFactory.Create is null)"], log);
    }

    /// <summary>
    /// A request type that the client has no handling for.
    /// </summary>
    sealed class Unheard : IRequest;
}
