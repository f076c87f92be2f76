using SkiaSharp;

namespace Salon.Client.Art;

public static class Materials
{
    static readonly Gradient lacquer = new(
        (0, Palette.Hex(0x26252B)), (0.16f, Palette.Hex(0x17171B)), (0.55f, Palette.Hex(0x0E0E11)), (1, Palette.Hex(0x08080A)));

    static readonly Gradient recess = new((0, Palette.Hex(0x050506)), (0.5f, Palette.Hex(0x0B0B0D)), (1, Palette.Hex(0x131216)));

    static readonly Gradient recessRim = new(
        (0, Palette.Black(0.7f)), (0.5f, Palette.Gold700.Faded(0.25f)), (1, Palette.Gold300.Faded(0.55f)));

    /// Black lacquer. The light on its upper half has a hard edge, to look polished.
    public static void Lacquer(this SKCanvas canvas, SKPath shape, float gloss = 1)
    {
        var box = shape.Bounds;
        canvas.Fill(shape, Ink.Down(box.Top, box.Bottom, lacquer));
        using (canvas.Within(shape))
        {
            var light = new Gradient(Palette.White(0.11f * gloss), Palette.White(0.035f * gloss));
            canvas.Fill(new SKRect(box.Left, box.Top, box.Right, box.MidY), Ink.Down(box.Top, box.MidY, light));
        }
    }

    public static void GoldLine(this SKCanvas canvas, SKPath shape, float width = 1.5f, float opacity = 0.8f) =>
        canvas.Stroke(shape, Ink.Lit(shape.Bounds, Gradient.Edge).Faded(opacity), width);

    /// An area sunk into the lacquer.
    public static void Recess(this SKCanvas canvas, SKPath shape, float opacity = 1)
    {
        var box = shape.Bounds;
        canvas.Fill(shape, Ink.Down(box.Top, box.Bottom, recess).Faded(opacity));
        canvas.DrawInnerShadow(shape, 1.2f, 1.8f, 2.2f, 0.9f);
        canvas.Stroke(shape, Ink.Down(box.Top, box.Bottom, recessRim), 1);
    }
}
