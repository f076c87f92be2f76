/*
 * Draws four animal emblems for the zodiac wheel, each built up from back to front on a Relief.
 * The order of calls is the order of the layers, so moving a line changes what covers what. The
 * drawings are centred near 0, 0 with y growing downwards. Outlines passed to Whole start and end
 * on the line x = 0 and stay to the right of it, and a new one should do the same.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

using static Tones;

static class EmblemBeasts
{
    /// <summary>
    /// The body comes first, then the horns, then the face, which covers the roots of the horns
    /// near x = 5, y = -22.
    /// </summary>
    public static void Ram(Relief pen)
    {
        pen.Whole(Deep, "M0 0L22 6C26 14 24 20 20 23C22 31 18 36 13 37C12 44 6 48 0 50Z");
        pen.Lines("M20 23C17 22 15 20 14 17M13 37C10 36 9 34 8 32");
        pen.Limb(Gold, "M5-22C9-42 36-46 42-22C46-4 36 10 26 4C18-1 21-15 29-15C33-15 34-11 32-8", 17, 3, 13, paired: true);
        pen.Whole(Bright, "M0-27L10-28C16-22 18-14 17-6C16 5 10 16 9.5 28C9.5 36 5 40 0 40Z");
        pen.Whole(Gold, "M0-31C5-33 10-31 12-26C10-19 5-14 0-9Z");
        pen.Whole(Fire, "M0-28L4-22L0-15Z");
        pen.Hollows("M7-1C8-6 12-8 16-8C15-3 12-1 7-1Z");
        pen.Lines("M7-1C5 8 4.5 16 5.5 24M0 31V35C2 36.5 4 36 6 34.5");
        pen.Hollows("M0 32L6.5 25.5L0 27.5Z");
    }

    /// <summary>
    /// The disc reaches down to y = -21 and the head begins at y = -24, so the head has to follow
    /// it to hide its lower edge.
    /// </summary>
    public static void Bull(Relief pen)
    {
        pen.Disc(Leaf, 0, -33, 12);
        pen.Star(0, -34, 8);
        pen.Pair(Deep, "M18-9C28-13 39-9 46-1C37 5 26 4 18-1Z");
        pen.Lines("M23-4C29-6 35-4 39-1");
        pen.Limb(Bright, "M13-15C36-13 52-26 33-49", 13, 0.5f, paired: true);
        pen.Whole(Gold, "M0-22L15-21C21-15 23-6 21 3C19 12 13 19 12 27L0 27Z");
        pen.Whole(Bright, "M0-14L9-12C7-2 6 10 8 24L0 24Z");
        pen.Whole(Deep, "M0-24C6-25 13-24 16-20C15-15 12-13 9-13C7-8 4-6 0-4Z");
        pen.Lines("M9-13C9-16 8-19 6-21M0-9V-20");
        pen.Hollows("M9.5 3C11-2 15-4.5 20-5C19 1 15 3 9.5 3Z");
        pen.Whole(Bright, "M0 21C8 21 15 23 15 31C15 37 9 40 0 40Z");
        pen.Hollows("M4 32C4 27 8 25 11.5 27C11.5 31 8 33 4 32Z");
        // This ring crosses the middle from x = -4 to x = 4, so unlike the horns it is drawn whole
        // and not paired.
        pen.Limb(Gold, "M-4 34C-13 40-7 48 0 48C7 48 13 40 4 34", 3, 3);
    }

    /// <summary>
    /// Three manes lie behind the face. The first and third are turned by 12.9 degrees, half the
    /// step between locks, so their locks fall in the gaps of the second. Each is smaller than the
    /// one before, which leaves the tips behind it in sight.
    /// </summary>
    public static void Lion(Relief pen)
    {
        Mane(pen, Fire, 12.9f, 1.02f);
        Mane(pen, Deep, 0, 0.98f);
        Mane(pen, Gold, 12.9f, 0.8f);
        pen.Pair(Bright, "M11-24C13-33 25-32 26-24C26-19 23-16 20-15Z");
        pen.Hollows("M16-23C18-28 22-27 22-23L20-20Z");
        pen.Whole(Bright, "M0-23L11-26C19-22 23-12 23-2C22 9 17 16 13 21C11 28 6 33 0 35Z");
        pen.Lines("M0-22V-13M3-13C7-17 13-17 18-14M20 1C17 4 15 8 14 12");
        pen.Hollows("M5.5-5C7-11 13-12 19-11C17-6 12-4.5 8-5.5L6 0Z");
        pen.Whole(Gold, "M0-11L4.5-10C4-3 6 3 8 8L0 10Z");
        pen.Hollows("M0 16L9 21C7 26 4 26 0 25.5Z");
        pen.Pair(Bright, "M0 12L8 8C14 11 15 18 11 21C7 24 2 22 0 19Z");
        pen.Hollows("M0 6.5L8 7C7 11 3 13 0 15.5Z");
        pen.Lines("M6 16L11 15M6.5 19L10.5 18.5", 0.7f);
    }

    /// A ring of flame-like locks, swept down on both sides.
    static void Mane(Relief pen, Gradient tone, float turned, float scale) => pen.Canvas.BothSides(() =>
    {
        // Seven locks at steps of 25.7 degrees, about a fourteenth of a circle, run from 0 to
        // 154.2 degrees on each side. Counting down draws the lowest first, so each lock overlaps
        // the one below it.
        for (var i = 6; i >= 0; i--)
        {
            using (pen.Canvas.At(0, 0, turned + i * 25.7f, scale))
                pen.Plate(tone, "M-4-16C-9-30-7-44 10-49C6-41 13-34 7-16Z");
        }
    });

    public static void Scorpion(Relief pen)
    {
        // The shift, tilt and scale hold until the method returns, so they apply to the whole
        // animal.
        using var place = pen.Canvas.At(-6, 3, -14, 0.95f);
        foreach (var leg in (string[])["M6-14L20-12L30-16", "M6-9L21-4L33-6", "M6-4L19 4L30 5", "M5 1L15 11L24 15"])
            pen.Limb(Deep, leg, 4.5f, 1.4f, paired: true);
        pen.Limb(Gold, "M0 14C-2 40 16 51 32 47C43 44 48 35 47 25", 11, 7, 6, flare: 0.3f);
        pen.Plate(Fire, "M47 27C55 22 54 11 45 8C41 7 37 8 33 11C38 11 41 13 42 15C38 19 41 26 47 27Z");
        pen.Limb(Gold, "M5-20L19-22L25-30", 6, 5, 2, paired: true, flare: 0.2f);
        pen.Pair(Bright, "M24-26C35-30 35-44 24-49C20-51 14-51 9-49C16-47 20-44 21-40C17-42 12-42 7-40C12-36 14-27 24-26Z");
        // The five body plates are drawn from the tail up, so each overlaps the next one down: a
        // plate is 11 units high at the middle, but the step is only 6. The widest is i = 1, with
        // y = -7 and half = 12; at i = 4 they are 11 and 7.95.
        for (var i = 4; i >= 0; i--)
        {
            var (y, half) = (i * 6 - 13, 12 - 0.45f * (i - 1) * (i - 1));
            pen.Whole(i % 2 == 0 ? Gold : Bright, $"M0 {y - 2}H{half - 1}L{half} {y + 4}L0 {y + 9}Z");
        }
        pen.Whole(Bright, "M0-27L4-31L6-25C9-22 10-17 10-13L0-8Z");
        pen.Whole(Fire, "M0-23L3.5-17.5L0-12Z");
    }
}
