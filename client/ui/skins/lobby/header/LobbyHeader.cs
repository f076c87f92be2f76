using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Across the top: crest and word mark, the player, his balance, and the keys for sound, password and signing out.
sealed class LobbyHeader(Component skin, LobbyScript lobby, NetworkManager? nm, LobbyState state, Action askToLeave)
{
    const float KeySize = 56, KeyPitch = 66;

    readonly BalanceDisplay balance = new(skin, lobby, nm);
    readonly PlayerBlock player = new(lobby);

    public SoundKey Sound { get; } = new();
    public NodeRect Rect { get; private set; } = null!;

    /// chrome: lies behind the page, over the whole width. inset: where the frame begins in it.
    public void BuildHeader(NodeRect chrome, NodeRect frame, MirelLobbyMetrics m, float inset)
    {
        BuildBands(chrome, m, m.W + 2 * inset);
        Rect = MirelLobbyUi.Layer("Header", frame);
        var (cy, markEnd) = (m.HeaderH / 2, BuildMark(m));
        var right = BuildKeys(m.W - m.G - KeySize, cy);
        var gap = m.Compact ? 16 : 20;
        MirelLobbyUi.Image("Separator", Rect, null, MirelTheme.Gold300.WithAlpha(0.25f), right - gap / 2f - 0.5f, cy - 18, 1, 36);
        right = balance.BuildBalance(Rect, right - gap, cy, m.Compact);
        right = player.BuildPlayer(Rect, right - (m.Compact ? 10 : 12), cy, markEnd, avatarOnly: m.Compact || m.IconRail);
        if (OrnamentPlace(m.W / 2, markEnd, right) is { } x)
            BuildOrnament(chrome, inset + x, m.HeaderH);
        PollState();
    }

    public void PollState()
    {
        player.Poll();
        balance.Poll();
        Sound.Poll();
    }

    /// In the middle where that is free, else between word mark and player, else nowhere.
    static float? OrnamentPlace(float middle, float markEnd, float playerStart) =>
        markEnd <= middle - 32 && playerStart >= middle + 32 ? middle : playerStart - markEnd >= 88 ? (markEnd + playerStart) / 2 : null;

    static void BuildBands(NodeRect chrome, MirelLobbyMetrics m, float width)
    {
        MirelFx.Gradient(Band("HeaderBar", Color.White, 0, m.HeaderH), Color.Hex(0x1D1D22), Color.Hex(0x131316), 0.95f);
        if (m.Compact)
        {
            Band("TabBar", MirelTheme.Surface2.WithAlpha(0.6f), m.HeaderH, 56);
            Band("TabLine", MirelTheme.LineNeutral, m.HeaderH + 56, 1);
        }
        MirelWidgets.SetSprite(Band("Rule", Color.White.WithAlpha(0.6f), m.HeaderH - 0.75f, 1.5f), MirelArt.FoilRule);
        Band("Line", MirelTheme.Gold300.WithAlpha(0.18f), m.HeaderH + 4, 1);

        Picture Band(string name, Color colour, float top, float height) =>
            MirelLobbyUi.Image(name, chrome, null, colour, 0, top, width, height);
    }

    static void BuildOrnament(NodeRect chrome, float x, float y)
    {
        MirelLobbyUi.Image("Fan", chrome, MirelArt.KeystoneFan, MirelTheme.Gold300.WithAlpha(0.5f), x - 20, y - 20, 40, 20);
        MirelLobbyUi.Centred(MirelWidgets.Diamond(chrome, 8, Color.White, foil: true).Rect, x, y, 8, 8);
    }

    /// Answers where it ends.
    float BuildMark(MirelLobbyMetrics m)
    {
        var (cy, isWide) = (m.HeaderH / 2, m.Width == WidthClass.Wide);
        var crest = MirelLobbyUi.Image("Crest", Rect, MirelArt.FoilDiamond(44), Color.White, m.G, cy - 22, 44, 44);
        MirelLobbyUi.Caption("Q", crest.Rect, "Q", MirelTheme.Monogram, MirelTheme.TextOnGold);
        var mark = MirelLobbyUi.Text(
            "Wordmark", Rect, "BELMORA RUSK", MirelTheme.Wordmark(m.Width), Color.White, Anchor.MiddleLeft, m.G + 56,
            cy - (isWide ? 24 : 18), 460, 36);
        MirelFx.Foil(mark, 1);
        var end = m.G + 56 + MirelTracking.Width(mark);
        if (!isWide)
            return end;
        var tagline = MirelLobbyUi.Text("Tagline", Rect, "An evening at the tables", MirelTheme.Eyebrow, MirelTheme.TextMuted,
            Anchor.MiddleLeft, m.G + 57, cy + 10, 400, 20);
        return Math.Max(end, m.G + 57 + MirelTracking.Width(tagline));
    }

    /// last: where the rightmost key begins. Answers where the leftmost does.
    float BuildKeys(float last, float cy)
    {
        Sound.Adopt(IconButton("Sound", MirelIcon.VolumeUp, "SOUND", last - 2 * KeyPitch, cy));
        OnClick(IconButton("Password", MirelIcon.Key, "PASSWORD", last - KeyPitch, cy), () =>
        {
            if (!state.joining)
                lobby.changePassword();
        });
        var exit = IconButton("Exit", MirelIcon.Close, "SIGN OUT", last, cy);
        exit.HoverAccent = exit.IconAccent = MirelTheme.CloseRed;
        exit.Refresh();
        OnClick(exit, askToLeave);
        return last - 2 * KeyPitch;
    }

    MirelButton IconButton(string name, MirelIcon icon, string tooltip, float x, float cy)
    {
        var key = MirelButton.Create(Rect, MirelButtonKind.Icon, null, new(KeySize), icon);
        key.Node.Name = name;
        MirelLobbyUi.At(key.Rect, x, cy - KeySize / 2, KeySize, KeySize);
        HitPad.Add(key.Rect, new(72));
        if (MirelTheme.HasMouse)
            key.SetTooltip(tooltip);
        return key;
    }

    static void OnClick(MirelButton key, Action act)
    {
        key.Button.Clicked.Add(() => MirelAudio.Click(0.35f));
        key.Button.Clicked.Add(act);
    }
}
