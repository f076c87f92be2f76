/*
 * Puts samples of the furniture side by side on one page, so that states and sizes can be
 * compared. Paint fills the background first, since it would cover anything drawn earlier, then
 * calls one method per region. The regions have fixed coordinates and share no state, so a new
 * sample needs free space rather than a certain place in the order. Composed pieces come from
 * Furniture, single pictures straight from their painters.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Gallery;

/// All furniture on one page.
static class SheetScene
{
    static readonly TextStyle caption = new(TextStyle.Body, 12);

    public static byte[] Paint(float density, string folder)
    {
        using var sheet = new Tabletop(1280, 720, density);
        sheet.Canvas.Fill(SKRect.Create(1280, 720), Ink.Down(0, 720, new Gradient(Palette.Hex(0x1A191E), Palette.Hex(0x0B0B0D))));
        Buttons(sheet);
        Hearts(sheet);
        Window(sheet);
        Right(sheet);
        Chips(sheet);
        return sheet.Png();
    }

    static void Buttons(Tabletop sheet)
    {
        foreach (var state in Enum.GetValues<ButtonState>())
        {
            // Three states go to a row: value 4 lands in the second row at x 164, y 116. That
            // leaves the third place there, from x 304, for the two small buttons below.
            var place = SKRect.Create(24 + (int)state % 3 * 140, 30 + (int)state / 3 * 86, 128, 48);
            Furniture.Button(sheet, place, "replay", "REBET", state);
            sheet.Canvas.Text(state.ToString(), place.MidX, place.Bottom + 16, caption, Palette.TextSecondary);
        }
        Furniture.Button(sheet, SKRect.Create(304, 116, 62, 48), "undo", "", ButtonState.Idle);
        Furniture.Button(sheet, SKRect.Create(374, 116, 62, 48), "redo", "", ButtonState.Disabled);
    }

    static void Hearts(Tabletop sheet)
    {
        // The state's number is the index, so every ButtonState value needs a word here; a state
        // beyond the last word would throw.
        string[] words = ["SPIN", "DEAL", "PLAY", "STOP", "SPIN"];
        foreach (var state in Enum.GetValues<ButtonState>())
            sheet.Put(HeartPainter.Paint(words[(int)state], state, sheet.Density), 64 + 92 * (int)state, 260, 0.75f);
        // The three clocks differ in colour and time, which gives lit sectors of 228, 102 and 42
        // degrees.
        Furniture.Clock(sheet, 81, 390, 38, Palette.Live);
        Furniture.Clock(sheet, 217, 390, 17, Palette.Warn);
        Furniture.Clock(sheet, 353, 390, 7, Palette.Alarm);
        Furniture.Toggle(sheet, 24, 480, false);
        Furniture.Toggle(sheet, 84, 480, true);
        Furniture.Count(sheet, 150, 474, "25");
        Furniture.Tip(sheet, 300, 476, "60");
        Furniture.Tip(sheet, 360, 476, "12500");
    }

    static void Window(Tabletop sheet)
    {
        // Everything inside is placed from this rectangle, so changing its corner moves the whole
        // window.
        var place = SKRect.Create(480, 60, 400, 420);
        sheet.Stretch(WindowPainter.Paint(place.Size, sheet.Density), place);
        sheet.Put(KeystonePainter.Paint(sheet.Density), place.MidX, place.Top);
        sheet.Canvas.GiltText("HISTORY", place.MidX, place.Top + 48, new TextStyle(TextStyle.Display, 24, 4));
        sheet.Put(OrnamentPainter.Rule(280, sheet.Density), place.MidX, place.Top + 70);
        Furniture.Button(sheet, SKRect.Create(place.Right - 58, place.Top + 30, 34, 34), "close", "", ButtonState.Idle, 15, 7);
        int[] numbers = [9, 32, 0, 26, 3, 17];
        for (var i = 0; i < numbers.Length; i++)
        {
            var row = SKRect.Create(place.Left + 28, place.Top + 106 + 34 * i, 344, 34);
            // Even rows get a faint stripe, drawn before the row's text and tablet so that it lies
            // beneath them.
            if (i % 2 == 0)
                sheet.Canvas.Fill(row, Palette.White(0.045f));
            sheet.Canvas.Text($"4821387{i}", row.Left + 52, row.MidY, new TextStyle(TextStyle.Body, 16, 0, true), Palette.TextPrimary, Align.Left);
            sheet.Put(TabletPainter.Paint(TabletPainter.Row, Pockets.Tablet(Pockets.ColorOf(numbers[i])), sheet.Density), row.Left + 174, row.MidY);
            sheet.Canvas.Text(numbers[i].ToString(), row.Left + 174, row.MidY, new TextStyle(TextStyle.Strong, 15, 0, true), Palette.TextPrimary);
        }
    }

    static void Right(Tabletop sheet)
    {
        Furniture.Alert(sheet, SKRect.Create(892, 46, 372, 88), "Accept Refresh Amount");
        Furniture.Key(sheet, SKRect.Create(1000, 170, 68, 44), "menu", "MENU", ButtonState.Pressed);
        Furniture.Tab(sheet, 250, "history", "HISTORY", ButtonState.Idle, 916);
        Furniture.Tab(sheet, 297, "menu_book", "RULES", ButtonState.Hovered, 916);
        Furniture.Tab(sheet, 344, "logout", "LEAVE", ButtonState.Pressed, 916);
        Furniture.LastResults(sheet, SKRect.Create(1100, 170, 56, 220), 14, 29, 0, 36, 20, 17);
        // Only the newest number differs from the strip before, which shows the gilded tablet for
        // 32 beside the one for 17.
        Furniture.LastResults(sheet, SKRect.Create(1180, 170, 56, 220), 14, 29, 0, 36, 20, 32);
        sheet.Put(MarkerPainter.Paint(sheet.Density), 1000, 430, 2);
    }

    static void Chips(Tabletop sheet)
    {
        int[] values = [1, 2, 5, 10, 20, 25, 50, 75, 100, 200, 500, 1000, 3000, 5000, 10000];
        for (var i = 0; i < values.Length; i++)
        {
            // Fifteen columns run from x 50 to 1226, each with one value at two tray sizes and
            // once lying on its shade.
            var x = 50 + 84 * i;
            sheet.Put(ChipPainter.PaintForTray(values[i], 34.5f, sheet.Density), x, 560);
            sheet.Put(ChipPainter.PaintForTray(values[i], 23, sheet.Density), x, 632);
            sheet.Put(ChipPainter.PaintShade(1, sheet.Density), x, 700);
            sheet.Put(ChipPainter.PaintLying(values[i], sheet.Density), x, 700);
        }
    }
}
