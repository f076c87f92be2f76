/*
 * Builds the commands as "&"-separated pairs and hands them to the link. Send puts the session id
 * in front, and Write notes a failed write by clearing `connected`, which stops the heartbeats.
 * The command number given to Send also decides how Handle reads the next response, so it matters
 * beyond the text that is sent. Tables are looked up in gameIds, which the response to the game
 * list fills.
 */
using Salon.Engine;

namespace Salon.Client.Session.Older;

/// Requests to the server.
public sealed partial class SocketSession
{
    const int Login = 2, Heartbeat = 3, GameList = 4, Join = 6, Move = 7, Leave = 9, Logout = 15, ChangePassword = 53;
    const string ver = "&VER=18";

    string askedName = "";

    public void sendLoginRequest()
    {
        // Kept until the server accepts the login, when Handle makes it the userID.
        askedName = userName.Text;
        var (name, secret) = (userName.Text.Trim(), password.Text.Trim());
        if (!ArePlain(name, secret, affiliate))
        {
            errorLabel.Text = "Invalid user details";
            return;
        }
        errorLabel.Text = "Connecting....";
        Send(Login, $"&CN={Login}&UN={name}&UP={secret}&UT=&AFF={affiliate}{ver}");
    }

    public void sendHeartBeat()
    {
        if (connected)
            Send(Heartbeat, $"&CN={Heartbeat}");
    }

    public void sendGameJoinRequest(string game)
    {
        // Must be set before sending, as Handle reads it on the network thread when the response
        // comes.
        currentRoomName = game;
        sendRequest(Join, game);
    }

    /// Command 4 lists the games, 6 joins one, 7 makes a move there.
    public void sendRequest(int command, string game = "", string MD = "")
    {
        // An unknown game gives "", which the length test of Join turns away, so nothing is sent
        // and currentTid stays.
        var table = TableOf(game);
        if (command == GameList)
        {
            Send(command, $"&CN={command}&MASK=0");
        }
        else if (command == Join && table.Length > 1 && int.TryParse(table, out var number))
        {
            currentTid = number;
            Send(command, $"&CN={command}&TID={table}{ver}");
        }
        else if (command == Move && ArePlain(MD))
        {
            Send(command, $"&CN={command}&MV=50&MAMT=0.0&MPOS=0&MTEAM=0&GRID=-1&TID={table}&MD={MD}");
        }
    }

    public void sendSitin(string game) =>
        Send(Move, $"&CN={Move}&MV=10&MAMT={NumberText.Of(dRealChips)}&MPOS=0&TID={TableOf(game)}&MD=null");

    /// <summary>
    /// On the wire this is a move, CN=7 with MV=9, but the link records it as 9, so that Handle can
    /// tell its response from that of other moves.
    /// </summary>
    public void leaveTable(string game) => Send(Leave, $"&CN={Move}&MV={Leave}&TID={TableOf(game)}&MAMT=0&MPOS=0&MD=null");

    public void sendLogoutRequest() => Send(Logout, $"&CN={Logout}");

    public void sendChangePasswordRequest(string username, string oldpassword, string newpwd, string repeatPwd)
    {
        if (ArePlain(username, oldpassword, newpwd, repeatPwd))
            Send(ChangePassword, $"&UN={username}&UP={oldpassword}&NP1={newpwd}&NP2={repeatPwd}&CN={ChangePassword}");
    }

    /// <summary>
    /// Handle stores the keys in lower case, so the name is trimmed and lowered to match.
    /// </summary>
    static string TableOf(string game) => gameIds.GetValueOrDefault(game.Trim().ToLowerInvariant(), "");

    /// The protocol has no escaping, so such a value could inject pairs.
    static bool ArePlain(params string[] values)
    {
        var arePlain = !values.Any(value => value.Any(letter => letter is '&' or '=' || char.IsControl(letter)));
        if (!arePlain)
            Log.Warning("A request was not sent: a value has \"&\", \"=\" or a control character");
        return arePlain;
    }

    void Send(int command, string pairs) => Write(command, $"CSID={sessionId}{pairs}");

    /// <summary>
    /// The connection request comes here directly, as it has its own "CSID=null" in place of a
    /// session id.
    /// </summary>
    void Write(int command, string payload)
    {
        if (!link.Send(command, payload))
            connected = false;
    }
}
