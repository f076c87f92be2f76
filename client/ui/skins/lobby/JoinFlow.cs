/*
 * Carries a room join from the click on a tile to its end, with LobbyState as the lock that other
 * lobby parts read. OnJoinRequested sets the lock, covers the tile and runs the join's own click
 * handler. From then on TickJoin, called by LobbyScreen.Tick, hands the elapsed time to LobbyRules
 * and raises the curtain, lifts it again or gives up. A refusal or an exception ends in FailJoin,
 * which unlocks the lobby, while a timeout leaves it locked.
 */
using Salon.Client.Crash;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using RoomInfo = Salon.Client.Session.RoomInfo;

namespace Salon.Client.Skins;

/// Joining a room, from the click on a tile until the table's scene replaces the lobby: lock, curtain and time limits.
sealed class JoinFlow
{
    /// <summary>
    /// In seconds. A join that ends sooner shows no curtain, so the screen doesn't flash dark.
    /// </summary>
    const double CurtainAfter = 0.25;

    readonly LobbyScreen screen;
    readonly LobbyState state;
    readonly LobbyCurtain curtain;
    readonly NetworkManager? session;
    string joinRoom = "";
    NodeRect? joinOverlay;
    double joinStarted;
    /// <summary>
    /// TickJoin runs every frame, so these two make its curtain and its final notice happen once
    /// per join.
    /// </summary>
    bool announced, joinGaveUp;

    public JoinFlow(LobbyScreen screen, LobbyCurtain curtain, NetworkManager? session)
    {
        (this.screen, state, this.curtain, this.session) = (screen, screen.State, curtain, session);
        screen.Pages.View.JoinRequested += OnJoinRequested;
        screen.Pages.View.SoonTapped += OnSoonTapped;
    }

    string JoinName => ModernTheme.GameName(joinRoom);

    public void TickJoin()
    {
        // Checked before joinGaveUp, so a refusal that comes after the time limit still unlocks
        // the lobby.
        if (session?.TakeRefusedRoom() is { } refused)
            FailJoin(refused);
        if (!state.joining || joinGaveUp)
            return;
        var elapsed = Time.ClockSeconds - joinStarted;
        switch (LobbyRules.Join((float)elapsed))
        {
            case JoinPhase.Waiting when !announced && elapsed >= CurtainAfter:
                announced = true;
                curtain.Announce(JoinName);
                break;
            // Lifting the curtain gives the pointer back to the lobby, while joining stays set and
            // blocks a second join.
            case JoinPhase.Slow when !state.joinSlow:
                state.joinSlow = true;
                curtain.FadeCurtain(0, 0.25);
                screen.Toast.Show($"Still opening {JoinName}…", MirelIcon.Info, holdForever: false);
                break;
            // The lobby stays locked, as a late response still opens the table.
            case JoinPhase.GiveUp:
                // joinSlow is set here too, in case a long frame skipped the Slow phase. Without
                // it MayLeave would bar the sign-out that the notice advises.
                state.joinSlow = joinGaveUp = true;
                Abandon("Sign out and sign in again to retry.", staysLocked: true);
                break;
        }
    }

    void OnJoinRequested(JoinRoom join, RoomInfo room, NodeRect source)
    {
        if (state.signingOut || state.sharpening || state.joining)
            return;
        MirelAudio.Bell(0.35f);
        if (LobbyRules.IsWebGame(room.stringID))
        {
            TamberInAppController.Open();
            return;
        }
        (state.joining, state.joinSlow, announced, joinGaveUp) = (true, false, false, false);
        (joinRoom, joinStarted) = (room.stringID, Time.ClockSeconds);
        screen.Pages.ApplyJoinLock(true);
        joinOverlay = JoinOverlay(source);
        // The lock is already on when the click runs, so FailJoin can undo all of it if the click
        // throws.
        if (SkinLog.Try(join.OnClick) is not { } error)
            return;
        Log.Warning($"[Mirel] join {room.stringID}: {error.Message}");
        FailJoin(room.stringID);
    }

    void OnSoonTapped(RoomInfo room, NodeRect tile)
    {
        MirelAudio.Click(0.25f);
        screen.Toast.Show(ModernTheme.GameName(room.stringID) + " is coming soon to the salon.", MirelIcon.Info, holdForever: false);
    }

    void FailJoin(string room)
    {
        // Must come before Abandon, whose notice takes the name from joinRoom.
        joinRoom = room;
        state.joining = state.joinSlow = joinGaveUp = false;
        screen.Pages.ApplyJoinLock(false);
        Abandon("Please try again.", staysLocked: false);
    }

    void Abandon(string advice, bool staysLocked)
    {
        curtain.FadeCurtain(0, 0.25);
        MirelWidgets.Kill(joinOverlay);
        screen.Toast.Show($"Couldn't open {JoinName}. {advice}", MirelIcon.Warning, MirelTheme.Warn, holdForever: staysLocked);
    }

    static NodeRect JoinOverlay(NodeRect tile)
    {
        var overlay = MirelLobbyUi.Layer("Joining", tile.Node.Child("Body")?.Rect ?? tile);
        MirelWidgets.Fill(overlay, tile.Node.Get<MirelChamferTag>()?.Chamfer ?? 10, MirelTheme.Surface1.WithAlpha(0.88f), "Fill");
        var text = MirelLobbyUi.Caption("Text", overlay, "TAKING YOUR SEAT…", MirelTheme.BtnS, MirelTheme.Gold100);
        var spinner = MirelSpinner.Create(overlay, 24, MirelTheme.Gold300).Rect;
        var (width, available) = (MirelTracking.Width(text), tile.Width - 24);
        if (width + 34 <= available)
        {
            // With a text 100 wide the pair needs 134: the spinner's centre is at 12 - 67 = -55
            // and the text's at 17. Together they reach from -67 to 67, with a gap of 10 between
            // them.
            MirelWidgets.Centre(spinner, new(12 - (width + 34) / 2, 0), new(24));
            MirelWidgets.Centre(text.Rect, new(17, 0), new(width + 8, 28));
            return overlay;
        }
        // Line breaks are set before the letter spacing is added.
        text.Wraps = true;
        // The first of the two lines is the longer one. If it is too wide with its letter spacing,
        // the spacing is dropped.
        if (MirelLobbyUi.Measure(overlay, "TAKING YOUR", MirelTheme.BtnS) > available)
            text.Node.Get<MirelTracking>()!.Tracking = 0;
        // One unit less than the unwrapped width forces the break, even on a tile where the text
        // alone would fit on one line.
        var line = Math.Min(available, text.PreferredWidth - 1);
        MirelWidgets.Centre(text.Rect, new(0, -16), new(Math.Max(40, line), 52));
        MirelWidgets.Centre(spinner, new(0, 28), new(24));
        return overlay;
    }
}
