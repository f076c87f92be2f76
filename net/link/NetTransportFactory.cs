namespace Salon.Net;

public static class NetTransportFactory
{
    /// Called for each connection; without it, the client can't connect.
    public static Func<ITransport>? Create { get; set; }

    /// Connects to a server by host and port. Replace it to play over something other than a socket.
    public static Func<string, int, ITransport> Dial { get; set; } =
        (_, _) => throw new InvalidOperationException("ServerBootstrap.Boot has not run yet");
}
