/*
 * Joins an in-memory house to a table scene so that tests can act as one seated player. The
 * constructor builds TestHost, House and TestSession in that order, sets the balance, joins the
 * room and returns once its scene is active. From then on a test acts through Table, Bet and
 * Press, and can compare what Text shows with HouseBalance. TestSession turns the house's answers
 * into session fields and scene loads, in Hear. A sitting must be disposed, since Dispose also
 * checks the house's log.
 */
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Tests.Roulette;

/// A player at a table, with a house of his own at the other end of the line.
sealed class Sitting<TTable> : IDisposable where TTable : RouletteTable
{
    const string Player = "ann";

    /// The house speaks to a player a second after he has sat down; by default that second is over.
    public Sitting(string room, double balance = 10_000, double second = 0, double stay = 1.1)
    {
        // The host comes first because its clock also goes to the house and the transport, so that
        // all three share one time.
        Host = new TestHost();
        House = new House(RoomList.All(), new HouseSetup
        {
            Clock = Host.Clock,
            Chance = new Random(1),
            Passwords = new Passwords(rounds: 1),
            Log = line => HouseLog.Add(line),
        });
        Room = room;
        BareTable.Register();
        Scenes.Register("Loading", () => { });
        Scenes.Register("MainMenu", () => { });
        Host.Clock.Advance(TimeSpan.FromSeconds(second));
        Host.Open("Loading");
        Session = new Node("Session") { Tag = "NetworkManager" }.Add<TestSession>(session => session.Open(House, Host.Clock, Player));
        // Joining a room loads another scene, and the session has to outlive the change to go on
        // hearing the house.
        Session.Node.KeepAcrossScenes();
        Host.Step();
        // Must come before the real Join, since lowering the balance enters and leaves ERoulette
        // on its own.
        SetBalance(balance);
        Session.Join(room);
        // The scene changes only when Hear gets the LR answer, so this waits for the house and not
        // just for the request.
        Host.Until(() => Scenes.Active.Name == room);
        Host.Seconds(stay);
    }

    public TestHost Host { get; }
    public House House { get; }
    public List<string> HouseLog { get; } = [];
    public string Room { get; }
    public TestSession Session { get; }
    public TTable Table => Find.ByType<TTable>()!;
    public string Alert => Find.ByName("AlertBox") is null ? "" : Table.Alerts.Message;
    public double HouseBalance => (double)House.BalanceOf(Player);

    /// <summary>
    /// A missing node or label reads "(hidden)", which keeps it apart from a label that is there
    /// but empty.
    /// </summary>
    public string Text(string label) => Find.ByName(label)?.Get<Label>()?.Text ?? "(hidden)";

    public bool Shows(string name) => Find.ByName(name) is not null;

    public RouletteSpot Spot(BetType kind, int position) =>
        Find.AllByType<RouletteSpot>().First(spot => spot.betType == kind && spot.Name == $"{position}");

    /// <summary>
    /// Calls the spot's OnClick directly, with no pointer or button in between.
    /// </summary>
    public void Bet(BetType kind, int position) => Spot(kind, position).OnClick();

    public void Press(Key key)
    {
        InputFeed.Key(key, true);
        Host.Step();
        InputFeed.Key(key, false);
        Host.Step();
    }

    public void TopUp(double chips) => House.TopUp(Player, (decimal)chips);

    public void Dispose()
    {
        Host.Dispose();
        House.Dispose();
        // Checked after both are disposed, so lines logged while closing count too, and a failure
        // here leaves neither open.
        Assert.DoesNotContain(HouseLog, line => line.StartsWith("ERROR", StringComparison.Ordinal));
    }

    /// Accounts open with 10,000 chips; the difference is lost or won beforehand.
    void SetBalance(double balance)
    {
        // The loss is rounded up to whole chips and the top-up below returns the excess: for 999.5
        // the loss is 9001, which leaves 999, and 0.5 is added. A balance above 10,000 skips this
        // step.
        if (balance < HouseBalance)
            Session.Lose(House, Math.Ceiling(HouseBalance - balance));
        if (balance > HouseBalance)
            TopUp(balance - HouseBalance);
        Host.Step();
    }
}

/// Stands in for the session: one account, one link, no lobby.
sealed class TestSession : NetworkManager
{
    public bool HasEnded { get; private set; }

    public void Open(House house, TimeProvider clock, string player)
    {
        // Has to be set before the client connects, so that its transport leads to this house. The
        // factory is static, so the latest Open decides for clients connected later.
        NetTransportFactory.Create = () => new MemoryTransport(house.Connect, clock);
        userID = player;
        netServer = new NetClient(false);
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, Hear);
        netServer.Connect("", 0);
        netServer.ProcessEvents();
        var parameters = new NetObject();
        parameters.PutUtfString("password", "pass");
        parameters.PutInt("version", 80);
        netServer.Send(new LoginRequest(player, "pass", "checkingserver", parameters));
        netServer.ProcessEvents();
    }

    public void Join(string room)
    {
        netServer.Send(new JoinRoomRequest(room));
        netServer.ProcessEvents();
    }

    public override void reLoadLoginScreen()
    {
        HasEnded = true;
        netServer.Disconnect();
        Scenes.Load("Loading");
    }

    /// Bets on a number that doesn't come.
    public void Lose(House house, double chips)
    {
        // Hear is taken off meanwhile, or the answer to joining would load the ERoulette scene in
        // the middle of the set-up.
        netServer.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, Hear);
        Join("ERoulette");
        // A single bet is at most 90,000, so 200,000 goes as 90,000, 90,000 and 20,000. Each
        // result is queued before its bet.
        for (; chips > 0; chips -= Math.Min(chips, 90_000))
        {
            house.NextResult("ERoulette", "0");
            var bet = new NetObject();
            bet.PutInt("bettype", (int)BetType.OTHER);
            bet.PutUtfString("betpos", "1");
            bet.PutDouble("betamount", Math.Min(chips, 90_000));
            var bets = new NetArray();
            bets.AddNetObject(bet);
            var move = new NetObject();
            move.PutNetArray("MDOS", bets);
            netServer.Send(new ExtensionRequest("MD", move));
        }
        netServer.ProcessEvents();
        netServer.Send(new LeaveRoomRequest());
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, Hear);
    }

    void Hear(BaseEvent evt)
    {
        var parameters = (NetObject)evt.Params["params"];
        switch ((string)evt.Params["cmd"])
        {
            case "LR":
                // The fields are set before the scene loads, so a table that reads them on opening
                // finds the new values. A room without a timer gets -1, and missing past results
                // give an empty list.
                dRealChips = parameters.GetDouble("realchips");
                timeValue = parameters.ContainsKey("timer") ? parameters.GetInt("timer") : -1;
                gamePastResult = [.. (parameters.GetUtfString("pastresults") ?? "").Split('`', StringSplitOptions.RemoveEmptyEntries)];
                Scenes.Load(netServer.LastJoinedRoom!.Name);
                break;
            case "refreshChips":
                dRealChips = parameters.GetDouble("realchips");
                break;
            case "chips":
                dRealChips = parameters.GetDouble("realchips");
                Scenes.Load("MainMenu");
                break;
        }
    }
}
