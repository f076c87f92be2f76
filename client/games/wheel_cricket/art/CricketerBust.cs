/*
 * Draws a cricketer from back to front, using a BustPen for the strokes. Whatever lies behind the
 * head comes first, then the dress, the face, the headgear and, if wanted, the gear. The head
 * parts are tilted about the nose while the trunk stays upright. All moves of the canvas are
 * undone on return.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// A player from the chest up. The origin is the tip of the nose; the bust extends from −48 to 60, and 46 to each side.
public static class CricketerBust
{
    /// <summary>
    /// The right half only; the pen mirrors it. It serves as shape, clip and shadow, which keeps
    /// the three in line.
    /// </summary>
    const string Trunk = "M0 16L9 15C16 21 30 22 37 28C43 34 45 46 46 60H0Z";

    public static void Cricketer(this SKCanvas canvas, Team team, int number, float x, float y, float scale, bool withGear = true)
    {
        var pen = new BustPen(canvas, team, team.Players[number]);
        using var place = canvas.At(x, y, 0, scale);
        canvas.Note(pen.Player.Name, 0, 0);
        // Tilted apart from the block below, because the upright dress has to be drawn in between.
        using (canvas.At(0, 0, pen.Player.Tilt))
            CricketerHeadgear.DrawBehind(pen);
        DrawDress(pen);
        using (canvas.At(0, 0, pen.Player.Tilt))
        {
            CricketerFace.Draw(pen);
            CricketerHeadgear.Draw(pen);
        }
        if (!withGear)
            return;
        if (Teams.IsLeftHanded(number))
            canvas.Scale(-1, 1);
        CricketerGear.Draw(pen);
    }

    static void DrawDress(BustPen pen)
    {
        var (color, trim, dress) = (pen.Team.Color, pen.Team.Trim, pen.Player.Dress);
        // Unshaded for now: the shadow follows at the end of the clip, so that it darkens the
        // pattern too.
        pen.Whole(pen.Sleeve, Trunk, false);
        using (pen.Within(Trunk))
        {
            if (dress == Dress.Sweater)
            {
                // Four cables, at 7, 16, 25 and 34, with a straight rib 4.5 beside each. A cable
                // is 4 × 10 long and so ends at 62, past the trunk; the clip trims it.
                for (var x = 7; x < 40; x += 9)
                    pen.Lines(Palette.Hex(0xCDB98E),
                        $"M{x} 22" + string.Concat(Enumerable.Repeat("q3 2.5 0 5q-3 2.5 0 5", 4)) + $"M{x + 4.5f} 22V60");
                pen.Lines(color, "M16 14L0 43", 7);
                pen.Lines(Palette.Gold500, "M16 14L0 43", 1.8f);
            }
            else if (dress == Dress.Blazer)
                pen.Lines(trim, "M12 30V60M21 18L22 60M30 20L32 60M39 24L41 60", 2);
            else
                pen.Lines(trim, "M14 20C22 25 31 25 37 33M50 34L0 52M50 40L0 58", 2.2f);
            pen.Canvas.Fill(Trunk, BustPen.Shadow);
        }
        if (dress == Dress.Blazer)
            pen.Pair(color.Darkened(0.8f), "M10 15L20 22L16 28L19 31L0 56V40Z");
        // The blazer opens deeper, down to 46 instead of 36, which leaves room for the gold tie.
        pen.Whole(BustPen.Flannel, dress == Dress.Blazer ? "M0 16H11L0 46Z" : "M0 16H11L0 36Z");
        pen.Whole(pen.Skin.Darkened(0.88f), "M0 4H8V17L0 27Z");
        pen.Canvas.Fill("M-8 8H8V16C3 19-3 18-8 13Z", BustPen.Shadow);
        // Comes after the neck and its shadow, to cover their sides.
        pen.Pair(BustPen.Flannel, "M8 13L13 17L10 30L0 26Z");
        if (dress == Dress.Blazer)
            pen.Whole(Palette.Gold500, "M0 26L3 28L1.8 31L3 38L0 45Z");
    }
}
