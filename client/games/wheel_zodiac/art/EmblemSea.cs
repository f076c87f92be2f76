/*
 * Draws the crab, the two fishes and the sea goat from back to front. The three are built
 * differently: the crab from halves and paired limbs, the fishes from one drawing repeated, and
 * the goat from full outlines, as it is seen from the side. A change to a path therefore shows on
 * both sides of the crab, on both fishes, but only once on the goat.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

using static Tones;

static class EmblemSea
{
    /// <summary>
    /// Legs, claws and eye stalks come before the shell, which hides where they join. The eyes are
    /// placed one by one at x = -7 and x = 7, since each Disc call has a single centre.
    /// </summary>
    public static void Crab(Relief pen)
    {
        foreach (var leg in (string[])["M22 6L39 3L49 14", "M20 13L37 15L44 30", "M16 19L30 26L33 42", "M10 23L19 34L16 47"])
            pen.Limb(Deep, leg, 7, 1, 2, paired: true);
        pen.Limb(Gold, "M19-2L35-9L36-19", 8, 7, 2, paired: true, flare: 0.2f);
        pen.Pair(Bright, "M35-14C48-19 49-37 34-45C27-48 19-48 12-45C21-43 28-39 29-33C24-36 17-36 11-33C18-29 21-15 35-14Z");
        pen.Lines("M29-33C34-30 37-26 37-20");
        pen.Limb(Gold, "M5-8L7-17", 2.5f, 2.5f, paired: true);
        pen.Disc(Water, -7, -18, 3);
        pen.Disc(Water, 7, -18, 3);
        pen.Whole(Bright, "M0-11C7-13 12-12 15-9C21-9 26-5 30 2C28 16 15 29 0 30Z");
        pen.Lines("M0 22V-7M1 22L11-6M2 22L21-2M3 23L25 8");
        pen.Whole(Water, "M0 14C6 14 10 19 10 25C7 27 3 28 0 28Z");
    }

    /// <summary>
    /// The same fish is drawn twice, and i only chooses the colour of its body: bright for the
    /// first, gold for the second.
    /// </summary>
    public static void Fishes(Relief pen) => pen.Canvas.Round(2, i =>
    {
        pen.Plate(Water, "M16-36C10-47-4-51-18-48C-14-44-13-39-14-32Z");
        pen.Line("M8-38L-1-47M1-38L-8-47M-6-36L-13-46", 0.7f);
        pen.Plate(Water, "M-25-22C-33-30-43-30-50-25C-43-22-39-18-38-14C-41-8-41-2-38 4C-30-1-25-9-24-18Z");
        pen.Line("M-27-21L-42-25M-27-20L-36-15M-26-18L-35-3", 0.7f);
        pen.Plate(i == 0 ? Bright : Gold, "M42-11C38-38 0-50-28-23L-25-16C-8-22 14 0 42-11Z");
        // Four rows of scales run from the head towards the tail, each made of three arcs. Row 0
        // starts at x = 14, y = -35.5 with arcs 7.6 high; row 3 starts at x = -10, y = -33.25 with
        // arcs 4.3 high, because the body narrows there.
        for (var row = 0; row < 4; row++)
        {
            float x = 14 - row * 8, top = -35.5f - row % 3 * 0.8f + row * row * 0.25f, step = 7.6f - row * 1.1f;
            pen.Line($"M{x} {top}" + string.Concat(Enumerable.Repeat($"q-5.5 {step / 2} -0.6 {step}", 3)), 0.8f);
        }
        pen.Line("M25-31C18-25 18-15 23-9M42-11L36-13.5", 1.2f);
        pen.Plate(Water, "M17-15C12-8 5-4-3-4C0-10 7-15 17-15Z");
        pen.Hollow("M28-20a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z");
    });

    /// <summary>
    /// The tail fin, tail, far leg and horns come before the body and head, which cover their
    /// joints. The near leg follows the body because it lies in front of it.
    /// </summary>
    public static void Goat(Relief pen)
    {
        pen.Plate(Water, "M36 8C26 3 21-6 22-17C29-14 34-10 37-5C39-11 43-16 50-18C51-6 47 3 40 8Z");
        pen.Line("M37 5L27-10M38 5V-3M39 5L46-11", 0.7f);
        pen.Limb(Gold, "M-10 10C-6 42 42 50 38 5", 30, 5, 9, flare: 0.08f);
        pen.Limb(Deep, "M-18 14L-39 12L-45 27", 9, 4, 2);
        pen.Limb(Deep, "M-25-29C-25-49-6-55 8-47", 7, 1, 6);
        pen.Limb(Gold, "M-20-28C-14-49 12-51 21-27", 11, 1, 8);
        // Four fins step down the back from -8, -19 to 2.2, 5. The body plate comes next and hides
        // their roots.
        for (var i = 0; i < 4; i++)
            pen.Plate(Water, $"M{-8 + i * 3.4f} {-19 + i * 8}c6-2 11 0 15 4c-5 0-8 2-11 7Z");
        pen.Plate(Bright, "M-25-14L-12-26C-3-20 1-6 5 7C2 19-10 25-22 22C-30 14-28 0-25-14Z");
        pen.Line("M-22 0L-16 6L-8 1M-23 7L-16 13L-6 7", 0.8f);
        pen.Limb(Bright, "M-14 17L-31 27L-27 42", 11, 4.5f, 2);
        pen.Plate(Deep, "M-29.5 41L-24.5 40L-23 47H-31Z");
        pen.Plate(Deep, "M-41-8L-32-10C-32-3-35 3-40 7C-39 2-42-3-41-8Z");
        pen.Plate(Bright, "M-14-31C-20-35-27-33-31-28L-46-16C-48-12-45-8-41-8L-26-9C-17-10-11-20-14-31Z");
        pen.Plate(Gold, "M-17-25C-10-31-1-30 5-26C-2-20-10-19-17-25Z");
        pen.Hollow("M-32-21C-30-25-27-26-23-25C-25-21-28-20-32-21Z");
        pen.Line("M-45-11.5L-38-12.5M-44-15.5L-42-15");
    }
}
