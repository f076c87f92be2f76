/*
 * Builds the large tile of a room that can be joined. LiveTile stacks a halo, a body with the
 * picture above and the words below, and a frame, then hands these parts to the hover effect and
 * ties the click to the view. PlayPills is asked beforehand for the whole grid, and its answer
 * comes back as the pill argument. TileNameStyle and TileNameWidth serve both that test and the
 * drawing, so the two must keep sharing them.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using RoomInfo = Salon.Client.Session.RoomInfo;

namespace Salon.Client.Skins;

/// The large tile: the table on its felt, its name and one line of text.
public static partial class MirelLobbyTiles
{
    public static NodeRect LiveTile(
        NodeRect parent, float x, float y, float w, float h, RoomInfo room, int index, bool pill, MirelLobbyView view)
    {
        var copy = RoomCopy.For(room.stringID, index);
        var tile = NewTile("Live_" + room.stringID, parent, x, y, w, h);
        var halo = MirelWidgets.Halo(tile, 14, MirelTheme.Gold300.WithAlpha(0), behind: true);
        var body = MirelLobbyUi.Layer("Body", tile);
        MirelWidgets.Fill(body, Chamfer, MirelTheme.Surface3, "Fill").TakesPointer = true;
        // The picture takes 56% of the height. For a tile 250 high the foot is 140, and the window
        // runs from 8 to 140.
        var foot = MathF.Round(0.56f * h);
        var art = AddArt(MirelLobbyUi.Rect("ArtWindow", body, 8, 8, w - 16, foot - 8), copy);
        var frame = MirelTileFrame.Add(body, 0.35f, 0.8f);
        AddWords(body, copy, foot, pill);
        // The body lifts when hovered. Without this its lower edge would move out from under the pointer.
        HitPad.Add(tile, default);
        JoinOnClick(tile, room, view);
        MirelTileHover.Live(tile, body, frame, halo, art);
        return tile;
    }

    /// Either all tiles of a grid have pills or none: only if every name leaves room for one.
    public static bool PlayPills(NodeRect parent, IReadOnlyList<RoomInfo>? rooms, float w) =>
        rooms is { Count: > 0 } && w >= 240 && rooms.Index().All(entry =>
            MirelLobbyUi.Measure(parent, RoomCopy.For(entry.Item.stringID, entry.Index).ShortName!, TileNameStyle(w).WithTracking(0))
                <= TileNameWidth(w, pill: true));

    /// <summary>
    /// The limit of 240 is also the least width at which PlayPills allows a pill.
    /// </summary>
    public static MirelTextStyle TileNameStyle(float w) =>
        MirelTheme.TitleM(w < 240 ? WidthClass.Compact : WidthClass.Regular, rail: false);

    /// <summary>
    /// With a pill, 132 is 16 at the left, 12 before the button, the button's 88 and 16 at the
    /// right. Without one it is 16 on each side. Moving the button in AddWords means changing this
    /// too.
    /// </summary>
    public static float TileNameWidth(float w, bool pill) => w - (pill ? 132 : 32);

    public static Picture? TableArt(NodeRect parent, string? roomId)
    {
        // Without a picture the caller's felt simply stays in view.
        if (MirelTheme.TableArt(roomId) is not { } sprite)
            return null;
        var image = MirelWidgets.Img("Image", MirelLobbyUi.Layer("Table", parent), null, Color.White);
        image.Rect.Stretch();
        image.Covers = true;
        image.ShowWhenPainted(sprite);
        return image;
    }

    static NodeRect AddArt(NodeRect window, Mirel.Core.RoomInfo copy)
    {
        // The clip and the art are separate layers. AddArt returns the inner one, so a hover
        // effect can act on it while the rounded window stays put. Inside it the order matters:
        // felt, picture, fade, then number and ribbon on top.
        var clip = MirelLobbyUi.Layer("Clip", window);
        clip.Node.Add<ClipArea>().Corner = 10;
        var art = MirelLobbyUi.Layer("Art", clip);
        var felt = MirelArt.FeltTint(copy.Jewel);
        MirelWidgets.Img("Felt", art, MirelArt.Felt, felt).Rect.Stretch();
        TableArt(art, copy.Id);
        MirelHorizontalFade.Create(art, felt, [0, 0.22f, 0.55f, 1], [0.92f, 0.75f, 0, 0]).Rect.Stretch();

        // Grows with the window between 36 and 64. A height of 100 gives 50, and 132 would give 80
        // but is held at 64.
        var size = Math.Clamp((int)((window.Height - 44) / 1.1f), 36, 64);
        var number = MirelLobbyUi.Caption("Num", art, "36", new(MirelFace.Display, size, 0, true, 1), Color.White, Anchor.LowerLeft);
        MirelWidgets.Place(number.Rect, Vector2.Zero, Vector2.Zero, new(14, -0.12f * size), new(2 * size, size + 8));
        MirelFx.Foil(number, 1);
        MirelFx.DropShadow(number, Color.Black.WithAlpha(0.5f), new(0, -2));

        // The last chip becomes the ribbon. There is none if the list is null or empty, or if the
        // name already contains the word in any case.
        if (copy.Chips is not [.., var chip] || copy.ShortName!.Contains(chip, StringComparison.OrdinalIgnoreCase))
            return art;
        var ribbon = Ribbon(art, chip, MirelTheme.BtnS, 0.82f, 20, 26);
        MirelWidgets.Place(ribbon, new(0, 1), new(0, 1), new(12, -12), ribbon.SizeDelta);
        // Needs 12 free on both sides. A ribbon of 90 is hidden in a window narrower than 114
        // rather than cut off.
        ribbon.Node.Active = window.Width >= ribbon.Width + 24;
        return art;
    }

    /// foot: the picture's lower edge.
    static void AddWords(NodeRect body, Mirel.Core.RoomInfo copy, float foot, bool pill)
    {
        var (w, height) = (body.Width, pill ? 58 : 52);
        // Centres the two lines between the picture and the lower edge. With a body of 250, a foot
        // of 140 and a pill, top is 140 + 52 / 2 = 166.
        var top = foot + (body.Height - foot - height) / 2;
        // With a pill the second line runs below the button, so it may use the full width less the
        // margins. Without one it ends 10 before the chevron.
        var (nameW, metaW) = (TileNameWidth(w, pill), w - (pill ? 32 : 60));
        MirelLobbyUi.Fit(MirelLobbyUi.Text("Name", body, copy.ShortName!, TileNameStyle(w), MirelTheme.TextPrimary, Anchor.MiddleLeft, 16,
            top - 2, nameW, 28), nameW);
        var meta = MirelLobbyUi.Text(
            "Meta", body, copy.ShortLine!, MirelTheme.BodyS, MirelTheme.TextMuted, Anchor.MiddleLeft, 16, top + height - 22, metaW, 22);
        // If the full line is too wide, the brief text takes its place, shortened to the width if
        // need be.
        if (MirelTracking.Width(meta) > metaW)
            MirelLobbyUi.Ellipsize(meta, RoomCopy.Brief(copy), metaW);
        if (!pill)
        {
            MirelLobbyUi.Centred(MirelWidgets.Icon(body, MirelIcon.ChevronRight, 20, MirelTheme.Gold300.WithAlpha(0.8f)).Rect, w - 24,
                top + height - 11, 20, 20);
            return;
        }
        var play = MirelLobbyUi.Image("Play", body, MirelArt.FoilFace(44, 8), Color.White, w - 104, top - 10, 88, 44);
        MirelFx.DropShadow(
            MirelLobbyUi.Caption("Text", play.Rect, "PLAY", MirelTheme.BtnS, MirelTheme.TextOnGold), MirelTheme.CtaEmboss, new(0, -1));
    }
}
