using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Session;

/// Joining and leaving rooms. The house responds to a join with the room's state, which opens the table.
public sealed partial class NetworkManager
{
    public const string wheelOfRiches = "WheelOfRiches";
    public const string joloRoulette = "JoloRouletteTimer";
    public const string joloTarget = "JoloTargetTimer";

    /// The house's rooms, in its order.
    public List<string> games = [];

    /// The scene to open when the next room state arrives.
    public string currentRoomName = "";

    public string sceneName = "";
    public CategoryInfo? lastcat;
    public string tid = "";
    string? refusedRoom;

    /// The table id at three cards.
    public static string tableid = "";

    public static event Action<bool>? shouldMute;

    /// Raised when a join request was sent.
    public event Action? JoinSent;

    public string TableId { get => tid.Trim(); set => tid = value; }

    public void JoinGameRoom(string roomName)
    {
        Log.Info(" Room name :" + roomName);
        Join(roomName, roomName);
    }

    /// For a room whose scene has a different name.
    public void JoinGameRoom(string roomName, string slotName) => Join(roomName, slotName);

    public void LastJoinRoom() => Join(currentRoomName, currentRoomName);

    /// Returns to the lobby.
    public void LeaveRoom()
    {
        netServer.Send(new LeaveRoomRequest());
        getChips();
    }

    public void LeaveRoom(string roomname) => netServer.Send(new LeaveRoomRequest(netServer.GetRoomByName(roomname)));

    void Join(string room, string scene)
    {
        // While another join is in progress the client drops this one, and the other room's state must open the other room's scene.
        var isSent = netServer.IsConnected && !netServer.IsJoining;
        netServer.Send(new JoinRoomRequest(room));
        if (!isSent)
            return;
        (currentRoomName, refusedRoom) = (scene, null);
        WheelGamesPayoutDetails.Forget();
        roomTerms.Clear();
        gamePastResult = [];
        JoinSent?.Invoke();
    }

    void OnJoinRoomFailed(BaseEvent evt)
    {
        refusedRoom = currentRoomName;
        Log.Warning($"The house does not open the room {currentRoomName}");
    }

    /// Returns the room that the house has refused to open, once, then null. With --room, it is refused before a lobby is built.
    public string? TakeRefusedRoom()
    {
        var room = refusedRoom;
        refusedRoom = null;
        return room;
    }

    public void loadRooms()
    {
        if (!Scenes.Exists(currentRoomName))
        {
            Log.Error($"There is no table for the room {currentRoomName}");
            netServer.Send(new LeaveRoomRequest());
            return;
        }
        Scenes.Load(currentRoomName);
        Scenes.Load(Scenes.Exists("SfX") ? "SfX" : "SFX", additive: true);
        shouldMute?.Invoke(isMuted);
    }
}
