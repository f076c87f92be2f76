/*
 * Takes a player from connecting to a table. OnCreate opens the link and prepares two timers; once
 * connected, one of them asks for a session id until it comes, and the other then sends
 * heartbeats. Handle reads each response on the network thread: an accepted login asks for the
 * game list, the list leads to the main menu, and an accepted join sits down and leads to the
 * room. OnFrame turns the flags it leaves into scene loads and label texts. The node lives across
 * scenes, so the fields keep their values.
 */
using System.Collections.Concurrent;
using Salon.Engine;

namespace Salon.Client.Session.Older;

/// A session with an older kind of game server. The network threads only set flags, which are handled in each frame.
public sealed partial class SocketSession : Component
{
    const int MaxAttempts = 20;
    static readonly TimeSpan tick = TimeSpan.FromSeconds(5);

    public static readonly ConcurrentDictionary<string, string> gameIds = [];
    public static Subject subject = new();
    public static int currentTid = -1;

    /// A numeric address.
    public string url = "";
    public int port = 8901;
    public string alphabet = Base64.Standard;
    public string affiliate = "";

    public TextField userName = null!, password = null!;
    public Label errorLabel = null!;
    public Node loginbutton = null!;

    public string sessionId = "", userID = "", crvalue = "";
    public string? currentRoomName;
    public double dRealChips;
    public volatile bool connected;

    readonly string[] gamesnames = ["EARealRoulette", "RealRouletteTimer", "kivo36minitimer", "triplewheel"];
    OlderLink link = null!;
    ITimer connectionTimer = null!, heartbeatTimer = null!;
    int attempt;
    /// <summary>
    /// Each is cleared before it is acted on. Fields that a frame needs are written before their
    /// flag, so that the volatile write makes them visible too.
    /// </summary>
    volatile bool isloginsuccess, isloginfailed, isloadgamesucess, isconnectionDone, isconnectionFailed;

    /// <summary>
    /// These statics outlive a session, so they are emptied on a reset rather than in OnDestroy.
    /// </summary>
    static SocketSession() => Statics.OnReset(() =>
    {
        gameIds.Clear();
        subject = new();
        currentTid = -1;
        st = new();
    });

    public double DRealChips => dRealChips;

    public void setRealChips(double realchips) => dRealChips = realchips;

    public static void logMsg(string msg) => Log.Info("<<Log>>" + msg);

    /// <summary>
    /// A crvalue that isn't a number counts as -1 and gives the caller's own text.
    /// </summary>
    public string loginFailedMsg(string otherwise) => (int.TryParse(crvalue, out var code) ? code : -1) switch
    {
        0 or 29 => "Invalid user details",
        23 => "Already login",
        35 => "Affiliate mismatch",
        _ => otherwise,
    };

    /// <summary>
    /// Runs more than once, for example from quitApp and again from OnDestroy. Clearing `connected`
    /// keeps the logout from being sent twice, and it must go out before the link closes.
    /// </summary>
    public void OnApplicationQuit()
    {
        if (connected)
            sendLogoutRequest();
        connected = false;
        connectionTimer.Dispose();
        heartbeatTimer.Dispose();
        link.Close();
    }

    public void quitApp()
    {
        Log.Info("quitapp called");
        OnApplicationQuit();
        Game.Quit();
    }

    public void socketClosed()
    {
        OnApplicationQuit();
        Scenes.Load("Loading");
    }

    public void reLoadLoginScreen()
    {
        isloginsuccess = isconnectionDone = false;
        // OnStart keeps this node across scenes, so loading the first scene wouldn't remove it.
        Node.Destroy();
        Scenes.Load(0);
    }

    protected override void OnCreate()
    {
        errorLabel.Text = "Trying to Establishing Connection...";
        loginbutton.Active = false;
        // The infinite due time keeps both timers still until Change is called. They and the link
        // must exist before Run, whose callbacks use them.
        connectionTimer = Time.Clock.CreateTimer(_ => AskForSession(), null, Timeout.InfiniteTimeSpan, tick);
        heartbeatTimer = Time.Clock.CreateTimer(_ => sendHeartBeat(), null, Timeout.InfiniteTimeSpan, tick);
        link = new OlderLink(new Base64(alphabet));
        _ = link.Run(url, port, () => connectionTimer.Change(tick, tick), Handle);
    }

