/*
 * Draws the emblems that show people, layer by layer from back to front. Twins places the same
 * Profile twice in different colours, and Maiden puts an ear of Wheat on each side of a face seen
 * from the front. Profile and Wheat use their own coordinates, so their callers decide where they
 * land.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

using static Tones;

static class EmblemPeople
{
    /// One behind the other, as on a coin, each under his own star.
    public static void Twins(Relief pen)
    {
        // The twin at the back has to come first. Each using block undoes its shift, so the stars
        // below are placed from the emblem's centre.
        using (pen.Canvas.At(14, 1))
            Profile(pen, Gold, Water);
        using (pen.Canvas.At(-12, 4))
            Profile(pen, Bright, Deep);
        pen.Star(-10, -41, 9, 5);
        pen.Star(20, -42, 9, 5);
    }

    /// <summary>
    /// The hair follows the face and covers the edge of the brow and the back of the head; the band
    /// is last because it lies on the hair.
    /// </summary>
    static void Profile(Relief pen, Gradient skin, Gradient hair)
    {
        pen.Plate(skin, "M-10-22L19-23C21-18 22-14 22-10L29 3L23.5 5L25 9L22.5 10.5L24 12.5L21.5 15"
            + "C23 20 21 23 16 23C13 23 10 22 8 21C7 28 9 34 13 40C2 45-12 43-22 36C-14 28-12 18-12 8Z");
        pen.Line("M8 21C3 19-1 15-3 10M22.5 10.5L18.5 10.5M9-10.5C13-13 17-13 20-11");
        pen.Hollow("M10-5.5C13-8.5 16-8.5 18.5-7L18-3.5C15-3 12-4 10-5.5Z");
        pen.Plate(hair, "M22-21C18-33-4-36-17-27C-27-19-28-4-34 4C-28 6-26 10-29 17C-18 20-8 13-4 2C2 0 4-8 5-14C11-14 18-16 22-21Z");
        pen.Line("M14-23C2-24-8-18-13-8C-16-1-20 3-26 4M3-17C-4-14-6-6-10 2C-13 9-18 13-23 14M8-28C-6-29-16-22-21-10", 0.8f);
        pen.Limb(Bright, "M17-26C4-24-12-17-25-8", 4, 4);
    }

    /// <summary>
    /// The wheat goes first so that the hair covers the feet of the stalks.
    /// </summary>
    public static void Maiden(Relief pen)
    {
        pen.Canvas.BothSides(() => Wheat(pen));
        pen.Whole(Deep, "M0-37C15-37 23-26 23-12C23-2 28 4 26 14C24 22 30 28 27 38C22 44 14 46 0 46Z");
        pen.Lines("M19-6C19 2 23 6 21.5 14C20 22 25 28 23 38M15 6C16 12 17 14 16.5 20C16 26 20 30 19 40", 0.8f);
        pen.Whole(Gold, "M0 8H6C6 20 7 26 17 31C14 41 7 47 0 50Z");
        pen.Whole(Leaf, "M0 33L4 39L0 46Z");
        pen.Lines("M7 24C6 29 3 32 0 33", 0.8f);
        pen.Whole(Bright, "M0-27C10-27 15.5-18 15.5-7C15.5 5 8 16 0 18Z");
        pen.Pair(Gold, "M0-36C13-37 22-26 21-4C15-8 12-13 11-17C6-19 2-22 0-26Z");
        pen.Lines("M3-30C9-28 13-24 14-19C15-15 17-12 19-10", 0.7f);
        pen.Lines("M12.5-9C9-12 4-11 2.5-7C2-3 2 0 2.8 3L0 4.5", 0.8f);
        pen.Lines("M4.5-4.5C7-2 10-2 12.5-5", 1.4f);
        // The lips are filled straight on the canvas in one flat colour, so they need BothSides to
        // get their other half.
        pen.Canvas.BothSides(() => pen.Canvas.Fill("M0 8.5L1.5 7.6L5 9.5C3.5 12 2 12.5 0 12.5Z", Palette.Ruby));
        pen.Star(0, -39, 11);
    }

    /// <summary>
    /// Draws only the right-hand ear; Maiden mirrors it.
    /// </summary>
    static void Wheat(Relief pen)
    {
        pen.Wire("M22 44C32 32 37 18 38 2", 1.6f);
        using var ear = pen.Canvas.At(38, 6, 4);
        pen.Wire("M0-36V-47M3-32L7-43M-3-32L-7-43", 0.7f);
        pen.Plate(Bright, "M0-39C4-34 4-29 0-25C-4-29-4-34 0-39Z");
        // Five pairs of grains start at y = -22, -15, -8, -1 and 6. Each grain rises 11 units but
        // the step is 7, so a lower pair overlaps the one above.
        for (var y = -22; y <= 6; y += 7)
            pen.Pair(Bright, $"M0 {y}c0-6 3-9 8-11c0 6-3 10-8 11Z");
    }
}
