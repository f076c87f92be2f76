using SkiaSharp;

namespace Salon.Client.Art;

/// The sign in the middle of the upper rail: what lies round its words.
public static class SignPainter
{
    public static Painting PaintGlow(float density) => Easel.Paint(new SKSize(280, 48), new Edges(40), density, canvas =>
    {
        using var light = ((Ink)Palette.Gold300.Faded(0.34f)).Blurred(16).Paint();
        canvas.DrawOval(SKRect.Create(0, 0, 280, 48), light);
    });
}
