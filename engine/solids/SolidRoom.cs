/*
 * Paints a square picture of a ceiling once, when Evening is first read, and keeps it for the rest
 * of the run. Paint works outwards from the canvas centre: first a radial gradient, then a ring of
 * lamps and three light strips, which share one blurred paint whose colour is set before each use.
 * The canvas transforms add up, so the order of the drawing calls matters.
 */
using SkiaSharp;

namespace Salon.Engine;

/// The room that shiny solids reflect: the salon's ceiling as seen from the table. Texels hold square roots, so that lamps
/// can be far brighter than white.
public static class SolidRoom
{
    const int Size = 512;

    static readonly Lazy<Texture> evening = new(Paint);

    public static Texture Evening => evening.Value;

    static Texture Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        canvas.Translate(Size / 2, Size / 2);
        using var ceiling = new SKPaint();
        ceiling.Shader = SKShader.CreateRadialGradient(
            new SKPoint(0, 0), Size / 2, [new(62, 50, 46), new(48, 38, 36), new(70, 50, 38), new(30, 20, 17)], [0, 0.5f, 0.82f, 1],
            SKShaderTileMode.Clamp);
        canvas.DrawPaint(ceiling);

        using var light = new SKPaint();
        light.IsAntialias = true;
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
        // From here one unit is two texels: the lamps at 108 lie 216 texels from the centre, of
        // 256 to the edge.
        canvas.Scale(2);
        for (var lamp = 0; lamp < 18; lamp++)
        {
            var (sin, cos) = MathF.SinCos(lamp * MathF.Tau / 18 + 0.1f);
            light.Color = new(240, 190, 120);
            canvas.DrawCircle(cos * 108, sin * 108, 2.6f, light);
        }
        Strip(new(70, -24, 78, 38), 4, new(190, 165, 140));
        // Turns only the two strips below; the one above stays upright.
        canvas.RotateDegrees(-28);
        Strip(new(-50, -50, 50, -37), 5, new(255, 236, 205));
        Strip(new(-40, 32, 40, 39), 3, new(235, 208, 170));

        using var pixels = surface.PeekPixels();
        // Copied, because the span points into the surface's memory, which is released on return.
        return new(Size, Size, pixels.GetPixelSpan().ToArray(), "room") { Mipmaps = true };

        void Strip(SKRect area, float corner, SKColor color)
        {
            light.Color = color;
            canvas.DrawRoundRect(area, corner, corner, light);
        }
    }
}
