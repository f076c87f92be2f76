/*
 * Paints the unchanging picture of a number board from back to front, so that the tiles cover the
 * tray and the gold diamonds lie over the tile corners. Draw takes its places from NumberGrid, as
 * CellLayers.AddGridSpots does for the clickable spots, so a change of measure belongs there.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Digits;

/// A board of a hundred enamel tiles in a lacquer tray. Its numbers are labels.
public static class GridPainter
{
    public static void Draw(SKCanvas canvas, NumberGrid grid, Enamel enamel)
    {
        new Panel(8, 5) { Gloss = 0, Edge = 1 }.Draw(canvas, grid.Tray);
        // Adding the tens shifts the pattern by one tile per row: 0 is even but 10 gives 11, so
        // tiles that share a side differ.
        for (var i = 0; i < 100; i++)
            ((i + i / 10) % 2 == 0 ? enamel.Dimmed(0.45f) : enamel.Dimmed(0.85f)).Plate(canvas, grid.Cell(i).Inset(1), 4);
        for (var row = 1; row < 10; row++)
            for (var column = 1; column < 10; column++)
                canvas.FillDiamond(grid.Left + column * grid.CellWidth, grid.Top + row * grid.CellHeight, 2.6f, Palette.Gold500);
        for (var i = 0; i < 10; i++)
        {
            // The arrow's own shape points up, towards the grid from a column spot; a quarter turn
            // points it inwards from either side.
            DrawArrow(canvas, grid.RowSpot(i), grid.RowSpotsLeft ? 90 : -90);
            DrawArrow(canvas, grid.ColumnSpot(i), 0);
        }
        canvas.GoldDiamond(grid.RowSpot(0).MidX, grid.ColumnSpot(0).MidY, 4);
    }

    /// A gold button with an arrow along the line that it bets on.
    static void DrawArrow(SKCanvas canvas, SKRect spot, float degrees)
    {
        using var place = canvas.At(spot.MidX, spot.MidY, degrees);
        using var key = Shapes.Polygon(-14, 9, -14, -1, 0, -10, 14, -1, 14, 9);
        canvas.Fill(key, Ink.Down(-10, 9, new Gradient(Palette.Hex(0x3A3020), Palette.Hex(0x15120E))));
        canvas.Stroke(key, Palette.Gold500, 1);
        canvas.FillPolygon(Ink.Down(-5, 5, Gradient.Gilt), 0, -5, 8, 0.4f, 8, 5, 0, -0.4f, -8, 5, -8, 0.4f);
    }
}
