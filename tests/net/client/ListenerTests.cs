/*
 * Checks how the client hands queued events to its listeners: the order, repeated registration,
 * failures and the switch that holds delivery back. Messages from the server wait in a queue until
 * ProcessEvents runs, and the listeners add what they hear to the events list that the assertions
 * read.
 */
namespace Salon.Net.Tests;

/// <summary>
/// Tests in one xUnit collection do not run in parallel with each other, which matters for state
/// such as the static NetTransportFactory.Create.
/// </summary>
[Collection("process-wide")]
public sealed class ListenerTests : ClientFixture
{
    [Fact]
    public void A_listener_runs_as_often_as_it_was_added_and_in_that_order()
    {
        Connect();
        events.Clear();
        client.AddEventListener(NetEvent.LOGIN, Second);
        // Record was already listening after Connect, so it is now registered twice, with Second
        // in between.
        client.AddEventListener(NetEvent.LOGIN, Record);

        SignIn();
        // One call removes one registration, the later one here, as the next sign-in gives login
        // before second. Of the two removals further down, the second finds nothing and does no
        // harm.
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
    public void Events_after_a_failing_listener_wait_for_the_next_pump()
    {
        Connect();
        events.Clear();
        var failing = true;
        client.RemoveAllEventListeners();
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, Fail);
        client.AddEventListener(NetEvent.EXTENSION_RESPONSE, Record);
        foreach (var cmd in new[] { "one", "two", "three" })
            server!.Deliver($$"""{"t":"ext","cmd":"{{cmd}}"}""");

        // The failure ends this pump: Record, which comes after Fail, does not hear "one", and the
        // other two messages stay queued. "one" itself is not delivered again.
        var error = Assert.ThrowsAny<Exception>(client.ProcessEvents);
        Assert.Empty(events);
        failing = false;
        Answer("""{"t":"ext","cmd":"four"}""");

        // Splitting "extensionResponse cmd=two" at spaces and equals signs puts the command at
        // index 2.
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

        // The connection event was kept, not lost, and arrives once the mode is on and the queue
        // is pumped.
        client.ThreadSafeMode = true;
        client.ProcessEvents();
        Assert.Equal(["connection success=True"], events);
    }
}
