using System.Collections.Concurrent;
using System.Security.Authentication;

namespace Salon.Net.Tests;

public sealed class NetworkTransportTests : IDisposable
{
    const string Hello = "{\"t\":\"hello\",\"proto\":1}\n";

    static readonly TimeSpan Limit = TimeSpan.FromSeconds(20);

    readonly TlsServer server = new();
    readonly FakeTimeProvider clock = new();
    readonly ConcurrentQueue<string> log = new();
    NetworkTransport? transport;

    public void Dispose()
    {
        transport?.Close();
        server.Dispose();
    }

    [Fact]
    public void Frames_go_both_ways_over_tls_12()
    {
        Connect();

        server.Say("{\"t\":\"ping\"}\r\n{\"t\":\"loginOk\",\"user\":\"Zoë\"}\r\n");
        transport!.Send(new() { Kind = MessageKind.JoinRoom, RoomName = "SicBo" });

        Assert.Equal("Zoë", Next().UserName);
        Assert.Equal(["""{"t":"join","room":"SicBo"}""", FrameSerializer.Pong], new[] { server.Hear(), server.Hear() }.Order());
        Assert.Equal(SslProtocols.Tls12, server.Protocol);
        Assert.Empty(log);
    }

    [Fact]
    public void Lines_may_arrive_byte_by_byte_or_many_at_once()
    {
        Connect();
        var line = """{"t":"ext","cmd":"é€","p":{"x":["i",1]}}""" + "\n";

        foreach (var part in line.Chunk(1))
            server.Say(new string(part));
        server.Say(string.Concat(Enumerable.Repeat(line, 500)));

        for (var i = 0; i < 501; i++)
        {
            var message = Next();
            Assert.Equal("é€", message.Cmd);
            Assert.Equal(1, message.Params!.GetInt("x"));
        }
    }

    [Theory]
    [InlineData(" ", true)]
    [InlineData("f", false)]
    public void The_pin_alone_decides_whom_to_trust(string added, bool trusted)
    {
        Open(TlsServer.Digest.ToUpperInvariant() + added);
        if (trusted)
        {
            server.Accept();
            server.Say(Hello);
            Assert.True(Next().Success);
            return;
        }
        AssertRefused();
    }

    [Fact]
    public void One_wrong_digit_in_the_pin_refuses_the_server()
    {
        var digest = TlsServer.Digest;
        Open((digest[0] == '0' ? '1' : '0') + digest[1..]);

        AssertRefused();
    }

    [Fact]
    public void A_server_without_tls_12_is_refused()
    {
        Open(TlsServer.Digest);

        Assert.ThrowsAny<Exception>(() => server.Accept(SslProtocols.Tls13));

        AssertEnd(MessageKind.ConnectResult, "connect", "connect failed: ");
    }

    [Fact]
    public void A_closed_port_fails_to_connect()
    {
        server.Dispose();

        Open(TlsServer.Digest);

        AssertEnd(MessageKind.ConnectResult, "connect", "connect failed: ");
    }

