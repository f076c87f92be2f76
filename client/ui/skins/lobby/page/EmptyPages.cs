/*
 * Draws the two pages that stand in for the tiles: grey shapes laid out like a lobby, and a panel
 * with a message and a sign-out button. Both methods keep no state and draw into a page that the
 * caller supplies and later removes.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Shown by the lobby while the house lists no rooms.
static class EmptyPages
{
    public static void Skeleton(NodeRect page, MirelLobbyMetrics m)
    {
        if (!m.Compact)
        {
            MirelLobbyTiles.Skeleton(page, m.MainLeft, m.BodyTop, GridMath.HeroWidth(m.MainW), 336, 18);
            // Four bars in a right-hand column, 68 high and 76 apart, so 8 stays free between
            // them.
            for (var k = 0; k < 4; k++)
                MirelLobbyTiles.Skeleton(page, m.MainRight - 340, m.BodyTop + 40 + 76 * k, 340, 68, 10);
            return;
        }
        MirelLobbyTiles.Skeleton(page, m.MainLeft, m.BodyTop, m.MainW, 220, 18);
        var grid = GridMath.Live(m.MainW, 4);
        var (left, top) = (m.MainLeft + (m.MainW - grid.Width) / 2, m.BodyTop + 268);
        // Without columns the test ends the loop before the remainder and the division by Cols.
        // With two columns, k = 3 lands in column 1 of row 1.
        for (var k = 0; k < grid.Count && grid.Cols > 0; k++)
            MirelLobbyTiles.Skeleton(page, left + (grid.CellW + grid.Gap) * (k % grid.Cols),
                top + (grid.CellH + grid.Gap) * (k / grid.Cols), grid.CellW, grid.CellH, 14);
    }

    public static void Preparing(NodeRect page, MirelLobbyMetrics m, Action? signOut)
    {
        var width = Math.Min(m.MainW, 600);
        // Puts 40% of the spare height above the panel, but at least 24. With H 800 and BodyTop
        // 120, 400 is spare and the panel starts 160 below BodyTop.
        var panel = MirelLobbyUi.Rect(
            "Preparing", page, m.MainLeft + (m.MainW - width) / 2, m.BodyTop + Math.Max(24, 0.4f * (m.H - m.BodyTop - 280)), width, 280);
        MirelModal.Chrome(panel);
        MirelLobbyUi.Text(
            "Title", panel, "THE SALON IS BEING PREPARED", MirelTheme.TitleM(WidthClass.Regular, rail: false), MirelTheme.Gold100,
            Anchor.MiddleCenter, 24, 52, width - 48, 32);
        MirelLobbyUi.Text(
            "Body", panel, "No tables are open right now. Please check back shortly.", MirelTheme.Body, MirelTheme.TextSecondary,
            Anchor.MiddleCenter, 48, 98, width - 96, 56).Wraps = true;
        var leave = MirelButton.Create(panel, MirelButtonKind.Secondary, "SIGN OUT", new(200, 56), MirelIcon.Power);
        MirelLobbyUi.At(leave.Rect, (width - 200) / 2, 184, 200, 56);
        HitPad.Add(leave.Rect, new(200, 72));
        leave.Button.Clicked.Add(() => signOut?.Invoke());
    }
}
