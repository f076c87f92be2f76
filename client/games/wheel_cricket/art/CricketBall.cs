/*
 * Draws a cricket ball in three layers: leather, seam and light. They are separate so that the
 * seam can turn while the highlight and shadow stay put. Draw stacks them for a small still ball,
 * and the order matters, since the light has to fall on the seam too.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// Red leather with a stitched seam. The seam turns; the light doesn't.
public static class CricketBall
{
    static readonly Gradient leather = new((0, Palette.Hex(0xF0584E)), (0.45f, Palette.Hex(0xB5182A)), (1, Palette.Hex(0x4C0812)));

    /// Each layer is drawn around the origin, for a ball of this radius.
    public const float Radius = 50;

    public static void DrawLeather(SKCanvas canvas) => canvas.FillCircle(0, 0, Radius, Ink.Round(-16, -20, 78, leather));

    public static void DrawLight(SKCanvas canvas)
    {
        // Clear up to 0.55 × 72 = 39.6 from the light's centre, which is 20 off the ball's. The
        // upper left edge, 30 away, stays bright; the lower right, 70 away, is almost at full
        // shade.
        canvas.FillCircle(0, 0, Radius, Ink.Round(-12, -16, 72, new Gradient((0.55f, Palette.Black(0)), (1, Palette.Black(0.55f)))));
        canvas.Fill("M-38-14C-36-28-26-38-13-40C-22-32-29-24-33-12Z", ((Ink)Palette.White(0.7f)).Blurred(2));
        canvas.StrokeCircle(0, 0, Radius, Palette.Hex(0x2A0509), 1);
    }

    /// Draws the whole ball at a small size.
    public static void Draw(SKCanvas canvas, float x, float y, float radius, float degrees)
    {
        using var place = canvas.At(x, y, 0, radius / Radius);
        DrawLeather(canvas);
        // Only the seam is turned; the canvas is restored before the light is drawn.
        using (canvas.At(0, 0, degrees))
            DrawSeam(canvas, stitched: radius > 14);
        DrawLight(canvas);
    }

    public static void DrawSeam(SKCanvas canvas, bool stitched)
    {
        using var ball = Shapes.Circle(0, 0, Radius);
        // The curves run from -52 to 52, beyond the radius of 50, and are trimmed here.
        using var inside = canvas.Within(ball);
        canvas.Trace("M0-52Q20 0 0 52", Palette.Hex(0x4C0812), 2);
        // Six dashed rows, or two thick plain ones where single stitches would be too fine to see.
        foreach (var offset in stitched ? (int[])[-14, -9, -4, 4, 9, 14] : [-8, 8])
        {
            using var row = Curves.Of($"M{offset}-52Q{offset + 20} 0 {offset} 52");
            using var thread = ((Ink)Palette.Gold100).Paint(stitched ? 1.7f : 4);
            // The row's offset is also the dash phase, which staggers the stitches of neighbouring
            // rows.
            using var stitches = SKPathEffect.CreateDash([3.4f, 2.2f], offset);
            thread.PathEffect = stitched ? stitches : null;
            canvas.DrawPath(row, thread);
        }
    }
}
