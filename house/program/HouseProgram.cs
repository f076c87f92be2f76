using System.Runtime.InteropServices;

namespace Salon.GameServer;

/// <summary>The house as a program of its own.</summary>
public static class HouseProgram
{
    static readonly TimeSpan EmptyTime = TimeSpan.FromSeconds(60);
    static readonly TimeSpan GoodbyeTime = TimeSpan.FromSeconds(1);

    public static async Task<int> Run(string[] arguments, IEnumerable<Room> rooms, Passwords? passwords = null)
    {
        try
        {
            var options = HouseOptions.Read(arguments);
            var folder = new HouseFolder(options.Folder);
            using var log = new HouseLog(options.IsInBackground ? folder.Log : null, TimeProvider.System);
            var setup = new HouseSetup { Log = log.Write, Passwords = passwords ?? new() };
            await Serve(options, folder, rooms, setup);
            return 0;
        }
        catch (HouseException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }

    static async Task Serve(HouseOptions options, HouseFolder folder, IEnumerable<Room> rooms, HouseSetup setup)
    {
        var clock = setup.Clock;
        // Port and ledger first: who has them is the only house here, and may make the certificate.
        using var door = new Door(options.Port);
        using var house = new House(rooms, setup with { Ledger = Ledger.Open(folder.Accounts, clock) });
        using var certificate = Certificate.LoadOrMake(folder, clock);
        door.Open(house, certificate);
        setup.Log($"open on port {door.Port}");

        using var stop = new CancellationTokenSource();
        using var terminate = On(PosixSignal.SIGTERM, stop.Cancel);
        // Ctrl+C in the terminal of a game must not end the house that other games play in.
        using var interrupt = On(PosixSignal.SIGINT, options.IsInBackground ? () => { } : stop.Cancel);
        using var hangUp = On(PosixSignal.SIGHUP, options.IsInBackground ? () => { } : stop.Cancel);
        if (!options.IsInBackground)
            new Desk(house, Console.Out, stop.Cancel).Open(Console.In);
        await UntilOver(() => door.Guests, options.IsInBackground ? EmptyTime : Timeout.InfiniteTimeSpan, clock, stop.Token);

        house.Dispose();
        await UntilEmpty(door, GoodbyeTime, clock);
        setup.Log("closed");
    }

    static PosixSignalRegistration On(PosixSignal signal, Action act) =>
        PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            act();
        });

    internal static async Task UntilOver(
        Func<int> guests, TimeSpan emptyAtMost, TimeProvider clock, CancellationToken stop)
    {
        var lastGuest = clock.GetTimestamp();
        while (emptyAtMost == Timeout.InfiniteTimeSpan || clock.GetElapsedTime(lastGuest) < emptyAtMost)
        {
            if (guests() > 0)
                lastGuest = clock.GetTimestamp();
            await Task.Delay(TimeSpan.FromSeconds(1), clock, stop).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            if (stop.IsCancellationRequested)
                return;
        }
    }

    static async Task UntilEmpty(Door door, TimeSpan atMost, TimeProvider clock)
    {
        var began = clock.GetTimestamp();
        while (door.Guests > 0 && clock.GetElapsedTime(began) < atMost)
            await Task.Delay(TimeSpan.FromMilliseconds(10), clock);
    }
}
