/*
 * Runs a game house and one client in the same process on one simulated clock, for tests that play
 * over a long time. ComeTo brings the player to a room, signing in again whenever the client is
 * back at Loading, and hands are counted from the server's replies. Errors logged by the house are
 * gathered and fail the test in Dispose, so a test must dispose the evening.
 */
using Salon.Client.GameKit;
using Salon.Client.Tests.Roulette;
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.Client.Tests.Restless;

/// A house and a player who always finds the way back to his table.
sealed class CasinoEvening : IDisposable
{
    readonly string player;
    readonly List<string> houseErrors = [];

    public CasinoEvening(string player)
    {
        this.player = player;
        Host = new TestHost(framesPerSecond: 30);
        House = new House(RoomList.All(), new HouseSetup
        {
            Clock = Host.Clock,
            Chance = new Random(1),
            Passwords = new Passwords(rounds: 1),
            Log = line =>
            {
                if (line.StartsWith("ERROR", StringComparison.Ordinal))
                    houseErrors.Add(line);
            },
        });
        BareTable.Register();
        Scenes.Register("Loading", () => { });
        Scenes.Register("MainMenu", () => { });
        Host.Open("Loading");
    }

    public TestHost Host { get; }
    public House House { get; }
    public int HandsPlayed { get; private set; }

    public void ComeTo(string room)
    {
        // Returns at once if the player is already there. A try may end back at Loading, so the
        // scene is looked at afresh each time.
        for (var tries = 0; Scenes.Active.Name != room; tries++)
        {
            Assert.True(tries < 10, $"The way to {room} is barred.");
            if (Scenes.Active.Name == "Loading")
                SignIn();
            Session.Join(room);
            Host.Seconds(1.5);
        }
    }

    public void Dispose()
    {
        // The client goes first and the errors are checked last, so those logged during shutdown
        // count too.
        Host.Dispose();
        House.Dispose();
        Assert.Empty(houseErrors);
    }

    /// <summary>
    /// Looked up on each use, because SignIn replaces the session.
    /// </summary>
    TestSession Session => Find.ByType<TestSession>()!;

    void SignIn()
    {
        if (Find.ByType<NetworkManager>() is { } old)
            old.Node.Destroy();
        var session = new Node("Session") { Tag = "NetworkManager" }.Add<TestSession>(session => session.Open(House, Host.Clock, player));
        session.Node.KeepAcrossScenes();
        // A new session has a new connection, so the counter is attached again; the total lives
        // here and survives.
        session.netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, CountHand);
    }

    void CountHand(BaseEvent evt)
    {
        // Replies with hand id "0" are not counted.
        if (evt.Params["cmd"] is "MR" && ((NetObject)evt.Params["params"]).GetUtfString("handid") != "0")
            HandsPlayed++;
    }
}
