using Salon.Client.Crash;
using Salon.Client.Video;
using Salon.Engine;

namespace Salon.Client.Session;

/// Opens a room. All joins from the lobby go through here.
public sealed class JoinRoom : Component
{
    static readonly string[] webGames = ["Tamber", "Hexmoor"];
    static readonly string[] slotRooms = ["SarvothSlots", "TeenPatti"];

    public string roomName = "";

    /// The scene of a slot room.
    public string testRoomName = "";

    /// Plays the room's rules video instead of joining.
    public bool isRuleIcon;

    /// A tile may be clicked before its OnStart has run.
    static NetworkManager networkManager => Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    protected override void OnStart() => networkManager.sceneName = "";

    public void OnClick()
    {
        if (isRuleIcon)
            PlayRules();
        else
            Open();
    }

    void Open()
    {
        if (!networkManager.netServer.IsConnected)
            Log.Info("Server not connected");
        if (webGames.Contains(roomName, StringComparer.OrdinalIgnoreCase))
            TamberInAppController.Open();
        else if (slotRooms.Contains(roomName))
            networkManager.JoinGameRoom(roomName, testRoomName);
        else
            networkManager.JoinGameRoom(roomName);
    }

    void PlayRules()
    {
        Log.Info("Opening rule scene");
        GlobalRulePlayer.instance?.playMenuRule(roomName);
    }
}
