using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Salon.Net;

/// A TLS connection to the game server. Accepts only the certificate that matches the pin.
public sealed class NetworkTransport : LineTransport
{
    static readonly TimeSpan ConnectTimeout = TimeSpan.FromMilliseconds(ConnectTimeoutMs);

    readonly string host;
    readonly int port;
    readonly string _targetDigest;
    readonly TimeProvider clock;
    readonly Lock writeLock = new();
    readonly ITimer stall;
    Thread? thread;
    TcpClient? client;
    SslStream? stream;
    bool _authFailed;

    public NetworkTransport(string host, int port, string? pin, Action<string>? log, TimeProvider clock)
        : base(log, clock)
    {
        if (string.IsNullOrEmpty(host))
            throw new ArgumentException("host", nameof(host));
        this.host = host;
        this.port = port;
        this.clock = clock;
        _targetDigest = (pin ?? "").Trim().ToLowerInvariant();
        stall = clock.CreateTimer(
            _ => WriteFailed($"nothing taken for {ConnectTimeoutMs} ms"), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public static string ComputeDigest(X509Certificate certificate) =>
        Convert.ToHexStringLower(SHA256.HashData(certificate.GetRawCertData()));

    /// The options for a server that is known by its pin. Its certificate's chain doesn't matter, so nothing is downloaded from
    /// the addresses in the certificate.
    public static SslClientAuthenticationOptions Handshake(string host, RemoteCertificateValidationCallback checkPin) => new()
    {
        TargetHost = host,
        EnabledSslProtocols = SslProtocols.Tls12,
        CertificateChainPolicy = new() { DisableCertificateDownloads = true, RevocationMode = X509RevocationMode.NoCheck },
        RemoteCertificateValidationCallback = checkPin,
    };

    public override void Open()
    {
        if (thread is not null)
            return;
        thread = new Thread(Run) { IsBackground = true, Name = "qel-net" };
        thread.Start();
    }

    void Run()
    {
        try
        {
            if (Connect())
                ReadLoop();
        }
        catch (Exception) when (_authFailed)
        {
            Refused("pin");
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    bool Connect()
    {
        var connecting = client = new TcpClient { NoDelay = true };
        if (!StillWanted())
            return false;
        try
        {
            connecting.ConnectAsync(host, port).WaitAsync(ConnectTimeout, clock).GetAwaiter().GetResult();
        }
        catch (TimeoutException)
        {
            Refused("timeout");
            return false;
        }
        Heard();
        var securing = new SslStream(connecting.GetStream());
        securing.AuthenticateAsClient(Handshake(host, OnVerifyChannel));
        stream = securing;
        return StillWanted();
    }

    /// If the link was closed in the meantime, the socket didn't exist yet and has to be closed here.
    bool StillWanted()
    {
        if (Over)
            CloseSocket();
        return !Over;
    }

    bool OnVerifyChannel(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (certificate is not null && _targetDigest.Length == ServerSettings.PinLength && ComputeDigest(certificate) == _targetDigest)
            return true;
        _authFailed = true;
        Log("certificate digest mismatch");
        return false;
    }

    void ReadLoop()
    {
        var reader = new LineReader(Read);
        while (reader.ReadLine() is { } line)
        {
            if (!Accept(line))
                return;
        }
        Broken();
    }

    int Read(byte[] buffer)
    {
        var count = stream?.Read(buffer) ?? 0;
        Heard();
        return count;
    }

    protected override void WriteLine(string line)
    {
        var bytes = Encoding.UTF8.GetBytes(line + '\n');
        lock (writeLock)
        {
            if (stream is not { } open || Over)
                return;
            try
            {
                stall.Change(ConnectTimeout, Timeout.InfiniteTimeSpan);
                open.Write(bytes);
                open.Flush();
                stall.Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
            }
            catch (Exception error)
            {
                WriteFailed(error.Message);
            }
        }
    }

    void WriteFailed(string why) => Broken($"write failed: {why}");

    protected override void CloseSocket()
    {
        stall.Dispose();
        Discard(Interlocked.Exchange(ref stream, null));
        Discard(Interlocked.Exchange(ref client, null));
    }

    static void Discard(IDisposable? closing)
    {
        try
        {
            closing?.Dispose();
        }
        catch (Exception)
        {
            // It is being discarded, and the reason has already been reported.
        }
    }
}
