/*
 * Runs the lobby from sign-in state to exit. OnStart takes the session from the NetworkManager
 * node, then builds the menu and its buttons; OnFrame polls for the password answer and leaves
 * once the connection is lost. Balance changes come in through the listener that OnStart adds and
 * OnDestroy removes.
 */
using Salon.Client.Mirel;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// The lobby: the player's name and balance, the rooms by category, and changing the password.
public sealed partial class LobbyScript : Component
{
    public Label playerName = null!;
    public Label realChips = null!;
    public Node? androidIcon;

    NetworkManager networkManager = null!;
    NetClient netServer = null!;

    protected override void OnStart()
    {
        if (Find.ByTag("NetworkManager")?.Get<NetworkManager>() is not { } session)
        {
            // netServer is still null on this path, and OnFrame would use it.
            Enabled = false;
            Scenes.Load("Loading");
            return;
        }
        MirelSession.UserSignedOut = false;
        networkManager = session;
        netServer = session.netServer;
        networkManager.sceneName = "";
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);
        playerName.Text = networkManager.userID;
        ShowBalance();

        // The order matters: both lists must be filled before CreateMenu reads them, and
        // MakeCategories needs the finished menu.
        InitializeScenes();
        ParseJson();
        CreateMenu();
        MakeCategories();
        resetPass();
        if (androidIcon is not null)
            androidIcon.Active = false;
    }

    protected override void OnDestroy() => netServer?.RemoveEventListener(NetEvent.EXTENSION_RESPONSE, OnGameMoveResponse);

    protected override void OnFrame()
    {
        ShowPasswordAnswer();
        if (netServer.IsConnected)
            return;
        Log.Info("was connected?False");
        Exit();
    }

    /// Signs out.
    public void Exit()
    {
        // Only an exit while connected counts as signing out. When OnFrame calls this after a lost
        // connection, the flag keeps its value.
        MirelSession.UserSignedOut |= netServer.IsConnected;
        networkManager.OnApplicationQuit();
        Scenes.Load("Loading");
    }

    void OnGameMoveResponse(BaseEvent evt)
    {
        // The event is just the trigger. The amount is read from networkManager, which must have
        // been updated by then.
        if ((string)evt.Params["cmd"] == "refreshChips")
            ShowBalance();
    }

    void ShowBalance() => realChips.Text = NumberText.Of(networkManager.dRealChips);
}
