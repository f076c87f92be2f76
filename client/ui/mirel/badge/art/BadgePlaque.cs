/*
 * Paints the plaque as cut-cornered shapes laid over one another, each inset further from the same
 * box, so that the uncovered part of each becomes a border. Draw goes from shadow and dark plate
 * through gold edge and lip to the lacquer, then adds a thin line and an ornament at both ends.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The lacquer plaque across the wheel; the ball comes to rest on its upper edge.
static class BadgePlaque
{
    const float HalfWidth = 366;
    const float HalfHeight = 48;
    const float Corner = 20;

    static readonly SKRect box = new(-HalfWidth, -HalfHeight, HalfWidth, HalfHeight);

    public static SKPath Outline() => Shapes.Cut(box, Corner);

    public static void Draw(SKCanvas canvas)
    {
        using var plate = Outline();
        canvas.DrawShadow(plate, 5, 0.6f);
        canvas.Fill(plate, Palette.Hex(0x2A1E0C));
        // The insets set the widths of the borders: gold shows from 0.6 to 4 units, the dark lip
        // from 4 to 5.
        using var gold = Shapes.CutInside(box, Corner, 0.6f);
        canvas.Fill(gold, Ink.Lit(box, Gradient.Edge));
        using var lip = Shapes.CutInside(box, Corner, 4);
        canvas.Fill(lip, Palette.Hex(0x1A1208));
        using var field = Shapes.CutInside(box, Corner, 5);
        canvas.Lacquer(field, 1.2f);
        using var line = Shapes.CutInside(box, Corner, 9.5f);
        canvas.Stroke(line, Palette.Gold500.Faded(0.45f), 1);
        DrawEnd(canvas, 1);
        DrawEnd(canvas, -1);
    }

    /// <summary>
    /// side is 1 or -1 and mirrors the ornament about the centre.
    /// </summary>
    static void DrawEnd(SKCanvas canvas, int side)
    {
        canvas.GoldDiamond(side * 326, 0, 10);
        foreach (float y in (ReadOnlySpan<float>)[-20, 20])
            canvas.FillDiamond(side * 326, y, 2.6f, Palette.Gold500);
    }
}
