/*
 * Checks the time limits for connecting, the TLS handshake, silence and writing by moving the
 * fixture's clock instead of waiting. Where the moment at which a limit starts is unknown, the
 * clock moves in small steps between short real pauses; elsewhere two jumps straddle the limit.
 */
namespace Salon.Net.Tests;

public sealed class TimeLimitTests : TransportFixture
{
    [Fact]
    public void A_host_that_does_not_accept_is_given_up_after_ten_seconds()
    {
        using var busy = new BusyPort();
        transport = new NetworkTransport("localhost", busy.Port, TlsServer.Digest, log.Enqueue, clock);
        transport.Open();

        TransportMessage? last = null;
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                // A single jump could come before the transport has set its timer, so the clock
                // steps on until a message appears or 20 real seconds pass.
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
    public void A_server_that_never_finishes_the_tls_handshake_is_given_up_after_ten_seconds()
    {
        Open(TlsServer.Digest);
        server.AcceptAndStall();

        clock.Advance(TimeSpan.FromSeconds(9.9));
        AssertNothingMore();
        clock.Advance(TimeSpan.FromSeconds(0.2));

        AssertEnd(MessageKind.ConnectResult, "connect", "connect failed: ");
    }

    [Fact]
    public void A_silent_server_is_given_up_after_45_seconds()
    {
        Connect();

        clock.Advance(TimeSpan.FromSeconds(44.9));
        server.Say("{\"t\":\"loginOk\",\"user\":\"ann\"}\n");
        Assert.Equal("ann", Next().UserName);
        // The login restarted the count, so the link still stands 89.8 s after the greeting; the
        // next step makes 45.1 s of silence.
        clock.Advance(TimeSpan.FromSeconds(44.9));
        Assert.False(transport!.TryReceive(out _));
        clock.Advance(TimeSpan.FromSeconds(0.2));

        AssertEnd(MessageKind.ConnectionLost, "io", "link lost: ");
    }

    [Fact]
    public void A_server_that_never_reads_is_given_up_after_ten_seconds()
    {
        Connect();
        var parameters = new NetObject();
        parameters.PutUtfString("x", new string('x', 60_000));
        // Nobody reads these frames, so buffers fill and a Send may block. A thread of its own
        // leaves this one free to move the clock.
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
}
