/*
 * Paints the fixed artwork of the triple table, with the places taken from TriplePlan. Print lays
 * down the rays behind the wheel, while Draw adds both number grids, the digit and hundred keys,
 * the results panel and the headings. DrawResultPlates and PaintPickCover are separate from Draw,
 * because plates and covers lie over what it paints.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// Everything on the triple table's felt that doesn't move.
static class TripleBoards
{
    /// <summary>
    /// The index is the line number that TriplePlan.Result takes: triple, double, single. The
    /// captions must keep the same order, with the bonus last.
    /// </summary>
    static readonly Enamel[] resultLines = [Enamel.Ruby, Enamel.Sapphire, Enamel.Emerald];

    static readonly TextStyle caption = new(TextStyle.Strong, 12, 1.5f), heading = new(TextStyle.DisplayBlack, 15, 4);

    static readonly string[] captions = ["TRIPLE", "DOUBLE", "SINGLE", "BONUS"];

    public static void Print(SKCanvas canvas)
    {
        using var place = canvas.At(TriplePlan.Wheel.X, TriplePlan.Wheel.Y);
        canvas.Sunburst(60, 400, Palette.Gold500.Faded(0.5f));
    }

    public static void Draw(SKCanvas canvas)
    {
        GridPainter.Draw(canvas, TriplePlan.Doubles, Enamel.Sapphire);
        GridPainter.Draw(canvas, TriplePlan.Triples, Enamel.Ruby);
        for (var i = 0; i < 10; i++)
        {
            Enamel.Emerald.Engraved(canvas, TriplePlan.Digit(i).Inset(1.5f), 6);
            new Panel(6, 3) { Edge = 0.7f }.Draw(canvas, TriplePlan.Tab(i).Inset(1.5f));
        }
        // The panel comes before the captions and sockets, which lie on top of it.
        new Panel(8, 5) { Gloss = 0, Edge = 1 }.Draw(canvas, TriplePlan.Results);
        foreach (var (line, word) in captions.Index())
            canvas.Text(word, TriplePlan.Results.Left + 14, TriplePlan.Result(0, line).MidY, caption, Palette.Gold300, Align.Left);
        for (var age = 0; age < PastResults.Shown; age++)
            DrawSockets(canvas, age);
        DrawHeading(canvas, "SINGLE", TriplePlan.Doubles, TriplePlan.UpperCaption);
        DrawHeading(canvas, "DOUBLE", TriplePlan.Doubles, TriplePlan.LowerCaption);
        DrawHeading(canvas, "HUNDREDS", TriplePlan.Triples, TriplePlan.UpperCaption);
        DrawHeading(canvas, "TRIPLE", TriplePlan.Triples, TriplePlan.LowerCaption);
        // The picks take columns 3 to 9 under the doubles and 0 to 6 under the triples. The
        // captions therefore go beside the first pick on the left board and the last on the right,
        // in the columns left free; the 6 is the last index of Picks.
        SKRect left = TriplePlan.Pick(TriplePlan.Doubles, 0), right = TriplePlan.Pick(TriplePlan.Triples, 6);
        canvas.Text("RANDOM PICK", left.Left - 10, left.MidY, caption, Palette.Gold300, Align.Right);
        canvas.Text("RANDOM PICK", right.Right + 10, right.MidY, caption, Palette.Gold300, Align.Left);
    }

    /// A dark cover for each of a board's random picks.
    public static Painting PaintPickCover(float density)
    {
        // Both grids are created with the same cell size, so the doubles' pitch fits the covers of
        // either board.
        var pitch = TriplePlan.Doubles.CellWidth;
        return Easel.Paint(new SKSize(TriplePlan.Picks.Length * pitch, TriplePlan.PicksHeight), density, canvas =>
        {
            for (var i = 0; i < TriplePlan.Picks.Length; i++)
                canvas.FillCut(SKRect.Create(i * pitch + 1, 0, pitch - 2, TriplePlan.PicksHeight), 6, Palette.Black(0.55f));
        });
    }

    static void DrawSockets(SKCanvas canvas, int age)
    {
        foreach (var (line, enamel) in resultLines.Index())
            enamel.Socket(canvas, TriplePlan.Result(age, line).Inset(0.5f), 4);
        var bonus = TriplePlan.Result(age, resultLines.Length);
        Enamel.Jet.Socket(canvas, Figures.Box(bonus.MidX, bonus.MidY, 36, 14), 6.5f);
    }

    /// The plates of the newest result are set in gold.
    public static void DrawResultPlates(SKCanvas canvas, int age)
    {
        foreach (var (line, enamel) in resultLines.Index())
        {
            if (age == 0)
                enamel.Jewel(canvas, TriplePlan.Result(age, line), 4);
            else
                enamel.Dimmed(0.8f).Plate(canvas, TriplePlan.Result(age, line), 4);
        }
    }

    static void DrawHeading(SKCanvas canvas, string text, NumberGrid grid, float y)
    {
        using var place = canvas.At(grid.Bounds.MidX, y);
        canvas.GiltText(text, 0, 0, heading);
        // Measured from the middle of the grid: a text 100 wide puts the diamonds at 64 on either
        // side, and the lines run from 72 to 2 short of the grid's edge.
        var from = heading.Width(text) / 2 + 14;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.GoldDiamond(side * from, 0, 3.4f);
            canvas.StrokeLine(side * (from + 8), 0, side * (grid.Bounds.Width / 2 - 2), 0, Palette.Gold700, 1);
        }
    }
}
