/*
 * Draws the posters of both sic bo tables, which differ only in their subtitle. Later shapes cover
 * earlier ones, so the order is rays, cord, tassel, dish and dice.
 */
using Salon.Client.Art;
using Salon.Client.Dice;
using SkiaSharp;

namespace Salon.Client.DiceSicBo;

/// Shows the jade dish, hanging above its tassel.
static class SicBoPosters
{
    public static readonly Poster Plain = new("SIC BO", "", Felts.Ruby, Draw), Timer = Plain with { Subtitle = "TIMER" };

    static void Draw(SKCanvas canvas)
    {
        canvas.Sunburst(0, -12, 110, 28, Spots.Gold.Faded(0.4f));
        canvas.StrokeLine(0, -66, 0, 44, Spots.Gold, 1.6f);
        using (canvas.At(0, 43, 0, 0.34f))
            SicBoPrint.DrawTassel(canvas, 0, 0);
        // Reuses the table's dish at 0.39 of its size, so the radius of 142 becomes about 55.
        using (canvas.At(0, -13, 0, 0.39f))
            DishPainter.Draw(canvas, SicBoPlan.DishRadius, SicBoPrint.Floor, SicBoPrint.DrawFret);
        canvas.DrawDie(4, 24, 1, -32, 22);
        canvas.DrawDie(5, -18, -21, -5, 22);
        canvas.DrawDie(6, 52, 19, -1, 22);
    }
}
