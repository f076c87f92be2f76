using SkiaSharp;

namespace Salon.Client.Art;

/// The centre of a flat wheel: lacquer with gold rays around a lathe-turned disc.
static class FlatWheelHub
{
    const int Rays = 40;

    static readonly Gradient lacquer = new(Palette.Hex(0x1C1A1F), Palette.Hex(0x0C0B0E));

    public static void Draw(SKCanvas canvas, float radius, float beadWidth)
    {
        canvas.FillCircle(0, 0, radius, Ink.Round(0, 0, radius, lacquer));
        canvas.StrokeCircle(0, 0, radius, Palette.Black(0.6f), beadWidth * 1.8f);
        canvas.StrokeCircle(0, 0, radius, Palette.Gold300, beadWidth);
        for (var i = 0; i < Rays; i++)
        {
            using (canvas.At(0, 0, i * 360f / Rays))
            {
                var (foot, tip) = (radius * (i % 2 == 0 ? 0.56f : 0.68f), radius * 0.9f);
                canvas.FillPolygon(Palette.Gold500.Faded(0.85f), 0, -foot, -0.03f * tip, -tip, 0.03f * tip, -tip);
            }
        }
        var disc = radius * 0.46f;
        canvas.FillCircle(0, 0, disc, ((Ink)Palette.Black(0.8f)).Blurred(radius * 0.03f));
        canvas.FillCircle(0, 0, disc, Ink.Swept(0, 0, Gradient.Turned));
        canvas.StrokeCircle(0, 0, disc, Palette.Gold900, 0.8f);
        canvas.GoldDiamond(0, 0, radius * 0.26f);
        canvas.Gem(0, 0, radius * 0.12f);
    }
}
