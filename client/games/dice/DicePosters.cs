/*
 * Draws a die into a poster by painting it at the canvas's own pixel density and scaling the image
 * back, which keeps it sharp when the poster is enlarged.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Dice;

public static class DicePosters
{
    /// Draws a die with its centre at that position.
    public static void DrawDie(this SKCanvas canvas, int top, float yaw, float x, float y, float edge, float tilt = 0)
    {
        var density = canvas.TotalMatrix.MapRadius(1);
        var die = DiePainter.Paint(new DiePose(top, yaw), edge, density);
        using var image =
            SKImage.FromPixelCopy(new SKImageInfo(die.Width, die.Height, SKColorType.Rgba8888, SKAlphaType.Premul), die.Pixels);
        // At density 2, an image 100 pixels wide covers 50 units.
        using var place = canvas.At(x, y, tilt, 1 / density);
        canvas.DrawImage(image, -die.Pivot.X * die.Width, -die.Pivot.Y * die.Height, new SKSamplingOptions(SKFilterMode.Linear));
    }
}
