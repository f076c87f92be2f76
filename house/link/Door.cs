using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Salon.GameServer;

/// Accepts clients from this machine, over TLS.
public sealed class Door : IDisposable
{
    static readonly TimeSpan HandshakeTime = TimeSpan.FromSeconds(10);
    static readonly TimeSpan GoodbyeTime = TimeSpan.FromSeconds(2);
    static readonly TimeSpan BetweenFailures = TimeSpan.FromMilliseconds(100);

    readonly TcpListener listener;

    /// The oldest first.
    readonly List<Link> links = [];
    TimeProvider clock = TimeProvider.System;
    int guests;
    long lastLeft;
    volatile bool closed;

    /// Takes the port, so that only one house can have it. Clients that connect now wait until the door opens.
    public Door(int port)
    {
        listener = new(IPAddress.Loopback, port);
        try
        {
            listener.Start();
        }
        catch (SocketException error) when (error.SocketErrorCode == SocketError.AddressAlreadyInUse)
        {
            throw new PortTakenException(port);
        }
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// How many links may be open that are neither signed in nor signing in. If there are more, the oldest of them is
    /// closed.
    public int MaxStrangers { get; init; } = 2_000;

    /// How many links are open.
    public int Guests => guests;

    /// The time since the last link was closed.
    public TimeSpan QuietFor => guests > 0 ? TimeSpan.Zero : clock.GetElapsedTime(Volatile.Read(ref lastLeft));

    public void Open(House house, X509Certificate2 certificate)
    {
        clock = house.Clock;
        lastLeft = clock.GetTimestamp();
        var identity = new SslServerAuthenticationOptions
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(certificate, null, offline: true),
            EnabledSslProtocols = SslProtocols.Tls12,
        };
        _ = Welcome(house, identity);
    }

    public void Dispose()
    {
        closed = true;
        listener.Dispose();
    }

    async Task Welcome(House house, SslServerAuthenticationOptions identity)
    {
        while (true)
        {
            try
            {
                _ = Serve(await listener.AcceptTcpClientAsync(), house, identity);
            }
            catch (Exception) when (closed)
            {
                return;
            }
            catch (SocketException error)
            {
                house.Log($"a client could not come in: {error.Message}");
                await Task.Delay(BetweenFailures, house.Clock);
            }
        }
    }

    async Task Serve(TcpClient client, House house, SslServerAuthenticationOptions identity)
    {
        Interlocked.Increment(ref guests);
        var link = new Link(client);
        Admit(link);
        using (client)
            await UntilTorn(Talk(link, house, identity));
        Forget(link);
        Volatile.Write(ref lastLeft, clock.GetTimestamp());
        Interlocked.Decrement(ref guests);
    }

    void Admit(Link link)
    {
        lock (links)
        {
            if (links.Count(known => known.IsStranger) >= MaxStrangers)
            {
                var oldest = links.First(known => known.IsStranger);
                links.Remove(oldest);
                oldest.Client.Dispose();
            }
            links.Add(link);
        }
    }

    void Forget(Link link)
    {
        lock (links)
            links.Remove(link);
    }

    static async Task Talk(Link link, House house, SslServerAuthenticationOptions identity)
    {
        link.Client.NoDelay = true;
        var stream = new SslStream(link.Client.GetStream());
        using (var patience = new CancellationTokenSource(HandshakeTime, house.Clock))
            await stream.AuthenticateAsServerAsync(identity, patience.Token);

        var toClient = new SocketWire(stream);
        var toHouse = link.Visit = house.Receive(toClient);
        var reading = UntilTorn(Read(stream, toHouse));
        var sending = UntilTorn(toClient.SendAll());
        await toClient.Closed;
        toHouse.Close();
        // Closing a socket that has unread bytes discards what it has sent.
        await Task.WhenAny(Task.WhenAll(sending, reading), Task.Delay(GoodbyeTime, house.Clock));
    }

    static async Task Read(SslStream stream, Visit toHouse)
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

    /// Waits until a link ends. A client that breaks it off or doesn't speak TLS affects only its own visit.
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

    sealed class Link(TcpClient client)
    {
        public TcpClient Client => client;
        public Visit? Visit { get; set; }
        public bool IsStranger => Visit?.IsStranger != false;
    }
}

sealed class PortTakenException(int port) : HouseException($"Port {port} is taken by another program.");
