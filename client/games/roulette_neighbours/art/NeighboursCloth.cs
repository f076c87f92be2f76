using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

/// The racetrack takes the band above the cloth, so the table's name arches over the wheel.
sealed record NeighboursCloth() : ClothPlan("NEIGHBOURS")
{
    const float NameRadius = FlatRoulettePainter.Radius + 24;

    public static readonly SKRect NameBox = new(130, 90, 492, 190);

    public override void Draw(SKCanvas canvas)
    {
        using (canvas.At(FlatRoulettePainter.Centre.X, FlatRoulettePainter.Centre.Y))
            canvas.Sunburst(37, 360, Palette.Hex(0xFF9A8A).Faded(0.3f));
        ClothPrint.Draw(canvas, this);
    }

    /// In gold leaf, which the lamp's light must not dim.
    public Painting PaintName(float density) => LitNumberPainter.Paint(NameBox, density, canvas =>
    {
        canvas.Translate(FlatRoulettePainter.Centre);
        canvas.ArcText(Title, NameRadius, 0, new TextStyle(TextStyle.Display, 29, 11));
        foreach (var end in (ReadOnlySpan<SKPoint>)[Round.Point(NameRadius, -41), Round.Point(NameRadius, 41)])
            canvas.GoldDiamond(end.X, end.Y, 5);
    });
}
