/*
 * Lays out the header from both ends towards the middle, then keeps its parts up to date.
 * BuildMark returns where the word mark ends and BuildButtons where the buttons begin; balance and
 * player are then stacked leftwards, each returning the left edge that bounds the next. An
 * ornament goes into the space that remains, if it is wide enough. BuildHeader must run before
 * PollState, which passes the poll on to player, balance and sound.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Across the top: crest and word mark, the player, the balance, and the buttons for sound, password and signing out.
sealed class LobbyHeader(Component skin, LobbyScript lobby, NetworkManager? nm, LobbyState state, Action askToLeave)
{
    /// <summary>
    /// A pitch of 66 leaves 10 between buttons 56 wide.
    /// </summary>
    const float ButtonSize = 56, ButtonPitch = 66;

    readonly BalanceDisplay balance = new(skin, lobby, nm);
    readonly PlayerBlock player = new(lobby);

    public SoundButton Sound { get; } = new();
    public NodeRect Rect { get; private set; } = null!;

    /// chrome: the layer behind the page, over the full width. inset: the frame's left edge in it.
    public void BuildHeader(NodeRect chrome, NodeRect frame, MirelLobbyMetrics m, float inset)
    {
        // The bands lie in the chrome layer, which reaches past the frame by inset on both sides.
        BuildBands(chrome, m, m.W + 2 * inset);
        // Must exist before the word mark and buttons are built, since they are placed inside it.
        Rect = MirelLobbyUi.Layer("Header", frame);
        var (cy, markEnd) = (m.HeaderH / 2, BuildMark(m));
        var right = BuildButtons(m.W - m.G - ButtonSize, cy);
        var gap = m.Compact ? 16 : 20;
        // The line is 1 wide, so half a unit more is taken off to centre it in the gap.
        MirelLobbyUi.Image("Separator", Rect, null, MirelTheme.Gold300.WithAlpha(0.25f), right - gap / 2f - 0.5f, cy - 18, 1, 36);
        right = balance.BuildBalance(Rect, right - gap, cy, m.Compact);
        // The end of the word mark limits how wide the player block may grow. Compact and icon
        // rail layouts show the avatar alone.
        right = player.BuildPlayer(Rect, right - (m.Compact ? 10 : 12), cy, markEnd, avatarOnly: m.Compact || m.IconRail);
        // The place is worked out in the frame's coordinates, and adding inset turns it into the
        // chrome's.
        if (OrnamentPlace(m.W / 2, markEnd, right) is { } x)
            BuildOrnament(chrome, inset + x, m.HeaderH);
        // Polls at once, so the balance is filled in when the header first appears and not at the
        // next poll.
        PollState();
    }

    public void PollState()
    {
        player.Poll();
        balance.Poll();
        Sound.Poll();
    }

    /// In the middle if there is room, otherwise between word mark and player, or null if there is none.
    static float? OrnamentPlace(float middle, float markEnd, float playerStart) =>
        markEnd <= middle - 32 && playerStart >= middle + 32 ? middle : playerStart - markEnd >= 88 ? (markEnd + playerStart) / 2 : null;

    static void BuildBands(NodeRect chrome, MirelLobbyMetrics m, float width)
    {
        MirelFx.Gradient(Band("HeaderBar", Color.White, 0, m.HeaderH), Color.Hex(0x1D1D22), Color.Hex(0x131316), 0.95f);
        // The compact layout has its tabs under the header, so it gets a further band 56 high with
        // a line below.
        if (m.Compact)
        {
            Band("TabBar", MirelTheme.Surface2.WithAlpha(0.6f), m.HeaderH, 56);
            Band("TabLine", MirelTheme.LineNeutral, m.HeaderH + 56, 1);
        }
        // The rule is 1.5 high and starts 0.75 above the header's lower edge, so it straddles that
        // edge.
        MirelWidgets.SetSprite(Band("Rule", Color.White.WithAlpha(0.6f), m.HeaderH - 0.75f, 1.5f), MirelArt.FoilRule);
        Band("Line", MirelTheme.Gold300.WithAlpha(0.18f), m.HeaderH + 4, 1);

        Picture Band(string name, Color colour, float top, float height) =>
            MirelLobbyUi.Image(name, chrome, null, colour, 0, top, width, height);
    }

    static void BuildOrnament(NodeRect chrome, float x, float y)
    {
        // y is the header's lower edge: the fan stands on it, and the diamond is centred on it.
        MirelLobbyUi.Image("Fan", chrome, MirelArt.KeystoneFan, MirelTheme.Gold300.WithAlpha(0.5f), x - 20, y - 20, 40, 20);
        MirelLobbyUi.Centred(MirelWidgets.Diamond(chrome, 8, Color.White, foil: true).Rect, x, y, 8, 8);
    }

    /// Returns its right edge.
    float BuildMark(MirelLobbyMetrics m)
    {
        var (cy, isWide) = (m.HeaderH / 2, m.Width == WidthClass.Wide);
        var crest = MirelLobbyUi.Image("Crest", Rect, MirelArt.FoilDiamond(44), Color.White, m.G, cy - 22, 44, 44);
        MirelLobbyUi.Caption("Q", crest.Rect, "Q", MirelTheme.Monogram, MirelTheme.TextOnGold);
        var mark = MirelLobbyUi.Text(
            "Wordmark", Rect, "BELMORA RUSK", MirelTheme.Wordmark(m.Width), Color.White, Anchor.MiddleLeft, m.G + 56,
            cy - (isWide ? 24 : 18), 460, 36);
        MirelFx.Foil(mark, 1);
        // Uses the measured width of the text, not the 460 of its box, which would take room from
        // the player block.
        var end = m.G + 56 + MirelTracking.Width(mark);
        if (!isWide)
            return end;
        var tagline = MirelLobbyUi.Text("Tagline", Rect, "An evening at the tables", MirelTheme.Eyebrow, MirelTheme.TextMuted,
            Anchor.MiddleLeft, m.G + 57, cy + 10, 400, 20);
        // The tagline starts one unit further right and may be longer than the word mark, so the
        // greater end counts.
        return Math.Max(end, m.G + 57 + MirelTracking.Width(tagline));
    }

    /// last: the left edge of the rightmost button. Returns that of the leftmost one.
    float BuildButtons(float last, float cy)
    {
        // The buttons run sound, password, exit from left to right. With last at 1000 they start
        // at 868, 934 and 1000.
        Sound.Adopt(IconButton("Sound", MirelIcon.VolumeUp, "SOUND", last - 2 * ButtonPitch, cy));
        OnClick(IconButton("Password", MirelIcon.Key, "PASSWORD", last - ButtonPitch, cy), () =>
        {
            // While joining is set, the click still sounds but the password panel is not opened.
            if (!state.joining)
                lobby.changePassword();
        });
        var exit = IconButton("Exit", MirelIcon.Close, "SIGN OUT", last, cy);
        exit.HoverAccent = exit.IconAccent = MirelTheme.CloseRed;
        // The accents are changed after the button was created, so it is refreshed to take them
        // on.
        exit.Refresh();
        OnClick(exit, askToLeave);
        return last - 2 * ButtonPitch;
    }

    MirelButton IconButton(string name, MirelIcon icon, string tooltip, float x, float cy)
    {
        var button = MirelButton.Create(Rect, MirelButtonKind.Icon, null, new(ButtonSize), icon);
        button.Node.Name = name;
        MirelLobbyUi.At(button.Rect, x, cy - ButtonSize / 2, ButtonSize, ButtonSize);
        HitPad.Add(button.Rect, new(72));
        if (MirelTheme.HasMouse)
            button.SetTooltip(tooltip);
        return button;
    }

    static void OnClick(MirelButton button, Action act)
    {
        // Added first, so the sound comes before the action. The sound button does not go through
        // here, because its own handler plays the click.
        button.Button.Clicked.Add(() => MirelAudio.Click(0.35f));
        button.Button.Clicked.Add(act);
    }
}
