using Salon.Net;

namespace Salon.Client.Skins;

/// Detects a successful sign-in, by the client's event or by a new user id in the session.
sealed class LoginArrival(NetworkManager session)
{
    NetClient? loginServer;
    string attemptUserId = session.userID;
    bool loginSeen;

    public void AttemptBegins() => (attemptUserId, loginSeen) = (session.userID, false);

    /// True once for each sign-in.
    public bool Take()
    {
        var hasCome = loginSeen || session.userID != "" && session.userID != attemptUserId;
        if (hasCome)
            AttemptBegins();
        return hasCome;
    }

    /// The session creates a new client for every attempt.
    public void WatchLogin(NetClient? client)
    {
        if (client == loginServer)
            return;
        loginServer?.RemoveEventListener(NetEvent.LOGIN, OnLoginEvent);
        loginServer = client;
        loginServer?.AddEventListener(NetEvent.LOGIN, OnLoginEvent);
    }

    void OnLoginEvent(BaseEvent login) => loginSeen = true;
}
