/*
 * Gives a test a real transport, a server for it and a clock that stands still until moved. Open
 * starts the transport without waiting for the server, and Connect goes on through the TLS
 * handshake and the greeting. The transport works on other threads, so Next polls for messages and
 * log is a concurrent queue.
 */
using System.Collections.Concurrent;

namespace Salon.Net.Tests;

/// A transport and a real TLS server on this machine, on a clock that the test moves.
public abstract class TransportFixture : IDisposable
{
    private protected const string Hello = "{\"t\":\"hello\",\"proto\":1}\n";

    /// <summary>
    /// Real time, not the clock's: the longest that a test waits for something to arrive.
    /// </summary>
    private protected static readonly TimeSpan Limit = TimeSpan.FromSeconds(20);

    private protected readonly TlsServer server = new();
    private protected readonly FakeTimeProvider clock = new();
    private protected readonly ConcurrentQueue<string> log = new();
    private protected NetworkTransport? transport;

    public void Dispose()
    {
        transport?.Close();
        server.Dispose();
    }

    private protected void Open(string pin)
    {
        transport = new NetworkTransport("localhost", server.Port, pin, log.Enqueue, clock);
        transport.Open();
        // A second call must have no effect, which all tests that come through here check in
        // passing.
        transport.Open();
    }

    private protected void Connect()
    {
        Open(TlsServer.Digest);
        server.Accept();
        server.Say(Hello);
        Assert.True(Next().Success);
    }

    private protected TransportMessage Next()
    {
        TransportMessage? message = null;
        Assert.True(SpinWait.SpinUntil(() => transport!.TryReceive(out message), Limit), "nothing came");
        return message!;
    }

    private protected void AssertRefused()
    {
        string? heard = null;
        // The client may drop the link during any of these calls; an exception and an end of
        // stream both leave heard null.
        Record.Exception(() =>
        {
            server.Accept();
            server.Say(Hello);
            heard = server.Handle();
        });
        Assert.Null(heard);
        var last = Next();
        Assert.False(last.Success);
        Assert.Equal("pin", last.Reason);
        Assert.Equal(["NetworkTransport: certificate digest mismatch"], log);
        AssertNothingMore();
    }

    private protected void AssertEnd(MessageKind kind, string reason, string remark)
    {
        var last = Next();
        Assert.Equal(kind, last.Kind);
        Assert.False(last.Success);
        Assert.Equal(reason, last.Reason);
        Assert.StartsWith($"NetworkTransport: {remark}", Assert.Single(log));
        AssertNothingMore();
    }

    private protected void AssertNothingMore()
    {
        // Gives a late message from another thread a moment to turn up before the queue is called
        // empty.
        Thread.Sleep(50);
        Assert.False(transport!.TryReceive(out _));
    }
}
