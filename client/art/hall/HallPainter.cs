/*
 * Paints the hall in two layers: Ground, a cloth in the given colour with rays around a point, and
 * Rail, a strip whose margin holds its shadow. Ground builds its Painting directly from the pixels
 * of Cloth, while Rail goes through Easel.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The background of sign-in and lobby: felt under the lamp, printed with a rising sun, and the rail along its upper edge.
public static class HallPainter
{
    public const float RailHeight = 72;

    const int Rays = 96;

    public static Painting Ground(SKColor felt, SKPoint sun, float density)
    {
        // Rounded once for both uses, so that the Painting's stated size agrees with the pixels
        // Cloth is asked for.
        int width = (int)MathF.Round(TablePlan.Width * density), height = (int)MathF.Round(TablePlan.Height * density);
        // The cloth is painted when its bytes are first asked for, and the Lazy then keeps them.
        return new Painting(
            width, height, new Lazy<byte[]>(() => Cloth.Paint(width, height, density, felt, canvas => DrawSun(canvas, sun))), density);
    }

    static void DrawSun(SKCanvas canvas, SKPoint middle)
    {
        using var place = canvas.At(middle.X, middle.Y);
        for (var i = 0; i < Rays; i++)
        {
            // The half step keeps the rays off the axes: the first stands at 0.5 * 360 / 96 =
            // 1.875 degrees.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Rays);
            var (from, to) = i % 2 == 0 ? (270f, 900f) : (330f, 620f);
            // The gradient's radius is the ray's own outer end, so long and short rays both fade
            // to nothing at their tips.
            var ink = Ink.Round(
                0, 0, to, new Gradient((0, FeltPrint.Ink.Faded(0.3f)), (0.3f, FeltPrint.Ink.Faded(0.26f)), (1, FeltPrint.Ink.Faded(0))));
            canvas.StrokeLine(cos * from, sin * from, cos * to, sin * to, ink, 1.2f);
        }
    }

    /// Stretches to any width. Its shadow falls on what is below.
    public static Painting Rail(float density) =>
        Easel.Paint(new SKSize(TablePlan.Width, RailHeight), new Edges(0, 0, 0, 30), density, canvas =>
        {
            // The shape extends 40 units past the top and sides, which keeps its blurred edges
            // there out of sight. Moved down by 8, it shows only below the rail, in the margin of
            // 30.
            using (var shade = Shapes.Polygon(-40, -40, TablePlan.Width + 40, -40, TablePlan.Width + 40, RailHeight, -40, RailHeight))
            using (canvas.At(0, 8))
                canvas.Fill(shade, ((Ink)Palette.Black(0.6f)).Blurred(8));
            var box = SKRect.Create(0, 0, TablePlan.Width, RailHeight);
            canvas.Fill(box, Ink.Down(0, RailHeight, Rails.Body));
            canvas.Fill(box, Ink.Round(420, -30, 520, Rails.LampSpot));
            canvas.StrokeLine(0, RailHeight - 6, TablePlan.Width, RailHeight - 6, Palette.Gold500.Faded(0.45f), 0.9f);
            // The black line is 5 wide and the bead over it 2.6, so 1.2 of black stays visible
            // above and below.
            canvas.StrokeLine(0, RailHeight, TablePlan.Width, RailHeight, Palette.Black(0.8f), 5);
            canvas.StrokeLine(0, RailHeight, TablePlan.Width, RailHeight, Ink.Across(0, TablePlan.Width, Rails.Bead), 2.6f);
        });
}