    [Fact]
    public void A_host_that_does_not_take_the_call_is_given_ten_seconds()
    {
        using var busy = new BusyPort();
        transport = new NetworkTransport("localhost", busy.Port, TlsServer.Digest, log.Enqueue, clock);
        transport.Open();

        TransportMessage? last = null;
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                clock.Advance(TimeSpan.FromSeconds(1));
                Thread.Sleep(20);
                return transport.TryReceive(out last);
            },
            Limit));

        Assert.Equal("timeout", last!.Reason);
        Assert.Empty(log);
        AssertNothingMore();
    }

    [Fact]
    public void A_server_that_never_secures_the_link_is_given_ten_seconds()
    {
        Open(TlsServer.Digest);
        server.AcceptAndStall();

        clock.Advance(TimeSpan.FromSeconds(9.9));
        AssertNothingMore();
        clock.Advance(TimeSpan.FromSeconds(0.2));

        AssertEnd(MessageKind.ConnectResult, "connect", "connect failed: ");
    }

    [Fact]
    public void A_silent_server_is_given_forty_five_seconds()
    {
        Connect();

        clock.Advance(TimeSpan.FromSeconds(44.9));
        server.Say("{\"t\":\"loginOk\",\"user\":\"ann\"}\n");
        Assert.Equal("ann", Next().UserName);
        clock.Advance(TimeSpan.FromSeconds(44.9));
        Assert.False(transport!.TryReceive(out _));
        clock.Advance(TimeSpan.FromSeconds(0.2));

        AssertEnd(MessageKind.ConnectionLost, "io", "link lost: ");
    }

    [Fact]
    public void A_server_that_takes_nothing_is_given_ten_seconds()
    {
        Connect();
        var parameters = new NetObject();
        parameters.PutUtfString("x", new string('x', 60_000));
        var sending = new Thread(() =>
        {
            for (var i = 0; i < 2_000 && log.IsEmpty; i++)
                transport!.Send(new() { Kind = MessageKind.Extension, Cmd = "c", Params = parameters });
        });

        sending.Start();
        while (!sending.Join(50))
            clock.Advance(TimeSpan.FromSeconds(1));

        AssertEnd(MessageKind.ConnectionLost, "io", "write failed: ");
    }

    [Theory]
    [InlineData("""{"t":"ext","cmd":"c""")]
    [InlineData("")]
    public void A_link_cut_by_the_server_is_lost(string rest)
    {
        Connect();

        server.Say(rest);
        server.HangUp();

        var last = Next();
        Assert.Equal(MessageKind.ConnectionLost, last.Kind);
        Assert.Equal(rest == "" ? "io" : "protocol", last.Reason);
        AssertNothingMore();
    }

    [Theory]
    [InlineData(65_536, null)]
    [InlineData(65_537, "protocol")]
    public void Lines_longer_than_65536_bytes_end_the_link(int length, string? reason)
    {
        Connect();
        var frame = """{"t":"loginOk","user":"ann"}""";

        server.Say(frame + new string(' ', length - frame.Length) + "\n");

        var next = Next();
        Assert.Equal(reason is null ? MessageKind.LoginOk : MessageKind.ConnectionLost, next.Kind);
        Assert.Equal(reason, next.Reason);
    }

    [Fact]
    public void Closing_is_silent_at_any_moment()
    {
        Open(TlsServer.Digest);
        server.AcceptAndStall();
        transport!.Close();
        AssertNothingMore();

        Connect();
        transport.Close();
        transport.Close();
        transport.Send(new() { Kind = MessageKind.JoinRoom, RoomName = "SicBo" });

        Assert.Null(server.Hear());
        AssertNothingMore();
        Assert.Empty(log);
    }

    [Fact]
    public void A_host_is_needed()
    {
        var error = Assert.Throws<ArgumentException>(() => new NetworkTransport("", 1, null, null, clock));

        Assert.Equal("host", error.ParamName);
    }

    void Open(string pin)
    {
        transport = new NetworkTransport("localhost", server.Port, pin, log.Enqueue, clock);
        transport.Open();
        transport.Open();
    }

    void Connect()
    {
        Open(TlsServer.Digest);
        server.Accept();
        server.Say(Hello);
        Assert.True(Next().Success);
    }

    TransportMessage Next()
    {
        TransportMessage? message = null;
        Assert.True(SpinWait.SpinUntil(() => transport!.TryReceive(out message), Limit), "nothing came");
        return message!;
    }

    void AssertRefused()
    {
        string? heard = null;
        Record.Exception(() =>
        {
            server.Accept();
            server.Say(Hello);
            heard = server.Hear();
        });
        Assert.Null(heard);
        var last = Next();
        Assert.False(last.Success);
        Assert.Equal("pin", last.Reason);
        Assert.Equal(["NetworkTransport: certificate digest mismatch"], log);
        AssertNothingMore();
    }

    void AssertEnd(MessageKind kind, string reason, string remark)
    {
        var last = Next();
        Assert.Equal(kind, last.Kind);
        Assert.False(last.Success);
        Assert.Equal(reason, last.Reason);
        Assert.StartsWith($"NetworkTransport: {remark}", Assert.Single(log));
        AssertNothingMore();
    }

    void AssertNothingMore()
    {
        Thread.Sleep(50);
        Assert.False(transport!.TryReceive(out _));
    }
}
