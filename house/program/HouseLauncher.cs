using System.Diagnostics;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Authentication;
using Salon.Net;

namespace Salon.GameServer;

/// The address of a house, and the pin by which a client recognizes it.
public sealed record HouseAddress(string Host, int Port, string CertSha256);

/// Finds the house running on this machine, or starts one in the background.
public sealed class HouseLauncher(TimeProvider clock)
{
    static readonly TimeSpan BetweenLooks = TimeSpan.FromMilliseconds(30);
    static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(20);
    static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(5);

    public string Folder { get; init; } = HouseFolder.Usual;
    public int Port { get; init; } = ServerSettings.Port;

    /// The program to start, and its first arguments.
    public string[] Program { get; init; } =
        [Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Salon.House.exe" : "Salon.House")];

    internal Process? Started { get; private set; }

    enum Answer
    {
        None,
        House,
        Stranger,
        HungUp,
    }

    /// Throws a HouseException with a message for the player if there can be no house.
    public async Task<HouseAddress> FindOrStart()
    {
        // A house that has ended by itself since the last call can be started again.
        if (Started is { HasExited: true })
            Started = null;
        var began = clock.GetTimestamp();
        while (clock.GetElapsedTime(began) < LongestStart)
        {
            var hasFailed = Started is { HasExited: true };
            switch (await Ask())
            {
                case Answer.House:
                    return new("127.0.0.1", Port, Pin());
                // A house that fails to open has the port for a moment, and hangs up on clients that connect meanwhile.
                case Answer.HungUp when clock.GetElapsedTime(began) < LongestAnswer:
                    break;
                case Answer.Stranger or Answer.HungUp:
                    throw new HouseException(
                        $"Another program, or another user's game, uses port {Port}. Close it and try again a minute later.");
                case Answer.None when hasFailed:
                    throw new HouseException(WhyItEnded(Started!.StandardError.ReadToEnd().Trim()));
            }
            Started ??= Start();
            await Task.Delay(BetweenLooks, clock);
        }
        throw new HouseException("The local game server does not answer.");
    }

    /// Returns a message for the player. A house that knows why it ended prints the reason as a single line.
    static string WhyItEnded(string said) =>
        said != "" && !said.Contains('\n') ? said : $"The local game server could not start: {said}";

    Process Start()
    {
        var start = new ProcessStartInfo(Program[0])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            CreateNoWindow = true,
        };
        foreach (var argument in Program[1..].Concat(["--background", "--port", $"{Port}", "--folder", Folder]))
            start.ArgumentList.Add(argument);
        // The house runs on the same .NET as the game, wherever that is installed.
        start.Environment["DOTNET_ROOT"] = Path.GetFullPath(Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "../../.."));
        return Process.Start(start)!;
    }

    string Pin() => HouseFolder.DigestIn(Folder) is var file && File.Exists(file) ? File.ReadAllText(file).Trim() : "";

    async Task<Answer> Ask()
    {
        using var client = new TcpClient();
        try
        {
            await client.ConnectAsync(IPAddress.Loopback, Port);
        }
        catch (SocketException)
        {
            return Answer.None;
        }
        using var patience = new CancellationTokenSource(LongestAnswer, clock);
        try
        {
            await using var stream = new SslStream(client.GetStream());
            await stream.AuthenticateAsClientAsync(
                new SslClientAuthenticationOptions
                {
                    TargetHost = "127.0.0.1",
                    EnabledSslProtocols = SslProtocols.Tls12,
                    RemoteCertificateValidationCallback = (_, certificate, _, _) =>
                        certificate != null && NetworkTransport.ComputeDigest(certificate) == Pin(),
                },
                patience.Token);
            return Answer.House;
        }
        catch (Exception error) when (error is IOException or AuthenticationException or OperationCanceledException)
        {
            return error is IOException ? Answer.HungUp : Answer.Stranger;
        }
    }
}
