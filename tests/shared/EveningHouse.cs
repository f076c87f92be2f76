using System.Text;
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.Tests;

/// The house as the evening's player meets it, and what a test can make it do.
public sealed class EveningHouse : IDisposable
{
    readonly ManualClock clock;
    readonly TimeSpan openedAt;
    readonly List<GameServer.Room> rooms;
    readonly List<string> log = [], heard = [];
    MemoryTransport? line;

    public EveningHouse(ManualClock clock, double balance, IEnumerable<GameServer.Room>? rooms, int refillsBelow)
    {
        this.clock = clock;
        openedAt = clock.GetElapsedTime(0);
        var passwords = new Passwords(rounds: 1);
        var ledger = Ledger.InMemory(clock);
        ledger.OpenAccount(Evening.Player, passwords.Hash(Evening.Password), (decimal)balance);
        this.rooms = [.. rooms ?? RoomList.All()];
        All = new House(this.rooms, new HouseSetup
        {
            Clock = clock,
            Chance = new Random(1),
            Ledger = ledger,
            Passwords = passwords,
            RefillsBelow = refillsBelow,
            Log = log.Add,
        });
    }

    /// The whole house, for everything that this class doesn't offer.
    public House All { get; }

    /// Seconds since the house opened.
    public double Seconds => (clock.GetElapsedTime(0) - openedAt).TotalSeconds;

    /// The player's balance in the house's books.
    public double Balance => (double)All.BalanceOf(Evening.Player);

    /// If true, the house cuts off every new connection.
    public bool IsClosed { get; set; }

    /// How many seconds the link takes to open, and each of the house's messages to arrive.
    public double Latency { get; set; }

    public void NextResult(object result) => All.NextResult(Evening.Scene, $"{result}");
    public void TopUp(double chips) => All.TopUp(Evening.Player, (decimal)chips);
    public void RefuseNextBet() => All.RefuseNextBet(Evening.Player);
    public void Delay(string answer, double seconds) => All.DelayNextAnswer(Evening.Player, TimeSpan.FromSeconds(seconds), answer);
    public void Drop(string answer) => All.DropNextAnswer(Evening.Player, answer);
    public void Repeat(string answer) => All.RepeatNextAnswer(Evening.Player, answer);

    /// Ends the link without a message, as a torn cable does.
    public void CutLink() => All.CutLink(Evening.Player);

    /// Sends a message that the house itself would not send now.
    public void Say(string command, NetObject parameters) =>
        line!.Deliver(FrameSerializer.FormatFrame(new() { Kind = MessageKind.Extension, Cmd = command, Params = parameters }));

    /// Everything that the player's client has sent since it connected, frame by frame.
    public IReadOnlyList<string> Heard => heard;

    /// Receives each frame that the house sends to the player's client, and returns the frame that arrives there.
    public Func<string, string> Relay { get; set; } = frame => frame;

    /// Receives each frame from the player's client before the house does.
    public event Action<string>? Hears;

    /// Returns how long the current round of a timed room has lasted.
    public TimeSpan? IntoRound(string room) => rooms.Find(known => known.Id == room) is TimedRoom timed ? timed.IntoRound : null;

    internal ITransport Answer()
    {
        heard.Clear();
        line = new MemoryTransport(IsClosed ? line => line.Cut() : JoinLater, clock);
        return line;
    }

    void JoinLater(MemoryTransport client)
    {
        var isWanted = true;
        client.Ended += () => isWanted = false;
        Later(() =>
        {
            if (isWanted)
                Join(client);
        });
    }

    void Later(Action act)
    {
        if (Latency == 0)
            act();
        else
            clock.CreateTimer(_ => act(), null, TimeSpan.FromSeconds(Latency), Timeout.InfiniteTimeSpan);
    }

    void Join(MemoryTransport client)
    {
        client.LineSent += heard.Add;
        client.LineSent += frame => Hears?.Invoke(frame);
        MemoryLine.Join(client, wire => All.Connect(new RelayedWire(this, wire)));
    }

    sealed class RelayedWire(EveningHouse house, IWire client) : IWire
    {
        public void Write(ReadOnlySpan<byte> frame)
        {
            var relayed = Encoding.UTF8.GetBytes(house.Relay(Encoding.UTF8.GetString(frame).TrimEnd('\n')) + '\n');
            house.Later(() => client.Write(relayed));
        }

        public void Close() => house.Later(client.Close);
    }

    public void Dispose()
    {
        All.Dispose();
        if (log.Find(line => line.StartsWith("ERROR", StringComparison.Ordinal)) is { } error)
            throw new InvalidOperationException(error);
    }
}
