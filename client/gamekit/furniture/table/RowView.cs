/*
 * Draws one row of a list with a fixed set of labels that are refilled instead of rebuilt. The
 * constructor lays out a stripe and one label per column and leaves the row hidden; Show then
 * moves the node to a row index and writes that row's cells. A cell shows either text or tablets,
 * and ShowTablets places the tablets on the emptied label.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The visible part of a list's row. It shows whichever row has scrolled to its position.
sealed class RowView
{
    const float TabletGap = 4;

    sealed record Place(RowColumn Column, Label Label, List<TabletView> Tablets);

    readonly Node node;
    readonly Picture stripe;
    readonly List<Place> places = [];
    readonly float width, height;

    public RowView(Node parent, IEnumerable<(RowColumn Column, float Left, float Width)> columns, float width, float height, float textSize)
    {
        (this.width, this.height) = (width, height);
        node = Node.WithRect("Row", parent);
        stripe = node.Add<Picture>(stripe => (stripe.Color, stripe.TakesPointer) = (Color.White.WithAlpha(0.045f), false));
        foreach (var (column, left, room) in columns)
        {
            var style = new TextStyle(column.InkAboveZero is null ? TextStyle.Body : TextStyle.Strong, textSize, 0, true);
            var label = node.AddWords(column.Caption, style, column.Ink, "", column.Anchor);
            (label.Wraps, label.Rich) = (false, false);
            (label.BestFit, label.BestFitMin, label.BestFitMax) = (true, 12, textSize);
            label.Rect.At(left, 0, room, height);
            places.Add(new(column, label, []));
        }
        node.Active = false;
    }

    /// <summary>
    /// Null cells hide the row and leave its old content in place. Otherwise there must be a cell
    /// for each column, in column order.
    /// </summary>
    public void Show(int index, RowCell[]? cells)
    {
        node.Active = cells is not null;
        if (cells is null)
            return;
        node.Rect!.At(0, index * height, width, height);
        stripe.DrawnAlpha = index % 2 == 0 ? 1 : 0;
        for (var i = 0; i < places.Count; i++)
        {
            var (column, label, _) = places[i];
            label.Text = cells[i].Tablets.Length > 0 ? "" : cells[i].Text;
            label.Color = cells[i].Amount > 0 && column.InkAboveZero is { } ink ? ink : column.Ink;
            ShowTablets(places[i], cells[i].Tablets);
        }
    }

    void ShowTablets(Place place, Tablet[] tablets)
    {
        var views = place.Tablets;
        // Views are added but never removed, so later rows shown here reuse them.
        while (views.Count < tablets.Length)
            views.Add(new TabletView(place.Label.Node, "Result", new(height - 8)));
        // Each RoomOf includes a gap, so starting one gap below zero cancels the last one: two
        // tablets of 30 without overhang give -4 + 34 + 34 = 64.
        var whole = -TabletGap;
        for (var i = 0; i < views.Count; i++)
        {
            views[i].Show(tablets.ElementAtOrDefault(i), widens: true);
            whole += i < tablets.Length ? RoomOf(views[i]) : 0;
        }
        var room = place.Label.Rect.SizeDelta.X;
        // The group's left edge, measured from the label's centre: with a room of 100 and a whole
        // of 64, right alignment starts at 50 - 64 = -14.
        var x = place.Column.Anchor switch { Anchor.MiddleLeft => -room / 2, Anchor.MiddleRight => room / 2 - whole, _ => -whole / 2 };
        foreach (var view in views.Take(tablets.Length))
        {
            view.Node.Rect!.AnchoredPosition = new(x + view.Node.Rect.SizeDelta.X / 2, 0);
            x += RoomOf(view);
        }
    }

    static float RoomOf(TabletView view) => view.Node.Rect!.SizeDelta.X + view.Overhang + TabletGap;
}
