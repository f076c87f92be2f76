using SkiaSharp;

namespace Salon.Client.Art;

// Everything that is printed on the felt of a roulette table.
public static class ClothPrint
{
    public static readonly SKColor Ink = Palette.Hex(0xF2E3BC);

    const float LineWidth = 1.8f, ThinWidth = 0.9f, TabletInset = 4, FrameDistance = 7;

    static readonly SKColor thin = Ink.Faded(0.6f), seat = Ink.Faded(0.5f);

    static readonly TextStyle number = new(TextStyle.Display, 28), zero = new(TextStyle.Display, 34), row = new(TextStyle.Display, 21),
        dozen = new(TextStyle.Display, 22, 1.5f), outside = new(TextStyle.Display, 18, 0.5f), title = new(TextStyle.Display, 36, 8);

    static readonly string[] dozens = ["1ST 12", "2ND 12", "3RD 12"], outsides = ["1–18", "EVEN", "", "", "ODD", "19–36"];

    public static void Draw(SKCanvas canvas, ClothPlan plan)
    {
        DrawTablets(canvas, plan);
        DrawLines(canvas, plan);
        DrawNumbers(canvas, plan);
        DrawGroups(canvas, plan);
        DrawTitle(canvas, plan.Title);
        WheelSun.Draw(canvas);
    }

    internal static SKPath Tablet(ClothPlan plan, int number, float inset) => Shapes.Cut(plan.Cell(number).Inset(inset), 8);

    internal static SKPath ZeroTablet(ClothPlan plan, int index, float inset) => Outline.Shape(Outline.Beside(plan.Zero(index), -inset));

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
            canvas.Stroke(field, Ink, LineWidth);
        }
        for (var column = 0; column <= plan.Columns; column++)
        {
            var x = ClothPlan.NumbersLeft + column * plan.ColumnWidth;
            canvas.StrokeLine(x, ClothPlan.Top, x, ClothPlan.DozensTop, Ink, LineWidth);
        }
        for (var line = 0; line <= 3; line++)
        {
            var y = ClothPlan.Top + line * ClothPlan.RowHeight;
            canvas.StrokeLine(ClothPlan.NumbersLeft, y, ClothPlan.Right, y, Ink, LineWidth);
        }
        canvas.StrokeLine(ClothPlan.Right, ClothPlan.Top, ClothPlan.Right, ClothPlan.DozensTop, Ink, LineWidth);
        for (var i = 0; i < 3; i++)
            StrokeBox(canvas, plan.Dozen(i));
        for (var i = 0; i < 6; i++)
            StrokeBox(canvas, plan.Outside(i));

        using var frame = Outline.Shape(Outline.Beside(ClothPlan.Around, FrameDistance));
        canvas.Stroke(frame, thin, ThinWidth);
    }

    static void StrokeBox(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Cut(box, 0);
        canvas.Stroke(shape, Ink, LineWidth);
    }

    static void DrawNumbers(SKCanvas canvas, ClothPlan plan)
    {
        for (var index = 0; index < plan.Zeros.Count; index++)
        {
            var place = plan.ZeroNumber(index);
            canvas.Text(plan.Zeros[index], place.X, place.Y, zero, Palette.Gold50);
            DrawSeat(canvas, plan.ZeroChipSeat(index), 3.5f);
        }
        for (var n = 1; n <= plan.Numbers; n++)
        {
            var cell = plan.Cell(n);
            canvas.Text(n.ToString(), cell.MidX, cell.Top + ClothPlan.NumberDrop, number, Palette.Gold50);
            DrawSeat(canvas, plan.ChipSeat(n), 3);
        }
        for (var i = 0; i < 3; i++)
        {
            var field = plan.Row(i);
            canvas.Text("2:1", field.MidX, field.Top + ClothPlan.NumberDrop, row, Ink);
            DrawSeat(canvas, new SKPoint(field.MidX, field.Top + ClothPlan.ChipDrop), 3);
        }
    }

    static void DrawGroups(SKCanvas canvas, ClothPlan plan)
    {
        for (var i = 0; i < 3; i++)
        {
            var box = plan.Dozen(i);
            canvas.Text(dozens[i], box.MidX - 18, box.MidY, dozen, Ink);
            DrawSeat(canvas, plan.DozenChipSeat(i), 3.5f);
        }
        for (var i = 0; i < 6; i++)
        {
            var box = plan.Outside(i);
            canvas.Text(outsides[i], box.MidX - 14, box.MidY, outside, Ink);
            DrawSeat(canvas, plan.OutsideChipSeat(i), 3.5f);
        }
        DrawColor(canvas, plan.Outside(2), PocketColor.Red);
        DrawColor(canvas, plan.Outside(3), PocketColor.Black);
    }

    static void DrawColor(SKCanvas canvas, SKRect box, PocketColor color)
    {
        using var diamond = Shapes.Diamond(box.MidX - 16, box.MidY, 25, 17);
        canvas.Fill(diamond, Pockets.Print(color));
        canvas.Stroke(diamond, thin, ThinWidth);
    }

    static void DrawSeat(SKCanvas canvas, SKPoint place, float radius) => canvas.FillDiamond(place.X, place.Y, radius, seat);

    static void DrawTitle(SKCanvas canvas, string name)
    {
        canvas.Text(name, ClothPlan.MiddleX, ClothPlan.TitleY, title, Ink.Faded(0.9f));
        var half = title.Width(name) / 2;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using (canvas.At(ClothPlan.MiddleX + side * (half + 24), ClothPlan.TitleY))
            {
                canvas.FillDiamond(0, 0, 5, Ink.Faded(0.8f));
                canvas.StrokeLine(side * 10, 0, side * 58, 0, Ink.Faded(0.7f), 1.2f);
                canvas.StrokeLine(side * 16, -6, side * 42, -6, Ink.Faded(0.7f), 1.2f);
                canvas.StrokeLine(side * 16, 6, side * 42, 6, Ink.Faded(0.7f), 1.2f);
            }
        }
    }
}
