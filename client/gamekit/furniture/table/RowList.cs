using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Rows under column captions, which scroll if they don't all fit: the history, and the bets in the rules.
public sealed class RowList : Component
{
    internal const float Padding = 12, CaptionHeight = 22;

    readonly List<RowCell[]> rows = [];
    readonly List<RowView> views = [];
    NodeRect content = null!;
    Picture thumb = null!;
    Label nothing = null!;
    float rowHeight, height;
    int columnCount;
    bool hasChanged = true;
    int first = -1;
    float shownFrom = -1;

    /// The node that the table's logic shows and hides.
    public Node Window { get; private set; } = null!;

    /// If true, new rows are added at the top.
    public bool NewestFirst { get; set; }

    /// The oldest rows are removed when there are more than this.
    public int MaxRows { get; set; } = int.MaxValue;

    /// From top to bottom.
    public IReadOnlyList<RowCell[]> Rows => rows;

    /// If true, the list opens at its newest row; if false, at the top.
    internal bool ShowsNewest { get; set; }

    internal string WhileEmpty { set => nothing.Text = value; }

    internal static RowList Add(TableWindow window, string name, SKRect place, float rowHeight, float textSize, RowColumn[] columns)
    {
        var node = Node.WithRect(name, window.Panel);
        node.Rect!.At(place.Left, place.Top, place.Width, place.Height);
        return node.Add<RowList>(list =>
        {
            list.Window = window.Switch;
            list.rowHeight = rowHeight;
            list.Build(place.Size, textSize, columns);
        });
    }

    /// Adds a row, with a cell for each column. Texts are shown as they are, without interpreting tags.
    public void Add(params RowCell[] cells)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(cells.Length, columnCount);
        rows.Insert(NewestFirst ? 0 : rows.Count, cells);
        if (rows.Count > MaxRows)
            rows.RemoveAt(NewestFirst ? rows.Count - 1 : 0);
        hasChanged = true;
    }

    public void Clear() => Fill([]);

    /// Replaces all rows, even while the window is open.
    public void Fill(IEnumerable<RowCell[]> lines)
    {
        rows.Clear();
        foreach (var line in lines)
            Add(line);
        hasChanged = true;
    }

    void Build(SKSize size, float textSize, RowColumn[] columns)
    {
        height = size.Height - CaptionHeight;
        columnCount = columns.Length;
        var scale = (size.Width - 2 * Padding) / columns.Sum(column => column.Width);
        var places = columns.Select(
            (column, i) => (column, Padding + scale * columns[..i].Sum(before => before.Width), scale * column.Width)).ToArray();
        foreach (var (column, left, width) in places)
            Node.AddWords(column.Caption, Words.Caption, Words.CaptionInk, column.Caption, column.Anchor).Rect.At(left, 0, width, 18);

        var view = Node.WithRect("View", Node);
        view.Rect!.At(0, CaptionHeight, size.Width, height);
        view.Add<HitArea>();
        view.Add<ClipArea>();
        content = Node.WithRect("Content", view).Rect!;
        content.Pivot = content.AnchorMin = new(0, 1);
        content.AnchorMax = new(1, 1);
        view.Add<ScrollView>(scroll => scroll.Content = content);
        for (var i = 0; i <= height / rowHeight + 1; i++)
            views.Add(new RowView(content.Node, places, size.Width, rowHeight, textSize));
        thumb = Node.WithRect("Thumb", Node).Add<Picture>(thumb => thumb.TakesPointer = false);
        thumb.Color = Words.CaptionInk.WithAlpha(0.6f);
        nothing = view.AddWords("Nothing", Words.Text, Words.QuietInk);
        nothing.Rect.Stretch();
    }

    protected override void OnLateFrame()
    {
        if (hasChanged)
            Measure();
        if (content.AnchoredPosition.Y != shownFrom)
            MoveThumb();
        var top = Math.Max(0, (int)(content.AnchoredPosition.Y / rowHeight));
        if (top == first)
            return;
        first = top;
        for (var i = 0; i < views.Count; i++)
            views[i].Show(top + i, top + i < rows.Count ? rows[top + i] : null);
    }

    void Measure()
    {
        hasChanged = false;
        nothing.Enabled = rows.Count == 0;
        content.SizeDelta = new(0, rows.Count * rowHeight);
        content.AnchoredPosition = new(0, ShowsNewest && !NewestFirst ? Math.Max(0, rows.Count * rowHeight - height) : 0);
        first = -1;
        shownFrom = -1;
    }

    /// Moves the scroll bar's thumb to show which part of the rows is visible.
    void MoveThumb()
    {
        shownFrom = content.AnchoredPosition.Y;
        var whole = Math.Max(height, content.SizeDelta.Y);
        thumb.Enabled = whole > height + 0.5f;
        var from = Math.Clamp(shownFrom / whole, 0, 1 - height / whole);
        thumb.Rect.At(Rect.SizeDelta.X + 3, CaptionHeight + from * height, 3, height * height / whole);
    }
}
