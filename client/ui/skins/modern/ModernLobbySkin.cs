/*
 * Replaces the visible lobby with a single scrolling page while the classic LobbyScript supplies
 * the categories and rooms. OnCreate hides the classic canvases and puts up a backdrop; OnStart
 * then runs Build, or undoes everything if there is no lobby. Build makes the top bar, tabs and
 * tiles, and ends with SelectTab, which filters the tiles, and PlayEntrance, which fades them in.
 * The tiles list is what these last two share, so a tile missing from it would be neither filtered
 * nor animated.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The lobby as one scrolling screen in the Modern look. The hidden classic lobby keeps working.
public sealed class ModernLobbySkin : Component
{
    const string AllTab = "ALL GAMES";

    readonly List<(string Category, bool Live, NodeRect Tile)> tiles = [];
    /// <summary>
    /// Keyed by category id, which is also the tab's caption and what MirelSession.LobbyPage
    /// remembers.
    /// </summary>
    readonly Dictionary<string, Picture> tabs = [];
    HiddenCanvases hidden = null!;
    NodeRect canvas = null!, liveSection = null!, soonSection = null!;
    ScrollView scroll = null!;
    ModernTopBar? topBar;
    ModernJoins? joins;

    /// The rooms that both skins show on large tiles.
    public static IReadOnlyCollection<string> PlayableRooms { get; } =
        new HashSet<string> { "ERouletteMiniTimer", "ERouletteTimer", "ERoulette", "RouletteNeighboursTimer" };

    public int TileCount => tiles.Count;

    protected override void OnCreate()
    {
        // Made before the skin's own canvas exists, so that one can't be among those it hides.
        hidden = new(Node.Scene);
        canvas = ModernTheme.NewCanvas("QelModernLobbyCanvas", 50).Rect;
        // As a child of this node, the canvas goes away with it when OnStart or a scene change
        // destroys the skin.
        canvas.Node.SetParent(Node, keepPlace: false);
        ModernTheme.Backdrop(canvas);
    }

    protected override void OnStart()
    {
        if (Find.ByType<LobbyScript>() is { } lobby)
        {
            StartRoutine(Build(lobby));
            return;
        }
        hidden.Restore();
        Node.Destroy();
    }

    protected override void OnFrame()
    {
        // Both are null until Build has run, which takes at least one frame.
        topBar?.Mirror();
        joins?.Tick();
    }

    IEnumerator<Wait> Build(LobbyScript lobby)
    {
        yield return Wait.Frame;
        var session = Find.ByType<NetworkManager>();
        var toast = new ModernToast(canvas);
        joins = new(session, toast);
        topBar = new(canvas, lobby, hasSound: hidden.Buttons.Any(button => IsUnderSoundButton(button.Node)));
        BuildTabs(lobby);
        // Without a session the comparison with null is false, so the other rooms are shown as
        // coming soon.
        BuildBody(lobby, new(joins, toast), hasOpenRooms: session?.games.Count > 0);
        if (lobby.changepass is { } panel)
            ModernPassword.Adopt(panel, canvas);
        // The toast was made before the bars and tiles, so it has to be brought in front of them
        // now.
        toast.ToFront();
        Node.Add<ModernFocus>();
        // A remembered page may name a category that this menu lacks. Selecting it would hide all
        // the tiles in the list, so the first tab is used instead.
        SelectTab(MirelSession.LobbyPage is { } page && tabs.ContainsKey(page) ? page : AllTab);
        PlayEntrance();
    }

    /// <summary>
    /// Climbs from the button to the root and ends with false when there is no parent left.
    /// </summary>
    static bool IsUnderSoundButton(Node? node) => node is not null && (node.Name == "SoundBg" || IsUnderSoundButton(node.Parent));

    void BuildTabs(LobbyScript lobby)
    {
        // The strip runs from 104 to 148 below the top, just enough for tabs 42 high, and the body
        // starts at 160. Change these together.
        var strip = ModernTheme.Span(ModernTheme.Rect("Tabs", canvas), new(0, 1), Vector2.One, new(40, -148, 40, 104));
        strip.Node.Add<LineLayout>(row => (row.Spacing, row.ChildAnchor) = (10, Anchor.MiddleLeft));
        foreach (var id in lobby.Menu.Select(category => category.stringID).Prepend(AllTab))
        {
            var tab = tabs[id] = ModernTheme.Panel("Tab_" + id, strip, ModernTheme.CardRaised, 20);
            tab.Rect.SizeDelta = new(138, 42);
            ModernTheme.Label("Text", tab.Rect, id, ModernTheme.Heading, 17, ModernTheme.TextColor, Anchor.MiddleCenter);
            ModernTheme.Pressable(tab).Clicked.Add(() => SelectTab(id));
        }
    }

    /// hasOpenRooms: the house has listed the rooms, so all of them can be opened.
    void BuildBody(LobbyScript lobby, ModernTiles maker, bool hasOpenRooms)
    {
        var body = MirelWidgets.Stretch(ModernTheme.Rect("Body", canvas), 0, 0, 0, 160);
        var viewport = ModernTheme.Stretch(ModernTheme.Rect("Viewport", body), 0);
        viewport.Node.Add<HitArea>();
        viewport.Node.Add<ClipArea>();
        var content = ModernTheme.Rect("Content", viewport);
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 1), Vector2.One, new(0.5f, 1));
        AddColumn(content, 14, new(40, 6, 40, 32));
        // The height follows the sections, and with the pivot at the top the content grows
        // downwards. That is why SelectTab can return to the top with a position of zero.
        content.Node.Add<SizeFitter>().FitsHeight = true;
        scroll = body.Node.Add<ScrollView>(view => (view.Content, view.Viewport, view.WheelStep) = (content, viewport, 30));
        var track = ModernTheme.Span(
            ModernTheme.Rect("ScrollBar", body), new(1, 0), Vector2.One, new(-12 - ThinScrollBar.Width, 16, 12, 6));
        (scroll.VerticalBar, scroll.RevealMargin) = (ThinScrollBar.Add(track, ModernTheme.Gold), 12);

        var rooms = lobby.Menu.SelectMany(category => category.rooms,
            (category, room) => (category.stringID, room, IsLive: PlayableRooms.Contains(room.stringID))).ToList();
        // If no room is live, Find returns an empty tuple, whose null room skips the featured
        // table.
        if (rooms.Find(entry => entry.IsLive).room is { } featured)
            maker.Featured(content, featured);
        liveSection = AddSection(content, "LIVE NOW", "Tables running right now", ModernTiles.LiveCell, PlayableRooms.Count);
        soonSection = hasOpenRooms
            ? AddSection(content, "MORE GAMES", "Wheels, dice, cards and more", ModernTiles.SoonCell)
            : AddSection(content, "COMING SOON", "More games on the way", ModernTiles.SoonCell);
        // The featured room gets a normal live tile here as well. Its large one isn't in the list,
        // so it stays visible on every tab.
        foreach (var (category, room, isLive) in rooms)
            tiles.Add((category, isLive,
                isLive ? maker.LiveTile(GridOf(liveSection), room) : maker.SoonTile(GridOf(soonSection), room, hasOpenRooms)));

        // Relies on the name that AddSection gives the grid.
        static NodeRect GridOf(NodeRect section) => section.Node.Child("Grid")!.Rect!;
    }

    static void AddColumn(NodeRect rect, float spacing, Inset padding) => rect.Node.Add<LineLayout>(
        column => (column.IsVertical, column.SizesChildren, column.FillsAcross, column.Spacing, column.Padding) =
            (true, true, true, spacing, padding));

    static NodeRect AddSection(NodeRect content, string title, string hint, Vector2 cell, int mostColumns = int.MaxValue)
    {
        var section = ModernTheme.Rect("Section_" + title, content);
        AddColumn(section, 10, new(0, 10, 0, 0));
        var heading = ModernTheme.Rect("Heading", section);
        heading.Node.Add<LayoutHints>().PreferredHeight = 30;
        ModernTheme.Pin(ModernTheme.Panel("Bar", heading, ModernTheme.Gold, 2).Rect, new(0, 0.5f), default, new(4, 22));
        var name = ModernTheme.Label("Title", heading, title, ModernTheme.Heading, 22, ModernTheme.TextColor, Anchor.MiddleLeft);
        name.Rect.Stretch(left: 14);
        // The title starts at 14, clear of the bar, so 28 leaves a gap of 14 behind it: a title
        // 100 wide ends at 114 and the hint starts at 128.
        ModernTheme.Label(
            "Hint", heading, hint, ModernTheme.Body, 13, ModernTheme.Muted, Anchor.MiddleLeft).Rect.Stretch(left: name.PreferredWidth + 28);
        ModernGrid.Add(ModernTheme.Rect("Grid", section), cell, mostColumns);
        return section;
    }

    void SelectTab(string id)
    {
        MirelSession.LobbyPage = id;
        foreach (var (name, tab) in tabs)
            (tab.Color, tab.Node.GetInChildren<Label>()!.Color) =
                name == id ? (ModernTheme.Gold, ModernTheme.Ink) : (ModernTheme.CardRaised, ModernTheme.TextColor);
        // The tiles come first, because the two sections below stay on only if one of their own
        // tiles does. An empty section would otherwise leave a heading with nothing under it.
        foreach (var (category, _, tile) in tiles)
            tile.Node.Active = id == AllTab || category == id;
        liveSection.Node.Active = tiles.Exists(entry => entry.Live && entry.Tile.Node.Active);
        soonSection.Node.Active = tiles.Exists(entry => !entry.Live && entry.Tile.Node.Active);
        scroll.Stop();
        scroll.Content!.AnchoredPosition = Vector2.Zero;
    }

    void PlayEntrance()
    {
        // Each tile starts 0.04 s after the one before: number 10 begins at 0.4 s and is done at
        // 0.75 s. The count includes tiles hidden by the tab.
        foreach (var (k, (_, _, tile)) in tiles.Index())
        {
            var group = tile.Node.GetOrAdd<FadeGroup>();
            (group.Alpha, tile.Node.LocalScale) = (0, new(0.92f));
            group.FadeTo(1, 0.35).After(0.04 * k);
            tile.Node.ScaleTo(1, 0.35).Eased(Ease.OutBack).After(0.04 * k).RealTime();
        }
    }
}
