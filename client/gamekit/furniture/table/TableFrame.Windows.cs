using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

public sealed partial class TableFrame
{
    WindowScrim? scrim;

    /// The rounds played so far. The table's logic finds the window by its name, and fills the columns.
    public HistoryRows AddHistory(Action close) => HistoryRows.Add(AddWindow("HistoryWindow", "History", 560, 456, close));

    /// bets: what one can bet on, and what it pays. Answers the node that the logic shows and hides.
    public Node AddRules(Action close, string text, params ReadOnlySpan<RuleLine> bets)
    {
        var window = AddWindow("RulesWindow", "Rules", 720, 456, close);
        RulesPage.Fill(window.Panel, text, bets);
        return window.Switch;
    }

    /// A window of the table's own.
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

/// A line of the rules: a bet, what it covers, what it pays, and how much may lie on it.
public readonly record struct RuleLine(string Bet, string Covers, string Pays, string Limits);

static class RulesPage
{
    const float TextWidth = 232, TableLeft = 292, RowHeight = 32;

    static readonly (string Caption, float X, float Width, Anchor Anchor)[] columns =
        [("BET", 10, 90, Anchor.MiddleLeft), ("COVERS", 100, 110, Anchor.MiddleLeft), ("PAYS", 212, 56, Anchor.MiddleRight), ("LIMITS", 270, 118, Anchor.MiddleRight)];

    static readonly TextStyle cell = new(TextStyle.Body, 15, 0, true);

    public static void Fill(Node panel, string text, ReadOnlySpan<RuleLine> bets)
    {
        var words = panel.AddWords("Text", Words.Text with { Size = 15 }, Words.ValueInk, text, Anchor.UpperLeft);
        words.LineSpacing = 1.15f;
        words.Rect.At(36, 82, TextWidth, 340);
        foreach (var (caption, x, width, anchor) in columns)
            panel.AddWords(caption, Words.Caption, Words.CaptionInk, caption, anchor).Rect.At(TableLeft + x, 84, width, 18);
        for (var i = 0; i < bets.Length; i++)
            AddRow(panel, i, [bets[i].Bet, bets[i].Covers, bets[i].Pays, bets[i].Limits]);
    }

    static void AddRow(Node panel, int index, string[] texts)
    {
        var row = Node.WithRect("Line", panel);
        row.Rect!.At(TableLeft, 106 + index * RowHeight, panel.Rect!.SizeDelta.X - TableLeft - 28, RowHeight);
        if (index % 2 == 0)
            row.Add<Picture>(stripe => (stripe.Color, stripe.TakesPointer) = (Color.White.WithAlpha(0.045f), false));
        for (var i = 0; i < columns.Length; i++)
            row.AddWords(columns[i].Caption, cell, i == 0 ? Words.ButtonInk : Words.ValueInk, texts[i], columns[i].Anchor).Rect.At(columns[i].X, 0, columns[i].Width, RowHeight);
    }
}
