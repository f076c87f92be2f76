/*
 * Draws the diamond in two forms: a cut stone with a shadow and glints, and a ring of flat facets
 * for the cloth. Paint wraps Draw into a single frame of the turning stone, while other painters
 * call Draw directly at an angle of their choice. DrawFacets works around the canvas origin, so
 * the caller must first move that to the centre of the wheel.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

static class DiamondPainter
{
    public const float Radius = 56;

    /// The number of three-degree steps after which the stone looks the same again.
    public const int Frames = 15;

    /// <summary>
    /// Frames run from 0 to 14, which is 0 to 42 degrees. Frame 15 would be at 45 degrees and look
    /// like frame 0 again.
    /// </summary>
    public static Painting Paint(int frame, float density) => Round.Paint(Radius, density, canvas => Draw(canvas, 3 * frame), 16);

    public static void Draw(SKCanvas canvas, float degrees)
    {
        // Only the brilliant gets the angle. The outline for the shadow and the glints stay in
        // place, so the light seems fixed while the stone turns.
        using var outline = Shapes.Polygon(-50, 0, -28, -22, 28, -22, 50, 0, 0, 47);
        canvas.DrawShadow(outline, 8, 0.6f);
        Brilliant.Draw(canvas, 50, degrees, Brilliant.Ice);
        canvas.FillCircle(-29, -14, 7, ((Ink)SKColors.White).Blurred(5));
        canvas.Star(-29, -14, 20, SKColors.White);
        canvas.Star(38, 8, 10, SKColors.White);
    }

    /// A large diamond seen from above, printed around the wheel.
    public static void DrawFacets(SKCanvas canvas)
    {
        const int count = 16;
        canvas.Scale(0.94f, 1);
        // Each of the 16 sections spans 22.5 degrees, with left and right at 11.25 degrees to
        // either side. The point called next is the tip of the following section, so the ring
        // closes without gaps.
        SKPoint foot = Round.Point(186, 0), left = Round.Point(232, -180f / count), right = Round.Point(232, 180f / count);
        SKPoint tip = Round.Point(252, 0), edge = Round.Point(252, 180f / count), next = Round.Point(252, 360f / count);
        canvas.Around(count, i =>
        {
            // Three indices for each section give 0 to 47, so that each facet looks up the noise
            // at its own place.
            DrawFacet(canvas, i * 3, foot, left, tip, right);
            DrawFacet(canvas, i * 3 + 1, right, tip, edge);
            DrawFacet(canvas, i * 3 + 2, right, edge, next);
        });
    }

    static void DrawFacet(SKCanvas canvas, int index, params SKPoint[] corners)
    {
        using var facet = Outline.Shape(corners);
        // Squaring the noise keeps most of the middle values faint: 0.5 gives an opacity of 0.105,
        // while 1 gives 0.33.
        canvas.Fill(facet, Palette.Hex(0xBFF0F6).Faded(0.03f + 0.3f * MathF.Pow(Noise.At(index, 0, 5), 2)));
        canvas.Stroke(facet, Palette.Hex(0xDFF6F6).Faded(0.55f), FeltPrint.ThinWidth);
    }
}