    protected override void OnStart()
    {
        Node.KeepAcrossScenes();
        userName.Text = password.Text = "";
        // Listeners of the former subject hear nothing more, so they have to be added after this.
        subject = new();
        StartNotice();
    }

    protected override void OnFrame()
    {
        if (isloginsuccess)
        {
            isloginsuccess = false;
            Scenes.Load("MainMenu");
        }
        if (isloginfailed)
        {
            isloginfailed = false;
            errorLabel.Text = loginFailedMsg("Login Failed");
        }
        if (isloadgamesucess)
        {
            isloadgamesucess = false;
            Scenes.Load(currentRoomName!);
        }
        if (isconnectionDone)
        {
            isconnectionDone = false;
            loginbutton.Active = true;
            errorLabel.Text = "Please Try Login";
        }
        if (isconnectionFailed)
        {
            isconnectionFailed = false;
            // Checked again because an id may have come after the timer gave up.
            if (sessionId == "")
                quitApp();
        }
    }

    protected override void OnQuit() => OnApplicationQuit();

    protected override void OnDestroy() => OnApplicationQuit();

    void AskForSession()
    {
        // Attempts count from 0 to 20, so up to 21 requests go out, 5 seconds apart. The tick
        // after them reports the failure.
        if (sessionId == "" && attempt <= MaxAttempts)
        {
            Log.Info($"attempt {attempt++}/{MaxAttempts}");
            Write(OlderLink.ConnectionRequest, $"CSID=null&CN={OlderLink.ConnectionRequest}");
            return;
        }
        connectionTimer.Dispose();
        if (sessionId != "")
            return;
        Log.Error("Max Attempts Reached");
        isconnectionFailed = true;
    }

    /// A response doesn't say which request it is for, so it is read as the response to the last one.
    void Handle(int lastSentCommand, string text)
    {
        // Listeners get every response, even one that no case below takes, and before the
        // session's own state changes.
        Notify(text);
        var response = new OlderResponse(text);
        switch (lastSentCommand)
        {
            case OlderLink.ConnectionRequest when response.After("CSID=") is { Length: > 0 } id:
                // An empty id doesn't match, so the timer goes on asking.
                sessionId = id;
                connected = isconnectionDone = true;
                heartbeatTimer.Change(tick, tick);
                break;
            case Login when response.After("CR=") == "1":
                dRealChips = response.Amount("URW=") ?? dRealChips;
                userID = askedName;
                // A login isn't complete yet: the main menu waits for the list, so that gameIds is
                // filled when it opens.
                sendRequest(GameList);
                break;
            case Login:
                crvalue = response.After("CR=") ?? "";
                isloginfailed = true;
                Log.Info("Login Failed");
                break;
            case GameList when response.Has("RNAME=4"):
                foreach (var game in gamesnames)
                    if (response.TableIdOf(game) is { } table)
                        gameIds[game.ToLowerInvariant()] = table;
                isloginsuccess = true;
                break;
            case Join when response.Has("RNAME=6") && currentRoomName is not null:
                // This makes the last command a move, so the responses that follow are no longer
                // read as a join.
                sendSitin(currentRoomName);
                isloadgamesucess = TakeRoundClock(response, currentRoomName);
                break;
            case Leave when response.Has("RNAME=20"):
                dRealChips = response.Amount("URW=") ?? dRealChips;
                break;
        }
    }

    static void Notify(string text)
    {
        // Run doesn't catch arbitrary errors, so one from a listener would end the reading of
        // responses.
        try
        {
            subject.setResponse(text);
            subject.NotifyObservers();
        }
        catch (Exception error)
        {
            Log.Warning($"A listener of the responses failed: {error.Message}");
        }
    }
}
