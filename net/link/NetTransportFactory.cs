namespace Salon.Net;

public static class NetTransportFactory
{
    /// What the client calls for each connection; without it there is none.
    public static Func<ITransport>? Create { get; set; }

    /// How a server is reached by host and port. Replace this one to play over something else than a socket.
    public static Func<string, int, ITransport> Dial { get; set; } =
        (_, _) => throw new InvalidOperationException("ServerBootstrap.Boot has not run yet");
}
