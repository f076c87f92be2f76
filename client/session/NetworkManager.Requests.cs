/*
 * Sends commands to the house without waiting for a reply; messages from it arrive in
 * OnExtensionResponse. SendToRoom addresses the room joined last, while the balance and password
 * requests name no room. A password change also leaves the new password in askedPasswords.
 */
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// Requests to the house, for any scene.
public sealed partial class NetworkManager
{
    public void RequestForGamesList() => SendToRoom("getrooms");

    /// The response opens the lobby.
    public void getChips() => netServer.Send(new ExtensionRequest("getchips", new NetObject()));

    public void RequestBetDetails() => SendToRoom("BETDETAILS_REQ");

    public void RequestPayoutDetails() => SendToRoom("PAYOUTDETAILS_REQ");

    /// Called by a table whose scene has started.
    public void OnPostInitGame()
    {
        RequestBetDetails();
        RequestPayoutDetails();
    }

    public void RequestSessionID()
    {
        Log.Info("request sent session");
        SendToRoom("getssid");
    }

    public void SendBetDetails(NetArray bets)
    {
        var move = new NetObject();
        move.PutNetArray("MDOS", bets);
        SendToRoom("MD", move);
    }

    public void sendChangePasswordRequest(string user, string oldpassword, string newpwd, string repeatPwd)
    {
        // Queued so that updatedPassword can take it out when the response comes, and remember it
        // if the change succeeded. Responses are matched by order alone, so each request must
        // queue exactly one password.
        askedPasswords.Enqueue(newpwd);
        var change = new NetObject();
        change.PutUtfString("UN", user);
        change.PutUtfString("UP", oldpassword);
        change.PutUtfString("NP1", newpwd);
        change.PutUtfString("NP2", repeatPwd);
        netServer.Send(new ExtensionRequest("CHANGE_PWD", change));
    }

    void SendToRoom(string command, NetObject? parameters = null) =>
        netServer.Send(new ExtensionRequest(command, parameters ?? new NetObject(), netServer.LastJoinedRoom));
}
