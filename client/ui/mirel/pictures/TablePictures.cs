using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The lobby tiles' pictures of the European tables: the wheel on the right, transparent over the felt elsewhere.
static class TablePictures
{
    const float WheelRadius = 96;
    const int Rays = 72;

    static readonly SKSize size = new(360, 144);
    static readonly SKColor green = Palette.Live;
    static readonly SKColor blue = Palette.Hex(0x6FB2FF);

    public static Painting? Paint(string roomId) => roomId switch
    {
        "ERoulette" => Paint(canvas => DrawSun(canvas, Rays, Palette.Gold300)),
        "ERouletteTimer" => Paint(canvas => DrawSun(canvas, 60, green)),
        "ERouletteMiniTimer" => Paint(canvas => DrawSun(canvas, 36, blue)),
        "RouletteNeighboursTimer" => Paint(DrawNeighbours),
        _ => null,
    };

    static Painting Paint(Action<SKCanvas> drawBehind) => Easel.Paint(size, 3, canvas =>
    {
        canvas.Translate(258, 92);
        drawBehind(canvas);
        PaintedWheel.Draw(canvas, WheelRadius, WheelPlan.European, 14);
    });

    /// On timed tables the rays stand for seconds, some of which have passed.
    static void DrawSun(SKCanvas canvas, int lit, SKColor colour)
    {
        for (int i = 0; i < Rays; i++)
        {
            using var place = canvas.At(0, 0, i * 360f / Rays - 90);
            float length = i % 2 == 0 ? 26 : 15;
            canvas.StrokeLine(0, -WheelRadius - 8, 0, -WheelRadius - 8 - length, i < lit ? colour.Faded(0.9f) : colour.Faded(0.2f), 1.6f);
        }
    }

    /// Five neighbours are lit on the track around the wheel.
    static void DrawNeighbours(SKCanvas canvas)
    {
        const float Pocket = 360f / 37;
        for (int i = 0; i < 37; i++)
        {
            using var field = Shapes.Sector(0, 0, WheelRadius + 8, WheelRadius + 30, i * Pocket - 90, Pocket);
            bool lit = i is >= 30 and <= 34;
            canvas.Fill(field, lit ? Palette.Gold300 : i % 2 == 0 ? Palette.Hex(0x131216) : Palette.Ruby);
            canvas.Stroke(field, Palette.Gold500.Faded(0.8f), 0.9f);
        }
    }
}
