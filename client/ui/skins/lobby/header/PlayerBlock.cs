/*
 * Builds the player's block in the header and keeps it in step with the lobby's name label.
 * BuildPlayer creates the medallion, adds greeting and name unless only the avatar is wanted, and
 * places the block once its width is known. Poll compares the label with lastName and calls
 * ApplyName when it differs, so BuildPlayer must have run before.
 */
using Salon.Client.GameKit;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The player's monogram and, if there is room, a greeting and the name.
sealed class PlayerBlock(LobbyScript lobby)
{
    /// <summary>
    /// Beside is what the words cannot use: 64 up to their left edge and 16 at the right.
    /// </summary>
    const float MinWidth = 240, MaxWidth = 288, Beside = 80;

    Label monogramText = null!;
    Picture monogramDiamond = null!;
    /// <summary>
    /// Null in the avatar layout, where ApplyName sets just the monogram.
    /// </summary>
    Label? nameText;
    string? lastName;

    /// Returns its left edge.
    public float BuildPlayer(NodeRect header, float right, float cy, float markEnd, bool avatarOnly)
    {
        var height = avatarOnly ? 56 : 60;
        var block = MirelWidgets.Rect("Player", header);
        MirelLobbyUi.Plate(block, 10, MirelTheme.Surface2, 0.3f);
        var medallion = MirelLobbyUi.Image(
            "Medallion", block, MirelArt.Medallion, MirelTheme.Gold300.WithAlpha(0.7f), avatarOnly ? 4 : 6, height / 2 - 24, 48, 48);
        monogramText = MirelLobbyUi.Caption("Monogram", medallion.Rect, "", MirelTheme.Monogram, Color.White);
        MirelFx.Foil(monogramText, 1);
        monogramDiamond = MirelWidgets.Diamond(medallion.Rect, 12, Color.White, foil: true);
        nameText = null;
        // The room is the space after the word mark less 24, held between 240 and 288. With right
        // at 900 and markEnd at 640 it is 236, so 240 is used.
        var width = avatarOnly ? 56 : AddWords(block, height, Math.Clamp(right - markEnd - 24, MinWidth, MaxWidth));
        MirelLobbyUi.At(block, right - width, cy - height / 2, width, height);
        // The new labels are empty, and Poll would not fill them while the name stays the same.
        ApplyName();
        return right - width;
    }

    public void Poll()
    {
        if (lobby.playerName?.Text != lastName)
            ApplyName();
    }

    /// Returns the block's width.
    float AddWords(NodeRect block, float height, float room)
    {
        var greeting = MirelLobbyUi.Caption(
            "Greeting", block, Greeting.For(Time.Clock.GetLocalNow().Hour), MirelTheme.Eyebrow, MirelTheme.TextMuted, Anchor.UpperLeft);
        // A greeting 180 wide gives a block of 260. room is at least MinWidth, as Clamp needs,
        // since it throws when the minimum exceeds the maximum.
        var width = Math.Clamp(MathF.Ceiling(MirelTracking.Width(greeting) + Beside), MinWidth, room);
        MirelLobbyUi.At(greeting.Rect, 64, 7, width - Beside, 20);
        MirelLobbyUi.FitStepped(greeting, width - Beside, 13);
        nameText = MirelLobbyUi.Text("Name", block, "", MirelTheme.Name(listRow: false), MirelTheme.TextPrimary, Anchor.LowerLeft, 64,
            height - 34, width - Beside, 28);
        return width;
    }

    void ApplyName()
    {
        lastName = lobby.playerName?.Text;
        var monogram = Greeting.Monogram(lastName);
        // A monogram of '\0' means there is no letter to show, and the diamond takes its place.
        monogramText.Text = monogram == '\0' ? "" : monogram.ToString();
        monogramDiamond.Enabled = monogram == '\0';
        if (nameText is not null)
            MirelLobbyUi.Ellipsize(nameText, Greeting.DisplayName(lastName), nameText.Rect.Width);
    }
}
