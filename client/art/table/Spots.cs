using SkiaSharp;

namespace Salon.Client.Art;

/// Places to bet on, printed and lit.
public static class Spots
{
    public static readonly SKColor Gold = Palette.Hex(0xE0BC72);
    public static readonly TextStyle Caption = new(TextStyle.Strong, 12, 1.5f);

    static readonly Gradient amber = new(Palette.Hex(0x8A6226), Palette.Hex(0x573C11));

    /// A round spot in a milled ring.
    public static void BetRing(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.FillCircle(x, y, radius, Palette.Black(0.38f));
        canvas.StrokeCircle(x, y, radius, FeltPrint.Ink, FeltPrint.LineWidth);
        canvas.Rays(x, y, radius - 8, radius - 3, 0, 360, (int)radius, Gold.Faded(0.8f));
        canvas.StrokeCircle(x, y, radius - 10, FeltPrint.ThinInk, FeltPrint.ThinWidth);
    }

    /// The house's double line around a field.
    public static void Frame(this SKCanvas canvas, SKRect box, float cut, float gap = 6)
    {
        canvas.StrokeCut(box, cut, FeltPrint.Ink, FeltPrint.LineWidth);
        using var outer = Shapes.CutInside(box, cut, -gap);
        canvas.Stroke(outer, FeltPrint.ThinInk, FeltPrint.ThinWidth);
    }

    /// The background of a spot that has won. Its text is painted over it again in white.
    public static void LitGround(this SKCanvas canvas, SKPath shape)
    {
        var box = shape.Bounds;
        canvas.Glow(shape, Palette.Gold300.Faded(0.8f), 6);
        canvas.Fill(shape, Ink.Round(box.MidX, box.MidY, Math.Max(box.Width, box.Height) * 0.7f, amber));
        canvas.Stroke(shape, Palette.Gold100, 2.2f);
    }

    /// A printed die face: flat, with pips that can be counted at 22 units.
    public static void PrintedDie(this SKCanvas canvas, int value, float x, float y, float edge)
    {
        using var ivory = ((Ink)Palette.Gold50).Paint();
        canvas.DrawRoundRect(Shapes.Around(x, y, edge / 2), edge * 0.16f, edge * 0.16f, ivory);
        foreach (var pip in DieFace.Pips(value))
        {
            canvas.FillCircle(x + pip.X * edge * 0.255f, y + pip.Y * edge * 0.255f, edge * (value == 1 ? 0.17f : 0.1f),
                value == 1 ? Figures.Red : Figures.Night);
        }
        canvas.Note($"{DieFace.Pips(value).Length}", x, y);
    }
}
