/*
 * Builds the small tile, in one of two forms chosen by the view's IsOpen. SoonTile first works out
 * how much height the name needs and gives the cameo the rest, then fits the name into its plate.
 * An open room joins on click like a large tile; any other gets a hidden tag that the view fades
 * in when tapped. SoonName and SetPlateName decide how the title is split between ribbon, first
 * and second line.
 */
using Salon.Client.Art;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using RoomInfo = Salon.Client.Session.RoomInfo;

namespace Salon.Client.Skins;

/// The small tile: a cameo under an arch, and a name plate. It opens its table if the house has listed the room.
public static partial class MirelLobbyTiles
{
    /// <summary>
    /// Sizes in SoonTile are given for a tile 168 wide and scaled by w / DesignWidth.
    /// </summary>
    const float CameoAspect = 1.4f, DesignWidth = 168;

    public static NodeRect SoonTile(NodeRect parent, float x, float y, float w, float h, RoomInfo room, MirelLobbyView view)
    {
        // Asked once while building, so a room listed later opens only after the page is rebuilt.
        var isOpen = view.IsOpen(room);
        var tile = NewTile("Soon_" + room.stringID, parent, x, y, w, h);
        var ring = MirelLobbyUi.Plate(tile, Chamfer, MirelTheme.Surface3, 0.35f, takesPointer: true);
        var tagY = h - 26;
        // Made early and empty because its font's line height is needed for the cameo below. Its
        // real place is set once the cameo's height is known.
        var name = MirelLobbyUi.Text(
            "Name", tile, "", new(MirelFace.Display, 20, 0, true, 1), MirelTheme.TextPrimary, Anchor.MiddleCenter, 6, 0, w - 12, 400);
        (name.Wraps, name.LineSpacing) = (true, 0.85f);

        var (width, top, limit) = (MathF.Round(140 * w / DesignWidth), MathF.Round(14 * w / DesignWidth), tagY - 2);
        var full = MathF.Round(width / CameoAspect);
        // Two lines of the name are kept free, and the cameo shrinks for them. At w 168 and h 200
        // it would be 140 by 100; if two lines take 60, the height becomes 92 and the width 129.
        var height = Math.Min(full, MathF.Floor(limit - MirelLobbyUi.Lines(name, 2) - 6 - top));
        width = height < full ? MathF.Round(CameoAspect * height) : width;
        var (title, variant) = SoonName(room.stringID);
        AddCameo(MirelLobbyUi.Rect("Cameo", tile, (w - width) / 2, top, width, height), room, isOpen, variant);
        // An open room has no tag, so its name is centred in the remaining space.
        var (plateTop, plateFoot, side) = (top + height + 4, isOpen ? h - 6 : limit, isOpen ? 10 : 6);
        MirelLobbyUi.At(name.Rect, side, plateTop, w - 2 * side, plateFoot - plateTop);
        // Measured against the space above the tag, also for an open room whose plate is taller,
        // so both kinds get the same size of type.
        FitPlateName(name, title.ToUpperInvariant(), limit - plateTop);

        MirelTileHover.Soon(tile, ring, 0.35f, 0.8f);
        if (isOpen)
            JoinOnClick(tile, room, view);
        else
            AddComingSoon(tile, room, view, tagY);
        return tile;
    }

    /// The title without "Timer", which goes onto a ribbon, unless that would leave a single word.
    public static (string Name, string? Variant) SoonName(string? roomId)
    {
        var title = MirelLobbyUi.GameName(roomId ?? "");
        // "French Roulette Timer" gives "French Roulette" and TIMER, while "Roulette Timer" stays
        // whole.
        if (!title.EndsWith(" Timer", StringComparison.OrdinalIgnoreCase))
            return (title, null);
        var name = title[..^6].TrimEnd();
        // Has to come before the test for a space. Here a single word is enough: "Roulette Mini
        // Timer" gives "Roulette" and MINI TIMER.
        if (name.EndsWith(" Mini", StringComparison.OrdinalIgnoreCase))
            return name[..^5].TrimEnd() is { Length: > 0 } stem ? (stem, "MINI TIMER") : (title, null);
        return name.Contains(' ') ? (name, "TIMER") : (title, null);
    }

