/*
 * Paints the lobby posters of the two triple-wheel tables, which share one drawing and differ in
 * felt and caption. The rings are drawn first, then the lit digits, the hub and the pointer on
 * top.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// The upper half of the three rings, with a gold wedge that reads 7 7 7.
static class TriplePosters
{
    const int Digit = 7;

    public static readonly Poster
        Plain = new("RIVEZA VAVODU", "", Felts.Onyx, Draw),
        Timer = new("RIVEZA VAVODU", "TIMER", Felts.Ruby, Draw);

    static void Draw(SKCanvas canvas)
    {
        using var place = canvas.At(0, 78, 0, 0.66f);
        canvas.Sunburst(60, 300, Palette.Gold300.Faded(0.6f));
        canvas.WheelBody(TripleWheelPainter.Rings[0].Outer + 16);
        foreach (var ring in TripleWheelPainter.Rings)
        {
            // Turning each ring back by seven of its sweeps brings its 7 to the top, under the
            // pointer.
            using (canvas.At(0, 0, -Digit * ring.Sweep))
                ring.Draw(canvas);
            canvas.Bead(ring.Outer, 3.2f);
        }
        foreach (var ring in TripleWheelPainter.Rings)
            ring.DrawLit(canvas, Digit, Enamel.Gold);
        WheelGlass.Hub(canvas, TripleWheelPainter.Hub);
        using (canvas.At(0, -TripleWheelPainter.PointerTip))
            canvas.Pointer(34);
    }
}
