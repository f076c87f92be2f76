namespace Salon.Net;

public static class NetTransportFactory
{
    public static Func<ITransport>? Create { get; set; }
}
