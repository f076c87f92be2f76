/*
 * Builds the two side versions of the category list. SideRail draws the background, the lines and
 * the selection bar, and tells LobbyNavigation how that bar moves; IconRail and WideRail then fill
 * it with entries, a summary above them and a notice at the foot. The base constructor runs first,
 * so Rail and the bar exist when the subclasses add their entries.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The categories down the left side, with a gold bar beside the chosen one.
abstract class SideRail : LobbyNavigation
{
    const float Top = 96;

    readonly NodeRect navBar;

    protected SideRail(NodeRect frame, MirelLobbyMetrics m, Vector2 barSize)
    {
        // The rail starts at Top and takes the rest of the frame's height.
        Rail = MirelLobbyUi.Rect("Rail", frame, 0, Top, m.Rail, m.H - Top);
        MirelLobbyUi.Image("Bg", Rail, null, MirelTheme.Surface2.WithAlpha(0.85f), 0, 0, m.Rail, Rail.Height);
        MirelLobbyUi.Image("Hairline", Rail, null, MirelTheme.Gold300.WithAlpha(0.28f), m.Rail - 1.5f, 0, 1.5f, Rail.Height);
        MirelLobbyUi.Image("Hairline2", Rail, null, MirelTheme.Gold300.WithAlpha(0.12f), m.Rail - 5, 0, 1, Rail.Height);
        var bar = MirelLobbyUi.Image("SelectionBar", Rail, null, Color.White, 0, 0, barSize.X, barSize.Y);
        MirelFx.Gradient(bar, MirelTheme.Gold50, MirelTheme.Gold700, 1);
        navBar = bar.Rect;
    }

    protected NodeRect Rail { get; }

    /// <summary>
    /// Closed is flat in height alone, so the bar grows vertically at its full width.
    /// </summary>
    protected override (NodeRect, Vector3) Indicator => (navBar, new(1, 0, 1));

    protected override Color ChosenWash => MirelTheme.WashGold;

    /// <summary>
    /// Shifts from the entry's centre by half the difference in width, which lines up the left
    /// edges. For an entry 96 wide and a bar 3 wide that is 46.5. The height on the rail stays that
    /// of the entry's centre.
    /// </summary>
    protected override void MoveIndicator(NodeRect entry, double seconds) =>
        Glide(navBar, entry.AnchoredPosition - new Vector2((entry.Width - navBar.Width) / 2, 0), navBar.Size, seconds);

    protected NavItem AddEntry(string id, int index, float x, float width)
    {
        // Entries are 72 high and 80 apart, so their tops are at 44, 124 and 204, with gaps of 8.
        var item = NewNavItem(id, MirelLobbyUi.Rect("Nav_" + id, Rail, x, 44 + 80 * index, width, 72), 10);
        // The bar was created before the entries, so it is raised again after each one or the new
        // entry would cover it.
        navBar.Node.ToFront();
        return item;
    }
}

sealed class IconRail : SideRail
{
    static readonly MirelTextStyle style = new(MirelFace.BodyStrong, 16, 0, true, 1);

    public IconRail(NodeRect frame, MirelLobbyMetrics m, MirelLobbyModel model) : base(frame, m, new(3, 40))
    {
        MirelLobbyUi.FitStepped(MirelLobbyUi.Text("Summary", Rail, Summary(model), MirelTheme.Eyebrow.WithTracking(1), MirelTheme.Gold300,
            Anchor.MiddleCenter, 8, 8, 88, 24), 82, 13);
        foreach (var (i, category) in model.Categories.Index())
        {
            var item = AddEntry(category.Id, i, 4, 96);
            // The icon is centred at 26, above the middle of the entry, which leaves the space
            // from 44 down for the label.
            item.Icon = NavIcon(item, 28, 48, 26);
            item.Label = MirelLobbyUi.Text(
                "Label", item.Rect, category.Id, style, MirelTheme.TextSecondary, Anchor.MiddleCenter, -2, 44, 100, 22);
            // The label's box is 2 wider than the entry on both sides, but its text is fitted to
            // 80 and so stays inside.
            MirelLobbyUi.FitStepped(item.Label, 80, 13);
            // There is no room for the room counts here, so they go into a tip. It appears on
            // hover, so it is added only when there is a mouse.
            if (MirelTheme.HasMouse)
                item.Rect.Node.Add<MirelNavTip>().Caption = NavMeta(category);
        }
        // Badge and notice are placed from the rail's height, so they keep to its foot on taller
        // screens.
        MirelLobbyUi.AgeBadge(Rail, 52, Rail.Height - 106, 36);
        MirelLobbyUi.Text("Notice", Rail, "For amusement only", MirelTheme.Micro with { Size = 14 }, MirelTheme.TextMuted,
            Anchor.UpperCenter, 0, Rail.Height - 82, 104, 66).Wraps = true;
    }
}

sealed class WideRail : SideRail
{
    public WideRail(NodeRect frame, MirelLobbyMetrics m, MirelLobbyModel model) : base(frame, m, new(4, 52))
    {
        MirelLobbyUi.Text("Summary", Rail, Summary(model), MirelTheme.Eyebrow, MirelTheme.Gold300, Anchor.MiddleLeft, 20, 8, 192, 24);
        var style = MirelTheme.TitleM(m.Width, rail: true).WithTracking(2);
        foreach (var (i, category) in model.Categories.Index())
        {
            var item = AddEntry(category.Id, i, 10, 200);
            // With the words beside it, the icon sits at 36, the middle of the entry's height.
            item.Icon = NavIcon(item, 28, 27, 36);
            item.Label = MirelLobbyUi.Text(
                "Label", item.Rect, category.Id, style, MirelTheme.TextSecondary, Anchor.MiddleLeft, 50, 9, 144, 28);
            MirelLobbyUi.Fit(item.Label, 144);
            // The counts fit under the label: it covers 9 to 37 and they cover 40 to 62 of the 72.
            // Both are fitted to 144, so long words do not run past the entry.
            MirelLobbyUi.Fit(MirelLobbyUi.Text("Meta", item.Rect, NavMeta(category), MirelTheme.Micro, MirelTheme.TextMuted,
                Anchor.MiddleLeft, 50, 40, 144, 22), 144);
        }
        MirelLobbyUi.AgeBadge(Rail, 34, Rail.Height - 50, 36);
        MirelLobbyUi.Text("Notice", Rail, "Strictly for amusement only", MirelTheme.Micro, MirelTheme.TextMuted, Anchor.MiddleLeft, 62,
            Rail.Height - 76, 146, 52).Wraps = true;
    }
}
