/*
 * Paints the card's back in layers on the stock that CardStock supplies: a dark field, scales
 * clipped to it, a lit edge, and the diamond on top. Positions are in card units, with the middle
 * at 50, 70, whatever width is asked for.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The back of a card: rows of gold scales and a diamond with a ruby.
public static class CardBackPainter
{
    const float X = 50, Y = 70, Scale = 10;

    static readonly SKColor dark = Palette.Hex(0x121014);

    public static Painting Paint(float width, float density) => CardStock.Paint(width, density, canvas =>
    {
        using var field = Shapes.Cut(new SKRect(5, 5, 95, 135), 7);
        canvas.Fill(field, Ink.Round(X, Y, 80, new Gradient(Palette.Hex(0x2A2529), Palette.Hex(0x0E0D10))));
        using (canvas.Within(field))
            DrawScales(canvas);
        canvas.Stroke(field, Ink.Lit(field.Bounds, Gradient.Edge), 1.3f);
        DrawDiamond(canvas);
    });

    static void DrawScales(SKCanvas canvas)
    {
        // From the bottom row up, so that each row's solid discs cover the upper half of the row
        // below and the scales hang downwards.
        for (var row = 14; row >= -1; row--)
        {
            for (var column = -4; column <= 4; column++)
            {
                // Odd rows shift by half a step. Row -1 does too, since its remainder is -1 and
                // not 0.
                var x = X + column * 2 * Scale + (row % 2 == 0 ? 0 : Scale);
                var y = 5 + row * Scale;
                canvas.FillCircle(x, y, Scale, Palette.Hex(0x141216));
                foreach (var radius in (ReadOnlySpan<float>)[9.6f, 7, 4.4f])
                    canvas.StrokeCircle(x, y, radius, Palette.Gold500.Faded(0.75f), 0.55f);
            }
        }
    }

    static void DrawDiamond(SKCanvas canvas)
    {
        using var outer = Shapes.Diamond(X, Y, 26, 36);
        canvas.Fill(outer, dark);
        canvas.Stroke(outer, Ink.Lit(outer.Bounds, Gradient.Edge), 1.3f);
        using var inner = Shapes.Diamond(X, Y, 21.6f, 30);
        using (canvas.Within(inner))
        {
            for (var i = 0; i < 24; i++)
            {
                // Rays of 6.8 degrees, one per 15; starting 3.4 early centres the first on its
                // axis.
                using var ray = Shapes.Sector(X, Y, 0, 40, i * 15 - 3.4f, 6.8f);
                canvas.Fill(ray, Palette.Gold500);
            }
        }
        canvas.Stroke(inner, Palette.Gold500.Faded(0.8f), 0.6f);
        using var heart = Shapes.Diamond(X, Y, 11.5f, 16);
        canvas.Fill(heart, dark);
        canvas.Stroke(heart, Palette.Gold500.Faded(0.8f), 0.6f);
        canvas.GoldDiamond(X, Y, 8);
        canvas.Gem(X, Y, 4);
    }
}
