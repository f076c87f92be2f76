/*
 * Plays the client side in the tests, on top of a transport that is either in memory or a real
 * socket. Incoming messages collect in one unread list: Read drains the transport into it, Take
 * removes the oldest match, and Heard empties it. A guest has to open the link, sign in and join a
 * room before he bets; the static creators do as much of this as their callers need.
 */
namespace Salon.GameServer.Tests;

/// A player as the house sees him: frames in, frames out. Answers only take time over a socket.
sealed class Guest(ITransport link, bool isPatient = false)
{
    public const string Password = "open sesame";

    /// <summary>
    /// Messages that a Take passed over stay here, so answers may be taken in another order than
    /// they came.
    /// </summary>
    readonly List<TransportMessage> unread = [];

    public static Guest Of(House house, TimeProvider clock)
    {
        var guest = new Guest(new MemoryTransport(house.Connect, clock));
        guest.Open();
        return guest;
    }

    /// <summary>
    /// Signs in over a socket, where the answer needs time, so the guest is a patient one.
    /// </summary>
    public static Guest Over(HouseAddress house, string name)
    {
        var guest = AllOver(house, 1)[0];
        Assert.Equal(MessageKind.LoginOk, guest.SignIn(name).Kind);
        return guest;
    }

    /// Returns guests who are all connected at the same time, and not signed in yet.
    public static List<Guest> AllOver(HouseAddress house, int count)
    {
        var links = Enumerable.Range(0, count)
            .Select(_ => new NetworkTransport(house.Host, house.Port, house.CertSha256, null, TimeProvider.System)).ToList();
        // All links are opened before any answer is awaited, which keeps the connections open side
        // by side.
        links.ForEach(link => link.Open());
        var guests = links.ConvertAll(link => new Guest(link, isPatient: true));
        Assert.All(guests, guest => Assert.True(guest.Take(message => message.Kind == MessageKind.ConnectResult).Success));
        return guests;
    }

    /// <summary>
    /// Signs in over memory and joins the room if one is given. The room's LR state is dropped; a
    /// test that needs it calls Join itself.
    /// </summary>
    public static Guest At(House house, TimeProvider clock, string name, string? room = null)
    {
        var guest = Of(house, clock);
        Assert.Equal(MessageKind.LoginOk, guest.SignIn(name).Kind);
        if (room != null)
            guest.Join(room);
        return guest;
    }

    /// <summary>
    /// Looks without taking, so the message stays unread and the answer stays true until it is
    /// taken or Heard clears the list.
    /// </summary>
    public bool HasLost => Read().Any(message => message.Kind == MessageKind.ConnectionLost);

    public void Open()
    {
        link.Open();
        Assert.True(Take(message => message.Kind == MessageKind.ConnectResult).Success);
    }

    public void HangUp() => link.Close();

    /// <summary>
    /// Returns either outcome, so that tests can also expect an error.
    /// </summary>
    public TransportMessage SignIn(string name, string password = Password, int version = 80)
    {
        SayWhoIAm(name, password, version);
        return Take(message => message.Kind is MessageKind.LoginOk or MessageKind.LoginError);
    }

    public void SayWhoIAm(string name, string password = Password, int version = 80)
    {
        var parameters = new NetObject();
        parameters.PutUtfString("password", password);
        parameters.PutInt("uitype", 0);
        parameters.PutInt("version", version);
        link.Send(new()
        {
            Kind = MessageKind.Login,
            UserName = name,
            Password = password,
            Zone = "checkingserver",
            Params = parameters,
        });
    }

    /// <summary>
    /// Takes both the confirmation and the LR that follows it, and returns the state in the latter.
    /// </summary>
    public NetObject Join(string room)
    {
        link.Send(new() { Kind = MessageKind.JoinRoom, RoomName = room });
        Take(message => message.Kind == MessageKind.RoomJoined);
        return Take("LR");
    }

    /// <summary>
    /// Waits for no confirmation.
    /// </summary>
    public void Leave(string room) => link.Send(new() { Kind = MessageKind.LeaveRoom, RoomName = room });

    public void Say(TransportMessage message) => link.Send(message);

    public void Say(string command, NetObject? parameters = null) =>
        link.Send(new() { Kind = MessageKind.Extension, Cmd = command, Params = parameters ?? new() });

    /// <summary>
    /// Returns the oldest unread message with that command, so an earlier one that was never taken
    /// would be mistaken for the answer.
    /// </summary>
    public NetObject Ask(string command, string answer, NetObject? parameters = null)
    {
        Say(command, parameters);
        return Take(answer);
    }

    /// <summary>
    /// Bets by side with type 1, the only type that CoinGame accepts.
    /// </summary>
    public void Bet(params (string Side, double Amount)[] bets) => Say("MD", Move([.. bets.Select(bet => (1, bet.Side, bet.Amount))]));

    public void BetOn(params (int Type, string Position, double Amount)[] bets) => Say("MD", Move(bets));

    /// <summary>
    /// Builds the array of bets under MDOS that the rooms read. Nothing is checked here, so tests
    /// can send bad types, positions and amounts.
    /// </summary>
    public static NetObject Move(params (int Type, string Position, double Amount)[] bets)
    {
        var sent = new NetArray();
        foreach (var (type, position, amount) in bets)
        {
            var bet = new NetObject();
            bet.PutInt("bettype", type);
            bet.PutUtfString("betpos", position);
            bet.PutDouble("betamount", amount);
            sent.AddNetObject(bet);
        }
        var move = new NetObject();
        move.PutNetArray("MDOS", sent);
        return move;
    }

    /// <summary>
    /// Asks the house for the balance instead of adding up what earlier results told.
    /// </summary>
    public double Chips() => Ask("getchips", "chips").GetDouble("realchips");

    public NetObject Take(string command) =>
        Take(message => message.Kind == MessageKind.Extension && message.Cmd == command).Params!;

    public TransportMessage Take(Predicate<TransportMessage> wanted)
    {
        var found = Read().Find(wanted);
        // Over a socket this tries up to 30000 times with a sleep of at least a millisecond, so a
        // missing answer fails after half a minute or more. In memory one look has to be enough.
        for (var waits = 0; found == null && isPatient && waits < 30_000; waits++)
        {
            Thread.Sleep(1);
            found = Read().Find(wanted);
        }
        // The failure lists what did arrive, by command or, without one, by kind.
        Assert.True(found != null, $"Only heard: {string.Join(", ", unread.Select(message => message.Cmd ?? $"{message.Kind}"))}");
        unread.Remove(found);
        return found;
    }

    /// Returns the commands that have arrived since the last call, in order, without heartbeats.
    public string Heard()
    {
        var heard = string.Join(' ', Read().Select(message => message.Cmd ?? $"{message.Kind}").Where(cmd => cmd != "CHTBT"));
        // This also discards messages that a later Take might look for.
        unread.Clear();
        return heard;
    }

    /// <summary>
    /// Returns the list itself, not a copy, so what Take and Heard remove is gone for later calls
    /// as well.
    /// </summary>
    public List<TransportMessage> Read()
    {
        while (link.TryReceive(out var message))
            unread.Add(message);
        return unread;
    }
}
