/*
 * Checks that Boot installs a transport factory for a pin of 64 characters and none for the other
 * lengths tried, and what it logs in both cases. A test fills the static ServerSettings, calls
 * Boot with loggers that prefix the level, then looks at NetTransportFactory and log.
 */
namespace Salon.Net.Tests;

/// <summary>
/// These tests change static state and must not overlap; xUnit runs the tests of one collection in
/// turn.
/// </summary>
[Collection("process-wide")]
public sealed class ServerBootstrapTests : IDisposable
{
    readonly List<string> log = [];

    /// <summary>
    /// Boot has to run after the settings are cleared, so that the factory follows them, and before
    /// the log hooks are emptied, so that nothing it puts there stays.
    /// </summary>
    public void Dispose()
    {
        ServerSettings.Host = "";
        ServerSettings.CertSha256 = "";
        Boot();
        NetLog.Info = NetLog.Warn = NetLog.Error = _ => { };
    }

    [Theory]
    [InlineData(0)]
    [InlineData(63)]
    [InlineData(65)]
    public void Without_a_complete_pin_nothing_connects(int length)
    {
        ServerSettings.CertSha256 = new string('a', length);

        Boot();

        Assert.Null(NetTransportFactory.Create);
        Assert.Equal(["error ServerBootstrap: no server certificate pin in this build; refusing to connect"], log);
    }

    [Fact]
    public void With_a_pin_each_connection_gets_its_own_transport()
    {
        ServerSettings.Host = "casino.example";
        ServerSettings.CertSha256 = new string('a', 64);

        Boot();

        var first = NetTransportFactory.Create!();
        Assert.IsType<NetworkTransport>(first);
        Assert.NotSame(first, NetTransportFactory.Create());
        Assert.Equal(["info ServerBootstrap: game server casino.example:9934 (pinned certificate)"], log);
    }

    [Fact]
    public void The_transport_factory_can_be_replaced_after_the_start()
    {
        ServerSettings.Host = "casino.example";
        ServerSettings.CertSha256 = new string('a', 64);
        Boot();
        var calls = new List<string>();

        // Dial is set after Boot and still takes effect, so Create has to look it up when called,
        // not keep an earlier value.
        NetTransportFactory.Dial = (host, port) =>
        {
            calls.Add($"{host}:{port}");
            return new MemoryTransport(_ => { }, TimeProvider.System);
        };

        Assert.IsType<MemoryTransport>(NetTransportFactory.Create!());
        Assert.Equal(["casino.example:9934"], calls);
    }

    void Boot() => ServerBootstrap.Boot(
        text => log.Add($"info {text}"),
        text => log.Add($"warn {text}"),
        text => log.Add($"error {text}"),
        TimeProvider.System);
}
