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

    /// The current attempt, or else the last one. At the start there is none, which counts as one that is over.
    public SignInAttempt Attempt { get; private set; } = new(("", "", false)) { IsOver = true };

    public void LoginUser() => reconnect();

    /// The result comes later, as an event.
    public bool reconnect()
    {
        // At a table there are no fields: the same account signs in again.
        (string Name, string Password, bool Remembers) entered =
            userName.Alive ? (userName.Text, password.Text, rememberMeToggle.On) : Attempt.Entered;
        // On a slow link, a player who presses Enter again and again would never get in if each press started afresh.
        var isTried = Attempt is { IsOver: false, IsLate: false } && (Attempt.IsAccepted || Attempt.Entered == entered);
        // Enter may both press the selected button and be handled by the session.
        if (isTried || connectedInFrame == Time.FrameCount)
            return gamePlayState;
        connectedInFrame = Time.FrameCount;
        netServer.Disconnect();
        (Attempt, loginFlag) = (new(entered), false);
        if (string.IsNullOrWhiteSpace(entered.Name) || string.IsNullOrWhiteSpace(entered.Password))
        {
            Tell("Username and Password should not be empty");
            EndAttempt(isConnectionError: false);
            return false;
        }
        Tell("Please Wait Establishing A Connection..");
        initEventsAndConnection();
        return gamePlayState;
    }

    public void initEventsAndConnection()
    {
        gamePlayState = false;
        // What follows a room's state is meant for the table that it opens. Once the link is lost, nobody will play there.
        netServer = new NetClient(debug: true) { ThreadSafeMode = true, MustWait = () => Scenes.IsEnding && netServer.IsConnected };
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
        if (!isConnectionError && !isPasswordRefused && rememberMeToggle.IfAlive() is { } toggle)
            toggle.On = false;
        netServer.RemoveAllEventListeners();
    }

    void OnConnection(BaseEvent evt)
    {
        bIsConnected = gamePlayState = (bool)evt.Params["success"];
        if (!bIsConnected)
        {
            Tell("Can't connect to server! \n Please check your Internet connection \n and Restart your application");
            EndAttempt(isConnectionError: true);
            return;
        }
        Tell("Connection Established..");
        var (name, secret, _) = Attempt.Entered;
        var parameters = new NetObject();
        parameters.PutUtfString("password", secret);
        parameters.PutInt("uitype", uitype);
        parameters.PutInt("version", vexe);
        Tell("Checking Entered Credentials..");
        netServer.Send(new LoginRequest(name.Trim().ToLowerInvariant(), secret, gameZone, parameters));
    }

    void OnConnectionLost(BaseEvent evt)
    {
        gamePlayState = false;
        Attempt.IsOver = true;
        if (loginFlag)
            signOutNotice = (string)evt.Params["reason"] == LossReason.SignedInElsewhere
                ? "This account is already signed in\non another device."
                : LostSession;
        reset(true);
    }

    void OnConnectionResume(BaseEvent evt) => gamePlayState = true;

    void OnLogin(BaseEvent evt)
    {
        Attempt.IsAccepted = true;
        userID = Attempt.Entered.Name;
        player.PlayerName = userID;
        guest = userID == Preferences.GetString(StraightToTable.GuestName) ? Attempt : null;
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
        isPasswordRefused = code == "3";
        EndAttempt(isConnectionError: code == "28");
        if (!Attempt.HasNewName && !isPasswordRefused)
            userName.Text = "";
        if (!Attempt.HasNewPassword)
            password.Text = "";
        if (isPasswordRefused && password.Text == "")
            password.EditUnlessTyping();
        TextField.ResumeTyping();
    }

    void EndAttempt(bool isConnectionError)
    {
        Attempt.IsOver = true;
        gamePlayState = false;
        reset(isConnectionError);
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
