using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Salon.GameServer;

/// Lets clients of this machine in, over TLS.
public sealed class Door : IDisposable
{
    static readonly TimeSpan HandshakeTime = TimeSpan.FromSeconds(10);
    static readonly TimeSpan GoodbyeTime = TimeSpan.FromSeconds(2);
    static readonly TimeSpan BetweenFailures = TimeSpan.FromMilliseconds(100);

    readonly TcpListener listener;

    /// Links that have not asked to sign in, the oldest first.
    readonly LinkedList<TcpClient> strangers = [];
    TimeProvider clock = TimeProvider.System;
    int guests;
    long lastLeft;
    volatile bool closed;

    /// Takes the port, so that only one house can have it. Whoever knocks waits until the door opens.
    public Door(int port)
    {
        listener = new(IPAddress.Loopback, port);
        try
        {
            listener.Start();
        }
        catch (SocketException error) when (error.SocketErrorCode == SocketError.AddressAlreadyInUse)
        {
            throw new HouseException($"Port {port} is taken by another program.");
        }
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// With more links that have not asked to sign in, the oldest of them makes room.
    public int MostStrangers { get; init; } = 2_000;

    /// How many links are open.
    public int Guests => guests;

    /// The time since the last link was closed.
    public TimeSpan EmptyFor => guests > 0 ? TimeSpan.Zero : clock.GetElapsedTime(Volatile.Read(ref lastLeft));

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
        var stranger = Admit(client);
        using (client)
            await UntilTorn(Talk(client, house, identity, known: () => Forget(stranger)));
        Forget(stranger);
        Volatile.Write(ref lastLeft, clock.GetTimestamp());
        Interlocked.Decrement(ref guests);
    }

    LinkedListNode<TcpClient> Admit(TcpClient client)
    {
        lock (strangers)
        {
            if (strangers.Count >= MostStrangers && strangers.First is { } oldest)
            {
                strangers.Remove(oldest);
                oldest.Value.Dispose();
            }
            return strangers.AddLast(client);
        }
    }

    void Forget(LinkedListNode<TcpClient> stranger)
    {
        lock (strangers)
            stranger.List?.Remove(stranger);
    }

    static async Task Talk(TcpClient client, House house, SslServerAuthenticationOptions identity, Action known)
    {
        client.NoDelay = true;
        var stream = new SslStream(client.GetStream());
        using (var patience = new CancellationTokenSource(HandshakeTime, house.Clock))
            await stream.AuthenticateAsServerAsync(identity, patience.Token);

        var toClient = new SocketWire(stream);
        var toHouse = house.Receive(toClient);
        var reading = UntilTorn(Read(stream, toHouse, known));
        var sending = UntilTorn(toClient.SendAll());
        await toClient.Closed;
        toHouse.Close();
        // A socket that is closed with unread bytes in it takes back what it has sent.
        await Task.WhenAny(Task.WhenAll(sending, reading), Task.Delay(GoodbyeTime, house.Clock));
    }

    static async Task Read(SslStream stream, Visit toHouse, Action known)
    {
        try
        {
            var buffer = new byte[8192];
            while (await stream.ReadAsync(buffer) is > 0 and var count)
            {
                var taking = toHouse.Take(buffer.AsMemory(0, count));
                if (toHouse.HasAskedToSignIn)
                    known();
                await taking;
            }
        }
        finally
        {
            toHouse.Close();
        }
    }

    /// A client that tears its link or speaks no TLS ends its own visit and nothing else.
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
