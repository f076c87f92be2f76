using SkiaSharp;

namespace Salon.Client.Art;

/// One face of a die, flat, for boards and results.
public static class DieFacePainter
{
    static readonly Gradient ivory = new(Palette.Hex(0xF4ECDA), Palette.Hex(0xD8CCB2));

    public static Painting Paint(int value, float edge, float density) => Easel.Paint(new(edge, edge), Light.Room(2), density, canvas =>
    {
        var half = edge / 2;
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(
            SKRect.Create(edge, edge), half * RoundedCube.Rounding, half * RoundedCube.Rounding, SKPathDirection.Clockwise);
        using var face = builder.Detach();
        canvas.DrawShadow(face, 2);
        canvas.Fill(face, Ink.Lit(SKRect.Create(edge, edge), ivory));
        canvas.Translate(half, half);
        canvas.Scale(half);
        DrawPips(canvas, value);
    });

    /// Around the origin, on a face with half edge 1.
    public static void DrawPips(SKCanvas canvas, int value)
    {
        foreach (var pip in DieFace.Pips(value))
            DrawPip(canvas, pip.X * DieFace.PipSpacing, pip.Y * DieFace.PipSpacing, value);
        canvas.Note($"{DieFace.Pips(value).Length}", 0, 0);
    }

    static void DrawPip(SKCanvas canvas, float x, float y, int value)
    {
        var radius = DieFace.RadiusOf(value);
        canvas.FillCircle(x, y, radius + DieFace.RingWidth, Ink.Lit(x, y, radius, Gradient.Edge));
        canvas.FillCircle(x, y, radius, value == 1 ? Palette.Ruby : Palette.TextOnGold);
        canvas.FillCircle(x, y, radius, Ink.Lit(x, y, radius, new Gradient(Palette.Black(0.3f), Palette.White(0.16f))));
    }
}
