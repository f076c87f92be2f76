using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// From the sign-in button to the lobby: the connection, the sign-in, and the status line meanwhile.
public sealed partial class NetworkManager
{
    const string LostSession = "Your session ended because the connection\nwas lost. Please sign in again.";

    public string serverIP = "";
    public int serverPort;
    public string gameZone = "checkingserver";
    public int uitype;
    public int vexe = 80;
    public bool bIsConnected;

    /// The sign-in screen's message for a player whose session was lost.
    static string signOutNotice = "";

    int connectedInFrame = -1;

    public void LoginUser() => reconnect();

    /// The result comes later, as an event.
    public bool reconnect()
    {
        // Enter may both press the selected button and be handled by the session.
        if (connectedInFrame == Time.FrameCount)
            return gamePlayState;
        connectedInFrame = Time.FrameCount;
        netServer.Disconnect();
        Tell("Please Wait Establishing A Connection..");
        initEventsAndConnection();
        return gamePlayState;
    }

    public void initEventsAndConnection()
    {
        gamePlayState = false;
        netServer = new NetClient(debug: true) { ThreadSafeMode = true };
        netServer.AddEventListener(NetEvent.CONNECTION, OnConnection);
        netServer.AddEventListener(NetEvent.CONNECTION_LOST, OnConnectionLost);
        netServer.AddEventListener(NetEvent.CONNECTION_RESUME, OnConnectionResume);
        netServer.AddEventListener(NetEvent.LOGIN, OnLogin);
        netServer.AddEventListener(NetEvent.LOGIN_ERROR, OnLoginFailed);
        netServer.AddEventListener(NetEvent.ROOM_JOIN_ERROR, OnJoinRoomFailed);
        netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, OnExtensionResponse);

        serverPort = ServerSettings.Port;
        serverIP = ServerSettings.Host;
        NetTransportFactory.Create = () => NetTransportFactory.Dial(serverIP, serverPort);
        netServer.Connect(serverIP, serverPort);
    }

    /// Removes all listeners, including those of the scenes.
    public void reset(bool isConnectionError)
    {
        if (!isConnectionError && rememberMeToggle.IfAlive() is { } toggle)
            toggle.On = false;
        netServer.RemoveAllEventListeners();
    }

    void OnConnection(BaseEvent evt)
    {
        bIsConnected = gamePlayState = (bool)evt.Params["success"];
        if (!bIsConnected)
        {
            Tell("Can't connect to server! \n Please check your Internet connection \n and Restart your application");
            reset(true);
            return;
        }
        Tell("Connection Established..");
        if (password.Text.Trim() == "" || userName.Text.Trim() == "")
        {
            Tell("Username and Password should not be empty");
            reset(false);
            netServer.Disconnect();
            return;
        }
        var parameters = new NetObject();
        parameters.PutUtfString("password", password.Text);
        parameters.PutInt("uitype", uitype);
        parameters.PutInt("version", vexe);
        Tell("Checking Entered Credentials..");
        netServer.Send(new LoginRequest(userName.Text.Trim().ToLowerInvariant(), password.Text, gameZone, parameters));
    }

    void OnConnectionLost(BaseEvent evt)
    {
        gamePlayState = false;
        if (loginFlag)
            signOutNotice = (string)evt.Params["reason"] == LossReason.SignedInElsewhere
                ? "This account is already signed in\non another device."
                : LostSession;
        reset(true);
    }

    void OnConnectionResume(BaseEvent evt) => gamePlayState = true;

    void OnLogin(BaseEvent evt)
    {
        userID = userName.Text;
        player.PlayerName = userID;
        if (rememberMeToggle.Alive)
            RememberMe();
        RequestForGamesList();
        getChips();
        loginFlag = true;
        signOutNotice = "";
        Preferences.Set("cat", "");
    }

    void OnLoginFailed(BaseEvent evt)
    {
        var code = Convert.ToString(evt.Params["errorCode"]);
        Tell(code switch
        {
            "28" => "Please Use The Latest Version To Proceed",
            "2" => "Invalid user name",
            "3" => "Invalid password",
            "4" => "User is banned, denied to login",
            "6" => "User already logged",
            _ => "Please contact administrator",
        });
        if (code != "28")
            reset(false);
        userName.Text = password.Text = "";
        netServer.Disconnect();
    }

    /// Returns the message once, then "".
    public static string TakeSignOutNotice()
    {
        var words = signOutNotice;
        signOutNotice = "";
        return words;
    }

    void Tell(string status)
    {
        if (errorLabel.IfAlive() is { } label)
            label.Text = status;
    }
}
