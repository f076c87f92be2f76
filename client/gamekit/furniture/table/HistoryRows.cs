/*
 * Shows a long list of rounds with a small, fixed set of rows. Other code writes the columns into
 * unseen labels; when the number column changes, Read splits them into entries and sizes the
 * content for the whole list. OnLateFrame then works out which entry is at the top and has Write
 * fill the rows from there, so scrolling reuses rows instead of adding them.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The rounds that were played, as a table that scrolls. The table's logic writes each column as one label, with an empty
/// line between two rounds.
public sealed class HistoryRows : Component
{
    const float RowHeight = 34, Height = 306;

    sealed record Column(Label Text, float X, float Width, Anchor Anchor, Color Ink);

    static readonly TextStyle cell = new(TextStyle.Body, 16, 0, true), won = new(TextStyle.Strong, 16, 0, true);

    readonly List<Column> columns = [];
    readonly List<string[]> entries = [];
    readonly List<Node> rows = [];
    NodeRect content = null!;
    Picture thumb = null!;
    Label nothing = null!;
    /// <summary>
    /// What was last read, written and shown, so that frames without a change do no work.
    /// </summary>
    string seen = "";
    int first = -1;
    float shownFrom = -1;

    /// Colours of the results.
    public Func<string, ResultKind> KindOf = _ => ResultKind.Plain;

    /// <summary>
    /// These follow the order of the AddColumn calls in Build; reordering those calls means
    /// changing the indexes here.
    /// </summary>
    public Label No => columns[0].Text;
    public Label Hand => columns[1].Text;
    public Label Result => columns[2].Text;
    public Label Staked => columns[3].Text;
    public Label Won => columns[4].Text;

    internal static HistoryRows Add(TableWindow window)
    {
        var node = Node.WithRect("Rounds", window.Panel);
        node.Rect!.At(28, 84, window.Panel.Rect!.SizeDelta.X - 56, 22 + Height);
        return node.Add<HistoryRows>(rows => rows.Build(window.Node));
    }

    /// texts: what the table writes on, also while the window is shut.
    void Build(Node texts)
    {
        AddColumn("NoColumn", "NO.", 12, 48, Anchor.MiddleLeft, Words.QuietInk);
        AddColumn("HandColumn", "HAND", 64, 150, Anchor.MiddleLeft, Words.ValueInk);
        AddColumn("BallColumn", "NUMBER", 214, 80, Anchor.MiddleCenter, Words.ValueInk);
        AddColumn("PlayColumn", "PLAY", 294, 90, Anchor.MiddleRight, Words.ValueInk);
        AddColumn("WonColumn", "WON", 390, 102, Anchor.MiddleRight, Palette.LiveText.ToColor());

        var view = Node.WithRect("View", Node);
        view.Rect!.At(0, 22, Node.Rect!.SizeDelta.X, Height);
        // Stripes and labels let the pointer through, so the view has to catch it for scrolling.
        view.Add<HitArea>();
        view.Add<ClipArea>();
        content = Node.WithRect("Content", view).Rect!;
        content.Pivot = content.AnchorMin = new(0, 1);
        content.AnchorMax = new(1, 1);
        view.Add<ScrollView>(scroll => scroll.Content = content);
        // Nine rows fill the view, and a tenth shows when the top one is partly cut; the loop
        // makes eleven. It has to follow the AddColumn calls, because AddRow builds its cells from
        // columns.
        for (var i = 0; i <= Height / RowHeight + 1; i++)
            rows.Add(AddRow());
        thumb = Node.WithRect("Thumb", Node).Add<Picture>(thumb => (thumb.Color, thumb.TakesPointer) = (Words.CaptionInk.WithAlpha(0.6f), false));
        nothing = view.AddWords("Nothing", Words.Text, Words.QuietInk, "The rounds that you play will stand here.");
        nothing.Rect.Stretch();

        void AddColumn(string name, string caption, float x, float width, Anchor anchor, Color ink)
        {
            Node.AddWords(caption, Words.Caption, Words.CaptionInk, caption, anchor).Rect.At(x, 0, width, 18);
            var text = Node.WithRect(name, texts).AddUnseenText();
            columns.Add(new(text, x, width, anchor, ink));
        }
    }

    Node AddRow()
    {
        var row = Node.WithRect("Row", content.Node);
        row.Rect!.At(0, 0, Node.Rect!.SizeDelta.X, RowHeight);
        row.Add<Picture>(stripe => (stripe.Color, stripe.TakesPointer) = (Color.White.WithAlpha(0.045f), false));
        foreach (var column in columns)
        {
            if (column.Text == Result)
            {
                // Centres a tablet 28 wide in its column: 214 + 80 / 2 - 14 puts it at 240.
                ResultTablet.Add(row, "Result", gilded: false).Rect!.At(column.X + column.Width / 2 - 14, 4, 28, 26);
                continue;
            }
            var label = row.AddWords(column.Text.Name, column.Text == Won ? won : cell, column.Ink, "", column.Anchor);
            label.Wraps = false;
            label.Rect.At(column.X, 0, column.Width, RowHeight);
        }
        row.Active = false;
        return row;
    }

    protected override void OnLateFrame()
    {
        // Only this column is compared. The others must be complete when it changes, since a later
        // change to them alone is not noticed.
        if (No.Text != seen)
            Read();
        if (content.AnchoredPosition.Y != shownFrom)
            MoveThumb();
        // Scrolled by 100, the view starts in entry 2. Max keeps the index at 0 when the content
        // is pulled below its start.
        var top = Math.Max(0, (int)(content.AnchoredPosition.Y / RowHeight));
        if (top == first)
            return;
        first = top;
        for (var i = 0; i < rows.Count; i++)
            Write(rows[i], top + i);
    }

    /// Tells where among all rounds those in view lie.
    void MoveThumb()
    {
        shownFrom = content.AnchoredPosition.Y;
        var whole = Math.Max(Height, content.SizeDelta.Y);
        thumb.Enabled = whole > Height;
        // With 20 rounds the content is 680 high and scrolls by up to 374. There, from is 0.55 and
        // the thumb 137.7 high, so it ends exactly at the lower edge of the view.
        var from = Math.Clamp(shownFrom / whole, 0, 1 - Height / whole);
        thumb.Rect.At(Node.Rect!.SizeDelta.X + 3, 22 + from * Height, 3, Height * Height / whole);
    }

    void Read()
    {
        seen = No.Text;
        // Dropping empty lines removes the gaps between rounds: "1", a gap and "2" give two texts.
        // A round therefore needs some text in every column, or later ones would move up.
        var texts = columns.ConvertAll(column => column.Text.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        entries.Clear();
        // The number column decides how many rounds there are; shorter columns are filled up with
        // empty texts.
        for (var i = 0; i < texts[0].Length; i++)
            entries.Add([.. texts.Select(text => i < text.Length ? text[i] : "")]);
        nothing.Enabled = entries.Count == 0;
        content.SizeDelta = new(0, entries.Count * RowHeight);
        // The newest round is in view.
        content.AnchoredPosition = new(0, Math.Max(0, entries.Count * RowHeight - Height));
        // No row index is negative, so this forces all rows to be rewritten even if the top entry
        // stays the same.
        first = -1;
        shownFrom = -1;
    }

    void Write(Node row, int index)
    {
        // Rows beyond the last round are switched off; three rounds leave eight of the eleven
        // unused.
        row.Active = index < entries.Count;
        if (!row.Active)
            return;
        var entry = entries[index];
        row.Rect!.At(0, index * RowHeight, row.Rect.SizeDelta.X, RowHeight);
        // Stripes go by the entry, not the row node, so they travel with their rounds when rows
        // are reused.
        row.Get<Picture>()!.DrawnAlpha = index % 2 == 0 ? 1 : 0;
        for (var i = 0; i < columns.Count; i++)
        {
            if (columns[i].Text == Result)
            {
                ResultTablet.Write(row.Child("Result")!, entry[i], KindOf(entry[i]));
                continue;
            }
            // Cells are found by the name of their column's label, which AddRow gave them.
            var label = row.Child(columns[i].Text.Name)!.Get<Label>()!;
            label.Text = entry[i];
            // Set on every write, because the row may still carry the colour of another round.
            if (columns[i].Text == Won)
                label.Color = entry[i] == "0" ? Words.ValueInk : columns[i].Ink;
        }
    }
}
