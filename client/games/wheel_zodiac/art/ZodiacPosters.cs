/*
 * Defines the game's two posters, which share one drawing: sparkles behind a ringed disc that
 * carries sign 8. Plain must stay first, as static fields are initialised in order and Timer
 * copies it.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

static class ZodiacPosters
{
    public static readonly Poster
        Plain = new("DORAR WHEEL", "", Felts.Sapphire, DrawSky),
        Timer = Plain with { Subtitle = "TIMER" };

    /// <summary>
    /// The fourth power keeps most sparkles small: a noise of 0.5 gives a size of about 1.2.
    /// </summary>
    static void DrawSky(SKCanvas canvas)
    {
        for (var i = 0; i < 70; i++)
            canvas.Sparkle(Noise.At(i, 0, 4) * 144 - 72, Noise.At(i, 1, 4) * 130 - 65, 1 + 3 * MathF.Pow(Noise.At(i, 2, 4), 4),
                Palette.Gold50);
        canvas.FillCircle(0, 0, 60, Palette.Hex(0x070D2A));
        canvas.Round(60, i => canvas.StrokeLine(0, -60, 0, i % 5 == 0 ? -53 : -56.5f, Palette.Gold300, 0.9f));
        WheelTrim.Bead(canvas, 60, 1.8f);
        canvas.Emblem(8, 0, 0, 98);
    }
}
