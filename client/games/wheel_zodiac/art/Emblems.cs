/*
 * Draws a zodiac sign, or gives its name, by its number from 0 to 11. The order of signs must
 * match ZodiacRules.Signs, since one number indexes both.
 */
using Salon.Client.Art;
using Salon.Rules.WheelZodiac;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

/// The twelve signs in gold relief with a little enamel, each in a box of ±50.
static class Emblems
{
    static readonly Action<Relief>[] signs =
    [
        EmblemThings.Scales, EmblemSea.Goat, EmblemThings.Urn, EmblemSea.Fishes,
        EmblemBeasts.Ram, EmblemBeasts.Bull, EmblemPeople.Twins, EmblemSea.Crab,
        EmblemBeasts.Lion, EmblemPeople.Maiden, EmblemBeasts.Scorpion, EmblemThings.Bow,
    ];

    public static string Name(int sign) => ZodiacRules.Signs[sign].ToUpperInvariant();

    public static void Emblem(this SKCanvas canvas, int sign, float x, float y, float size)
    {
        // Emblems are drawn in a box 100 wide, so a size of 66 scales by 0.66.
        using (canvas.At(x, y, 0, size / 100))
            signs[sign](new Relief(canvas));
        canvas.Note(signs[sign].Method.Name, x, y);
    }
}
