/*
 * Draws the scales, the urn and the bow from back to front. Urn and Bow first draw what stays
 * upright and then turn the canvas for the rest of the method, so a line moved across that point
 * lands elsewhere and at another angle.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

using static Tones;

static class EmblemThings
{
    public static void Scales(Relief pen)
    {
        // Seven rays fan out from -66 to 66 degrees in steps of 22. Even ones are bright and 23
        // long, odd ones deep and 19 long, so the outermost and the middle rays differ.
        for (var i = -3; i <= 3; i++)
        {
            using (pen.Canvas.At(0, -27, i * 22))
                pen.Whole(i % 2 == 0 ? Bright : Deep, i % 2 == 0 ? "M0-23L3.8-17L0 0Z" : "M0-19L3.4-15L0 0Z");
        }
        pen.Canvas.BothSides(() => pen.Wire("M19 13L33-22L47 13M33-22V13"));
        pen.Pair(Bright, "M17 14H49C47 23 41 27 33 27C25 27 19 23 17 14Z");
        pen.Pair(Water, "M16 11.5H50L48.5 16.5H17.5Z");
        pen.Whole(Gold, "M0-24H3L7 35H0Z");
        pen.Whole(Bright, "M0 32H10V38H0Z");
        pen.Whole(Gold, "M0 38H17V43H0Z");
        pen.Whole(Deep, "M0 43H25V48H0Z");
        pen.Whole(Bright, "M0-30C12-30 22-24 37-27L41-30C41-23 36-20 30-20C18-20 10-23 0-20Z");
        pen.Disc(Gold, 0, -25, 7);
        pen.Disc(Water, 0, -25, 3.8f);
    }

    public static void Urn(Relief pen)
    {
        // Three streams of water are drawn from the top one down. Their levels are y = 27, 36 and
        // 45, and the lowest also swings furthest left. They come before the urn so that its mouth
        // covers where they begin.
        for (var i = 2; i >= 0; i--)
        {
            float x = -31 + i * 7, y = 45 - i * 9;
            pen.Limb(Water, $"M-12 {-15 + i * 5}C{x - 8} {-12 + i * 6} {x - 20 + i * 4} {y} -14 {y}"
                + $"C-6 {y} -4 {y - 6} 3 {y - 6}S12 {y} 19 {y}S28 {y - 6} 35 {y - 6}S44 {y - 2} 48 {y - 2}", 8.5f, 1.5f);
        }
        pen.Star(-33, -37, 9);
        pen.Star(37, 5, 6);
        // From here on, coordinates are those of an upright urn, with its mouth at y = -34 and its
        // foot at y = 36.
        using var place = pen.Canvas.At(14, -20, -108);
        pen.Limb(Deep, "M7-24C22-29 26-17 17-8", 4, 4, paired: true);
        pen.Whole(Deep, "M0 26H5L11 36H0Z");
        pen.Whole(Bright, "M0-30H11C6-25 6-19 9-16C20-12 22-4 20 4C18 15 10 23 5 29H0Z");
        pen.Whole(Gold, "M0-34H14L12.5-29H0Z");
        pen.Whole(Gold, "M0-8H19.5C21-4 21 0 20.2 3H0Z");
        pen.Lines("M0-6L4 1L8-6L12 1L16-6L19 0");
        pen.Lines("M0 6V26M6 6C6 14 4 21 2 26M13 6C12 14 8 21 4 26", 0.8f);
    }

    public static void Bow(Relief pen)
    {
        pen.Star(-39, -2, 7);
        pen.Star(3, 40, 7);
        using var place = pen.Canvas.At(0, 0, 45);
        pen.Wire("M-44 5L0 30L44 5", 1.4f);
        pen.Limb(Deep, "M0-30C18-38 35-30 45-17", 8, 0.5f, paired: true);
        pen.Limb(Gold, "M0-25C16-32 33-25 43-7", 9, 0.5f, paired: true);
        pen.Limb(Bright, "M0-19C14-26 29-20 35-6C39 4 45 9 51 2", 12, 3.5f, paired: true);
        pen.Lines("M10-21.5C20-22 28-17 32-10", 0.8f);
        pen.Whole(Fire, "M0-25H7V-13H0Z");
        // Three feathers start at y = 44, 36 and 28. Each is 8 high at the shaft, the same as the
        // step, so they meet without a gap; the middle one is bright.
        for (var y = 44; y >= 28; y -= 8)
            pen.Whole(y == 36 ? Bright : Fire, $"M0 {y}L11 {y + 9}V{y + 17}L0 {y + 8}Z");
        // The shaft comes after the bow and the feathers because it hides the seam along x = 0.
        pen.Whole(Gold, "M0-42H2.6V54H0Z");
        pen.Whole(Bright, "M0-66C3-55 8-45 13-37L0-42Z");
    }
}
