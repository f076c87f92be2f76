/*
 * Makes the posters that SingleWheels shows for its tables, reusing the drawing code of the games
 * at a smaller scale. Both fan games share DrawFan and differ in their words; the target has its
 * own picture.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

static class SingleWheelPosters
{
    public static readonly Poster
        Orvanta = new("ORVANTA", "", Felts.Bronze, DrawFan),
        Timer = new("KIVO", "TIMER", Felts.Bronze, DrawFan),
        Target = new("QEL TARGET", "TIMER", Felts.Onyx, DrawTarget);

    static void DrawFan(SKCanvas canvas)
    {
        canvas.Starburst(0, 62, 160, 36, Palette.Gold300.Faded(0.18f));
        using var place = canvas.At(0, 66, 0, 0.66f);
        // From the outside in, so that the middle feather, 7, lies on top where edges meet. The
        // numbers are 5, 9, 6, 8 and 7, and the two outer ones stay without a digit.
        foreach (var step in (int[])[-2, 2, -1, 1, 0])
        {
            using var turned = canvas.At(0, 0, step * 30);
            Plume.Of(7 + step).Draw(canvas, 20, 188, 30, 138, 30);
            if (Math.Abs(step) < 2)
                canvas.Text((7 + step).ToString(), 0, -138, new TextStyle(TextStyle.Display, 46), Plume.Of(7 + step).Letters);
        }
        using (canvas.At(0, -4, 0, 0.6f))
            FanBoard.DrawClasp(canvas);
    }

    static void DrawTarget(SKCanvas canvas)
    {
        for (var ring = 68; ring < 110; ring += 12)
            canvas.StrokeCircle(-6, 3, ring, Palette.Gold300.Faded(0.14f), 6);
        using (canvas.At(-6, 3, 0, 0.31f))
        {
            canvas.FillCircle(6, 8, 196, ((Ink)Palette.Black(0.8f)).Blurred(8));
            // Seven sectors back brings the 7 to the top.
            using (canvas.At(0, 0, -7 * 36))
                TargetWheel.DrawDisc(canvas);
            // An inner radius of 0 carries the rings on to the centre, where the arrow's tip then
            // lands.
            TargetWheel.DrawRings(canvas, 116, 0);
        }
        using (canvas.At(-6, 3, 54, 0.68f))
            TargetWheel.DrawArrow(canvas, 124);
    }
}
