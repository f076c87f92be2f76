/*
 * Paints three plates for results, all sliced: a flat coloured one, a pointed gold tag and a
 * gilded one with light around it. The methods share no state and draw at the size they are given,
 * without reading the sizes declared here.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The small coloured plate with a result's number.
public static class TabletPainter
{
    public static readonly SKSize Small = new(26, 26), Newest = new(44, 40), Sign = new(44, 44);

    /// <summary>
    /// The slice of 7 is larger than the cut of 5, so the slanted corners aren't stretched.
    /// </summary>
    public static Painting Paint(SKSize size, SKColor color, float density) =>
        Easel.PaintSliced(size, new Edges(1), new Edges(7), density, canvas =>
        {
            using var shape = Shapes.Cut(SKRect.Create(size), 5);
            canvas.Fill(shape, color);
            using var edge = Shapes.CutInside(SKRect.Create(size), 5, 0.5f);
            canvas.Stroke(edge, Palette.White(0.16f), 1);
        });

    /// The gold tag with a result's bonus. It points to the left.
    public static Painting PaintTag(SKSize size, float density) => Easel.PaintSliced(size, Light.Room(2), new Edges(7), density, canvas =>
    {
        // Begins at the tip: for a size of 30 by 20 that is (0, 10), and the slants end 5 units
        // in.
        using var tag = Shapes.Polygon(0, size.Height / 2, 5, 0, size.Width, 0, size.Width, size.Height, 5, size.Height);
        canvas.DrawShadow(tag, 2);
        canvas.Fill(tag, Ink.Down(0, size.Height, new Gradient((0, Palette.Gold50), (0.5f, Palette.Gold300), (1, Palette.Gold500))));
        canvas.Stroke(tag, Palette.Gold900, 0.7f);
    });

    /// The newest result: larger, with a gold edge and a glow.
    public static Painting PaintGilded(SKSize size, SKColor color, float density) =>
        Easel.PaintSliced(size, Light.Room(3, 5), new Edges(11), density, canvas =>
        {
            using var shape = Shapes.Cut(SKRect.Create(size), 7);
            canvas.Glow(shape, Palette.Gold300.Faded(0.35f), 5);
            canvas.DrawShadow(shape, 3);
            canvas.Fill(shape, color);
            // The line follows the outline itself, so half of its 1.8 falls outside the given
            // size, in the margin.
            canvas.GoldLine(shape, 1.8f, 1);
        });
}
