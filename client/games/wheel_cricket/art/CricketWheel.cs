/*
 * Draws the cricket wheel around the origin: DrawDisc the team and rim, DrawLit the highlight of
 * the top field, DrawPointer the marker above it. The disc is built from the fields outwards, with
 * the centre circle, digits, dividers and stitched ring laid over them, and the beads last to
 * cover the joints.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// The team around a ball, in a rim stitched like its seam. The origin is its centre.
public static class CricketWheel
{
    public const float X = 318, Y = 312, Radius = 204, Hub = 50;
    const float Rim = 186, Foot = 96;

    public static void DrawDisc(SKCanvas canvas, Team team)
    {
        canvas.Round(11, number =>
        {
            using var sector = WheelTrim.Sector(11, Foot, Rim);
            canvas.Fill(sector, Ink.Down(-Rim, -Foot, PlayerCard.Enamel(number)));
            using var inside = canvas.Within(sector);
            canvas.Starburst(0, -144, 80, 18, Palette.White(0.2f));
            canvas.Cricketer(team, number, 0, -133, 0.86f, withGear: false);
        });
        canvas.FillCircle(0, 0, Foot, Ink.Round(0, 0, Foot, new Gradient((0.5f, team.Color.Darkened(0.4f)), (1, team.Color))));
        canvas.Round(11, number => WheelTrim.Digit(canvas, number, -80, 24, Palette.Gold50));
        // From the hub, not the foot, so that the lines part the digits as well.
        WheelTrim.Dividers(canvas, 11, Hub, Rim);
        // Covers 187 to 202, the gap between the fields' rim at 186 and the wheel's edge at 204.
        canvas.StrokeCircle(0, 0, 194.5f, Palette.Hex(0x8E1222), 15);
        // Twelve stitches for each of the eleven fields, so they sit alike in every field.
        canvas.Round(132, _ => canvas.Trace("M-2-199L1.5-196M-2-190L1.5-193", Palette.Gold100, 1.1f));
        WheelTrim.Bead(canvas, Foot, 2.4f);
        WheelTrim.Bead(canvas, Rim, 2.4f);
    }

    public static void DrawLit(SKCanvas canvas)
    {
        // Starts at 61, further in than the painted sector, to light the digit at 80 too.
        using var sector = WheelTrim.Sector(11, Hub + 11, Rim);
        WheelTrim.Spotlight(canvas, sector, Rim, shade: 0.32f);
    }

    public static void DrawPointer(SKCanvas canvas)
    {
        using var place = canvas.At(0, -Radius);
        new Relief(canvas).Whole(Tones.Bright, "M0-12H15V4L0 26Z");
        canvas.Gem(0, 2, 7);
    }
}
