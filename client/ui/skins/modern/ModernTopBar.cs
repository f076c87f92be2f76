/*
 * Builds the bar once in the constructor and keeps the labels whose content changes. Mirror then
 * copies the balance and the player's name from the lobby's own labels and colours the sound
 * button by the mute state; it must be called again for later changes to show. The buttons call
 * the lobby or the sound manager.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Word mark, player, balance and the three buttons of the Modern lobby.
sealed class ModernTopBar
{
    readonly LobbyScript lobby;
    readonly Label player, avatarLetter, balance;
    readonly Label? sound;
    string? shownName;

    public ModernTopBar(NodeRect canvas, LobbyScript lobby, bool hasSound)
    {
        this.lobby = lobby;
        // Hangs from the canvas's top edge: the negative bottom inset makes it 84 high.
        var bar = ModernTheme.Span(
            ModernTheme.Panel("TopBar", canvas, new(0.03f, 0.05f, 0.11f, 0.82f), 0).Rect, new(0, 1), Vector2.One, new(0, -84, 0, 0));
        ModernTheme.Span(ModernTheme.Panel("GoldLine", bar, ModernTheme.Gold, 0).Rect, Vector2.Zero, new(1, 0), new(0, 0, 0, -2));
        ModernTheme.Pin(ModernTheme.WordMark(bar, 34, Anchor.MiddleLeft), new(0, 0.5f), new(32, 6), new(320, 46));
        var tag = ModernTheme.Label(
            "Tag", bar, "EUROPEAN ROULETTE  ·  FOR AMUSEMENT ONLY", ModernTheme.Body, 11, ModernTheme.Muted, Anchor.MiddleLeft);
        ModernTheme.Pin(tag.Rect, new(0, 0.5f), new(34, -22), new(400, 16));

        // With a sound button the children take 680 units and four gaps of 10, so 720 of the 780
        // are used.
        var actions = ModernTheme.Pin(ModernTheme.Rect("Actions", bar), new(1, 0.5f), new(-24, 0), new(780, 50));
        actions.Node.Add<LineLayout>(row => (row.Spacing, row.ChildAnchor) = (10, Anchor.MiddleRight));
        (player, avatarLetter) = Pill(actions, "PLAYER", 200, ModernTheme.TextColor, isAvatar: true);
        (balance, _) = Pill(actions, "BALANCE", 210, ModernTheme.GoldLight, isAvatar: false);
        // The manager is looked up at each click, and without one the click does nothing.
        if (hasSound)
            sound = AddButton(actions, "Sound", "SOUND", 84, () => Find.ByType<LobbySfxManager>()?.TurnAudioOnOrOff());
        AddButton(actions, "Password", "PASSWORD", 110, lobby.changePassword);
        AddButton(actions, "Exit", "EXIT", 76, lobby.Exit).Color = ModernTheme.Danger;
        Mirror();
    }

    /// Copies the texts of the classic labels.
    public void Mirror()
    {
        // A missing label or text leaves the last balance standing.
        balance.Text = lobby.realChips?.Text ?? balance.Text;
        sound?.Color = LobbySfxManager.isMutedForAll ? ModernTheme.Muted : ModernTheme.TextColor;
        // Compares with the full name, since the label may hold a shortened one; an unchanged name
        // isn't measured again.
        if (lobby.playerName?.Text is not { } name || name == shownName)
            return;
        shownName = name;
        MirelLobbyUi.Ellipsize(player, name, player.Rect.Width);
        // The check is needed because [..1] throws on an empty name.
        avatarLetter.Text = name == "" ? "" : name[..1].ToUpperInvariant();
    }

    static Label AddButton(NodeRect row, string name, string word, float width, Action pressed)
    {
        var button = ModernTheme.GhostButton(name, row, word, new(width, 46));
        button.Clicked.Add(pressed);
        return button.Node.GetInChildren<Label>()!;
    }

    /// <summary>
    /// caption is both the node's name and the visible text. The value and the avatar's letter
    /// start empty until Mirror fills them, while the balance keeps its $.
    /// </summary>
    static (Label Value, Label Letter) Pill(NodeRect row, string caption, float width, Color colour, bool isAvatar)
    {
        var pill = ModernTheme.Panel(caption, row, ModernTheme.Field, 24).Rect;
        pill.SizeDelta = new(width, 50);
        ModernTheme.AddStroke(pill.Node, ModernTheme.Gold, 0.22f);
        var icon = ModernTheme.Image("Icon", pill, ModernTheme.Rounded(18), isAvatar ? ModernTheme.CardRaised : ModernTheme.Gold).Rect;
        ModernTheme.Pin(icon, new(0, 0.5f), new(7, 0), new(36));
        ModernTheme.AddStroke(icon.Node, isAvatar ? ModernTheme.Gold : ModernTheme.GoldLight, 0.8f);
        var letter = isAvatar
            ? ModernTheme.Label("Letter", icon, "", ModernTheme.Heading, 18, ModernTheme.Gold, Anchor.MiddleCenter)
            : ModernTheme.Label("Letter", icon, "$", ModernTheme.Heading, 20, ModernTheme.Ink, Anchor.MiddleCenter);
        ModernTheme.Label(
            "Caption", pill, caption, ModernTheme.BodyBold, 10, ModernTheme.Muted, Anchor.UpperLeft).Rect.Stretch(52, 4, 12, 7);
        var value = ModernTheme.Label("Value", pill, "", ModernTheme.Heading, 20, colour, Anchor.LowerLeft);
        // Left 52 clears the icon, which ends at 7 + 36 = 43.
        value.Rect.Stretch(52, 5, 12, 6);
        // Shows tags in a player's name as plain characters.
        value.Wraps = value.Rich = false;
        return (value, letter);
    }
}
