/*
 * Plays the server end of a TLS connection on a free loopback port. A test either stalls the
 * handshake or accepts it, and only after accepting can it use Say, Handle and Protocol. All
 * instances share one certificate, and a second listener that stands for its issuer and shows
 * whether anybody connected there.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Salon.Net.Tests;

/// A game server that sends only what the test tells it to. Its certificate has expired and names the address of an issuer.
sealed class TlsServer : IDisposable
{
    /// <summary>
    /// Static fields are set in the order written: Issued needs Issuer, and Digest below needs
    /// Certificate, so this order must stay.
    /// </summary>
    static readonly TcpListener Issuer = new(IPAddress.Loopback, 0);
    static readonly X509Certificate2 Certificate = Issued();

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    TcpClient? peer;
    SslStream? secured;
    StreamReader? lines;

    public TlsServer() => listener.Start();

    public static string Digest { get; } = NetworkTransport.ComputeDigest(Certificate);

    /// Whether anybody has called the issuer.
    public static bool IssuerWasCalled => Issuer.Pending();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    /// Accepts the connection and reads the client's first message, but never answers.
    public void AcceptAndStall()
    {
        peer = listener.AcceptTcpClient();
        // One byte is enough to know that the client has started the handshake.
        peer.GetStream().ReadByte();
    }

    public void Accept(SslProtocols protocols = SslProtocols.None)
    {
        peer = listener.AcceptTcpClient();
        peer.NoDelay = true;
        secured = new SslStream(peer.GetStream());
        // The offline context keeps the server itself from fetching the issuer's certificate,
        // which would make IssuerWasCalled true for the wrong reason.
        secured.AuthenticateAsServer(new SslServerAuthenticationOptions
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(Certificate, null, offline: true),
            EnabledSslProtocols = protocols,
        });
        // A Handle that gets no line now fails after ten seconds instead of hanging the test.
        secured.ReadTimeout = 10_000;
        lines = new StreamReader(secured, Encoding.UTF8);
    }

    public SslProtocols Protocol => secured!.SslProtocol;

    public void Say(string text) => secured!.Write(Encoding.UTF8.GetBytes(text));

    public string? Handle() => lines!.ReadLine();

    public void HangUp()
    {
        secured?.Dispose();
        peer?.Dispose();
    }

    public void Dispose()
    {
        HangUp();
        listener.Stop();
    }

    static X509Certificate2 Issued()
    {
        // The listener must run before its endpoint goes into the certificate, because port 0
        // becomes a real port only on starting.
        Issuer.Start();
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=nobody in particular", key, HashAlgorithmName.SHA256);
        request.CertificateExtensions.Add(new X509AuthorityInformationAccessExtension([], [$"http://{Issuer.LocalEndpoint}/issuer.crt"]));
        using var certificate = request.Create(
            new("CN=unknown issuer"), X509SignatureGenerator.CreateForECDsa(key),
            DateTimeOffset.Now.AddDays(-2), DateTimeOffset.Now.AddDays(-1), [1]);
        // A certificate created with a signature generator comes without its private key, which
        // the server needs for the handshake.
        return certificate.CopyWithPrivateKey(key);
    }
}
