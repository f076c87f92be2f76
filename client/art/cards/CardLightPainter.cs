/*
 * Paints a blurred gold light and a gilt border, both larger than the card, into a picture with a
 * margin of 36 for the light to spread.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The gold glow behind a winning card.
public static class CardLightPainter
{
    public static Painting Paint(float width, float density) =>
        Easel.Paint(new SKSize(width, width * 1.4f), new Edges(36), density, canvas => Draw(canvas, width));

    static void Draw(SKCanvas canvas, float width)
    {
        var card = SKRect.Create(width, width * 1.4f);
        using var glow = ((Ink)Palette.Hex(0xFFD37A)).Blurred(11).Paint();
        canvas.DrawRect(card.Inset(-5), glow);
        using var edge = Ink.Down(0, card.Height, Gradient.Gilt).Paint();
        // The corner radius grows by the same 3.5 as the border, so the rim keeps an even breadth.
        canvas.DrawRoundRect(card.Inset(-3.5f), width * 0.065f + 3.5f, width * 0.065f + 3.5f, edge);
    }
}
