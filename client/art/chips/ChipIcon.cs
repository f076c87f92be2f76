using SkiaSharp;

namespace Salon.Client.Art;

/// The program's icon: a ruby chip with a golden spade.
public static class ChipIcon
{
    const int Spots = 6;
    const float SpotWidth = 27, FineFrom = 24;

    static readonly SKColor clay = Palette.Hex(0xB81F35), ivory = Palette.Hex(0xF7ECD4), night = Palette.Hex(0x16141A);

    static readonly Gradient light = new(
        (0, Palette.White(0.3f)), (0.45f, Palette.White(0)), (0.65f, Palette.Black(0)), (1, Palette.Black(0.3f)));

    /// In the sizes used by taskbars, window switchers and title bars.
    public static byte[][] PaintAll() => [.. new[] { 16, 24, 32, 48, 64, 128 }.Select(size => Paint(size).Pixels)];

    static Painting Paint(int size) => Easel.Paint(new SKSize(size, size), 1, canvas =>
    {
        var radius = size / 2f;
        canvas.Translate(radius, radius);
        Draw(canvas, radius - size / 64f, size >= FineFrom);
    });

    static void Draw(SKCanvas canvas, float radius, bool isFine)
    {
        var inlay = radius * (isFine ? 0.7f : 0.73f);
        canvas.FillCircle(0, 0, radius, clay);
        using (var spot = Round.Wedge(inlay, radius, SpotWidth))
            canvas.Around(Spots, _ => canvas.Fill(spot, ivory));
        canvas.FillCircle(0, 0, radius, Ink.Lit(0, 0, radius, light));
        if (isFine)
            canvas.FillCircle(0, 0, inlay, Ink.Lit(0, 0, inlay, Gradient.Edge));
        canvas.FillCircle(0, 0, isFine ? inlay * 0.92f : inlay, night);
        var mark = inlay * (isFine ? 0.6f : 0.64f);
        canvas.SuitMark(Suit.Spades, 0, -mark * 0.04f, mark, isFine ? Palette.Gold300 : Palette.Gold100);
    }
}
