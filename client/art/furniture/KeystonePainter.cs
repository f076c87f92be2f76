using SkiaSharp;

namespace Salon.Client.Art;

/// A half rosette of gold with a ruby, in the middle of a window's upper edge. Its pivot is the rosette's centre.
public static class KeystonePainter
{
    const float Radius = 32;
    const int Blades = 9;

    static readonly Gradient gold = new((0, Palette.Gold300), (0.6f, Palette.Gold500), (1, Palette.Gold700));

    static readonly Gradient shade = new((0, Palette.Hex(0x3A2F1C)), (0.6f, Palette.Hex(0x241D12)), (1, Palette.Hex(0x17130C)));

    public static Painting Paint(float density) => Easel.Paint(new SKSize(2 * Radius, 2 * Radius), new Edges(2), density, canvas =>
    {
        canvas.Translate(Radius, Radius);
        for (var i = 0; i < Blades; i++)
        {
            using var blade = Shapes.Sector(0, 0, 0, Radius, 180 + i * 180f / Blades, 180f / Blades);
            canvas.Fill(blade, Ink.Round(0, 0, Radius, i % 2 == 0 ? gold : shade));
        }
        using var rim = new SKPathBuilder();
        rim.AddArc(Shapes.Around(0, 0, Radius), 180, 180);
        using var arc = rim.Detach();
        canvas.Stroke(arc, Palette.Gold100, 1.4f);
        canvas.GoldDiamond(0, 0, Radius * 0.44f);
        canvas.Gem(0, 0, 5);
    });
}
