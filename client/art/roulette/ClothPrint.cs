using SkiaSharp;

namespace Salon.Client.Art;

/// The cloth of a roulette with thirty-six numbers, as it is printed on the felt.
public static class ClothPrint
{
    const float TabletInset = 4, FrameDistance = 7;

    static readonly TextStyle number = new(TextStyle.Display, 28), row = new(TextStyle.Display, 21),
        dozen = new(TextStyle.Display, 22, 1.5f), outside = new(TextStyle.Display, 18, 0.5f);

    static readonly string[] dozens = ["1ST 12", "2ND 12", "3RD 12"], outsides = ["1–18", "EVEN", "", "", "ODD", "19–36"];

    public static void Draw(SKCanvas canvas, ClothPlan plan)
    {
        DrawTablets(canvas, plan);
        DrawLines(canvas, plan);
        DrawNumbers(canvas, plan);
        DrawGroups(canvas, plan);
    }

    internal static SKPath Tablet(ClothPlan plan, int number, float inset) => Shapes.Cut(plan.Cell(number).Inset(inset), 8);

    public static SKPath ZeroTablet(ClothPlan plan, int index, float inset) => Outline.Shape(Outline.Beside(plan.Zero(index), -inset));

    internal static TextStyle ZeroStyle(string text) => new(TextStyle.Display, text.Length == 1 ? 34 : 26);

    static void DrawTablets(SKCanvas canvas, ClothPlan plan)
    {
        for (var index = 0; index < plan.Zeros.Count; index++)
        {
            using var tablet = ZeroTablet(plan, index, TabletInset);
            canvas.Fill(tablet, Pockets.Print(PocketColor.Green));
        }
        for (var n = 1; n <= plan.Numbers; n++)
        {
            using var tablet = Tablet(plan, n, TabletInset);
            canvas.Fill(tablet, Pockets.Print(Pockets.ColorOf(n)));
        }
    }

    static void DrawLines(SKCanvas canvas, ClothPlan plan)
    {
        for (var index = 0; index < plan.Zeros.Count; index++)
        {
            using var field = Outline.Shape(plan.Zero(index));
            canvas.Stroke(field, FeltPrint.Ink, FeltPrint.LineWidth);
        }
        for (var column = 0; column <= plan.Columns; column++)
        {
            var x = ClothPlan.NumbersLeft + column * plan.ColumnWidth;
            canvas.StrokeLine(x, ClothPlan.Top, x, ClothPlan.DozensTop, FeltPrint.Ink, FeltPrint.LineWidth);
        }
        for (var line = 0; line <= 3; line++)
        {
            var y = ClothPlan.Top + line * ClothPlan.RowHeight;
            canvas.StrokeLine(ClothPlan.NumbersLeft, y, ClothPlan.Right, y, FeltPrint.Ink, FeltPrint.LineWidth);
        }
        canvas.StrokeLine(ClothPlan.Right, ClothPlan.Top, ClothPlan.Right, ClothPlan.DozensTop, FeltPrint.Ink, FeltPrint.LineWidth);
        for (var i = 0; i < 3; i++)
            StrokeBox(canvas, plan.Dozen(i));
        for (var i = 0; i < 6; i++)
            StrokeBox(canvas, plan.Outside(i));

        using var frame = Outline.Shape(Outline.Beside(ClothPlan.Around, FrameDistance));
        canvas.Stroke(frame, FeltPrint.ThinInk, FeltPrint.ThinWidth);
    }

    static void StrokeBox(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Cut(box, 0);
        canvas.Stroke(shape, FeltPrint.Ink, FeltPrint.LineWidth);
    }

    static void DrawNumbers(SKCanvas canvas, ClothPlan plan)
    {
        for (var index = 0; index < plan.Zeros.Count; index++)
        {
            var place = plan.ZeroNumber(index);
            canvas.Text(plan.Zeros[index], place.X, place.Y, ZeroStyle(plan.Zeros[index]), Palette.Gold50);
            canvas.ChipSeat(plan.ZeroChipSeat(index), 3.5f);
        }
        for (var n = 1; n <= plan.Numbers; n++)
        {
            var cell = plan.Cell(n);
            canvas.Text(n.ToString(), cell.MidX, cell.Top + ClothPlan.NumberDrop, number, Palette.Gold50);
            canvas.ChipSeat(plan.ChipSeat(n), 3);
        }
        for (var i = 0; i < 3; i++)
        {
            var field = plan.Row(i);
            canvas.Text("2:1", field.MidX, field.Top + ClothPlan.NumberDrop, row, FeltPrint.Ink);
            canvas.ChipSeat(new SKPoint(field.MidX, field.Top + ClothPlan.ChipDrop), 3);
        }
    }

    static void DrawGroups(SKCanvas canvas, ClothPlan plan)
    {
        for (var i = 0; i < 3; i++)
        {
            var box = plan.Dozen(i);
            canvas.Text(dozens[i], box.MidX - 18, box.MidY, dozen, FeltPrint.Ink);
            canvas.ChipSeat(plan.DozenChipSeat(i), 3.5f);
        }
        DrawColor(canvas, plan.Outside(2), PocketColor.Red);
        DrawColor(canvas, plan.Outside(3), PocketColor.Black);
        for (var i = 0; i < 6; i++)
        {
            var box = plan.Outside(i);
            canvas.Text(outsides[i], box.MidX - 17, box.MidY, outside, FeltPrint.Ink);
            canvas.ChipSeat(plan.OutsideChipSeat(i), 3.5f);
        }
    }

    static void DrawColor(SKCanvas canvas, SKRect box, PocketColor color)
    {
        using var diamond = Shapes.Diamond(box.MidX, box.MidY, 38, 23);
        canvas.Fill(diamond, Pockets.Print(color));
        canvas.Note(Pockets.Print(color), box.MidX, box.MidY);
        canvas.Stroke(diamond, FeltPrint.ThinInk, FeltPrint.ThinWidth);
    }
}
