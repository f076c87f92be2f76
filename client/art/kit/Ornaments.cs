using Salon.Engine.Text;
using SkiaSharp;

namespace Salon.Client.Art;

public static class Ornaments
{
    static readonly Gradient rule = new(
        (0, Palette.Gold900.Faded(0)), (0.25f, Palette.Gold500), (0.5f, Palette.Gold50),
        (0.75f, Palette.Gold500), (1, Palette.Gold900.Faded(0)));

    public static void Icon(this SKCanvas canvas, string name, float x, float y, float size, Ink ink)
    {
        using var shape = SKPath.ParseSvgPathData(IconFiles.PathData(name));
        var scale = size / IconFiles.Box;
        using (canvas.At(x - size / 2, y - size / 2, 0, scale))
            canvas.Fill(shape, ink);
    }

    /// A faceted piece of gold. Its left planes face the lamp.
    public static void GoldDiamond(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.FillDiamond(x, y, radius, Ink.Down(y - radius, y + radius, Gradient.Foil));
        canvas.FillPolygon(Palette.Black(0.22f), x, y - radius, x + radius, y, x, y + radius);
        canvas.FillPolygon(Palette.White(0.1f), x, y - radius, x, y + radius, x - radius, y);
    }

    public static void Gem(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.FillDiamond(x, y, radius, Palette.Ruby);
        canvas.FillPolygon(Palette.White(0.22f), x, y - radius, x, y + radius, x - radius, y);
    }

    /// A gold line that fades towards its ends.
    public static void Rule(this SKCanvas canvas, float left, float right, float y, float width = 1.2f, float opacity = 0.85f) =>
        canvas.Fill(SKRect.Create(left, y - width / 2, right - left, width), Ink.Across(left, right, rule).Faded(opacity));
}
