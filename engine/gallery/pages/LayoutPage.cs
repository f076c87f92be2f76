namespace Salon.Engine;

public sealed class LayoutPage : ElementPage
{
    public override void Build(Node canvas)
    {
        Line("row", 0, _ => { });
        Line("row, centred", 1, line => line.ChildAnchor = Anchor.MiddleCenter);
        Line("row, spread", 2, line => line.ExpandsChildren = true);
        Line("row, grown", 3, line => line.ExpandsChildren = line.SizesChildren = true);
        Line("column", 4, line => line.IsVertical = true);
        Line("column, filled across", 5, line => line.IsVertical = line.FillsAcross = true);

        var grid = Cell(canvas, "grid, four columns", 840, 40, 380, 170);
        Box(grid, "Ground", 0, 0, 380, 170, Dark).Node.Add<LayoutHints>().Ignored = true;
        grid.Add<GridLayout>(
            cells => (cells.CellSize, cells.Spacing, cells.Columns, cells.Padding) = (new(80, 40), new(8, 8), 4, Inset.All(16)));
        for (var i = 0; i < 10; i++)
            Box(grid, $"{i}", 0, 0, 1, 1, Gold.WithAlpha(0.4f + i * 0.06f));

        var bubble = Cell(canvas, "as large as its text", 840, 260, 300, 40);
        var plate = Box(bubble, "Plate", 0, 0, 10, 40, Dark).Node;
        plate.Add<LineLayout>(line => (line.SizesChildren, line.FillsAcross, line.Padding) = (true, true, new(16, 0, 16, 0)));
        plate.Add<SizeFitter>().FitsWidth = true;
        Text(plate, "Place your bets, please", 0, 0, 10, 10);

        void Line(string caption, int at, Action<LineLayout> set)
        {
            var cell = Cell(canvas, caption, 40 + at % 2 * 390, 40 + at / 2 * 200, 350, 150);
            Box(cell, "Ground", 0, 0, 350, 150, Dark).Node.Add<LayoutHints>().Ignored = true;
            cell.Add<LineLayout>(line =>
            {
                (line.Spacing, line.Padding) = (8, Inset.All(12));
                set(line);
            });
            for (var i = 0; i < 3; i++)
                Box(cell, $"{i}", 0, 0, 60 + i * 20, 34, Gold.WithAlpha(0.5f + i * 0.25f));
        }
    }
}
