/*
 * Paints the felt of the twelve-number table and can print one number again in lit colours. Draw
 * works from back to front: stars and minute ring first, then the title, the frame and the bet
 * boxes with their chip seats. The boxes and seats come from the one shared Plan. DrawLit goes
 * through the same DrawNumber as Draw and just passes another ground, so a change to the number's
 * print reaches both. Stars is also read by TwinklingStars, which lays its lights over the printed
 * stars.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// The midnight felt of the twelve-number table: stars, a clock's minutes around the wheel, and a dial beside each number
/// that shows its hour.
static class TwelvePrint
{
    static readonly TextStyle
        number = new(TextStyle.Display, 46, -1), row = new(TextStyle.Display, 21), group = new(TextStyle.Display, 22, 1.5f);

    /// <summary>
    /// The outside texts follow the order of Plan.Outside. An empty one makes DrawOutside print a
    /// diamond in TwelveCloth.ColorOf(index) instead, so places 1 and 2 take the colours of the
    /// numbers 1 and 2.
    /// </summary>
    static readonly string[] sixes = ["1–6", "4–9", "7–12"], outsides = ["ODD", "", "", "EVEN"];

    /// <summary>
    /// The outline is 650 wide down to y = 460 and 600 wide from there to 580, which leaves a step
    /// at the lower right.
    /// </summary>
    static readonly SKPoint[] around = [new(607, 208), new(1257, 208), new(1257, 460), new(1207, 460), new(1207, 580), new(607, 580)];

    static TwelveCloth Plan { get; } = new();

    public static void Draw(SKCanvas canvas)
    {
        DrawStars(canvas);
        DrawMinutes(canvas);
        canvas.TableName(Plan.Title, ClothPlan.MiddleX, ClothPlan.TitleY);
        using var frame = Outline.Shape(Outline.Beside(around, 7));
        canvas.Stroke(frame, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        for (var n = 1; n <= 12; n++)
        {
            DrawBox(canvas, Plan.Cell(n));
            DrawNumber(canvas, n, Pockets.Print(TwelveCloth.ColorOf(n)));
        }
        for (var i = 0; i < 3; i++)
        {
            DrawBox(canvas, Plan.Row(i));
            canvas.Text("2:1", Plan.Row(i).MidX, Plan.Row(i).Top + ClothPlan.NumberDrop, row, FeltPrint.Ink);
            canvas.ChipSeat(new SKPoint(Plan.Row(i).MidX, Plan.Row(i).Top + ClothPlan.ChipDrop));
            DrawSix(canvas, i);
        }
        for (var i = 0; i < 4; i++)
            DrawOutside(canvas, i);
    }

    /// Drawn exactly on top of the printed number.
    public static void DrawLit(SKCanvas canvas, int n)
    {
        using var tablet = Shapes.Cut(Plan.Cell(n).Inset(4), 12);
        // The glow goes first, so that the number's ground covers its inner half and the light is
        // left around the tablet. The thin gold line comes last, because DrawNumber would paint
        // over it.
        canvas.Stroke(tablet, ((Ink)Palette.Hex(0xFFD98A)).Blurred(6), 8);
        var (bright, deep) = TwelveCloth.ColorOf(n) == PocketColor.Red ? (0xE0354Cu, 0xB21A31u) : (0x946A2Cu, 0x46310Fu);
        var seat = Plan.ChipSeat(n);
        DrawNumber(canvas, n, Ink.Round(seat.X, seat.Y, 100, new Gradient(Palette.Hex(bright), Palette.Hex(deep))));
        canvas.Stroke(tablet, Palette.Gold50, 2.2f);
    }

    static void DrawNumber(SKCanvas canvas, int n, Ink ground)
    {
        var (cell, seat) = (Plan.Cell(n), Plan.ChipSeat(n));
        using var tablet = Shapes.Cut(cell.Inset(4), 12);
        canvas.Fill(tablet, ground);
        using var line = Shapes.CutInside(cell.Inset(4), 12, 4);
        canvas.Stroke(line, Palette.Gold300.Faded(0.5f), FeltPrint.ThinWidth);
        canvas.Text(n.ToString(), cell.Left + 46, cell.MidY, number, Palette.Gold50);

        // From here on, places are relative to the chip seat. The scope also has to end the
        // rotation below, or whatever is printed next would be shifted and turned.
        using var place = canvas.At(seat.X, seat.Y);
        canvas.FillCircle(0, 0, 25, Palette.Black(0.25f));
        canvas.StrokeCircle(0, 0, 25, Palette.Gold300, 1.4f);
        canvas.Around(12, hour => canvas.StrokeLine(0, -22.5f, 0, hour % 3 == 0 ? -17.5f : -20, Palette.Gold300, 1.2f));
        canvas.FillPolygon(Palette.Gold300, 0, -18, 1.4f, 0, 0, 3, -1.4f, 0);
        // The long hand is already drawn and stays at twelve. Just the short hand turns, by 30
        // degrees an hour: 3 gives 90 and points right, 12 gives 360 and points straight up.
        canvas.RotateDegrees(30 * n);
        canvas.FillPolygon(Palette.Gold50, 0, -14, 3, -5, 0, 4, -3, -5);
    }

    /// The groups of six overlap, so a small plan of the board shows which columns each one covers.
    static void DrawSix(SKCanvas canvas, int index)
    {
        var box = Plan.Dozen(index);
        DrawBox(canvas, box);
        for (var column = 0; column < 4; column++)
        {
            // A column stands for three numbers, and group i covers columns i and i + 1. For index
            // 1, the group 4–9, columns 1 and 2 are in full ink and columns 0 and 3 are faint.
            var ink = FeltPrint.Ink.Faded(column - index is 0 or 1 ? 1 : 0.22f);
            for (var line = 0; line < 3; line++)
                canvas.Fill(SKRect.Create(box.Left + 20 + 10 * column, box.MidY - 9.5f + 7 * line, 8, 5), ink);
        }
        canvas.Text(sixes[index], box.MidX, box.MidY, group, FeltPrint.Ink);
        canvas.ChipSeat(Plan.DozenChipSeat(index), 3.5f);
    }

    static void DrawOutside(SKCanvas canvas, int index)
    {
        var box = Plan.Outside(index);
        DrawBox(canvas, box);
        if (outsides[index].Length > 0)
            canvas.Text(outsides[index], box.MidX - 18, box.MidY, group, FeltPrint.Ink);
        else
            DrawColor(canvas, box, TwelveCloth.ColorOf(index));
        canvas.ChipSeat(Plan.OutsideChipSeat(index), 3.5f);
    }

    static void DrawColor(SKCanvas canvas, SKRect box, PocketColor color)
    {
        using var diamond = Shapes.Diamond(box.MidX, box.MidY, 46, 23);
        canvas.Fill(diamond, Pockets.Print(color));
        canvas.Note(Pockets.Print(color), box.MidX, box.MidY);
        canvas.Stroke(diamond, FeltPrint.Ink, 1.2f);
    }

    static void DrawBox(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Cut(box, 0);
        canvas.Stroke(shape, FeltPrint.Ink, FeltPrint.LineWidth);
    }

    static void DrawMinutes(SKCanvas canvas)
    {
        using var place = canvas.At(325, 357);
        // Squeezes all that follows into ellipses: the ring's outer radius of 240 becomes 214.8 in
        // height.
        canvas.Scale(1, 0.895f);
        canvas.Sunburst(60, 330, Palette.Hex(0x9FB4FF).Faded(0.3f));
        canvas.StrokeCircle(0, 0, 234, Palette.Hex(0x0B0C24), 13);
        canvas.StrokeCircle(0, 0, 228, Palette.Gold300, 1.4f);
        canvas.StrokeCircle(0, 0, 240, Palette.Gold300, 1.4f);
        canvas.Around(60, minute =>
        {
            canvas.StrokeLine(0, -228, 0, -240, Palette.Gold300, 1.4f);
            if (minute % 5 != 0)
                return;
            // The points at the sides are shorter. At 272 the right one would reach x = 597, close
            // to the cloth's outline at 607; at 248 it ends at 573.
            var tip = minute is 15 or 45 ? -248 : -272;
            canvas.FillPolygon(Palette.Gold50, 0, -222, 8, -234, 0, tip, -8, -234);
            canvas.FillPolygon(Palette.Gold500, 0, -222, 8, -234, 0, tip);
        });
    }

    /// None of the stars is on the wheel, the name or the cloth. Size: 0 to 1.
    public static IEnumerable<(SKPoint Place, float Size)> Stars =>
        from i in Enumerable.Range(0, 420)
        let place = new SKPoint(1280 * Noise.At(i, 0, 12), 80 + 530 * Noise.At(i, 1, 12))
        where SKPoint.Distance(place, new SKPoint(325, 355)) >= 262
        where place is not ({ X: < 84, Y: > 356 } or { X: > 586, Y: > 188 } or { X: > 660 and < 1160, Y: > 116 and < 176 })
        select (place, MathF.Pow(Noise.At(i, 2, 12), 4));

    /// <summary>
    /// Size is a fourth power, so large stars are rare: noise of 0.5 gives size 0.0625, hence
    /// radius 2.5 and opacity 0.48, while size 1 gives 10 and 0.95.
    /// </summary>
    static void DrawStars(SKCanvas canvas)
    {
        foreach (var (place, size) in Stars)
            canvas.Star(place.X, place.Y, 2 + 8 * size, FeltPrint.Ink.Faded(0.45f + 0.5f * size));
    }
}
