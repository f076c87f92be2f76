using SkiaSharp;

namespace Salon.Client.Art;

public static class RoulettePosters
{
    const float WheelRadius = 70, WheelDrop = 36;
    const int Rays = 60;

    public static readonly Poster
        Classic = new("KIVO 36", "", Felts.Bronze, canvas => Draw(canvas, Rays, Palette.Gold300)),
        Timer = new("KIVO 36", "TIMER", Felts.Emerald, canvas => Draw(canvas, 48, Palette.Live)),
        MiniTimer = new("KIVO 36", "MINI TIMER", Felts.Sapphire, canvas => Draw(canvas, 30, Palette.Hex(0x6FB2FF)));

    /// The wheel rises like a sun. On timed tables its rays are the seconds left.
    static void Draw(SKCanvas canvas, int lit, SKColor color)
    {
        canvas.Translate(0, WheelDrop);
        for (var i = 0; i < Rays; i++)
        {
            using var place = canvas.At(0, 0, (i - Rays / 2 + 0.5f) * 180f / Rays);
            var ink = i < lit ? color : color.Faded(0.25f);
            canvas.StrokeLine(0, -WheelRadius - 6, 0, -WheelRadius - (i % 2 == 0 ? 24 : 16), ink, 1.6f);
        }
        PaintedWheel.Draw(canvas, WheelRadius, WheelPlan.European, 8);
        canvas.FillCircle(20, -41, 3.4f, Palette.Black(0.5f));
        canvas.FillCircle(19, -42, 3.2f, Ink.Round(18, -43, 4, new Gradient(SKColors.White, Palette.Hex(0xB9B2A6))));
    }
}
