using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The board's layers from the felt upwards. Like things stand in one layer, so that hundreds of cells take few calls to draw.
public sealed class CellLayers
{
    public CellLayers(Node stage)
    {
        Lights = Add("Lights");
        Stakes = Add("BetRegion");
        Stakes.Tag = "BetRegion";
        Words = Add("Numbers");
        Amounts = Add("Amounts");
        Spots = Add("Spots");
        Spots.Tag = "Disable";

        Node Add(string name)
        {
            var layer = Node.WithRect(name, stage);
            layer.Rect!.Stretch();
            return layer;
        }
    }

    public Node Lights { get; }

    public Node Stakes { get; }

    public Node Words { get; }

    public Node Amounts { get; }

    public Node Spots { get; }

    public List<DigitCell> Cells { get; } = [];

    /// tag, name: of the cell's light.
    public DigitCell AddCell(Spot spot, string figures, SKRect box, CellLook look, string tag, string name)
    {
        var cell = DigitCell.Add(this, spot, figures, box, look);
        cell.Light.Tag = tag;
        cell.Light.Name = name;
        Cells.Add(cell);
        return cell;
    }

    /// A place that lays a chip on each of the cells. covered: what is framed while the pointer is on it.
    public T AddSpot<T>(string name, SKRect box, SKRect covered, DigitTable table, DigitCell[] cells) where T : DigitSpot, new()
    {
        var button = AddPad(Spots, name, box);
        covered.Offset(-box.Left, -box.Top);
        AddHoverFrame(button.Node, covered);
        var spot = button.Node.Add<T>();
        spot.gameLogic = table;
        spot.Cells = cells;
        button.Clicked.Wire(spot.OnClick);
        return spot;
    }

    /// The spots of a board: one for each of its hundred cells, its rows and its columns, each named by its number.
    public (T[] Numbers, T[] Rows, T[] Columns) AddGridSpots<T>(
        NumberGrid grid, DigitCell[] cells, DigitTable table, Action<T> asNumber, Action<T> asRow, Action<T> asColumn)
        where T : DigitSpot, new()
    {
        return (
            Add(100, grid.Cell, grid.Cell, (spot, cell) => cell == spot, asNumber),
            Add(10, grid.RowSpot, grid.Row, (row, cell) => cell / 10 == row, asRow),
            Add(10, grid.ColumnSpot, grid.Column, (column, cell) => cell % 10 == column, asColumn));

        T[] Add(int count, Func<int, SKRect> place, Func<int, SKRect> covered, Func<int, int, bool> covers, Action<T> setUp)
        {
            var spots = new T[count];
            for (var i = 0; i < count; i++)
                setUp(spots[i] = AddSpot<T>($"{i}", place(i), covered(i), table, [.. cells.Where((_, cell) => covers(i, cell))]));
            return spots;
        }
    }

    /// A button that is not seen, and that the keys pass by.
    public static Button AddPad(Node parent, string name, SKRect place)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        node.Add<HitArea>();
        var button = node.Add<Button>(button => button.Transition = Transition.None);
        button.Navigation.Automatic = false;
        return button;
    }

    public static Sprite Shine(Enamel enamel, SKSize size) =>
        Painted.Get($"shining cell {enamel.Bright} {size}", density =>
            Easel.Paint(size, new Edges(12), density, canvas => enamel.Shine(canvas, SKRect.Create(size).Inset(1), 5)));

    static void AddHoverFrame(Node spot, SKRect box)
    {
        const double Seconds = 0.1;
        var frame = spot.AddPainted("Highlight", Painted.Get("cell hover", PaintHoverFrame));
        frame.Rect.At(box.Left, box.Top, box.Width, box.Height);
        frame.Enabled = false;
        frame.Node.Add<Animator>(animator => animator
            .State("NumberAnim", Seconds, share => Show(Math.Max(share, frame.Enabled ? frame.DrawnAlpha : 0)))
            .State("ExitNumber", Seconds, share => Show(Math.Min(1 - share, frame.Enabled ? frame.DrawnAlpha : 0))));

        void Show(float alpha)
        {
            frame.DrawnAlpha = alpha;
            frame.Enabled = alpha > 0;
        }
    }

    static Painting PaintHoverFrame(float density) => Easel.PaintSliced(new(32, 32), new Edges(6), new Edges(10), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(32, 32).Inset(1), 4);
        canvas.Fill(shape, Palette.LampLight.Faded(0.14f));
        canvas.Stroke(shape, ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(2), 3);
        canvas.Stroke(shape, Palette.Gold50, 1.4f);
    });
}
