using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

/// The racetrack fills the band above the cloth, so the table's name arches over the wheel.
sealed record NeighboursCloth() : ClothPlan("NEIGHBOURS")
{
    const float NameRadius = FlatRoulettePainter.Radius + 24;

    public static readonly SKRect NameBox = new(130, 90, 492, 190);

    public static readonly SKRect GlowBox = new(470, 72, 810, 84);

    public override void Draw(SKCanvas canvas)
    {
        using (canvas.At(FlatRoulettePainter.Centre.X, FlatRoulettePainter.Centre.Y))
            canvas.Sunburst(37, 360, Palette.Hex(0xFF9A8A).Faded(0.3f));
        ClothPrint.Draw(canvas, this);
    }

    /// A white light along the foot of the sign. The table's logic sets its colour.
    public static Painting PaintGlow(float density) => LitNumberPainter.Paint(GlowBox, density, canvas =>
    {
        var light = new Gradient((0, Palette.White(0)), (0.5f, SKColors.White), (1, Palette.White(0)));
        canvas.Fill(GlowBox with { Top = GlowBox.MidY }, Ink.Across(GlowBox.Left, GlowBox.Right, light).Blurred(3));
    });

    /// The name in gold leaf, which the lamp's light must not dim.
    public Painting PaintName(float density) => LitNumberPainter.Paint(NameBox, density, canvas =>
    {
        canvas.Translate(FlatRoulettePainter.Centre);
        canvas.ArcText(Title, NameRadius, 0, new TextStyle(TextStyle.Display, 29, 11));
        foreach (var end in (ReadOnlySpan<SKPoint>)[Round.Point(NameRadius, -41), Round.Point(NameRadius, 41)])
            canvas.GoldDiamond(end.X, end.Y, 5);
    });
}
