/*
 * Draws the printed table and holds the coordinates that the moving cards share with it, so a
 * changed constant shifts both. Draw works from back to front: background scales, peacock, frame
 * of the house card, then an arch and a lane for each side. Shapes are written around a local
 * origin and moved into place with canvas.At. The lit arch and the sheen are separate paintings,
 * built around the same origins as the shapes they belong to.
 */
using Salon.Client.Art;
using Salon.Rules.CardsAndarBahar;
using SkiaSharp;

namespace Salon.Client.CardsAndarBahar;

/// A peacock's wheel behind the house card, a palace arch for each side to bet on, and a lane of the same colour for its cards.
public static class AndarBaharPrint
{
    public const float MiddleX = 676, HouseCardY = 219, CardWidth = 84, CardStep = 36, FirstCardX = 290, ChipsY = 238;

    /// <summary>
    /// The arches stand 396 to either side of MiddleX. The lanes are 134 high and their middles 146
    /// apart, which leaves a gap of 12 between them.
    /// </summary>
    public static readonly Side
        Andar = new("ANDAR", $"×{AndarBaharRules.AndarReturns}", Palette.Hex(0x8E1426), 280, 373),
        Bahar = new("BAHAR", $"×{AndarBaharRules.BaharReturns}", Palette.Hex(0x0A5A48), 1072, 519);

    /// <summary>
    /// FanY is the foot of both the peacock and the arches. ArchWidth and ArchHeight repeat the
    /// extent of the Arch path, so they have to change together with it.
    /// </summary>
    public const float FanY = 292, FanRadius = 196, ArchWidth = 344, ArchHeight = 192;

    /// <summary>
    /// The origin is the middle of the foot: x runs from -172 to 172, and y is negative upwards to
    /// the tip at -192.
    /// </summary>
    const string Arch = "M-172 0V-84Q-172-112-142-114Q-140-146-100-146Q-88-172-48-170Q-16-172 0-192"
        + "Q16-172 48-170Q88-172 100-146Q140-146 142-114Q172-112 172-84V0Z";

    public sealed record Side(string Name, string Pays, SKColor Color, float SpotX, float LaneY);

    public static void Draw(SKCanvas canvas)
    {
        canvas.Scales(new SKRect(0, 60, TablePlan.Width, 290), 22,
            Ink.Down(60, 300, new Gradient(Spots.Gold.Faded(0.24f), Spots.Gold.Faded(0.02f))));
        DrawPeacock(canvas);
        // Painted after the peacock, so that the dark frame covers the feathers behind the house
        // card.
        canvas.FillCut(Figures.Box(MiddleX, HouseCardY, 108, 146), 9, Figures.Night);
        canvas.StrokeCut(Figures.Box(MiddleX, HouseCardY, 108, 146), 9, Spots.Gold, 2);
        canvas.Rays(MiddleX, HouseCardY, 20, 40, -90, 345, 24, Spots.Gold.Faded(0.45f));
        canvas.FillDiamond(MiddleX, HouseCardY, 10, Spots.Gold);
        foreach (var side in (ReadOnlySpan<Side>)[Andar, Bahar])
        {
            DrawSpot(canvas, side);
            DrawLane(canvas, side);
        }
    }

    /// <summary>
    /// Any value other than Andhar gives Bahar.
    /// </summary>
    public static Side Of(BetPos side) => side == BetPos.Andhar ? Andar : Bahar;

    public static void DrawPeacock(SKCanvas canvas)
    {
        // The longest row comes first, so that each shorter row lies over the lower part of the
        // one before.
        foreach (var (count, length) in new[] { (15, FanRadius), (12, 150f), (9, 106f) })
            DrawFeathers(canvas, count, length);
    }

    /// The glowing edge of the winning arch. Its pivot is the middle of its foot.
    public static Painting PaintLitArch(float density) => Easel.PaintAround(new SKRect(-196, -216, 196, 24), density, canvas =>
    {
        canvas.Stroke(Arch, ((Ink)Palette.Gold300).Blurred(7), 9);
        canvas.Fill(Arch, Palette.Gold300.Faded(0.1f));
        canvas.Stroke(Arch, Palette.Gold50, 3);
    });

    /// A ray of light that turns around the foot of the peacock's wheel.
    public static Painting PaintSheen(float density) => Easel.PaintAround(new SKRect(-60, -FanRadius - 20, 60, 0), density, canvas =>
    {
        // Starting at -99 degrees and sweeping 18 centres the ray on -90, which is straight up. A
        // rotation of 0 therefore points it at the middle of the wheel.
        using var ray = Shapes.Sector(0, 0, 40, FanRadius - 6, -99, 18);
        canvas.Fill(ray, ((Ink)Palette.Gold50.Faded(0.55f)).Blurred(8));
    });