    /// Keeps a short last word, such as a number, from being alone on the second line.
    public static void SetPlateName(Label label, string s, float oneLine, float twoLines)
    {
        label.Text = s;
        var last = s.LastIndexOf(' ');
        var before = last > 0 ? s.LastIndexOf(' ', last - 1) : -1;
        // Leaves the text alone if it has fewer than three words, if the last word has more than
        // three letters, or if it all fits on one line.
        if (before <= 0 || s.Length - last > 4 || HeightOf(s) <= oneLine)
            return;
        var broken = s[..before] + "\n" + s[(before + 1)..];
        // Breaks earlier only if the last word alone had wrapped. "French Roulette 36" then
        // becomes "French" over "Roulette 36", provided that this takes no more than two lines.
        label.Text = HeightOf(s[..last]) <= oneLine && HeightOf(broken) <= twoLines ? broken : s;

        float HeightOf(string text)
        {
            // Measuring overwrites the label's text, so the final text has to be set after the
            // last measurement.
            label.Text = text;
            return label.PreferredHeight;
        }
    }

    static void FitPlateName(Label name, string text, float height)
    {
        foreach (var size in (ReadOnlySpan<int>)[20, 18, 16])
        {
            // The size comes first, since the line heights below depend on it. If no size fits,
            // the name stays at 16.
            name.Size = size;
            SetPlateName(name, text, MirelLobbyUi.Lines(name, 1) + 2, MirelLobbyUi.Lines(name, 2) + 2);
            if (name.PreferredHeight <= height + 1)
                return;
        }
    }

    static void AddCameo(NodeRect window, RoomInfo room, bool isOpen, string? variant)
    {
        var (w, h) = (window.Width, window.Height);
        MirelLobbyUi.Image("Felt", window, MirelArt.Felt, MirelArt.FeltTint(Jewel.Onyx), 0, 0, w, h);
        // Without a picture the felt drawn before it remains visible. The arch, sill and rim come
        // later so that they lie on top.
        if ((isOpen ? OpenCameo(room) : Cameo(room)) is { } cameo)
            MirelLobbyUi.Image("Picture", window, null, CameoTint, 0, 0, w, h).ShowWhenPainted(cameo);
        // Slightly larger than the picture, whose edge would otherwise show at some window sizes.
        MirelLobbyUi.Image("Arch", window, MirelArt.ArchMatte, MirelTheme.Surface3, -1, -1, w + 2, w / 2 + 1);
        MirelLobbyUi.Image("Sill", window, null, MirelTheme.Gold300.WithAlpha(0.35f), 0, h - 1.5f, w, 1.5f);
        if (isOpen)
            MirelLobbyUi.Image("Rim", window, Painted.Get("cameo arch", PosterPainter.Arch), Color.White, 0, 0, w, h);
        if (variant is null)
            return;
        var ribbon = Ribbon(window, variant, MirelTheme.BtnS.WithTracking(1.5f), isOpen ? 0.82f : 0.6f, 16, 24);
        MirelWidgets.Place(ribbon, new(0.5f, 0), new(0.5f, 0), new(0, 6), ribbon.SizeDelta);
    }

    static void AddComingSoon(NodeRect tile, RoomInfo room, MirelLobbyView view, float tagY)
    {
        var (w, gold) = (tile.Width, MirelTheme.Gold300.WithAlpha(0.85f));
        // RaiseSoon finds this layer by its name and fades its group, so the name and the group
        // must stay. Until then it is invisible and lets the pointer through to the tile.
        var layer = MirelLobbyUi.Layer("SoonTag", tile);
        layer.Node.Add<FadeGroup>(group => (group.Alpha, group.TakesPointer) = (0, false));
        var half = MirelTracking.Width(MirelLobbyUi.Text("Tag", layer, "COMING SOON", MirelTheme.Eyebrow.WithTracking(1), gold,
            Anchor.MiddleCenter, 0, tagY, w, 18)) / 2;
        // Each line starts 5 from the text and stays 7 from the edge, up to 18 long. In a tile of
        // 168 with a half width of 45 it gets 18; with 130 and 50 only 3 would be left, so both
        // are dropped.
        var length = Math.Min(w / 2 - half - 12, 18);
        if (length >= 6)
            foreach (var x in (ReadOnlySpan<float>)[w / 2 - half - 5 - length, w / 2 + half + 5])
                MirelLobbyUi.Image("Hairline", layer, null, gold, x, tagY + 8.5f, length, 1);

        var button = tile.Node.Get<Button>()!;
        Keys.SkipWithKeyboard(button);
        button.Clicked.Add(() => view.RaiseSoon(room, tile));
        // Puts the tile under the same lock as the join buttons while a table is being joined.
        view.LockControls.Add(button);
    }
}
