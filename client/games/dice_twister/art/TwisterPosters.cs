/*
 * Draws the lobby posters of both tables from the same whirl that covers the felt, with three dice
 * on top. The timer's poster differs only in its subtitle.
 */
using Salon.Client.Art;
using Salon.Client.Dice;
using SkiaSharp;

namespace Salon.Client.DiceTwister;

/// Shows three dice flung out of the whirlwind.
static class TwisterPosters
{
    public static readonly Poster Plain = new("DICE TWISTER", "", Felts.Emerald, Draw), Timer = Plain with { Subtitle = "TIMER" };

    static void Draw(SKCanvas canvas)
    {
        // The inner shift brings the eye to the origin, so that the outer one shrinks the whirl
        // about it: a radius of 100 becomes 30.
        using (canvas.At(-26, 24, 0, 0.3f))
        using (canvas.At(-TwisterPlan.EyeX, -TwisterPlan.EyeY))
        {
            TwisterPrint.DrawWhirl(canvas);
            canvas.FillCircle(TwisterPlan.EyeX, TwisterPlan.EyeY, 100, TwisterPrint.Floor);
            canvas.StrokeCircle(TwisterPlan.EyeX, TwisterPlan.EyeY, 100, Spots.Gold, 6);
        }
        // Drawn after both transforms have ended, so the dice use the poster's own coordinates.
        canvas.DrawDie(1, 30, -27, 21, 22, tilt: -14);
        canvas.DrawDie(3, 58, -22, -30, 29, tilt: 18);
        canvas.DrawDie(6, 24, 34, -4, 38, tilt: -10);
    }
}
