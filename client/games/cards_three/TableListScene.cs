/*
 * Builds the screen that lists the room's tables. Build makes the frame, the lobby logic and an
 * empty panel, and hands the panel to the lobby as its content. AddRow then adds one row per call
 * to such a panel, using the same columns as the captions, and returns the button for joining.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.CardsThree;

public static class TableListScene
{
    const float Width = 600, Height = 340, RowTop = 108, RowPitch = 68, RowHeight = 56;

    /// <summary>
    /// X counts from the panel's left edge. Name becomes the name of the column's text node in a
    /// row.
    /// </summary>
    static readonly (string Name, string Caption, float X)[] columns =
        [("tableName", "TABLE", 48), ("count", "SEATS", 212), ("stake", "STAKE", 318)];

    public static void Build()
    {
        var frame = new TableFrame(Felts.Bronze, ThreeCardsPrint.DrawOval);
        var list = TableFrame.AddLogic<ZuzuZerizLobby>();
        list.sign = ThreeCardScene.AddRails(frame, list);
        // The same button is bound to Enter below, so key and click send the same request.
        list.tablesButton = frame.AddMainButton("BtnTop", "Tables", list.sendTablesRequest);
        frame.Keys.Bind(SharedKey.Enter, "Tables", list.tablesButton);
        var panel = list.content = Node.WithRect("Tables", frame.Stage);
        panel.Rect!.At(640 - Width / 2, 150, Width, Height);
        panel.Add<Picture>().ShowPainted(Painted.Get("table list", density => WindowPainter.Paint(new SKSize(Width, Height), density)));
        panel.AddPainted("Keystone", Painted.Get("keystone", KeystonePainter.Paint)).Rect.At(Width / 2 - 32, -32, 64, 64);
        panel.AddGoldText("Title", Words.Title, "TABLES").Rect.At(0, 30, Width, 36);
        foreach (var (_, caption, x) in columns)
            panel.AddWords(caption, Words.Caption, Words.CaptionInk, caption, Anchor.MiddleLeft).Rect.At(x, RowTop - 26, 100, 18);
    }

    /// Adds a row. Returns its button, which is disabled at first.
    internal static Button AddRow(Node content, int index, string name, string count, string stake, Action chosen)
    {
        var row = Node.WithRect($"Row{index}", content);
        // The row stays inactive until all its parts are in place.
        row.Active = false;
        // Row 2 starts at 108 + 2 * 68 = 244 and ends at 300, within the panel's height of 340.
        row.Rect!.At(32, RowTop + index * RowPitch, Width - 64, RowHeight);
        row.Add<Picture>().Color = Color.White.WithAlpha(0.045f);
        // Rows start 32 to the right of the panel's edge, so 32 is taken off to line the texts up
        // with their captions. The values must come in the order of the columns.
        foreach (var (column, text) in columns.Zip([name, count, stake]))
            row.AddWords(column.Name, Words.Message, Words.ValueInk, text, Anchor.MiddleLeft).Rect.At(column.X - 32, 0, 100, RowHeight);
        var button = SalonButton.Add(row, $"Join{index}", "Sit down");
        button.Rect.At(Width - 64 - 138, 6, 132, RowHeight - 12);
        button.Clicked.Wire(chosen);
        // The caller has to enable the button before the row can be chosen.
        button.Interactable = false;
        row.Active = true;
        return button;
    }
}