    static void DrawFeathers(SKCanvas canvas, int count, float length)
    {
        // The feathers share a half circle evenly: 15 feathers get 12 degrees each.
        var step = 180f / count;
        // Half the width at which neighbours just meet at the shoulder, 22 below the tip. The
        // divisor 360 turns half a step into radians: for length 196 and 12 degrees, 174 times tan
        // 6° is about 18.3.
        var half = (length - 22) * MathF.Tan(step * MathF.PI / 360);
        var feather = $"M0 0L{-half} {22 - length}Q{-half - 1} {6 - length} 0 {-length}Q{half + 1} {6 - length} {half} {22 - length}Z";
        for (var i = 0; i < count; i++)
        {
            // The half step centres each feather in its share. With 15 feathers the angles run
            // from -84 to 84 degrees, where 0 points up.
            using var turn = canvas.At(MiddleX, FanY, (i + 0.5f) * step - 90);
            canvas.Fill(feather, Ink.Down(-length, 66 - length, new Gradient(Palette.Hex(0x14A078), Palette.Hex(0x063A3A))));
            canvas.Stroke(feather, Spots.Gold, 1.3f);
            canvas.StrokeLine(0, 0, 0, 30 - length, Spots.Gold, 1);
            // Moves the origin close to the tip, so that the eye has the same size and distance
            // from the tip in all three rows.
            canvas.Translate(0, 24 - length);
            canvas.Fill("M0-16C7-10 11-5 11 2A11 11 0 0 1-11 2C-11-5-7-10 0-16Z", Spots.Gold);
            canvas.FillCircle(0, 2, 7.6f, Palette.Hex(0x1FB4C8));
            canvas.FillCircle(0, 3.6f, 4.8f, Palette.Hex(0x101C5A));
        }
    }

    static void DrawSpot(SKCanvas canvas, Side side)
    {
        using var foot = canvas.At(side.SpotX, FanY);
        canvas.Fill(Arch, Ink.Round(0, -40, 220, new Gradient(side.Color, side.Color.Darkened(0.6f))));
        canvas.Stroke(Arch, Spots.Gold, 2.4f);
        using (canvas.At(0, -7, 0, 0.915f))
            canvas.Stroke(Arch, Spots.Gold.Faded(0.7f), 1);
        canvas.Text(side.Name, 0, -122, new TextStyle(TextStyle.Display, 38, 5), Palette.Gold50);
        // The foot is the origin here, so the table height ChipsY becomes 238 - 292 = -54.
        canvas.BetRing(0, ChipsY - FanY, 39);
        canvas.Text("PAYS", -96, ChipsY - FanY, new TextStyle(TextStyle.Display, 20, 2), Palette.Gold50);
        canvas.Text(side.Pays, 96, ChipsY - FanY, new TextStyle(TextStyle.Bold, 20, 1), Palette.Gold50);
        canvas.Twice(0, () => canvas.Stroke("M52-72H140M52-36H140M70-78H122M70-30H122", Spots.Gold.Faded(0.8f), 1.1f));
    }

    static void DrawLane(SKCanvas canvas, Side side)
    {
        using var middle = canvas.At(0, side.LaneY);
        const string Lane = "M100-67H1216Q1222-30 1260 0Q1222 30 1216 67H100L88 55V-55Z";
        canvas.Fill(Lane, Ink.Across(88, 1260, new Gradient(side.Color.Darkened(0.62f), side.Color.Darkened(0.4f).Faded(0.75f))));
        // The solid name plate covers the left end of the lane and ends at x 238, before the first
        // card position at 290.
        canvas.Fill("M100-67H196Q202-30 238 0Q202 30 196 67H100L88 55V-55Z", side.Color);
        canvas.Stroke("M196-67Q202-30 238 0Q202 30 196 67", Spots.Gold, 1.4f);
        canvas.Stroke(Lane, Spots.Gold, FeltPrint.LineWidth);
        canvas.Text(side.Name, 154, 0, new TextStyle(TextStyle.Display, 24, 2), Palette.Gold50);
        // The marks follow the card step from x 312 to 1176, so the last one stays within the
        // straight part of the lane, which ends at 1216.
        for (var i = 0; i < 25; i++)
        {
            using (canvas.At(FirstCardX + 22 + i * CardStep, 0))
                canvas.Stroke("M-14-40Q-11-17 10 0Q-11 17-14 40", Spots.Gold.Faded(0.3f), 1.2f);
        }
    }
}
