/*
 * Builds a House whose clock, ledger and random seed are under the test's control, so that a run
 * can be repeated. The ordinary log and the frame log go into one list, and disposal closes the
 * house before it searches that list for errors.
 */
using Salon.Rules;

namespace Salon.GameServer.Tests;

/// A house in memory with the coin rooms, and a clock that only the test moves.
sealed class TestHouse : IDisposable
{
    public TestHouse(params Room[] rooms)
    {
        House = new House(rooms.Length == 0 ? CoinRooms.All() : rooms, new()
        {
            Clock = Clock,
            Chance = new Random(7),
            Ledger = Ledger,
            Passwords = new Passwords(rounds: 1),
            Log = Log.Add,
            FrameLog = Log.Add,
        });
    }

    public ManualClock Clock { get; } = new();
    public List<string> Log { get; } = [];
    /// <summary>
    /// Created at the first read, which the constructor makes, because an initializer could not
    /// refer to Clock; later reads return the same ledger.
    /// </summary>
    public Ledger Ledger => field ??= Ledger.InMemory(Clock);
    public House House { get; }

    public Guest Guest() => Tests.Guest.Of(House, Clock);

    public Guest Guest(string name, string? room = null) => Tests.Guest.At(House, Clock, name, room);

    public void Wait(double seconds) => Clock.Advance(TimeSpan.FromSeconds(seconds));

    public void Dispose()
    {
        House.Dispose();
        Assert.DoesNotContain(Log, line => line.StartsWith("ERROR"));
    }
}
