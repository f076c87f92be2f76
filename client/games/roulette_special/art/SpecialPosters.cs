/*
 * Defines the posters of the two timed tables. Each pairs its titles and colour with a drawing
 * method, and both methods start with the shared wheel and then place the zeros over it.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

static class SpecialPosters
{
    public static readonly Poster
        Timer = new("KIVO 36", "SPECIAL", DoubleZeroCloth.Indigo, DrawZeros),
        TakeWin = new("QEL ROULETTE", "", DoubleZeroCloth.Petrol, DrawDiamond);

    /// Both zeros above the black wheel.
    static void DrawZeros(SKCanvas canvas)
    {
        DrawWheel(canvas);
        DrawZero(canvas, "0", -25, -34, 20);
        DrawZero(canvas, "00", 25, -34, 20);
    }

    /// The diamond above the black wheel, with 0 and 00 beside it.
    static void DrawDiamond(SKCanvas canvas)
    {
        // The wheel has to come first, because its sunburst and rim reach up behind the zeros and
        // the stone.
        DrawWheel(canvas);
        DrawZero(canvas, "0", -52, -36, 13);
        DrawZero(canvas, "00", 52, -36, 13);
        // At a scale of 0.66 the stone reaches 33 to either side. The zeros begin at 39, which is
        // 52 less their radius of 13, so a gap of 6 remains.
        using var place = canvas.At(0, -40, 0, 0.66f);
        DiamondPainter.Draw(canvas, 9);
    }

    static void DrawWheel(SKCanvas canvas)
    {
        using var place = canvas.At(0, 62);
        canvas.Sunburst(32, 150, Palette.Hex(0xCFF4FF).Faded(0.5f));
        PaintedWheel.Draw(canvas, 74, DoubleZeroCloth.Wheel, 180);
    }

    static void DrawZero(SKCanvas canvas, string zero, float x, float y, float radius)
    {
        // The edge and the figure grow with the radius, so that the zeros keep their proportions
        // on both posters: a radius of 20 gives a text size of 23.
        Enamel.Emerald.Jewel(canvas, Shapes.Around(x, y, radius), radius * 0.35f);
        canvas.Text(zero, x, y, new TextStyle(TextStyle.DisplayBlack, radius * 1.15f), Palette.Gold50);
    }
}
