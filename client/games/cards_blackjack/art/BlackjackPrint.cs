/*
 * Draws the print on the felt from back to front: rays, the two sashes with their lettering, the
 * marks at the sides, and the fan. The spots and the centre of the arcs come from BlackjackPlan.
 * DrawSide knows only the left side and is mirrored, while DrawFan takes its centre as an argument
 * because the poster draws it too.
 */
using Salon.Client.Art;
using SkiaSharp;
using static Salon.Client.CardsBlackjack.BlackjackPlan;

namespace Salon.Client.CardsBlackjack;

/// The dealer is this table's sun, with rays, two sashes that show the odds, and a fan between the spots.
public static class BlackjackPrint
{
    public static void Draw(SKCanvas canvas)
    {
        canvas.Sunburst(640, 40, 900, 44, FeltPrint.Ink.Faded(0.1f));
        // Lettering runs along the middle of its sash: (1186 + 1222) / 2 is 1204, and (1227 +
        // 1253) / 2 is InsuranceRadius. Change these radii together.
        DrawSash(canvas, 1186, 1222, 12.2f, Figures.Night);
        canvas.ArcText("BLACKJACK PAYS 3 TO 2", ArcX, ArcY, 1204, new TextStyle(TextStyle.Display, 24, 5), Palette.Gold50);
        DrawSash(canvas, 1227, 1253, 22.5f, Palette.Hex(0x8E1426));
        canvas.ArcText("INSURANCE PAYS 2 TO 1", ArcX, ArcY, InsuranceRadius, new TextStyle(TextStyle.Strong, 13, 5), Palette.Gold50);
        // Mirroring at 640 takes the left spot's 350 to 930, the right spot in SpotsX, so the plan
        // must stay symmetrical.
        canvas.Twice(640, () => DrawSide(canvas));
        DrawFan(canvas, 640, 566);
    }

    /// <summary>
    /// half is half the sash's angle in degrees. 90 points straight down, so 12.2 gives a sash from
    /// 77.8 to 102.2.
    /// </summary>
    static void DrawSash(SKCanvas canvas, float inner, float outer, float half, SKColor color)
    {
        using var sash = Shapes.Sector(ArcX, ArcY, inner, outer, 90 - half, 2 * half);
        canvas.Fill(sash, color);
        canvas.Stroke(sash, Spots.Gold, 1.6f);
        canvas.Twice(ArcX, () =>
        {
            // Three short lines trail off 0.4 degrees past the sash's end, the middle one longest.
            // For a sash 36 wide they lie 11.25 apart.
            for (var i = -1; i <= 1; i++)
                canvas.StrokeArc(ArcX, ArcY, (inner + outer) / 2 + i * (outer - inner) / 3.2f, 90.4f + half, i == 0 ? 3.4f : 2, Spots.Gold,
                    1.6f);
        });
    }

    static void DrawSide(SKCanvas canvas)
    {
        var insurance = Insurance(0);
        canvas.FillCircle(insurance.X, insurance.Y, 21, Figures.Night);
        canvas.StrokeCircle(insurance.X, insurance.Y, 21, Spots.Gold, 1.6f);
        canvas.Icon("shield", insurance.X, insurance.Y, 20, Spots.Gold);
        canvas.BetRing(SpotsX[0], ChipsY, SpotRadius);
        canvas.SuitMark(Suit.Spades, SpotsX[0], ChipsY, 12, Spots.Gold);

        canvas.Rays(0, 616, 44, 124, -90, 90, 8, Spots.Gold.Faded(0.3f));
        foreach (var (radius, width) in new[] { (30, 5f), (39, 1.2f), (130, 1.8f), (137, 0.9f) })
            canvas.StrokeArc(0, 616, radius, -90, 90, Spots.Gold.Faded(0.8f), width);
    }

    /// Blades that get lower from the middle outwards, like a stepped tower.
    public static void DrawFan(SKCanvas canvas, float x, float y)
    {
        // The outermost blades come first, so that each one nearer the middle overlaps them and
        // the upright blade ends on top.
        foreach (var blade in Enumerable.Range(-5, 11).OrderByDescending(Math.Abs))
        {
            // The middle blade is 190 long, its neighbours 163, and the outermost, turned by 70
            // degrees, about 95.
            var length = 190 - 27 * MathF.Pow(Math.Abs(blade), 0.78f);
            using var turn = canvas.At(x, y, blade * 14);
            using var shape = Shapes.Polygon(0, 0, -length * 0.118f, 14 - length, 0, -length, length * 0.118f, 14 - length);
            canvas.Fill(shape, blade % 2 == 0 ? Figures.Night : Palette.Hex(0x0A4A2A));
            canvas.Stroke(shape, Spots.Gold, 1.3f);
            canvas.FillPolygon(Spots.Gold.Faded(blade % 2 == 0 ? 1 : 0.5f), 0, -30, -length * 0.035f, 24 - length, 0, 16 - length,
                length * 0.035f, 24 - length);
        }
        // The hub comes after the blades because it covers the point where they all meet.
        canvas.FillCircle(x, y - 6, 36, Figures.Night);
        canvas.StrokeCircle(x, y - 6, 36, Spots.Gold, 2.4f);
        canvas.StrokeCircle(x, y - 6, 31, Spots.Gold, 0.9f);
        canvas.Text("21", x, y - 7, new TextStyle(TextStyle.Display, 34, 1), FeltPrint.Ink);
    }
}
