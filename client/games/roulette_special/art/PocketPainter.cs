/*
 * Paints the round close-up of a winning pocket. Paint clips to the glass, moves the origin down
 * to the centre of the wheel, and has DrawPocket draw five pockets, each turned into its place.
 * The rings, the disc behind the number and the ball are then laid on top, so the order of the
 * steps matters.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// A pocket between its neighbours, with the ball in it, as the close-up shows it. The number itself is a label.
static class PocketPainter
{
    public const float Radius = 71;

    /// <summary>
    /// The radii are measured from the centre of the wheel, not of the glass. Sweep is the angle of
    /// one pocket in degrees, used both for its width and for the step to its neighbour.
    /// </summary>
    const float Middle = 300, Rim = 366, Sill = 296, Hoop = 244, Sweep = 8.4f;

    public static Painting Paint(WheelPlan wheel, int number, float density) => Round.Paint(Radius, density, canvas =>
    {
        using var glass = Shapes.Circle(0, 0, Radius);
        using var inside = canvas.Within(glass);
        canvas.Fill(glass, Palette.Hex(0x16110F));
        // The wheel's centre is now 304 below that of the glass. A point at -331 therefore appears
        // 27 above the middle, and the ball at -270 appears 34 below it.
        canvas.Translate(0, Middle + 4);
        // The outer pockets come first and the middle one last, so that its border lies over those
        // of its neighbours.
        foreach (var step in (ReadOnlySpan<int>)[-2, 2, -1, 1, 0])
        {
            // Adding the count before taking the remainder keeps the index from going negative.
            // With 38 pockets, two steps back from index 0 gives 36.
            var pocket = wheel.Pockets[(wheel.IndexOf(number) + step + wheel.Pockets.Count) % wheel.Pockets.Count];
            using var place = canvas.At(0, 0, step * Sweep);
            DrawPocket(canvas, pocket, isNeighbour: step != 0);
        }
        foreach (var radius in (ReadOnlySpan<float>)[Rim, Sill, Hoop])
            canvas.StrokeCircle(0, 0, radius, Palette.Gold300, 3);
        canvas.FillCircle(0, -331, 27, Palette.Hex(0x0B0A0D));
        canvas.StrokeCircle(0, -331, 27, Palette.Gold100, 2);
        canvas.FillCircle(3, -266, 17, ((Ink)Palette.Black(0.8f)).Blurred(3));
        canvas.FillCircle(0, -270, 16, Ink.Round(-5, -276, 25, new Gradient(SKColors.White, Palette.Hex(0x9A907C))));
    });

    static void DrawPocket(SKCanvas canvas, WheelPocket pocket, bool isNeighbour)
    {
        var color = Pockets.Tablet(pocket.Color);
        using var field = Round.Wedge(Hoop, Rim, Sweep);
        using var hollow = Round.Wedge(Hoop, Sill, Sweep);
        canvas.Fill(field, color.Darkened(isNeighbour ? 0.55f : 0.9f));
        canvas.Fill(hollow, Palette.Black(0.3f));
        // Only the neighbours have their number painted, since the middle one is covered by the
        // disc for the label.
        if (isNeighbour)
            canvas.Text(pocket.Label, 0, -322, new TextStyle("Oswald-SemiBold", 24), Palette.Gold100.Faded(0.75f));
        // Stroked after both fills, which would otherwise cover the inner half of the line.
        canvas.Stroke(field, Palette.Gold300, 2.4f);
    }
}
