/*
 * Supplies the parts that the large and the small tile share, along with the loading shape and the
 * footer. NewTile makes the node with its button, and JoinOnClick later fetches that button, so it
 * works only on tiles made there. Ribbon sizes itself from its text and leaves the position to the
 * caller.
 */
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The rooms' tiles, and their small parts.
public static partial class MirelLobbyTiles
{
    /// <summary>
    /// Shared by the tile's tag and its background, so that their corners match.
    /// </summary>
    const float Chamfer = 14;

    public static void Skeleton(NodeRect parent, float x, float y, float w, float h, float chamfer)
    {
        var rect = MirelLobbyUi.Rect("Skeleton", parent, x, y, w, h);
        MirelLobbyUi.Plate(rect, chamfer, MirelTheme.Surface3.WithAlpha(0.6f), 0.1f);
        var sheen = MirelSheen.Add(rect, chamfer, 0.1f);
        (sheen.Interval, sheen.BandWidth) = (1.6f, 160);
        sheen.Play(0.2f);
    }

    /// Returns its height.
    public static float Footer(NodeRect parent, float x, float y, float w)
    {
        var notice = MirelLobbyUi.Caption(
            "Notice", parent, "Strictly for amusement only", MirelTheme.Micro, MirelTheme.TextMuted, Anchor.MiddleLeft);
        // Centres badge and notice as one block: 36 for the badge, 12 between, then the text. With
        // w 400 and a notice of 152, it starts 100 in.
        var left = x + (w - notice.PreferredWidth - 48) / 2;
        MirelLobbyUi.AgeBadge(parent, left + 18, y + 18, 36);
        MirelLobbyUi.At(notice.Rect, left + 48, y, notice.PreferredWidth + 4, 36);
        return 36;
    }

    static NodeRect NewTile(string name, NodeRect parent, float x, float y, float w, float h)
    {
        var tile = MirelLobbyUi.Rect(name, parent, x, y, w, h);
        MirelWidgets.TagChamfer(tile.Node, Chamfer);
        // Both click handlers fetch this button without a null check, so each tile needs it.
        tile.Node.Add<Button>(button => button.Transition = Transition.None);
        return tile;
    }

    static void JoinOnClick(NodeRect tile, RoomInfo room, MirelLobbyView view)
    {
        var button = tile.Node.Get<Button>()!;
        var join = tile.Node.Add<JoinRoom>(join => (join.roomName, join.testRoomName) = (room.stringID, room.testRoom));
        button.Clicked.Add(() => view.RaiseJoin(join, room, tile));
        MirelPress.Add(tile.Node, button, 0.98f);
        // Entered in the view's list, which the join lock and the choice of the first control go
        // through.
        view.JoinControls.Add(button);
    }

    /// A word on a dark band; the caller places it.
    static NodeRect Ribbon(NodeRect parent, string word, MirelTextStyle style, float darkness, float padding, float height)
    {
        var ribbon = MirelWidgets.Rect("Ribbon", parent);
        MirelWidgets.Fill(ribbon, 4, Color.Black.WithAlpha(darkness), "Fill");
        var text = MirelLobbyUi.Caption("Text", ribbon, word, style, MirelTheme.Gold100);
        // The padding is the total for both sides: a text of 40.3 with 20 gives 61. Callers pass
        // this size on when placing the ribbon.
        ribbon.SizeDelta = new(MathF.Ceiling(MirelTracking.Width(text) + padding), height);
        return ribbon;
    }
}
