using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

public sealed partial class TableFrame
{
    const float WindowHeight = 456, HighestWindow = 496, Head = 84, Border = 28;

    WindowScrim? scrim;

    /// Adds the list of rounds played so far. Its window is visible until the table's logic hides it, and can be found as
    /// "HistoryWindow".
    public RowList AddHistory(Action close, params RowColumn[] columns)
    {
        var width = Math.Max(560, RoomFor(columns) + 2 * Border);
        var window = AddWindow("HistoryWindow", "History", width, WindowHeight, close);
        var rounds = RowList.Add(
            window, "Rounds", SKRect.Create(Border, Head, width - 2 * Border, 328), rowHeight: 34, textSize: 16, columns);
        rounds.ShowsNewest = true;
        rounds.WhileEmpty = "Your rounds will be listed here.";
        return rounds;
    }

    /// bets: the possible bets and their payouts. Returns the node that the logic shows and hides.
    public Node AddRules(Action close, string text, params RuleLine[] bets) =>
        AddRules(close, text, RuleLine.Columns, [.. bets.Select(bet => bet.Cells)]).Window;

    /// Adds rules whose list has other columns. The window grows with its content; if that isn't enough, the lines move
    /// closer together, and then they scroll.
    public RowList AddRules(Action close, string text, RowColumn[] columns, IReadOnlyList<RowCell[]> lines)
    {
        const float width = 960, left = 36, gap = 28, foot = 66, row = 32;
        var listLeft = width - Border - RoomFor(columns);
        var textWidth = listLeft - gap - left;
        var words = windows.AddWords("Text", Words.Text with { Size = 15 }, Words.ValueInk, text, Anchor.UpperLeft);
        words.LineSpacing = 1.15f;
        words.Rect.SizeDelta = new(textWidth, 0);
        var needed = Math.Max(words.PreferredHeight + 8, RowList.CaptionHeight + lines.Count * row);
        var height = Math.Min(HighestWindow, 8 * MathF.Ceiling((Head + needed + foot + 8) / 8));
        var window = AddWindow("RulesWindow", "Rules", width, height, close);
        var place = new SKRect(listLeft, Head, width - Border, height - foot);

        words.Node.SetParent(window.Panel, keepPlace: false);
        (words.BestFit, words.BestFitMin, words.BestFitMax) = (true, 12, 15);
        words.Rect.At(left, Head - 2, textWidth, place.Height);

        var rowHeight = Math.Clamp(MathF.Floor((place.Height - RowList.CaptionHeight) / Math.Max(1, lines.Count)), 20, row);
        var list = RowList.Add(window, "Bets", place, rowHeight, textSize: 15, columns);
        list.Fill(lines);

        var keys = Node.WithRect("Keys", window.Panel);
        keys.Rect!.At(0, height - Border - KeyLegend.Height, width, KeyLegend.Height);
        window.Node.Add<KeyLegend>(legend => (legend.Keys, legend.Row) = (Keys, keys));
        return list;
    }

    static float RoomFor(RowColumn[] columns) => columns.Sum(column => column.Width) + 2 * RowList.Padding;

    /// Adds a window of the table's own.
    public TableWindow AddWindow(string name, string title, float width, float height, Action close)
    {
        scrim ??= AddScrim();
        var window = TableWindow.Add(windows, name, title, width, height, close);
        scrim.Add(window);
        return window;
    }

    WindowScrim AddScrim()
    {
        var node = Node.WithRect("Scrim", windows);
        node.Rect!.Stretch();
        node.Add<Scrim>(scrim => (scrim.Color, scrim.DrawnAlpha, scrim.TakesPointer) = (Color.Black, 0, false));
        return node.Add<WindowScrim>();
    }
}

/// A line of the rules: a bet, what it covers, what it pays, and its limits.
public readonly record struct RuleLine(string Bet, string Covers, string Pays, string Limits)
{
    public static readonly RowColumn[] Columns =
    [
        new("BET", 100) { Ink = Words.ButtonInk },
        new("COVERS", 112),
        new("PAYS", 56, Anchor.MiddleRight),
        new("LIMITS", 118, Anchor.MiddleRight),
    ];

    public RowCell[] Cells => [Bet, Covers, Pays, Limits];
}
