using Salon.Engine;

namespace Salon.Client.Skins;

/// Lets the Modern lobby's buttons open their rooms. A pressed one is disabled until the house responds.
sealed class ModernJoins(NetworkManager? session, ModernToast toast)
{
    (Button Button, RoomInfo Room)? pressed;
    double pressedAt;
    JoinPhase phase;

    public void Wire(Button button, RoomInfo room)
    {
        var join = button.Node.Add<JoinRoom>(join => (join.roomName, join.testRoomName) = (room.stringID, room.testRoom));
        button.Clicked.Add(() =>
        {
            if (pressed is not null)
            {
                ShowWaitNotice();
                return;
            }
            (pressedAt, phase) = (Time.ClockSeconds, JoinPhase.Waiting);
            if (!LobbyRules.IsWebGame(room.stringID))
            {
                pressed = (button, room);
                Rest(button, true);
            }
            join.OnClick();
        });
    }

    public void Tick()
    {
        if (session?.TakeRefusedRoom() is { } refused)
            Refuse(refused);
        var now = LobbyRules.Join((float)(Time.ClockSeconds - pressedAt));
        if (pressed is null || now == phase)
            return;
        phase = now;
        ShowWaitNotice();
    }

    /// A disabled tile dims its picture.
    static void Rest(Button button, bool rests)
    {
        button.Interactable = !rests;
        button.Node.Child("ArtFrame/Art")?.Get<Picture>()!.Color = rests ? ModernTiles.Dim : Color.White;
    }

    /// The tiles stay locked even after giving up, as a late response still opens the table.
    void ShowWaitNotice()
    {
        var name = ModernTheme.GameName(pressed!.Value.Room.stringID);
        toast.Show(phase == JoinPhase.GiveUp ? $"Couldn't open {name}. Sign out and sign in again to retry." : $"Still opening {name}…");
    }

    void Refuse(string room)
    {
        if (pressed is var (button, _))
            Rest(button, false);
        pressed = null;
        toast.Show($"Couldn't open {ModernTheme.GameName(room)}. Please try again.");
    }
}
