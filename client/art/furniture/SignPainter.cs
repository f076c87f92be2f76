using SkiaSharp;

namespace Salon.Client.Art;

/// The decoration around the text of the sign in the middle of the upper rail.
public static class SignPainter
{
    public static Painting PaintGlow(float density) => Easel.Paint(new SKSize(280, 48), new Edges(40), density, canvas =>
    {
        using var light = ((Ink)Palette.Gold300.Faded(0.34f)).Blurred(16).Paint();
        canvas.DrawOval(SKRect.Create(0, 0, 280, 48), light);
    });
}
