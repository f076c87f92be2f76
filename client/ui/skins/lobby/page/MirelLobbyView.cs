/*
 * Holds one page at a time and the lists of its buttons and tiles. Each Show method first goes
 * through NewPage, which clears the lists together with the old page, and then fills the new one.
 * BuildCategory lays out a scrolling column, and the tiles it makes enter their buttons in the
 * lists. Clicks come back through RaiseJoin and RaiseSoon, which pass them on as events; opening a
 * table is left to the listener.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;
using RoomInfo = Salon.Client.Session.RoomInfo;

namespace Salon.Client.Skins;

/// The lobby below its header: the page of one category, which is always rebuilt as a whole.
public sealed class MirelLobbyView : Component
{
    public const string All = "ALL";

    const float SectionHead = 32, SectionGap = 28;

    public event Action<JoinRoom, RoomInfo, NodeRect>? JoinRequested;
    public event Action<RoomInfo, NodeRect>? SoonTapped;

    /// Whether the house has listed a room. If so, its cameo opens its table, like a large tile.
    public Func<RoomInfo, bool> IsOpen { get; set; } = _ => false;

    /// Buttons of the tiles that open a table, and of those that don't.
    public List<Button> JoinControls { get; } = [];
    public List<Button> LockControls { get; } = [];
    /// The large tiles, and the cameos.
    public List<NodeRect> LiveItems { get; } = [];
    public List<NodeRect> SoonItems { get; } = [];

    public string Category { get; private set; } = All;
    public NodeRect? Page { get; private set; }
    /// <summary>
    /// The large tiles are built before the cameos, so this is the first large tile if there is
    /// one, else the first cameo that opens a table.
    /// </summary>
    public Button? FirstControl => JoinControls.FirstOrDefault();

    public static MirelLobbyView Create(NodeRect parent) => MirelLobbyUi.Layer("View", parent).Node.Add<MirelLobbyView>();

    public void Clear()
    {
        // The lists refer to nodes of the page, so they are emptied along with it. Category is
        // left as it was.
        JoinControls.Clear();
        LockControls.Clear();
        LiveItems.Clear();
        SoonItems.Clear();
        MirelWidgets.Kill(Page);
        Page = null;
    }

    public void Show(MirelLobbyModel? model, MirelLobbyMetrics m, string category)
    {
        // The old page goes before the category is looked up. A null model or an unknown category
        // therefore leaves an empty page, with Category set to All.
        var page = NewPage();
        var shown = model?.Find(category);
        Category = shown?.Id ?? All;
        if (shown is not null)
            BuildCategory(page, m, model!, shown);
    }

    public void ShowSkeleton(MirelLobbyMetrics m) => EmptyPages.Skeleton(NewPage(), m);

    public void ShowPreparing(MirelLobbyMetrics m, Action? signOut) => EmptyPages.Preparing(NewPage(), m, signOut);

    public void RaiseJoin(JoinRoom join, RoomInfo room, NodeRect tile) => JoinRequested?.Invoke(join, room, tile);

    /// The tile shakes and shows its tag for a moment.
    public void RaiseSoon(RoomInfo room, NodeRect tile)
    {
        // A second tap may come in mid-shake. Stopping the tweens and setting the tile upright
        // makes each shake start from the same angle. The middle swing covers 4 degrees instead of
        // 2, hence its double time.
        Tweens.Kill(tile.Node);
        tile.Node.LocalRotation = Quaternion.Identity;
        Fades.RealSequence(tile.Node)
            .Append(tile.Node.TurnTo(MirelFx.Turned(2), 0.05))
            .Append(tile.Node.TurnTo(MirelFx.Turned(-2), 0.1).Eased(Ease.InOutQuad))
            .Append(tile.Node.TurnTo(Quaternion.Identity, 0.05).Eased(Ease.InQuad))
            .Then(() => tile.Node.LocalRotation = Quaternion.Identity);
        // A sequence of its own, so the tag shows for 1.9 s in all while the shake ends after 0.2
        // s. Tiles without a tag skip it.
        if (tile.Node.Child("SoonTag")?.Get<FadeGroup>() is { } tag)
            Fades.RealSequence(tile.Node).Append(tag.FadeTo(1, 0.15)).Wait(1.4).Append(tag.FadeTo(0, 0.35));
        SoonTapped?.Invoke(room, tile);
    }

    NodeRect NewPage()
    {
        Clear();
        return Page = MirelLobbyUi.Layer("Page", Rect);
    }

    /// <summary>
    /// Centred in the right margin. It hangs on the page, not on the scrolled content, so it
    /// neither moves nor is clipped with the tiles.
    /// </summary>
    static ScrollBar AddScrollBar(NodeRect page, MirelLobbyMetrics m) => ThinScrollBar.Add(
        MirelLobbyUi.Rect("ScrollBar", page, m.W - (m.G + ThinScrollBar.Width) / 2, m.BodyTop, ThinScrollBar.Width, m.H - m.BodyTop - 16),
        MirelTheme.Gold300);

    void BuildCategory(NodeRect page, MirelLobbyMetrics m, MirelLobbyModel model, MirelLobbyModel.Category shown)
    {
        // The scroll area starts 8 above the body and, on wide layouts, right of the rail.
        // Positions inside it count from its own corner, which is why left is taken off MainLeft
        // below.
        var (left, top) = (m.Compact ? 0 : m.Rail + 4, m.BodyTop - 8);
        var scroll = MirelLobbyUi.Rect("Scroll", page, left, top, m.W - left, m.H - top);
        HitPad.Cover(scroll, "Drag");
        scroll.Node.Add<ClipArea>();
        var content = MirelWidgets.Rect("Content", scroll);
        // y is the height used so far. AddGrid reads it and moves it on, so the order of the calls
        // is the order on the page.
        var (x, w, y) = (m.MainLeft - left, m.MainW, 102f);
        MirelLobbyUi.Text("Title", content, shown.Id, MirelTheme.TitleL, MirelTheme.Gold100, Anchor.MiddleLeft, x, 8, w, 40);
        MirelLobbyUi.Text("Meta", content, RoomCopy.CategoryMeta(shown.Live.Count, shown.Soon.Count), MirelTheme.BodyS,
            MirelTheme.TextMuted, Anchor.MiddleLeft, x, 50, w, 24);

        var live = GridMath.Live(w, shown.Live.Count);
        // Decided once for the whole grid, before any tile is made.
        var pills = MirelLobbyTiles.PlayPills(content, shown.Live, live.CellW);
        AddGrid("OPEN NOW", MirelTheme.TextSecondary, shown.Live, live, (room, cellX, cellY) => LiveItems.Add(
            MirelLobbyTiles.LiveTile(content, cellX, cellY, live.CellW, live.CellH, room, model.Live.IndexOf(room), pills, this)));
        var soon = GridMath.Soon(w, shown.Soon.Count);
        AddGrid("MORE GAMES", MirelTheme.Gold300, shown.Soon, soon, (room, cellX, cellY) => SoonItems.Add(
            MirelLobbyTiles.SoonTile(content, cellX, cellY, soon.CellW, soon.CellH, room, this)));
        if (m.Compact)
            y += MirelLobbyTiles.Footer(content, x, y, w) + 24;
        // At least as high as the scroll area, so a short page still fills it.
        MirelLobbyUi.At(content, 0, 0, scroll.Width, Math.Max(y, scroll.Height));
        var view = scroll.Node.Add<ScrollView>(view => (view.Content, view.RevealMargin) = (content, 8));
        // Only if more than the margin is out of sight.
        if (y - SectionGap > scroll.Height)
            view.VerticalBar = AddScrollBar(page, m);

        void AddGrid(string title, Color colour, List<RoomInfo> rooms, Mirel.Core.GridLayout grid, Action<RoomInfo, float, float> addTile)
        {
            // An empty section adds no heading and leaves y alone, so the next one moves up into
            // its place.
            if (rooms.Count == 0 || grid.Cols == 0)
                return;
            MirelLobbyUi.Section(content, x, y, w, title, $"{rooms.Count}", colour);
            // The grid is centred in the column: 640 in a width of 700 starts 30 in. With three
            // columns, k = 4 lands in column 1 of row 1.
            foreach (var (k, room) in rooms.Index())
                addTile(room, x + (w - grid.Width) / 2 + (grid.CellW + grid.Gap) * (k % grid.Cols),
                    y + SectionHead + (grid.CellH + grid.Gap) * (k / grid.Cols));
            // Moves on only after the tiles have used y. A grid 400 high adds 460.
            y += SectionHead + grid.Height + SectionGap;
        }
    }
}
