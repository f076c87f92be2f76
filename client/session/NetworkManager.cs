using Salon.Client.Mirel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// The player's session: the connection to the house, the balance, the room and its round. The sign-in screen creates it, and
/// it is kept across scenes until it ends. Scenes find it by the tag "NetworkManager". It handles each message before they do.
public sealed partial class NetworkManager : Component
{
    public NetClient netServer = new(debug: true);
    public Player player = new();
    public string userID = "";

    /// True from a successful sign-in until the session ends.
    public bool loginFlag;

    /// The connection is up and usable.
    public bool gamePlayState;

    public NetClient NetServer => netServer;
    public Player Player => player;
    public bool getGamePlayState => gamePlayState;
    public bool IsConnectedToNet => true;

    protected override void OnEnable() => LobbySfxManager.sysAudioBrodcaster += CacheTheAudioTriggerdValue;

    protected override void OnDisable()
    {
        LobbySfxManager.sysAudioBrodcaster -= CacheTheAudioTriggerdValue;
        runTimer = false;
    }

    protected override void OnStart()
    {
        Node.KeepAcrossScenes();
        st2 = new GameStopwatch();
        StartSignInScreen();
    }

    protected override void OnStep()
    {
        CountSeconds();
        netServer.ProcessEvents();
    }

    protected override void OnFrame()
    {
        var isEnter = Input.WentDown(Key.Enter) || Input.WentDown(Key.PadEnter);
        if (isEnter && (userName.Alive || !netServer.IsConnected) && !MirelSession.ModalOpen)
            reconnect();
    }

    protected override void OnPause(bool paused) => Log.Info($"The machine {(paused ? "went to sleep" : "woke")}");

    protected override void OnQuit() => OnApplicationQuit();

    /// Ends the session and returns to the sign-in.
    public void reLoadLoginScreen()
    {
        if (loginFlag && signOutNotice == "")
            signOutNotice = LostSession;
        loginFlag = false;
        Log.Info("reLoadLoginScreen ");
        try
        {
            netServer.Disconnect();
            reset(false);
            Node.Destroy();
            Scenes.Load(0);
        }
        catch (Exception e)
        {
            Log.Error(e.Message);
        }
        Tell("Network is not Responded Properly..Please try to login Again");
    }

    public void OnApplicationQuit()
    {
        netServer.Disconnect();
        Node.Destroy();
    }

    public void quitApp()
    {
        OnApplicationQuit();
        Game.Quit();
    }
}
