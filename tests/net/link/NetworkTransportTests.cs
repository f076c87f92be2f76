/*
 * Runs NetworkTransport against a real TLS server on the same machine, to check what needs
 * sockets: splitting bytes into lines, the certificate pin, the TLS version and the ways a link
 * ends. Connect takes the link past the greeting, while Open leaves the handshake to the test,
 * which can accept, stall or spoil it. Results come from Next, which waits, or from the fixture's
 * assertions.
 */
using System.Security.Authentication;

namespace Salon.Net.Tests;

public sealed class NetworkTransportTests : TransportFixture
{
    [Fact]
    public void Frames_go_both_ways_over_tls_12()
    {
        Connect();

        server.Say("{\"t\":\"ping\"}\r\n{\"t\":\"loginOk\",\"user\":\"Zoë\"}\r\n");
        transport!.Send(new() { Kind = MessageKind.JoinRoom, RoomName = "SicBo" });

        Assert.Equal("Zoë", Next().UserName);
        // The join is sent from this thread while the pong answers incoming data, so either may
        // arrive first; sorting puts join before pong.
        Assert.Equal(["""{"t":"join","room":"SicBo"}""", FrameSerializer.Pong], new[] { server.Handle(), server.Handle() }.Order());
        Assert.Equal(SslProtocols.Tls12, server.Protocol);
        Assert.Empty(log);
    }

    [Fact]
    public void Lines_may_arrive_byte_by_byte_or_many_at_once()
    {
        Connect();
        var line = """{"t":"ext","cmd":"é€","p":{"x":["i",1]}}""" + "\n";

        // Chunk(1) splits by char, so é and € each go out whole, as two and three bytes.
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
    public void Only_the_pin_decides_which_server_is_trusted(string added, bool trusted)
    {
        // Upper case and a trailing space in the pin do no harm, but an extra f makes 65 digits,
        // which match no digest.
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
    public void A_server_is_refused_if_one_digit_of_the_pin_is_wrong()
    {
        var digest = TlsServer.Digest;
        Open((digest[0] == '0' ? '1' : '0') + digest[1..]);

        AssertRefused();
    }

    [Fact]
    public void A_certificate_makes_the_game_call_nobody()
    {
        Connect();

        Assert.False(TlsServer.IssuerWasCalled);
    }

    [Fact]
    public void A_server_without_tls_12_is_refused()
    {
        Open(TlsServer.Digest);

        // The client won't speak TLS 1.3, so the handshake fails on this side too and the
        // exception is expected.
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

    /// <summary>
    /// An end in the middle of a line is a protocol error, an end between lines is io.
    /// </summary>
    [Theory]
    [InlineData("""{"t":"ext","cmd":"c""")]
    [InlineData("")]
    public void A_connection_closed_by_the_server_counts_as_lost(string rest)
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

        // The frame is ASCII, so chars and bytes are equal in number. The line feed doesn't count
        // towards the limit.
        server.Say(frame + new string(' ', length - frame.Length) + "\n");

        var next = Next();
        Assert.Equal(reason is null ? MessageKind.LoginOk : MessageKind.ConnectionLost, next.Kind);
        Assert.Equal(reason, next.Reason);
    }

    [Fact]
    public void Closing_is_silent_at_any_moment()
    {
        Open(TlsServer.Digest);
        // This returns once the handshake has begun, so the first close falls in the middle of it.
        // Connect then replaces the transport with a second one.
        server.AcceptAndStall();
        transport!.Close();
        AssertNothingMore();

        Connect();
        transport.Close();
        transport.Close();
        transport.Send(new() { Kind = MessageKind.JoinRoom, RoomName = "SicBo" });

        Assert.Null(server.Handle());
        AssertNothingMore();
        Assert.Empty(log);
    }

    [Fact]
    public void A_host_is_required()
    {
        var error = Assert.Throws<ArgumentException>(() => new NetworkTransport("", 1, null, null, clock));

        Assert.Equal("host", error.ParamName);
    }
}
