/*
 * Shows past results as rows of figures with a multiplier plate, on a painted tablet. Add builds
 * the panel once, with the shine hidden and each row an empty socket; Show then fills the rows
 * from index 0, oldest first. The row lists run in parallel: one index means the same row in each
 * of them, so AddRow has to extend them together.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// The last five results, one in each row. The newest is the lowest, and shines.
public sealed class ResultChart : Component
{
    const float PlateHeight = 24;

    static readonly TextStyle digit = new(TextStyle.DisplayBlack, 24), number = new(TextStyle.DisplayBlack, 30, 1);

    readonly List<Node> rows = [], sockets = [];
    readonly List<Picture> multiResultText = [];
    Picture newest = null!;

    public List<Label> baharResultText { get; } = [];

    public List<Label> andarResultText { get; } = [];

    public List<Label> doubleResultText { get; } = [];

    public static ResultChart Add(Node panel) => panel.Add<ResultChart>(chart => chart.Build());

    public void Show(IReadOnlyList<PastResult> oldestFirst)
    {
        // Rows past the end of the list stay as they were. A list longer than PastResults.Shown
        // would run past the rows that Build made, and throw.
        foreach (var (row, (figures, word)) in oldestFirst.Index())
        {
            rows[row].Active = true;
            sockets[row].Active = false;
            // The first figure goes on one plate and the rest on the other: "47" gives "4" and
            // "7". An empty string would throw here.
            baharResultText[row].Text = figures[..1];
            andarResultText[row].Text = figures[1..];
            doubleResultText[row].Text = figures;
            multiResultText[row].Sprite = MultiplierPainter.Get(word, PlateHeight);
            // Moved for each result in turn, so it comes to rest on the last one.
            newest.Rect.At(Figures.Box(ChartPainter.Place(row, 2).X, ChartPainter.Place(row, 2).Y, 70, 40));
        }
        newest.Enabled = true;
    }

    void Build()
    {
        var tablet = ChartPainter.Tablet;
        Node.AddPainted("Sun", Painted.Get("chart sun", ChartPainter.PaintSun)).Rect.At(ChartPainter.SunBox);
        Node.AddPainted("Tablet", Painted.Get("chart tablet", density => WindowPainter.Paint(tablet.Size, density))).Rect.At(tablet);
        Node.AddPainted("Headings", Painted.Get("chart headings", ChartPainter.PaintHeadings)).Rect.At(tablet);
        newest = Node.AddPainted("Newest", CellLayers.Shine(Enamel.Sapphire, new(70, 40)));
        newest.Enabled = false;
        for (var row = 0; row < PastResults.Shown; row++)
            AddRow(row);
    }

    void AddRow(int index)
    {
        var empty = Drawings.Get("chart sockets", Figures.Box(0, 0, 360, 40), ChartPainter.DrawSockets);
        // Only the height depends on the row, because one drawing holds the sockets of a whole
        // row.
        sockets.Add(Node.AddPoint("EmptyRow", new(0, ChartPainter.Place(index, 0).Y)).AddDrawing("Sockets", empty).Node);
        var row = Node.AddPoint("Row");
        baharResultText.Add(AddDigit(row.AddPoint("Bahar", ChartPainter.Place(index, 0)), Enamel.Amber));
        andarResultText.Add(AddDigit(row.AddPoint("Andar", ChartPainter.Place(index, 1)), Enamel.Pearl));
        doubleResultText.Add(row.AddPoint("Number", ChartPainter.Place(index, 2)).AddGoldText("Figures", number));
        var bonus = row.AddPoint("Multiplier", ChartPainter.Place(index, 3));
        // "N" fills the plate only until Show puts in the multiplier of the result.
        multiResultText.Add(bonus.AddDrawing("Plate", MultiplierPainter.Get("N", PlateHeight)));
        row.Active = false;
        rows.Add(row);
    }

    static Label AddDigit(Node place, Enamel enamel)
    {
        var box = Figures.Box(0, 0, 48, 34);
        // The colour is part of the name, so that amber and pearl plates don't share one drawing.
        place.AddDrawing("Plate", Drawings.Get($"chart digit {enamel.Bright}", box.Inset(-10), canvas => enamel.Engraved(canvas, box, 7)));
        return place.AddWords("Figure", digit, enamel.Letters.ToColor());
    }
}
