/*
 * Lays the categories out as one row of tabs under the header. The constructor adds the tabs from
 * left to right, sums their widths, and lets the row scroll if it is wider than the strip; space
 * left beside a short row may hold a summary. The pill and the underline are made before the tabs
 * and without a size, and MoveIndicator later glides both to the entry it is given.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The categories as tabs under the header, on the narrowest screens.
sealed class TabStrip : LobbyNavigation
{
    const float Height = 56, Gap = 8;
    static readonly MirelTextStyle style = new(MirelFace.BodyStrong, 18, 2, true, 1);

    readonly NodeRect navPill, navUnderline;

    public TabStrip(NodeRect frame, MirelLobbyMetrics m, MirelLobbyModel model)
    {
        // The 48 keeps the right end free for the age badge, which is 36 wide, and a space of 12.
        var available = m.W - 2 * m.G - 48;
        var strip = MirelLobbyUi.Rect("Tabs", frame, m.G, m.HeaderH, available, Height);
        var content = MirelWidgets.Rect("Content", strip);
        navPill = MirelLobbyUi.Image("Pill", content, MirelArt.Chamfer(8), MirelTheme.WashGold, 0, 0, 0, 0).Rect;
        navUnderline = MirelLobbyUi.Image("Underline", content, MirelArt.FoilRule, Color.White, 0, 0, 0, 0).Rect;
        // Starting at minus one gap puts the first tab at 0. Tabs 100 and 120 wide take the total
        // from -8 to 100 to 228, the second starting at 108. Without categories it stays at -8,
        // hence the Max below.
        var total = -Gap;
        foreach (var category in model.Categories)
            total += Gap + AddTab(content, category, total + Gap);
        MirelLobbyUi.At(content, 0, 0, Math.Max(0, total), Height);
        if (total > available)
            MakeScrollable(strip, content);
        MirelLobbyUi.AgeBadge(frame, m.W - m.G - 18, m.HeaderH + 28, 36);
        var left = available - Math.Min(total, available) - 16;
        if (!model.IsEmpty && left > 60)
            AddSummary(frame, m, model, left);
    }

    protected override (NodeRect, Vector3) Indicator => (navUnderline, new(0, 1, 1));

    protected override Color ChosenWash => Color.Clear;

    protected override void MoveIndicator(NodeRect entry, double seconds)
    {
        Glide(navPill, entry.AnchoredPosition, entry.Size, seconds);
        // For a tab 48 high the line lies 22.5 lower than the pill, so its 3 units end level with
        // the tab's lower edge.
        Glide(navUnderline, entry.AnchoredPosition - new Vector2(0, entry.Height / 2 - 1.5f), new(entry.Width - 24, 3), seconds);
    }

    /// Returns its width.
    float AddTab(NodeRect content, MirelLobbyModel.Category category, float x)
    {
        var count = $"{category.Count}";
        // The label starts at 48, which leaves 10 between it and the badge. A name measuring 60.2
        // puts the badge at 119, and with a badge of 24 the tab is 157 wide.
        var badgeX = MathF.Ceiling(MirelLobbyUi.Measure(content, category.Id, style)) + 58;
        var badgeW = Math.Max(24, MathF.Ceiling(MirelLobbyUi.Measure(content, count, MirelTheme.Micro)) + 12);
        var width = badgeX + badgeW + 14;
        var item = NewNavItem(category.Id, MirelLobbyUi.Rect("Tab_" + category.Id, content, x, 4, width, 48), 8);
        HitPad.Add(item.Rect, new(width, Height));
        item.Icon = NavIcon(item, 24, 26, 24);
        item.Label = MirelLobbyUi.Text(
            "Label", item.Rect, category.Id, style, MirelTheme.TextSecondary, Anchor.MiddleLeft, 48, 0, width, 48);
        var badge = MirelLobbyUi.Rect("Badge", item.Rect, badgeX, 13, badgeW, 22);
        MirelLobbyUi.Plate(badge, 4, MirelTheme.Gold300.WithAlpha(0.1f), 0.3f);
        MirelLobbyUi.Caption("Count", badge, count, MirelTheme.Micro, MirelTheme.TextSecondary);
        return width;
    }

    static void MakeScrollable(NodeRect strip, NodeRect content)
    {
        // The pad is added after the content, so it has to go to the back or it would cover the
        // tabs.
        HitPad.Cover(strip, "Drag").Node.ToBack();
        strip.Node.Add<ClipArea>();
        ScrollRouter.ForWheel(
            strip.Node.Add<ScrollView>(view => (view.Content, view.Horizontal, view.Vertical) = (content, true, false)), 120);
    }

    static void AddSummary(NodeRect frame, MirelLobbyMetrics m, MirelLobbyModel model, float room)
    {
        // The longer text is tried first, then the bare total. If neither fits with 18 to spare,
        // there is no summary.
        var fitting = ((string[])[Summary(model), $"{model.Total}"]).FirstOrDefault(
            text => MirelLobbyUi.Measure(frame, text, MirelTheme.Eyebrow) + 18 <= room);
        if (fitting is not null)
            MirelLobbyUi.Text("Summary", frame, fitting, MirelTheme.Eyebrow, MirelTheme.Gold300, Anchor.MiddleRight, 0, m.HeaderH,
                m.W - m.G - 48, Height);
    }
}
