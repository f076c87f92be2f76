/*
 * Builds the lobby's room list: a clipped window, a grid that scrolls within it, a scroll bar and
 * an inactive tile template, and hands the grid, the bar and the template to LobbyScript.
 * WholeWindow and the grid's SizeFitter together set the grid's height, so that a short list is
 * centred and a long one scrolls. TileLift sits on the template and scales a tile frame by frame,
 * according to the state of a button found beneath it.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// The scrolling list of a category's rooms in the lobby.
static class LobbyTiles
{
    const float Gap = 16, Glow = 12, BarWidth = 6;

    public static void Add(Node canvas, LobbyScript lobby, float left)
    {
        var list = Node.WithRect("GameList", canvas);
        // The window reaches Glow further out on both sides than the tiles, and the grid's padding
        // takes it back, which leaves room for the edge and shadow of an enlarged tile. With left
        // at 212 the window starts at 200 and the tiles at 212 at the earliest.
        list.Rect!.Stretch(left - Glow, 0, Gap - Glow, HallPainter.RailHeight);
        list.Add<ClipArea>();
        var panel = Node.WithRect("Panel", list);
        panel.Rect!.Stretch();
        panel.Add<HitArea>();

        lobby.gameGrid = Node.WithRect("Grid", panel);
        // Anchored to the panel's top edge with no extra width, the grid is as wide as the panel
        // and grows downwards.
        var grid = lobby.gameGrid.Rect!;
        (grid.AnchorMin, grid.AnchorMax, grid.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        (grid.AnchoredPosition, grid.SizeDelta) = (default, default);
        lobby.gameGrid.Add<GridLayout>(layout =>
        {
            layout.CellSize = new(PosterPainter.Size.Width, PosterPainter.Size.Height);
            layout.Spacing = new(Gap, Glow);
            layout.Padding = Inset.All(Glow);
            layout.ChildAnchor = Anchor.MiddleCenter;
            layout.EvensRows = true;
        });
        panel.Add<WholeWindow>(whole => whole.Content = lobby.gameGrid.Add<LayoutHints>());
        lobby.gameGrid.Add<SizeFitter>().FitsHeight = true;

        lobby._ScrollBar = AddScrollBar(canvas);
        panel.Add<ScrollView>(view => (view.Content, view.VerticalBar, view.WheelStep) = (grid, lobby._ScrollBar, 104));
        lobby.pfGame = AddTileTemplate(canvas);
    }

    static Node AddTileTemplate(Node canvas)
    {
        var tile = Node.WithRect("TileTemplate", canvas);
        tile.Rect!.SizeDelta = new(PosterPainter.Size.Width, PosterPainter.Size.Height);
        tile.Add<Picture>().ShowPainted(
            Painted.Get("blank poster", density => PosterPainter.Paint(new("", "", Felts.Onyx, _ => { }), density)));
        var name = tile.AddWords("Text", new TextStyle(TextStyle.Strong, 16), Words.ButtonInk);
        name.Rect.At(16, 146, 218, 30);
        (name.Wraps, name.BestFit, name.BestFitMin, name.BestFitMax) = (false, true, 12, 16);
        tile.AddPainted("Play", Painted.Get("tile glow", PosterPainter.Glow)).TakesPointer = true;
        tile.Child("Play")!.Rect!.Stretch();
        tile.Add<TileLift>();
        tile.Active = false;
        return tile;
    }

    static ScrollBar AddScrollBar(Node canvas)
    {
        // The bar is 6 wide and ends 4 before the right edge. Vertically it stays 12 clear of the
        // rail and of the bottom.
        var track = Node.WithRect("ScrollBar", canvas);
        (track.Rect!.AnchorMin, track.Rect.AnchorMax) = (new(1, 0), new(1, 1));
        (track.Rect.OffsetMin, track.Rect.OffsetMax) = (new(-BarWidth - 4, 12), new(-4, -HallPainter.RailHeight - 12));
        var bar = track.Add<ScrollBar>();
        var handle = Node.WithRect("Handle", track);
        handle.Rect!.Stretch();
        handle.Add<Picture>().Color = Palette.Gold500.ToColor().WithAlpha(0.6f);
        bar.Target = handle.Get<Picture>();
        bar.Handle = handle.Rect;
        return bar;
    }
}

/// Makes a list at least as high as its window, so that a few items are centred.
sealed class WholeWindow : Component
{
    public LayoutHints Content = null!;

    protected override void OnRectChanged() => Content.MinHeight = Rect.Height;
}

/// Enlarges a tile while it is hovered, but not while it is pressed.
sealed class TileLift : Component
{
    const float Growth = 0.04f, UpSeconds = 0.12f, DownSeconds = 0.06f;

    static readonly (float Distance, float Alpha)[] shadows = [(2, 0.3f), (4, 0.2f), (7, 0.14f)];

    float height;

    protected override void OnCreate()
    {
        foreach (var (distance, alpha) in shadows)
            Node.Add<Shadow>(shadow => (shadow.Color, shadow.Distance) = (Color.Black.WithAlpha(alpha), new(distance * 0.7f, -distance)));
    }

    protected override void OnLateFrame()
    {
        // Without a button the state is null, which counts as not hovered, so the tile sinks or
        // stays down.
        var state = Node.GetInChildren<Button>()?.State;
        var isUp = state is ControlState.Hovered or ControlState.Selected;
        // The height runs from 0 to 1, which gives scales from 1 to 1.04. A press lowers it fully
        // in 0.06 s, whereas leaving the tile takes 0.12 s, like the rise.
        var next = Maths.MoveTowards(height, isUp ? 1 : 0, Time.Delta / (state == ControlState.Pressed ? DownSeconds : UpSeconds));
        if (next == height)
            return;
        height = next;
        var scale = 1 + Growth * Ease.OutCubic.At(height);
        Node.LocalScale = new(scale, scale, 1);
    }
}
