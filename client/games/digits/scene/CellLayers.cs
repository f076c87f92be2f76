using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The board's layers from the felt upwards. Similar things share a layer, so that hundreds of cells take few draw calls.
public sealed class CellLayers
{
    public CellLayers(Node stage)
    {
        Lights = stage.AddLayer("Lights");
        Stakes = stage.AddLayer("BetRegion");
        Stakes.Tag = "BetRegion";
        Words = stage.AddLayer("Numbers");
        Amounts = stage.AddLayer("Amounts");
        Spots = stage.AddLayer("Spots");
        Spots.Tag = "Disable";
    }

    public Node Lights { get; }

    public Node Stakes { get; }

    public Node Words { get; }

    public Node Amounts { get; }

    public Node Spots { get; }

    public List<DigitCell> Cells { get; } = [];

    /// tag, name: those of the cell's light.
    public DigitCell AddCell(Spot spot, string figures, SKRect box, CellLook look, string tag, string name)
    {
        var cell = DigitCell.Add(this, spot, figures, box, look);
        cell.Light.Tag = tag;
        cell.Light.Name = name;
        Cells.Add(cell);
        return cell;
    }

    /// Adds a spot that places a chip on each of the cells. covered: the area that is framed while the pointer is on the spot.
    public T AddSpot<T>(string name, SKRect box, SKRect covered, DigitTable table, DigitCell[] cells) where T : DigitSpot, new()
    {
        var button = AddPad(Spots, name, box);
        covered.Offset(-box.Left, -box.Top);
        var spot = button.Node.Add<T>();
        spot.highlightOnHover = new HoverFrame(button.Node, covered);
        spot.gameLogic = table;
        spot.Cells = cells;
        button.Clicked.Wire(spot.OnClick);
        return spot;
    }

    /// Adds the spots of a board: one for each of its hundred cells, its rows and its columns, each named by its number.
    public (T[] Numbers, T[] Rows, T[] Columns) AddGridSpots<T>(
        NumberGrid grid, DigitCell[] cells, DigitTable table, Action<T> asNumber, Action<T> asRow, Action<T> asColumn)
        where T : DigitSpot, new()
    {
        return (
            Add(100, grid.Cell, grid.Cell, number => [cells[number]], asNumber),
            Add(10, grid.RowSpot, grid.Row, row => [.. cells.Where((_, cell) => cell / 10 == row)], asRow),
            Add(10, grid.ColumnSpot, grid.Column, column => [.. cells.Where((_, cell) => cell % 10 == column)], asColumn));

        T[] Add(int count, Func<int, SKRect> place, Func<int, SKRect> covered, Func<int, DigitCell[]> cellsOf, Action<T> setUp)
        {
            var spots = new T[count];
            for (var i = 0; i < count; i++)
                setUp(spots[i] = AddSpot<T>($"{i}", place(i), covered(i), table, cellsOf(i)));
            return spots;
        }
    }

    /// Adds an invisible button that keyboard navigation skips.
    public static Button AddPad(Node parent, string name, SKRect place)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(place);
        node.Add<HitArea>();
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        button.Navigation.Automatic = false;
        return button;
    }

    public static Sprite Shine(Enamel enamel, SKSize size) =>
        Painted.Get($"shining cell {enamel.Bright} {size}", density =>
            Easel.Paint(size, new Edges(12), density, canvas => enamel.Shine(canvas, SKRect.Create(size).Inset(1), 5)));
}
