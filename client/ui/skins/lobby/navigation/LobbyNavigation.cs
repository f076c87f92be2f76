/*
 * Holds what the category lists share: the entries, their colours, and the mark that moves to the
 * chosen one. For picks the subclass for the layout, and its constructor adds entries through
 * NewNavItem. A click does not change the highlight itself; it raises Chosen, and the highlight
 * moves when UpdateNav is called with the new category. Subclasses supply the mark, its closed
 * scale and the way it moves.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The list of categories, and the mark that glides to the chosen one. There is a version for each screen width.
abstract class LobbyNavigation
{
    protected const double GlideTime = 0.26;

    /// One entry. Its builder adds icon and label.
    protected sealed record NavItem(string Id, NodeRect Rect, Button Button, Picture Wash, HoverRelay Hover)
    {
        public Picture Icon { get; set; } = null!;
        public Label Label { get; set; } = null!;
    }

    readonly List<NavItem> nav = [];
    string category = "";

    public event Action<string>? Chosen;

    public Button? First => nav.FirstOrDefault()?.Button;

    /// The mark of the chosen entry, and its scale before it grows.
    protected abstract (NodeRect Rect, Vector3 Closed) Indicator { get; }

    protected abstract Color ChosenWash { get; }

    /// <summary>
    /// Compact is tested first, so it wins if IconRail is set as well.
    /// </summary>
    public static LobbyNavigation For(NodeRect frame, MirelLobbyMetrics m, MirelLobbyModel model) =>
        m.Compact ? new TabStrip(frame, m, model) : m.IconRail ? new IconRail(frame, m, model) : new WideRail(frame, m, model);

    public void UpdateNav(string chosen, bool animate)
    {
        // Set before painting, because PaintNav compares the entries with it.
        category = chosen;
        nav.ForEach(PaintNav);
        // If no entry has this id, the mark is hidden and no entry is highlighted.
        var item = nav.FindLast(entry => entry.Id == category);
        Indicator.Rect.Node.Active = item is not null;
        // A time of 0 makes the mark jump into place.
        if (item is not null)
            MoveIndicator(item.Rect, animate && MirelFx.CanTween ? GlideTime : 0);
    }

    public void Lock(bool locked) => nav.ForEach(item => item.Button.Interactable = !locked);

    public void Enter(Sequence intro)
    {
        // Entries come in one after another, 0.05 seconds apart: the third starts at 0.18.
        foreach (var (i, item) in nav.Index())
            MirelLobbyUi.Enter(intro, item.Rect, 0.08 + 0.05 * i, new(-20, 0), 0.3);
        // The mark is closed at once, so it is not seen at full size before its own animation
        // begins.
        Indicator.Rect.Node.LocalScale = Indicator.Closed;
        intro.Insert(0.08, Indicator.Rect.Node.ScaleTo(1, 0.3).Eased(Ease.OutCubic));
    }

    protected abstract void MoveIndicator(NodeRect entry, double seconds);

    /// centre: as an anchored position.
    protected static void Glide(NodeRect rect, Vector2 centre, Vector2 size, double seconds)
    {
        // Stops an earlier glide, which would otherwise go on pulling the mark towards its old
        // goal.
        Tweens.Kill(rect.Node);
        rect.AnchoredTo(centre, seconds).Eased(Ease.OutCubic).RealTime();
        Tweens.To(rect.Node, () => rect.SizeDelta, now => rect.SizeDelta = now, size, seconds).Eased(Ease.OutCubic).RealTime();
        // Completes both tweens now, so the mark is already in place when the method returns.
        if (seconds == 0)
            Tweens.Kill(rect.Node, complete: true);
    }

    /// <summary>
    /// The caller must set Icon and Label straight after, since PaintNav uses both. The order of
    /// calls is the order in which entries appear in the intro, and the first one becomes First.
    /// </summary>
    protected NavItem NewNavItem(string id, NodeRect rect, float chamfer)
    {
        var wash = MirelWidgets.Fill(rect, chamfer, Color.Clear, "Wash");
        // The wash is transparent at first but still has to receive the pointer for the whole
        // entry.
        wash.TakesPointer = true;
        var item = new NavItem(
            id, rect, rect.Node.Add<Button>(button => button.Transition = Transition.None), wash, HoverRelay.Add(rect.Node));
        item.Button.Clicked.Add(() => MirelAudio.Click(0.35f));
        item.Button.Clicked.Add(() => Chosen?.Invoke(id));
        item.Hover.Changed += _ => PaintNav(item);
        MirelPress.Add(rect.Node, item.Button, 0.98f);
        MirelWidgets.TagChamfer(rect.Node, chamfer);
        nav.Add(item);
        return item;
    }

    protected static Picture NavIcon(NavItem item, float size, float cx, float cy)
    {
        // cx and cy are the icon's centre within the entry. An unknown id gets the grid icon.
        var sprite = item.Id switch
        {
            "ROULETTE" => MirelArt.WheelGlyph(size),
            "DRAW" => MirelTheme.Icon(MirelIcon.Ticket),
            "OTHERS" => MirelTheme.Icon(MirelIcon.Cards),
            _ => MirelTheme.Icon(MirelIcon.GridView),
        };
        return MirelLobbyUi.Image("Icon", item.Rect, sprite, Color.White, cx - size / 2, cy - size / 2, size, size);
    }

    protected static string NavMeta(MirelLobbyModel.Category category) => RoomCopy.CategoryMeta(category.Live.Count, category.Soon.Count);

    protected static string Summary(MirelLobbyModel model) => RoomCopy.CategoryMeta(model.Live.Count, model.Soon.Count);

    void PaintNav(NavItem item)
    {
        var isChosen = item.Id == category;
        // The chosen state goes before hovering, so the pointer does not change the chosen entry's
        // wash.
        item.Wash.Color = isChosen ? ChosenWash : Color.White.WithAlpha(item.Hover.IsHovered ? 0.04f : 0);
        item.Label.Color = isChosen ? MirelTheme.Gold100 : MirelTheme.TextSecondary;
        item.Icon.Color = isChosen ? MirelTheme.Gold100 : MirelTheme.Gold300.WithAlpha(0.6f);
    }
}
