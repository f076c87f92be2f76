using System.Net;
using System.Net.Sockets;

namespace Salon.GameServer.Tests;

/// A house in its own process, with its own folder and port and, unless it is the real one, the coin rooms.
sealed class HouseProcess(bool isReal = false) : IDisposable
{
    public static readonly string Program = Path.Combine(AppContext.BaseDirectory, "Salon.House.Tests");

    readonly List<HouseLauncher> started = [];

    public string Folder { get; } = Directory.CreateTempSubdirectory("house").FullName;
    public int Port { get; } = FreePort();

    public async Task<HouseAddress> FindOrStart(TimeProvider? clock = null)
    {
        clock ??= TimeProvider.System;
        var launcher = isReal
            ? new HouseLauncher(clock) { Folder = Folder, Port = Port }
            : new HouseLauncher(clock) { Folder = Folder, Port = Port, Program = [Program] };
        started.Add(launcher);
        return await launcher.FindOrStart();
    }

    /// Looks for the house again, from a game that has done so before.
    public Task<HouseAddress> FindAgain() => started[^1].FindOrStart();

    public System.Diagnostics.Process Running =>
        started.Select(launcher => launcher.Started).Single(house => house is { HasExited: false })!;

    public int Processes => started.Count(launcher => launcher.Started is { HasExited: false });

    public void Kill()
    {
        foreach (var house in started.Select(launcher => launcher.Started).OfType<System.Diagnostics.Process>())
        {
            house.Kill();
            house.WaitForExit();
        }
    }

    public void Dispose()
    {
        Kill();
        Directory.Delete(Folder, recursive: true);
    }

    static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
