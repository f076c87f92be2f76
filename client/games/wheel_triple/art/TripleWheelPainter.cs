using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// Three rings in the colours of their boards: hundreds ruby, tens sapphire, units emerald.
/// The result reads downwards from the pointer.
static class TripleWheelPainter
{
    public const float Radius = 198, Hub = 54, PointerTip = 170;

    public static readonly EnamelRing[] Rings =
    [
        EnamelRing.OfDigits(131, 172, 33, Enamel.Ruby),
        EnamelRing.OfDigits(92, 131, 30, Enamel.Sapphire),
        EnamelRing.OfDigits(Hub, 92, 26, Enamel.Emerald),
    ];

    static readonly TextStyle name = new(TextStyle.DisplayBlack, 18, 7);

    /// The rim has the table's name, with a word on either side of the pointer.
    public static Painting PaintFrame(float density) => Round.Paint(Radius, density, DrawFrame, 30);

    public static void DrawFrame(SKCanvas canvas)
    {
        const float Middle = 184;
        canvas.WheelBody(Radius);
        canvas.ArcText("RIVEZA", Middle, -31, name);
        canvas.ArcText("VAVODU", Middle, 34, name);
        for (var degrees = 63; degrees < 300; degrees += 9)
            canvas.Stud(Round.Point(Middle, degrees), degrees % 18 == 0 ? 3.6f : 2);
    }
}
