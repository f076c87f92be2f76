/*
 * Checks how a line transport treats greetings, pings, sending, silence and the end of a link,
 * without sockets or threads. The constructor opens a MemoryTransport whose sent lines land in
 * heard and whose remarks land in log. Say then plays the server, and TryReceive takes the
 * resulting messages from the queue. Time moves only when a test advances the clock.
 */
namespace Salon.Net.Tests;

public class LineTransportTests
{
    const string Hello = """{"t":"hello","proto":1}""";

    readonly FakeTimeProvider clock = new();
    readonly List<string> log = [];
    readonly List<string> heard = [];
    readonly MemoryTransport transport;

    public LineTransportTests()
    {
        transport = new MemoryTransport(link => link.LineSent += heard.Add, clock, log.Add);
        transport.Open();
    }

    /// <summary>
    /// Another protocol number has a reason of its own, while a wrong first message, unreadable
    /// text and a cut all give connect. The bye row says ConnectionLost because its line is parsed
    /// into that kind.
    /// </summary>
    [Theory]
    [InlineData("""{"t":"hello","proto":2}""", "proto", null)]
    [InlineData("""{"t":"loginOk","user":"ann"}""", "connect", "connect failed: expected hello, got LoginOk")]
    [InlineData("""{"t":"bye","reason":"full"}""", "connect", "connect failed: expected hello, got ConnectionLost")]
    [InlineData("HTTP/1.1 400 Bad Request", "connect", "connect failed: unexpected 'H' at 0")]
    [InlineData(null, "connect", null)]
    public void Before_the_greeting_any_end_counts_as_a_failed_connection(string? line, string reason, string? remark)
    {
        Say(line);

        AssertLast(MessageKind.ConnectResult, reason, remark);
    }

    [Theory]
    [InlineData("""{"t":"bye","reason":"closing"}""", "closing", null)]
    [InlineData("""{"t":"bye"}""", "protocol", "link lost: missing 'reason'")]
    [InlineData("{", "protocol", "link lost: unexpected end of JSON")]
    [InlineData(null, "io", null)]
    public void After_the_greeting_any_end_counts_as_a_lost_connection(string? line, string reason, string? remark)
    {
        Say(Hello);
        Say("""{"t":"loginOk","user":"ann"}""");
        Say(line);

        Assert.True(transport.TryReceive(out var greeting) && greeting.Success);
        Assert.True(transport.TryReceive(out var signedIn) && signedIn.UserName == "ann");
        AssertLast(MessageKind.ConnectionLost, reason, remark);
    }

    [Fact]
    public void Pings_are_answered_at_any_time_and_queue_nothing()
    {
        // Only the exact ping text earns a pong. The pong and the ping with a space produce
        // neither an answer nor a message.
        Say(FrameSerializer.Ping);
        Say(FrameSerializer.Pong);
        Say("""{"t": "ping"}""");

        Assert.Equal([FrameSerializer.Pong], heard);
        Assert.False(transport.TryReceive(out _));
    }

    [Fact]
    public void Nothing_is_sent_before_the_greeting_or_after_the_end()
    {
        var join = new TransportMessage { Kind = MessageKind.JoinRoom, RoomName = "SicBo" };

        transport.Send(join);
        Say(Hello);
        // Only this join is sent; the one before the greeting is dropped, not kept for later. A
        // null message is dropped without a remark, a kind with no wire form with one.
        transport.Send(join);
        transport.Send(null);
        transport.Send(new() { Kind = MessageKind.ConnectResult });
        transport.Close();
        transport.Send(join);

        Assert.Equal(["""{"t":"join","room":"SicBo"}"""], heard);
        Assert.Equal(["NetworkTransport: dropped ConnectResult: ConnectResult is not a wire message"], log);
    }

    [Fact]
    public void Silence_is_measured_by_the_clock_without_a_thread()
    {
        clock.Advance(TimeSpan.FromSeconds(9));
        Say(Hello);
        clock.Advance(TimeSpan.FromSeconds(44));
        // The ping comes at 53 s and restarts the count, so the link still stands at 97 s, 88 s
        // after the hello, and is lost at 98 s.
        Say(FrameSerializer.Ping);
        clock.Advance(TimeSpan.FromSeconds(44));
        Assert.Empty(log);
        clock.Advance(TimeSpan.FromSeconds(1));

        Assert.True(transport.TryReceive(out _));
        AssertLast(MessageKind.ConnectionLost, "io", "link lost: nothing heard for 45000 ms");
    }

    void Say(string? line)
    {
        if (line is null)
            transport.Cut();
        else
            transport.Deliver(line);
    }

    void AssertLast(MessageKind kind, string reason, string? remark)
    {
        // Another cut and greeting after the end must add neither a message nor a remark; the
        // checks below would show it.
        transport.Cut();
        Say(Hello);

        Assert.True(transport.TryReceive(out var last));
        Assert.Equal(kind, last.Kind);
        Assert.False(last.Success);
        Assert.Equal(reason, last.Reason);
        Assert.False(transport.TryReceive(out _));
        Assert.Equal(remark is null ? [] : [$"NetworkTransport: {remark}"], log);
    }
}
