/*
 * Paints the fixed frame of the double wheel and defines its two digit rings, which DoubleScene
 * passes on to the rings' look.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// The sun's ring around the moon's, in a crown of gold rays.
static class DoubleWheelPainter
{
    public const float Radius = 206, Crown = 252, Hub = 64, PointerTip = 172;

    /// <summary>
    /// The rings meet at 119, so that edge has to change in both. The band from 178 to Radius holds
    /// the name and the moons.
    /// </summary>
    public static readonly EnamelRing
        Outer = EnamelRing.OfDigits(119, 178, 44, Enamel.Amber, Enamel.Copper),
        Inner = EnamelRing.OfDigits(Hub, 119, 36, Enamel.Pearl, Enamel.Mist);

    static readonly TextStyle name = new(TextStyle.DisplayBlack, 19, 7);

    public static Painting PaintFrame(float density) => Round.Paint(Crown, density, canvas =>
    {
        const float Middle = 191;
        canvas.Around(40, i => canvas.Blade(Radius - 6, Radius + 20, 9, (i + 0.5f) * 9), 0.5f);
        canvas.Around(40, i => canvas.Blade(Radius - 6, i % 2 == 0 ? Crown : Crown - 14, 12, i * 9));
        canvas.WheelBody(Radius);
        canvas.ArcText("DOUBLE", Middle, -32, name);
        canvas.ArcText("CHANCE", Middle, 32, name);
        // Seventeen moons reach 112 degrees to each side of the bottom and leave the top to the
        // name.
        for (var step = -8; step <= 8; step++)
        {
            using var place = canvas.At(0, 0, step * 14);
            DrawMoon(canvas, Middle, step / 10f);
        }
    }, 10);

    /// The moon's phases run around the rim, with the full moon at the bottom.
    static void DrawMoon(SKCanvas canvas, float y, float waned)
    {
        const float Size = 7;
        // The path is a right half circle closed by an ellipse of this width. At 0 the bulge is 7,
        // a full moon; at 0.5 it is written as 0.00, which SVG draws as a straight line, a half
        // moon; beyond that it is negative and the flipped sweep leaves a crescent.
        var bulge = Size * MathF.Cos(waned * MathF.PI);
        using var place = canvas.At(0, y, waned < 0 ? 180 : 0);
        using var moon = SKPath.ParseSvgPathData(
            $"M0 {-Size}A{Size} {Size} 0 0 1 0 {Size}A{MathF.Abs(bulge):0.00} {Size} 0 0 {(bulge > 0 ? 1 : 0)} 0 {-Size}Z");
        canvas.FillCircle(0, 0, Size, Palette.Hex(0x1A2748));
        Enamel.Pearl.Fill(canvas, moon);
    }
}
