/*
 * Holds the links, players and rooms of the game server and moves players between them. Receive
 * registers a link as a Visit, SignIn ties it to a Player, and Join gives that player a Seat in a
 * room; Leave and SignOut undo this. SignIn, SignOut, Join and Leave take no lock themselves, so
 * their callers must already hold Gate.
 */
using Salon.Net;

namespace Salon.GameServer;

/// The local game server. It knows nothing about sockets: the caller connects each client through an IWire. Its state is
/// only changed inside its gate.
public sealed partial class House : IDisposable
{
    const short NoSuchRoom = 1;

    readonly Dictionary<string, Player> players = [];
    readonly HashSet<Visit> visits = [];
    readonly List<Room> rooms;
    readonly int mostPlayers;
    long lastLeft;
    bool isClosed;

    public House(IEnumerable<Room> rooms, HouseSetup? setup = null)
    {
        setup ??= new();
        this.rooms = [.. rooms];
        Clock = setup.Clock;
        // Until somebody has signed out, EmptyFor counts from the opening of the house.
        lastLeft = Clock.GetTimestamp();
        Chance = setup.Chance;
        Ledger = setup.Ledger ?? Ledger.InMemory(setup.Clock);
        Accounts = new(Ledger, setup.Passwords, setup.FirstChips);
        refill = (setup.RefillsBelow, setup.FirstChips);
        mostPlayers = setup.MaxPlayers;
        PasswordQueue = setup.PasswordQueue;
        Log = setup.Log;
        FrameLog = setup.FrameLog;
        Alarms = new(Clock, Gate, error => Log($"ERROR {error}"));
        lock (Gate)
        {
            this.rooms.ForEach(room => room.OpenIn(this));
            // Needs the opened rooms, since it seats players in them to finish their recorded
            // hands.
            EndWhatWasLeft();
        }
    }

    internal Lock Gate { get; } = new();
    internal TimeProvider Clock { get; }
    internal Random Chance { get; }
    internal Ledger Ledger { get; }
    internal Accounts Accounts { get; }
    internal PasswordQueue? PasswordQueue { get; }
    internal Alarms Alarms { get; }
    internal Action<string> Log { get; }
    internal Action<string>? FrameLog { get; }
    internal IReadOnlyList<Room> Rooms => rooms;

    /// Connects a client, given the client's end of a line. Returns the house's end.
    public IWire Connect(IWire client) => Receive(client);

    internal Visit Receive(IWire client)
    {
        var visit = new Visit(this, client);
        lock (Gate)
        {
            visits.Add(visit);
            visit.Begin();
            if (isClosed)
                visit.End("closing");
        }
        return visit;
    }

    /// Connects a client without a socket: `new MemoryTransport(house.Connect, clock)`.
    public void Connect(MemoryTransport client) => MemoryLine.Join(client, Connect);

    public void Dispose()
    {
        lock (Gate)
        {
            isClosed = true;
            // The copy lets SignOut remove visits during the loop. Alarms stop before the ledger
            // closes, because a refill writes to it.
            visits.ToList().ForEach(visit => visit.End("closing"));
            Alarms.Dispose();
            Ledger.Dispose();
        }
    }

    /// The time since the last player left.
    internal TimeSpan EmptyFor
    {
        get
        {
            lock (Gate)
                return players.Values.Any(player => player.Visit != null) ? TimeSpan.Zero : Clock.GetElapsedTime(lastLeft);
        }
    }

    /// <summary>
    /// A name that is signed in passes even when the house is full, because its new link replaces
    /// the old one and the count stays the same.
    /// </summary>
    internal bool HasRoomFor(string name) =>
        Find(name)?.Visit != null || players.Values.Count(player => player.Visit != null) < mostPlayers;

    /// Signs a player in. If the name is already signed in, the new link replaces the old one.
    internal Player SignIn(Visit visit, string name)
    {
        // A player whose link is gone is still listed while hands are running, and is reused so
        // that those hands stay attached.
        var player = players.GetValueOrDefault(name) ?? new Player(this, name);
        var older = player.Visit;
        Leave(player);
        EndWhatWasLeft(player);
        players[name] = player;
        player.Visit = visit;
        // Comes after the new visit is set, so that SignOut for the older one finds another visit
        // and leaves the player alone.
        older?.End(LossReason.SignedInElsewhere);
        Log($"{name} signed in");
        return player;
    }

    internal void SignOut(Visit visit, Player? player)
    {
        visits.Remove(visit);
        // True for a link that never signed in and for one that has been replaced; neither may
        // sign the player out.
        if (player?.Visit != visit)
            return;
        player.Visit = null;
        lastLeft = Clock.GetTimestamp();
        player.Refill?.Dispose();
        Leave(player);
        Forget(player);
        Log($"{player.Name} is gone");
    }

    internal void Join(Player player, string roomId)
    {
        // Clients number the rooms from 1, so a failed search, -1, becomes 0.
        var number = rooms.FindIndex(room => room.Id == roomId) + 1;
        // An arranged refusal wins even if the room exists, and this attempt uses it up. A refused
        // player keeps his present seat.
        if ((TakeJoinRefusal() ?? (number == 0 ? NoSuchRoom : default(short?))) is { } code)
        {
            player.Visit!.Send(new()
            {
                Kind = MessageKind.RoomJoinError,
                RoomName = roomId,
                ErrorCode = code,
                ErrorMessage = "no entry",
            });
            return;
        }
        Leave(player);
        // Sent before SeatDown, so the client knows the room before anything that seating him may
        // send.
        player.Visit!.Send(new() { Kind = MessageKind.RoomJoined, RoomName = roomId, RoomId = number });
        player.Seat = new Seat(player, rooms[number - 1]);
        player.Seat.Room.SeatDown(player.Seat);
    }

    /// Takes a player out of his room, even if the room throws an exception.
    internal void Leave(Player player)
    {
        var seat = player.Seat;
        // Cleared first, so that whatever StandUp sets off sees a player without a seat.
        player.Seat = null;
        try
        {
            seat?.Room.StandUp(seat);
        }
        catch (Exception error)
        {
            Log($"ERROR while {player.Name} left: {error}");
        }
    }

    void Forget(Player player)
    {
        // Running hands keep an absent player listed; TellOf calls this again after settling each
        // one.
        if (player.Visit == null && player.Hands.Count == 0)
            players.Remove(player.Name);
    }
}
