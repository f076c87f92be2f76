/*
 * Lays out the kit's ornaments in captioned cells, to be looked at in three moments. Build fills
 * the page from top to bottom, and Panel makes the chamfered surface on which several ornaments
 * sit, returning it so that they can be added. OrnamentLitePage inherits the whole layout and
 * changes only its name and the Lite flag, so an edit to Build or Panel shows on both pages.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public class OrnamentPage : KitPage
{
    public override double[] Moments => [1, 3.5, 7];

    protected override void Build(NodeRect page)
    {
        MirelWidgets.Pattern(Cell(page, "pattern", 60, 90, 240, 130));
        Panel(page, "elevation 1", 360, MirelTheme.E1);
        Panel(page, "elevation 2", 660, MirelTheme.E2);
        // This level also brings the deco frame and the glint, which Panel adds for E3 alone.
        Panel(page, "elevation 3, frame, glint", 960, MirelTheme.E3);

        // With null for the elevation Panel adds none, so nothing but the halo surrounds this
        // panel. Its chamfer is 8 instead of the default 12.
        MirelWidgets.Halo(Panel(page, "halo", 60, null, 320, 8), 14, MirelTheme.Gold300.WithAlpha(0.4f), behind: true);
        MirelWidgets.Keystone(Panel(page, "keystone", 360, MirelTheme.E1, 320), gem: true);
        MirelWidgets.KeystoneWheel(Panel(page, "half wheel", 660, MirelTheme.E1, 330), 64);
        var sheen = MirelSheen.Add(Panel(page, "sheen", 960, MirelTheme.E1, 320), 12, 0.32f);
        sheen.Play(0.5f);

        MirelWidgets.DecoRule(Cell(page, "rule with end diamonds", 60, 510, 240, 20), 240, 8, 10, 1, 1.5f);
        MirelWidgets.DecoRule(Cell(page, "rule", 360, 510, 240, 20), 180, 0, 7, 0.8f, 1.5f);
        MirelMeshRing.Create(Cell(page, "ring", 700, 490, 60, 60), 60, 1.5f, Color.White, foil: true);
        MirelSpinner.Create(Cell(page, "spinner", 840, 490, 60, 60), 32, MirelTheme.Gold300);
        var live = MirelWidgets.Diamond(Cell(page, "live", 980, 490, 60, 60), 12, MirelTheme.Live);
        live.Node.Add<MirelLiveDot>();

        var place = Cell(page, "foil title", 60, 600, 340, 50);
        var title = MirelWidgets.Label("Foil", place, "Belmora", MirelTheme.DisplayM, Color.White, Anchor.MiddleCenter);
        MirelWidgets.Stretch(title.Rect, 0);
        // The sweep starts while the page is being built, well before the first moment at 1.
        MirelFx.Foil(title, 1).Sweep();
        MirelFx.DropShadow(title, Color.Black.WithAlpha(0.6f), new(0, -2));
        var ticker = MirelWidgets.Marquee(Cell(page, "ticker", 460, 610, 740, 30),
        [
            new MarqueeItem("18+", "Strictly for amusement only."),
            new MarqueeItem("NEW", "Three roulettes have opened."),
            new MarqueeItem("", "Play with a clear head."),
        ]);
        MirelWidgets.Stretch(ticker.Rect, 0);
        MirelGoldDust.Create(page, 16, MirelTheme.Gold300);
        MirelBeam.Add(page, 0.04f);
    }

    /// <summary>
    /// The default y of 90 is the top row; the second row passes 320 or 330. The chamfer goes to
    /// both fill and ring, as their corners must coincide.
    /// </summary>
    static NodeRect Panel(NodeRect page, string caption, float x, MirelTheme.Elevation? elevation, float y = 90, float chamfer = 12)
    {
        var panel = Cell(page, caption, x, y, 240, 130);
        MirelWidgets.Fill(panel, chamfer, MirelTheme.Surface1, "Fill");
        MirelWidgets.Ring(panel, chamfer, MirelTheme.LineGold, 1.5f, 0, "Ring");
        if (elevation is { } level)
            MirelWidgets.Elevation(panel, level);
        // A null elevation compares as unequal here, so panels without one get neither frame nor
        // glint, just like E1 and E2.
        if (elevation == MirelTheme.E3)
        {
            MirelWidgets.DecoFrame(panel, 10, 0.55f);
            MirelFrameGlint.Add(panel, 10, 12, MirelTheme.Gold100);
        }
        return panel;
    }
}

/// The same page as on weak machines.
public sealed class OrnamentLitePage : OrnamentPage
{
    public override string Name => "Ornament, lite tier";

    /// <summary>
    /// Build is inherited unchanged, so any difference between the two pages comes from how the
    /// base page and the ornaments respond to this flag.
    /// </summary>
    protected override bool Lite => true;
}
