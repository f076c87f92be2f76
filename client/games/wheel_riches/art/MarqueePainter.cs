using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// A theatre sign: a pointed enamel plate in a frame of bulbs, drawn around the origin.
public static class MarqueePainter
{
    public static void Draw(SKCanvas canvas, SKSize size, Enamel enamel)
    {
        float x = size.Width / 2, y = size.Height / 2, point = y * 0.7f;
        SKPoint[] edge = [new(-x, 0), new(point - x, -y), new(x - point, -y), new(x, 0), new(x - point, y), new(point - x, y)];
        using var plate = Outline.Shape(edge);
        canvas.DrawShadow(plate, 8, 0.7f);
        canvas.Lacquer(plate, 0.6f);
        canvas.GoldLine(plate, 2.2f, 1);
        using var field = Outline.Shape(Outline.Beside(edge, -15));
        enamel.Dimmed(0.45f).Fill(canvas, field);
        canvas.GoldLine(field, 1.2f, 1);
        Bulbs(canvas, Outline.Beside(edge, -8), 19);
    }

    /// Draws bulbs along a closed line, with one on each corner.
    public static void Bulbs(SKCanvas canvas, SKPoint[] line, float pitch)
    {
        foreach (var (side, from) in line.Index())
        {
            var way = line[(side + 1) % line.Length] - from;
            var count = Math.Max(1, (int)MathF.Round(way.Length / pitch));
            for (var i = 0; i < count; i++)
                canvas.Bulb(from + new SKPoint(way.X * i / count, way.Y * i / count), 2.5f, lit: true);
        }
    }

    /// The left half is left free for the outcome, the right half for the amount.
    public static Painting PaintWin(float density) => Easel.Paint(RichesPlan.Marquee.Size, Light.Room(8), density, canvas =>
    {
        canvas.Translate(RichesPlan.Marquee.Width / 2, RichesPlan.Marquee.Height / 2);
        Draw(canvas, RichesPlan.Marquee.Size, Enamel.Ruby);
        canvas.GoldDiamond(0, 0, 5);
    });

    /// The title of a series of free spins. The right half is left free for the counter.
    public static Painting PaintSeries(float density) => Easel.Paint(RichesPlan.Marquee.Size, Light.Room(8), density, canvas =>
    {
        canvas.Translate(RichesPlan.Marquee.Width / 2, RichesPlan.Marquee.Height / 2);
        Draw(canvas, RichesPlan.Marquee.Size, Enamel.Amethyst);
        canvas.GiltText("FREE SPINS", -112, 0, new TextStyle(TextStyle.DisplayBlack, 33, 7));
        canvas.GoldDiamond(54, 0, 5);
    });
}
