/*
 * Builds the banner, the live tiles and the small tiles as children of a given node. LiveTile and
 * SoonTile start from Card, which makes the panel, the shaded picture, the hover growth and the
 * button; each then adds its own texts and badges. Joining a room is handed to ModernJoins through
 * Wire, while a tile that isn't open only shows a toast. Art, shared with the banner, clips the
 * poster and passes the room's imgPath to ModernArt.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The Modern lobby's featured table and its two kinds of tiles.
sealed class ModernTiles(ModernJoins joins, ModernToast toast)
{
    public static readonly Vector2 LiveCell = new(268, 206), SoonCell = new(190, 150);
    public static readonly Color Dim = new(0.38f, 0.4f, 0.48f);

    static readonly Color Shade = new(0.03f, 0.05f, 0.11f, 0.95f), BadgeFill = new(0.02f, 0.03f, 0.08f, 0.85f);

    public void Featured(NodeRect content, RoomInfo room)
    {
        var card = ModernTheme.Panel("Featured", content, ModernTheme.Card, 22).Rect;
        card.Node.Add<LayoutHints>().PreferredHeight = 200;
        ModernTheme.AddStroke(card.Node, ModernTheme.Gold, 0.5f);
        ModernTheme.AddShadow(card.Node, 0.5f, 8);
        ModernTheme.Place(
            ModernTheme.Image("Glow", card, ModernTheme.Glow, ModernTheme.Gold.WithAlpha(0.22f)).Rect, new(0.78f, 0.5f), default, new(520));
        // The picture takes the right 44% of the card; the lines of text end 10 units before it.
        ModernTheme.Span(Art(card, room, Color.White), new(0.56f, 0), Vector2.One, new(0, 12, 12, 12));
        Line("Kicker", "FEATURED TABLE", ModernTheme.BodyBold, 13, ModernTheme.Gold, 28, 48);
        Line("Title", ModernTheme.GameName(room.stringID), ModernTheme.Heading, 40, ModernTheme.TextColor, 50, 104);
        Line("Sub", "Live European roulette  ·  play with your points", ModernTheme.Body, 16, ModernTheme.Muted, 108, 132);

        // The position is that of the centre: half the size is added to a gap of 30 from the left
        // and 24 from the bottom.
        var play = ModernTheme.Place(ModernTheme.Rect("PlayNow", card), Vector2.Zero, new(30 + 95, 24 + 25), new(190, 50));
        var button = play.Node.Add<Button>();
        // The font may be null here because GoldButton sets the heading font and the words.
        ModernTheme.GoldButton(button, ModernTheme.Label("Text", play, "", null, 24, ModernTheme.Ink, Anchor.MiddleCenter), "PLAY NOW");
        joins.Wire(button, room);
        play.Node.ScaleTo(1.04f, 0.9).Eased(Ease.InOutSine).Loop();

        // from and to are distances below the card's upper edge; the box is set 10 higher at the
        // top and 6 higher at the bottom. The title's 50 and 104 give a box from 40 to 98.
        void Line(string name, string text, Font? font, float size, Color colour, float from, float to)
        {
            var label = ModernTheme.Label(name, card, text, font, size, colour, Anchor.UpperLeft);
            label.Wraps = false;
            ModernTheme.Span(label.Rect, new(0, 1), new(0.56f, 1), new(30, -to + 6, 10, from - 10));
        }
    }

    public NodeRect LiveTile(NodeRect grid, RoomInfo room)
    {
        var (card, art) = Card(grid, room, ModernTheme.Gold.WithAlpha(0.55f), inset: 6, Color.White, hoverScale: 1.04f);
        AddShine(art);
        AddName(card.Rect, "Name", ModernTheme.GameName(room.stringID), ModernTheme.Heading, 20, ModernTheme.TextColor, 30, 62);
        AddName(card.Rect, "Meta", "European Roulette", ModernTheme.Body, 12, ModernTheme.Muted, 12, 30);
        var badge = Badge(card.Rect, "Live", BadgeFill, 12, new(0, 1), new(14, -14), new(64, 24));
        var dot = ModernTheme.Panel("Dot", badge, ModernTheme.Live, 5);
        ModernTheme.Place(dot.Rect, new(0, 0.5f), new(14, 0), new(9));
        Tweens.To(dot, () => 1f, alpha => dot.DrawnAlpha = alpha, 0.25f, 0.7).Eased(Ease.InOutSine).Loop();
        ModernTheme.Label("Text", badge, "LIVE", ModernTheme.BodyBold, 12, ModernTheme.Live, Anchor.MiddleLeft).Rect.Stretch(left: 24);
        var play = Badge(card.Rect, "Play", ModernTheme.Gold, 16, new(1, 0), new(-14, 14), new(64, 32));
        ModernTheme.Label("Text", play, "PLAY", ModernTheme.Heading, 15, ModernTheme.Ink, Anchor.MiddleCenter);
        joins.Wire(card, room);
        return card.Rect;
    }

    /// isOpen: the house has listed the room, and the tile opens it.
    public NodeRect SoonTile(NodeRect grid, RoomInfo room, bool isOpen)
    {
        var title = ModernTheme.GameName(room.stringID);
        var (card, _) = Card(grid, room, Color.White.WithAlpha(0.06f), inset: 5, isOpen ? Color.White : Dim, hoverScale: 1.03f);
        AddName(card.Rect, "Name", title, ModernTheme.Heading, 16, Color.White.WithAlpha(isOpen ? 1 : 0.75f), 10, 36);
        // An open tile returns here, before the badge and the toast that mark a room as not yet
        // available.
        if (isOpen)
        {
            joins.Wire(card, room);
            return card.Rect;
        }
        var badge = Badge(card.Rect, "Soon", BadgeFill, 11, Vector2.One, new(-10, -10), new(62, 22));
        ModernTheme.AddStroke(badge.Node, Color.White, 0.15f);
        ModernTheme.Label("Text", badge, "SOON", ModernTheme.BodyBold, 11, ModernTheme.Muted, Anchor.MiddleCenter);
        card.Clicked.Add(() => toast.Show(title + " is coming soon"));
        return card.Rect;
    }

    static (Button Card, NodeRect Art) Card(
        NodeRect grid, RoomInfo room, Color stroke, float inset, Color tint, float hoverScale)
    {
        var card = ModernTheme.Panel("Tile_" + room.stringID, grid, ModernTheme.CardRaised, 18);
        // AddStroke replaces the alpha, so the colour's own is passed along to keep it.
        ModernTheme.AddStroke(card.Node, stroke, stroke.A);
        ModernTheme.AddShadow(card.Node, 0.45f, 6);
        var art = ModernTheme.Stretch(Art(card.Rect, room, tint), inset);
        // The second one, only under the text, is for posters that are bright there.
        foreach (var reach in (ReadOnlySpan<float>)[0.62f, 0.42f])
            ModernTheme.Span(ModernTheme.Image("Shade", art, ModernTheme.Fade, Shade).Rect, Vector2.Zero, new(1, reach));
        HoverRelay.Add(card.Node).Changed += over => card.Node.ScaleTo(over ? hoverScale : 1, 0.15);
        return (ModernTheme.Pressable(card), art);
    }

    /// Only the game's picture from the poster, as its lettering would clash with the tile's.
    static NodeRect Art(NodeRect parent, RoomInfo room, Color tint)
    {
        // Callers get the frame, not the picture: the picture is stretched over it and follows
        // wherever the frame is placed.
        var frame = ModernTheme.Rect("ArtFrame", parent);
        frame.Node.Add<ClipArea>(clip => (clip.Corner, clip.RoundCorners) = (13, true));
        var art = ModernTheme.Image("Art", frame, null, tint);
        ModernTheme.Stretch(art.Rect, 0);
        art.Covers = true;
        ModernArt.Add(art, room.imgPath);
        return frame;
    }

    static void AddShine(NodeRect frame)
    {
        var shine = ModernTheme.Image("Shine", frame, ModernTheme.Shine, new(1, 0.95f, 0.8f, 0.22f)).Rect;
        // The band starts with its centre 80 left of the frame. Raising AnchorMax afterwards ties
        // its height to the frame's, with the 60 as extra, so that the tilted ends stay out of
        // sight.
        ModernTheme.Place(shine, Vector2.Zero, new(-80, 0), new(70, 60)).AnchorMax = new(0, 1);
        // Must follow Place, which resets the rotation.
        shine.Node.LocalRotation = MirelFx.Turned(-18);
        // Ends 80 past the right edge of a tile at its largest: with a growth of 1 that would be
        // 268 + 80 = 348.
        var beyond = ModernGrid.MaxGrowth * LiveCell.X + 80;
        // The random delay keeps the tiles from shining in step, and without yoyo the band starts
        // again from the left.
        shine.AnchoredTo(new(beyond, 0), 1.1).Eased(Ease.InOutSine).After(2.5 * Random.Shared.NextDouble()).Loop(yoyo: false);
    }

    /// from, to: heights above the tile's lower edge.
    static void AddName(NodeRect card, string name, string text, Font? font, float size, Color colour, float from, float to)
    {
        var label = ModernTheme.Label(name, card, text, font, size, colour, Anchor.LowerLeft);
        label.Wraps = false;
        ModernTheme.AddShadow(label.Node, 0.9f, 1.5f);
        // Span negates the top inset, so -to puts the upper edge at to: 30 and 62 give a box 32
        // high.
        ModernTheme.Span(label.Rect, Vector2.Zero, new(1, 0), new(16, from, 12, -to));
    }

    /// <summary>
    /// The corner serves as anchor and pivot, so a place of (-14, 14) at (1, 0) leaves 14 units to
    /// the right and lower edges.
    /// </summary>
    static NodeRect Badge(NodeRect card, string name, Color colour, int radius, Vector2 corner, Vector2 place, Vector2 size) =>
        ModernTheme.Pin(ModernTheme.Panel(name, card, colour, radius).Rect, corner, place, size);
}
