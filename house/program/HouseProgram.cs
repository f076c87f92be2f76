using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Salon.GameServer;

/// The house as a program of its own.
public static class HouseProgram
{
    /// The exit code if another program has the port, which may be another game's house.
    public const int PortTaken = 2;

    static readonly TimeSpan EmptyTime = TimeSpan.FromSeconds(60);
    static readonly TimeSpan SignInTime = TimeSpan.FromSeconds(2);
    static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(1);
    static readonly TimeSpan GoodbyeTime = TimeSpan.FromSeconds(1);

    public static async Task<int> Run(string[] arguments, IEnumerable<Room> rooms, Passwords? passwords = null)
    {
        try
        {
            var options = HouseOptions.Read(arguments);
            if (options.IsInBackground && !OperatingSystem.IsWindows())
                _ = BeginOwnSession();
            var folder = new HouseFolder(options.Folder);
            using var log = new HouseLog(options.IsInBackground ? folder.Log : null, TimeProvider.System);
            var setup = new HouseSetup
            {
                Log = log.Write,
                FrameLog = options.LogsFrames ? log.Write : null,
                Passwords = passwords ?? new(),
                PasswordQueue = new(TimeProvider.System),
            };
            await Serve(options, folder, rooms, setup);
            return 0;
        }
        catch (Exception error) when (error is HouseException or IOException or UnauthorizedAccessException or SqliteException)
        {
            Console.Error.WriteLine(error is HouseException ? error.Message : $"Its files can't be written: {error.Message}");
            return error is PortTakenException ? PortTaken : 1;
        }
    }

    /// Detaches the house from the terminal of the game, where Ctrl+\ would otherwise end the house too.
    [DllImport("libc", EntryPoint = "setsid")]
    static extern int BeginOwnSession();

    static async Task Serve(HouseOptions options, HouseFolder folder, IEnumerable<Room> rooms, HouseSetup setup)
    {
        var clock = setup.Clock;
        using var stop = new CancellationTokenSource();
        using var terminate = On(PosixSignal.SIGTERM, stop.Cancel);
        // Ctrl+C in the terminal of one game must not end the house that other games are using.
        using var interrupt = On(PosixSignal.SIGINT, options.IsInBackground ? () => { } : stop.Cancel);
        using var hangUp = On(PosixSignal.SIGHUP, options.IsInBackground ? () => { } : stop.Cancel);

        // Port and ledger first: only one process can have them, and only that one may create the certificate.
        using var door = new Door(options.Port);
        folder.MakePrivately(folder.Accounts);
        using var house = new House(rooms, setup with { Ledger = Ledger.Open(folder.Accounts, clock) });
        using var certificate = Certificate.LoadOrMake(folder, clock);
        door.Open(house, certificate);
        setup.Log($"open on port {door.Port}");

        if (!options.IsInBackground)
            new Desk(house, Console.Out, stop.Cancel).Open(Console.In);
        while (!stop.IsCancellationRequested && !(options.IsInBackground && IsNoLongerNeeded(house, door)))
            await Task.Delay(BetweenLooks, clock, stop.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);

        door.Dispose();
        house.Dispose();
        await UntilEmpty(door, GoodbyeTime, clock);
        setup.Log("closed");
    }

    /// A minute after the last player has left. Links that sign nobody in, such as those of another user's game, don't prolong
    /// it, but none is cut off: a game that looks for the house closes its link and opens another to sign in.
    internal static bool IsNoLongerNeeded(House house, Door door) => house.EmptyFor >= EmptyTime && door.QuietFor >= SignInTime;

    static PosixSignalRegistration On(PosixSignal signal, Action act) =>
        PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            act();
        });

    static async Task UntilEmpty(Door door, TimeSpan atMost, TimeProvider clock)
    {
        var began = clock.GetTimestamp();
        while (door.Guests > 0 && clock.GetElapsedTime(began) < atMost)
            await Task.Delay(TimeSpan.FromMilliseconds(10), clock);
    }
}
