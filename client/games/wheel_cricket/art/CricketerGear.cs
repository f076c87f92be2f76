/*
 * Draws the bat, ball, gloves, cup or stump that a player holds. Draw picks one by pen.Player.Gear
 * and moves the canvas first, so that each helper draws around its own origin. Bat, Cup and Stump
 * end with Fist, whose fingers must lie over the handle to seem to grip it; Ball builds its own
 * hand, partly behind the ball and partly in front.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// What a player holds up next to the head.
static class CricketerGear
{
    public static void Draw(BustPen pen)
    {
        // Gear.None has no case, so nothing is drawn for it.
        switch (pen.Player.Gear)
        {
            case Gear.Bat:
                using (pen.Canvas.At(27, 24, 11))
                    Bat(pen);
                break;
            case Gear.Ball:
                using (pen.Canvas.At(32, 10, 8))
                    Ball(pen);
                break;
            case Gear.Gloves:
                // Glove is called once for each side and sets its own place inside that call, so
                // the offset is mirrored along with the drawing.
                pen.Canvas.BothSides(() => Glove(pen));
                break;
            case Gear.Cup:
                using (pen.Canvas.At(33, 18, 6))
                    Cup(pen);
                break;
            case Gear.Stump:
                using (pen.Canvas.At(29, 24, 10))
                    Stump(pen);
                break;
        }
    }

    static void Bat(BustPen pen)
    {
        pen.Whole(pen.Team.Color, "M0-8H2.2V22H0Z");
        pen.Whole(BustPen.Willow, "M0-60C4-60 7-59 7-56V-11C7-7 3-7 2.2-3H0Z");
        pen.Whole(pen.Team.Color, "M0-34L4-20L0-8Z");
        pen.Lines(Palette.Gold700, "M3.5-55V-34", 0.5f);
        // With y at 4 the fingers cover 2 to 16.2, inside the handle's -8 to 22. The hand is
        // flannel here, not skin.
        Fist(pen, BustPen.Flannel, 4);
    }

    static void Ball(BustPen pen)
    {
        pen.Plane(pen.Sleeve, "M-7 19H7L12 52H-7Z");
        // The cuff takes the team colour on a sweater and the trim colour on other dress.
        pen.Plane(pen.Player.Dress == Dress.Sweater ? pen.Team.Color : pen.Team.Trim, "M-7 18H7L7.4 23H-7.3Z");
        pen.Plane(pen.Skin, "M-5 18C-6 13-11 9-11 2C-11-1-8-1-7 2L8-4C12-3 11 8 5.5 18Z");
        // The palm is already drawn and the thumb and finger follow, so the ball sits between
        // them.
        CricketBall.Draw(pen.Canvas, 0, -2, 9, 20);
        pen.Plane(pen.Skin, "M-9 10C-12 5-11 0-9 0C-7 0-6 4-3 6C0 8-1 12-4 13Z");
        pen.Plane(pen.Skin, "M10 5C12-1 10-8 7-9C4-9 5-6 6-3C7 1 5 5 4 8C5 11 8 10 10 5Z");
    }

    static void Glove(BustPen pen)
    {
        using var place = pen.Canvas.At(29, 22, 14);
        pen.Plane(BustPen.Flannel, "M-8 10H8L13 40H-8Z");
        pen.Plane(Palette.Hex(0xC4562A),
            "M-8 11C-12 6-18 1-17-4C-15-7-11-4-9-1V-14C-9-18-5-18-4.5-15"
            + "C-4.5-21 0.5-21 0.5-16C1-21 5.5-20 5.5-14C6-18 10.5-17 10.5-12C11-2 11 5 8 11Z");
        pen.Canvas.Trace("M-4.5-15V-4M0.5-16V-5M5.5-14V-4M-6 4C-2 0 4 0 7 3", BustPen.Line, 0.7f);
        pen.Plane(pen.Team.Color, "M-8.5 10H8.5L9.4 14.5H-9.2Z");
    }

    static void Cup(BustPen pen)
    {
        // The dark line is 3 wide and the gold one over it 1.6, which leaves a dark edge of 0.7 on
        // either side. The bowl comes next and covers the ends of the handles.
        pen.Lines(BustPen.Line, "M8-20C17-22 15-9 6-7", 3);
        pen.Lines(Palette.Gold300, "M8-20C17-22 15-9 6-7", 1.6f);
        pen.Whole(Palette.Hex(0xF3CE6E), "M0-24H10C10-12 8-5 2-2V14L7 19H0Z");
        pen.Canvas.Gem(0, -14, 3.6f);
        Fist(pen, pen.Skin, 2);
    }

    static void Stump(BustPen pen)
    {
        pen.Whole(BustPen.Willow, "M0-56C2-56 3-55 3-53V26L0 34Z");
        pen.Whole(pen.Team.Color, "M0-48H3V-42H0Z");
        Fist(pen, pen.Skin, 0);
    }

    /// <summary>
    /// Draws sleeve, palm and four fingers around height y. The colour is the caller's, since a
    /// hand may be gloved or bare.
    /// </summary>
    static void Fist(BustPen pen, SKColor color, float y)
    {
        pen.Plane(pen.Sleeve, $"M3 {y + 8}L12 {y + 3}L27 {y + 34}L12 {y + 40}Z");
        pen.Plane(color, $"M2 {y - 2}C9 {y - 3} 12 {y + 1} 12 {y + 5}L4 {y + 12}Z");
        // Fingers are 4 high but only 3.4 apart, so neighbours overlap by 0.6. Counting down from
        // the lowest lets each finger lie over the one below it. For y 0 their tops are at 8.2,
        // 4.8, 1.4 and -2.
        for (var finger = 3; finger >= 0; finger--)
            pen.Plane(color, $"M-4 {y + finger * 3.4f - 2}h9a2 2 0 0 1 0 4h-9a2 2 0 0 1 0-4Z");
    }
}
