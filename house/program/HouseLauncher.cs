using System.Diagnostics;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;
using Salon.Net;

namespace Salon.GameServer;

/// The address of a house, and the pin by which a client recognizes it.
public sealed record HouseAddress(string Host, int Port, string CertSha256);

/// Finds the house running on this machine, or starts one in the background.
public sealed class HouseLauncher(TimeProvider clock)
{
    const int MostSetbacks = 10;
    static readonly TimeSpan BetweenLooks = TimeSpan.FromMilliseconds(30);
    static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(20);

    bool isStarting;

    public string Folder { get; init; } = HouseFolder.Usual;
    public int Port { get; init; } = ServerSettings.Port;

    /// The program to start, and its first arguments.
    public string[] Program { get; init; } =
        [Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Salon.House.exe" : "Salon.House")];

    /// The house that was started last.
    internal Process? Started { get; private set; }

    enum Answer
    {
        None,
        House,
        Stranger,
        HungUp,
        Silence,
    }

    /// Throws a HouseException with a message for the player if there can be no house.
    public async Task<HouseAddress> FindOrStart()
    {
        using var patience = new CancellationTokenSource(LongestStart, clock);
        for (var setbacks = 0; setbacks < MostSetbacks && !patience.IsCancellationRequested;)
        {
            switch (await Ask(patience.Token))
            {
                case Answer.House:
                    isStarting = false;
                    return new("127.0.0.1", Port, Pin());
                case Answer.Stranger:
                    throw PortTaken();
                // A house that is closing, or fails to open, hangs up on clients that connect meanwhile.
                case Answer.HungUp:
                    setbacks++;
                    break;
                case Answer.None when !isStarting:
                    Started = Start();
                    isStarting = true;
                    break;
                case Answer.None when Started!.HasExited:
                    isStarting = false;
                    setbacks++;
                    // If another game's house had the port, it is gone by now.
                    if (Started.ExitCode is not (0 or HouseProgram.PortTaken))
                        throw new HouseException(WhyItEnded(Started.StandardError.ReadToEnd().Trim()));
                    break;
            }
            await Task.Delay(BetweenLooks, clock);
        }
        throw isStarting && !Started!.HasExited ? new HouseException("The local game server does not answer.") : PortTaken();
    }

    HouseException PortTaken() =>
        new($"Another program, or another user's game, uses port {Port}. Close it and try again a minute later.");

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

    async Task<Answer> Ask(CancellationToken patience)
    {
        using var client = new TcpClient();
        try
        {
            await client.ConnectAsync(IPAddress.Loopback, Port, patience);
            await using var stream = new SslStream(client.GetStream());
            await stream.AuthenticateAsClientAsync(NetworkTransport.Handshake("127.0.0.1", IsOurs), patience);
            return Answer.House;
        }
        catch (Exception error) when (error is SocketException or IOException or AuthenticationException or OperationCanceledException)
        {
            return error switch
            {
                SocketException => Answer.None,
                IOException => Answer.HungUp,
                AuthenticationException => Answer.Stranger,
                _ => Answer.Silence,
            };
        }

        bool IsOurs(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
            certificate != null && NetworkTransport.ComputeDigest(certificate) == Pin();
    }
}
