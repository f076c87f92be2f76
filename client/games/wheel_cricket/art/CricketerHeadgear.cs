/*
 * Draws hair and headgear in two passes, with the face meant to go between them. DrawBehind lays
 * down what shows around the head: curls, the back of a bob or mane, and the rear brim of the sun
 * hat. Draw then adds what lies over the forehead and temples, through one helper for each style.
 * Some styles need both passes, so their two shapes have to be changed together. Whole, Pair and
 * Lines take right halves, while Plane and Canvas.Trace are used for shapes that differ from left
 * to right.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// Distinguishes the players from a distance: no two in a team have the same outline.
static class CricketerHeadgear
{
    /// <summary>
    /// Crown serves as both the fill of a cap and the limit for its hoops, so the two can't drift
    /// apart. Temple is the hair that shows below a cap or sun hat.
    /// </summary>
    const string Crown = "M0-41C11-41 17.5-34 17.5-22L0-23Z", Temple = "M13-24H16.5L16.3-9L14.2-7C14.5-14 14-19 13-24Z";

    /// <summary>
    /// Must run before the face is drawn. The bob, for one, fills the area from y -38 to 10 and
    /// would hide the face if it came later.
    /// </summary>
    public static void DrawBehind(BustPen pen)
    {
        // Styles without a case have nothing behind the head, and are drawn by Draw alone.
        switch (pen.Player.Head)
        {
            case Headgear.Curls:
                // Gives nine curls, from -104 to 104 degrees in steps of 26, with one at 0 so that
                // both sides match.
                for (var degrees = -104; degrees <= 104; degrees += 26)
                {
                    var curl = Curves.Polar(19.5f, degrees);
                    pen.Ball(pen.Hair, curl.X, curl.Y - 19, 8);
                    // The small arc is placed from the curl's own centre, so it follows if the
                    // ring's radius or step changes.
                    pen.Canvas.Trace($"M{curl.X - 3.5f} {curl.Y - 20}a3.6 3.6 0 1 1 5 3", pen.HairLine, 0.8f);
                }
                break;
            case Headgear.Bob:
                pen.Whole(pen.Hair, "M0-38C15-38 22-27 22-13C22-4 25 2 22 8C18 12 10 11 0 10Z");
                break;
            case Headgear.Mane:
                pen.Whole(pen.Hair, "M0-38C14-39 21-30 21-18C22-10 27-6 24 1C28 6 28 14 21 19L0 16Z");
                pen.Lines(pen.HairLine, "M19-14C20-8 23-5 21 1C24 6 23 11 20 15M17 2C19 7 18 11 15 15");
                break;
            case Headgear.SunHat:
                // This is the far side of the brim. It ends at x 33, y -16, the same point as the
                // near side in SunHat, so the two edges meet.
                pen.Whole(Palette.Hex(0xC9B48A), "M0-30C16-30 31-24 33-16C28-10 14-10 0-10Z");
                break;
        }
    }

    /// <summary>
    /// Runs after the face, because peaks, grille and fringe lie over it.
    /// </summary>
    public static void Draw(BustPen pen)
    {
        // Curls and Mane fall through to Headband, their hair being mostly drawn by DrawBehind. A
        // new Headgear value would also get a headband until it has its own arm.
        Action<BustPen> draw = pen.Player.Head switch
        {
            Headgear.Cap or Headgear.HoopedCap => Cap,
            Headgear.Helmet => Helmet,
            Headgear.SunHat => SunHat,
            Headgear.Turban => Turban,
            Headgear.Parting => Parting,
            Headgear.Quiff => Quiff,
            Headgear.Bob => Fringe,
            Headgear.Bald => Pate,
            _ => Headband,
        };
        draw(pen);
    }

    static void Cap(BustPen pen)
    {
        pen.Pair(pen.Hair, Temple);
        pen.Whole(pen.Team.Color, Crown);
        // Hoops take the place of the badge, so a hooped cap has no star.
        if (pen.Player.Head == Headgear.HoopedCap)
        {
            // The hoops are 3.4 wide and run to x 18 and 19, past the edge of the crown, so they
            // are cut off at its outline.
            using (pen.Within(Crown))
                pen.Lines(pen.Team.Trim, "M0-37.5Q9-37.5 18-34M0-30.5Q9-30.5 19-27", 3.4f);
        }
        else
            Badge(pen, -33);
        // The peak comes after the crown, and covers its lower edge.
        pen.Whole(pen.Team.Color.Darkened(0.75f), "M0-26C8-26 16-25 20.5-18.5C13-21 7-19 0-19Z");
        pen.Ball(pen.Team.Trim, 0, -41.5f, 1.7f);
    }

    static void Helmet(BustPen pen)
    {
        pen.Whole(pen.Team.Color, "M0-42C14-42 21-33 21-20V-4L15.5-2V-20H0Z");
        // Traced on the canvas and not with the pen's mirrored lines, so that the shine is on the
        // left only.
        pen.Canvas.Trace("M-15-29C-13-35-9-38-5-38.5", Palette.White(0.55f), 1.6f);
        Badge(pen, -32);
        pen.Whole(pen.Team.Color.Darkened(0.7f), "M0-24.5C9-24.5 18-24 24-18C15-20 8-18.5 0-18.5Z");
        const string Grille = "M20-7C16-3 8-2.5 0-2.5M20-4C18 6 9 9.5 0 9.5M20-7C21 10 10 18.5 0 18.5M10-3.5L8 16.5";
        // The same grille is drawn twice, 2.3 wide in dark and 1.2 in gold, which leaves a dark
        // edge of 0.55 on each side of a bar.
        pen.Lines(BustPen.Line, Grille, 2.3f);
        pen.Lines(Palette.Gold100, Grille, 1.2f);
    }

    static void SunHat(BustPen pen)
    {
        pen.Pair(pen.Hair, Temple);
        pen.Whole(BustPen.Flannel, "M0-43C7-44 13-43 15-39L17.5-25H0Z");
        pen.Whole(pen.Team.Color, "M0-33C6-33 12-32.5 16.4-31.5L17.5-24H0Z");
        pen.Whole(BustPen.Flannel, "M0-27.5C16-27.5 31-24 33-16C24-20 12-21.5 0-21.5Z");
    }

    static void Turban(BustPen pen)
    {
        var (cloth, fold) = (pen.Team.Color.Mixed(SKColors.White, 0.08f), pen.Team.Trim);
        pen.Whole(cloth, "M0-47.5L12-42L0-24Z");
        // The two wraps cross: this darker one reaches left to x -4, and the next reaches right to
        // x 8. The later one lies on top, so swapping them would reverse the fold.
        pen.Plane(cloth.Darkened(0.8f), "M-4-28L0-47.5C16-45 24-33 22-21C21-15 19-11 16-8C15-17 8-23-4-28Z");
        pen.Plane(cloth, "M8-33L0-47.5C-16-45-24-33-22-21C-21-15-19-11-16-8C-14-19-4-26 8-33Z");
        pen.Canvas.Trace("M4-36C-6-31-16-24-19-15M0-41C-9-37-18-31-21-23M7-29C13-25 18-20 19-15M8-36C14-33 19-29 21-23", fold, 0.8f);
    }

    static void Parting(BustPen pen)
    {
        pen.Plane(pen.Hair,
            "M-16-7C-20-22-18-33-8-36C4-41 20-36 17.5-18L16-7L14.2-8C14.5-15 13-20 11-23C4-22-3-24-8-28C-12-24-14.5-17-14.2-8Z");
        pen.Canvas.Trace("M-8-28L-8.5-35M-5-30C2-26 9-26 14-26M-5-33C2-31 9-31 14-30", pen.HairLine, 0.9f);
    }

    static void Quiff(BustPen pen)
    {
        pen.Plane(pen.Hair,
            "M-16-8C-19-18-19-28-14-33C-12-43 2-47 18-43C15-41 15-39 20-36C17-34 19-24 16-8L14.2-9"
            + "C14.5-16 14-21 11-25C4-23-5-23-11-26C-14-21-14.5-16-14.2-9Z");
        pen.Canvas.Trace("M-10-28C-9-37 0-42 10-42M-4-26C-2-33 5-37 14-37M3-26C5-30 9-32 14-32", pen.HairLine, 0.9f);
    }

    static void Fringe(BustPen pen)
    {
        // The front of the bob: it crosses the forehead near y -20 and hangs beside the cheeks to
        // about y 4. The hair behind comes from DrawBehind.
        pen.Whole(pen.Hair, "M0-37C14-37 21-27 21-13C21-4 19 4 9 3C14 0 14.5-8 13.5-19C9-20 4-20 0-20Z");
        pen.Whole(pen.Team.Trim, "M0-30C8-30 15-28.5 19.5-25.5L20.5-21.5C15-24.5 8-26 0-26Z");
        pen.Canvas.Trace("M-12-32C-9-34.5-5-35-2-35M-18-15C-18-9-17-4-15-1", pen.HairLine, 1.2f);
        pen.Canvas.Gem(-10, -27, 4);
    }

    static void Pate(BustPen pen) => pen.Canvas.Trace("M-11-24C-10-28-6-30-3-30", Palette.White(0.5f), 1.8f);

    /// <summary>
    /// Serves both Curls and Mane, so a change here shows on two players in each team.
    /// </summary>
    static void Headband(BustPen pen)
    {
        pen.Whole(pen.Hair, "M0-36C11-36 17-30 17-20L16-10L14-22H0Z", false);
        pen.Whole(BustPen.Flannel, "M0-28.5C7-28.5 13-27.5 17-25.5V-19.5C12-21.5 7-22.5 0-22.5Z");
        pen.Lines(pen.Team.Color, "M0-25.5C7-25.5 12-24.5 16-22.8", 2);
    }

    /// <summary>
    /// The star's number of points comes from the team, 4 for Velmora and 8 for Askarin, so the
    /// badge tells teams apart by more than colour.
    /// </summary>
    static void Badge(BustPen pen, float y)
    {
        using var star = Curves.Star(0, y, 5.2f, 2.1f, pen.Team.StarPoints);
        pen.Canvas.Fill(star, pen.Team.Trim);
    }
}
