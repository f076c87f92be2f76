/*
 * Paints the target wheel, its light and its arrow. DrawDisc lays coloured number sectors between
 * Numbers and Rim and has DrawRings fill the space inside. DrawRings and DrawArrow take their
 * sizes as arguments, because the poster uses them with other measures than the game.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// A wheel like a target, with an arrow as its pointer. The origin is its centre.
static class TargetWheel
{
    public const float X = 322, Y = 358, Radius = 214, Hub = 62;
    const float Rim = SectorRing.Rim * Radius, Numbers = 116;

    public static void DrawDisc(SKCanvas canvas)
    {
        canvas.Round(10, number =>
        {
            using var sector = WheelTrim.Sector(10, Numbers, Rim);
            canvas.Fill(sector, Ink.Down(-Rim, -Numbers + 30, TargetBoard.Enamel(number)));
            WheelTrim.Digit(canvas, number, -151, 52, TargetBoard.Letters(number));
        });
        WheelTrim.Dividers(canvas, 10, Numbers, Rim);
        // The rings follow the dividers, and the beads come last to cover the seams at both edges
        // of the sectors.
        DrawRings(canvas, Numbers, Hub);
        WheelTrim.Bead(canvas, Numbers);
        WheelTrim.Bead(canvas, Rim);
    }

    public static void DrawLit(SKCanvas canvas)
    {
        // Must match the sector in DrawDisc, or the light would not fit the number's field.
        using var sector = WheelTrim.Sector(10, Numbers, Rim);
        WheelTrim.Spotlight(canvas, sector, Rim);
    }

    public static void DrawRings(SKCanvas canvas, float outer, float inner)
    {
        Gradient[] rings = [Inlay.Enamel(0x2A292F, 0x0A0A0C), TargetBoard.Blue, TargetBoard.Red, Tones.Gold];
        for (var i = 0; i < rings.Length; i++)
        {
            // Full discs are stacked from large to small, each leaving a band of the one before.
            // From 116 to 62 the radii are 116, 102.5, 89 and 75.5, and the gold one fills the
            // rest to the centre.
            var radius = outer - (outer - inner) * i / rings.Length;
            canvas.FillCircle(0, 0, radius, Ink.Lit(0, 0, radius, rings[i]));
            canvas.StrokeCircle(0, 0, radius, Palette.Gold300, 1);
        }
        // An eighth of the way in is the middle of the outermost of the four bands.
        canvas.Round(10, _ => canvas.FillDiamond(0, -outer + (outer - inner) / 8, (outer - inner) / 16, Palette.Gold300));
    }

    /// The origin is the arrow's tip.
    public static void DrawArrow(SKCanvas canvas, float length)
    {
        var pen = new Relief(canvas);
        // Three vanes 7 apart, the middle one bright. The first one's outer corner lies exactly at
        // -length, so length covers the whole arrow.
        for (var i = 0; i < 3; i++)
            pen.Whole(i == 1 ? Tones.Bright : Tones.Fire, $"M0 {-length + 10 + 7 * i}l14-10v7l-14 10Z");
        pen.Whole(Tones.Gold, $"M0 {6 - length}H2.6V-20H0Z");
        pen.Whole(Tones.Bright, "M0 0C3-12 9-24 16-33L0-26Z");
    }
}
