using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Salon.GameServer;

/// <summary>Lets clients of this machine in, over TLS.</summary>
public sealed class Door : IDisposable
{
    const int MostGuests = 200;
    static readonly TimeSpan HandshakeTime = TimeSpan.FromSeconds(10);
    static readonly TimeSpan GoodbyeTime = TimeSpan.FromSeconds(2);

    readonly House house;
    readonly SslServerAuthenticationOptions identity;
    readonly TcpListener listener;
    int guests;

    public Door(House house, X509Certificate2 certificate, int port)
    {
        this.house = house;
        identity = new()
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(certificate, null, offline: true),
            EnabledSslProtocols = SslProtocols.Tls12,
        };
        listener = new(IPAddress.Loopback, port);
        try
        {
            listener.Start();
        }
        catch (SocketException error) when (error.SocketErrorCode == SocketError.AddressAlreadyInUse)
        {
            throw new HouseException($"Port {port} is taken by another program.");
        }
        _ = Welcome();
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>How many links are open.</summary>
    public int Guests => guests;

    public void Dispose() => listener.Dispose();

    async Task Welcome()
    {
        while (true)
        {
            try
            {
                _ = Serve(await listener.AcceptTcpClientAsync());
            }
            catch (SocketException error) when (error.SocketErrorCode == SocketError.ConnectionAborted)
            {
                // That client was gone before it came in.
            }
            catch (Exception error) when (error is SocketException or ObjectDisposedException or InvalidOperationException)
            {
                return;
            }
        }
    }

    async Task Serve(TcpClient client)
    {
        Interlocked.Increment(ref guests);
        using (client)
        {
            client.NoDelay = true;
            if (guests <= MostGuests)
                await UntilTorn(Talk(client));
        }
        Interlocked.Decrement(ref guests);
    }

    async Task Talk(TcpClient client)
    {
        var stream = new SslStream(client.GetStream());
        using (var patience = new CancellationTokenSource(HandshakeTime, house.Clock))
            await stream.AuthenticateAsServerAsync(identity, patience.Token);

        var toClient = new SocketWire(stream);
        var toHouse = house.Connect(toClient);
        var reading = UntilTorn(Read(stream, toHouse));
        var sending = UntilTorn(toClient.SendAll());
        await toClient.Closed;
        // A socket that is closed with unread bytes in it takes back what it has sent.
        await Task.WhenAny(Task.WhenAll(sending, reading), Task.Delay(GoodbyeTime, house.Clock));
    }

    static async Task Read(SslStream stream, IWire toHouse)
    {
        try
        {
            var buffer = new byte[8192];
            while (await stream.ReadAsync(buffer) is > 0 and var count)
                toHouse.Write(buffer.AsSpan(0, count));
        }
        finally
        {
            toHouse.Close();
        }
    }

    /// <summary>A client that tears its link or speaks no TLS ends its own visit and nothing else.</summary>
    static async Task UntilTorn(Task talk)
    {
        try
        {
            await talk;
        }
        catch (Exception error) when (error is IOException or SocketException or AuthenticationException
            or OperationCanceledException or ObjectDisposedException)
        {
        }
    }
}
