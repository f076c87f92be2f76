using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.Tests;

/// The house as the evening's player meets it, and what a test may do to him there.
public sealed class EveningHouse : IDisposable
{
    readonly ManualClock clock;
    readonly TimeSpan openedAt;
    readonly List<string> log = [], heard = [];
    MemoryTransport? line;

    public EveningHouse(ManualClock clock, double balance, IEnumerable<GameServer.Room>? rooms)
    {
        this.clock = clock;
        openedAt = clock.GetElapsedTime(0);
        var passwords = new Passwords(rounds: 1);
        var ledger = Ledger.InMemory(clock);
        ledger.OpenAccount(Evening.Player, passwords.Hash(Evening.Password), (decimal)balance);
        All = new House(rooms ?? RoomList.All(), new HouseSetup
        {
            Clock = clock,
            Chance = new Random(1),
            Ledger = ledger,
            Passwords = passwords,
            Log = log.Add,
        });
    }

    /// The whole house, for what is not said here.
    public House All { get; }

    /// Since it opened.
    public double Seconds => (clock.GetElapsedTime(0) - openedAt).TotalSeconds;

    /// What it really holds for the player.
    public double Balance => (double)All.BalanceOf(Evening.Player);

    /// Nobody answers any more who calls.
    public bool IsClosed { get; set; }

    public void NextResult(object result) => All.NextResult(Evening.Scene, $"{result}");
    public void TopUp(double chips) => All.TopUp(Evening.Player, (decimal)chips);
    public void RefuseNextBet() => All.RefuseNextBet(Evening.Player);
    public void Delay(string answer, double seconds) => All.DelayNextAnswer(Evening.Player, TimeSpan.FromSeconds(seconds), answer);
    public void Drop(string answer) => All.DropNextAnswer(Evening.Player, answer);
    public void Repeat(string answer) => All.RepeatNextAnswer(Evening.Player, answer);

    /// Ends the link without a word, as a torn cable does.
    public void CutLink() => All.CutLink(Evening.Player);

    /// Says something that the house itself would not say now.
    public void Say(string command, NetObject parameters) =>
        line!.Deliver(FrameSerializer.FormatFrame(new() { Kind = MessageKind.Extension, Cmd = command, Params = parameters }));

    /// What the player's client has sent since it connected, frame by frame.
    public IReadOnlyList<string> Heard => heard;

    internal ITransport Answer()
    {
        heard.Clear();
        line = new MemoryTransport(IsClosed ? line => line.Cut() : All.Connect, clock);
        line.LineSent += heard.Add;
        return line;
    }

    public void Dispose()
    {
        All.Dispose();
        if (log.Find(line => line.StartsWith("ERROR", StringComparison.Ordinal)) is { } error)
            throw new InvalidOperationException(error);
    }
}
