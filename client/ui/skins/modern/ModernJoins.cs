using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Skins;

/// Lets the Modern lobby's buttons open their rooms. A pressed one rests until the house has answered.
sealed class ModernJoins
{
    readonly NetClient? client;
    readonly ModernToast toast;
    (Button Button, RoomInfo Room)? pressed;

    public ModernJoins(NetClient? client, ModernToast toast)
    {
        (this.client, this.toast) = (client, toast);
        client?.AddEventListener(NetEvent.ROOM_JOIN_ERROR, OnJoinError);
    }

    public void End() => client?.RemoveEventListener(NetEvent.ROOM_JOIN_ERROR, OnJoinError);

    public void Wire(Button button, RoomInfo room)
    {
        var join = button.Node.Add<JoinRoom>(join => (join.roomName, join.testRoomName) = (room.stringID, room.testRoom));
        button.Clicked.Add(() =>
        {
            if (pressed is not null)
                return;
            if (!LobbyRules.IsWebGame(room.stringID))
                (pressed, button.Interactable) = ((button, room), false);
            join.OnClick();
        });
    }

    void OnJoinError(BaseEvent refusal)
    {
        if (pressed is not var (button, room))
            return;
        (pressed, button.Interactable) = (null, true);
        toast.Show($"Couldn't open {ModernTheme.GameName(room.stringID)}. Please try again.");
    }
}
