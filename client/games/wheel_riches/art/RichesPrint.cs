/*
 * Paints the betting board in two passes that share RichesPlan's geometry. Print puts the rays,
 * lines, captions and chip seats on the felt; DrawEnamel then adds the number tablets and a gem
 * for each colour. DrawNumber also paints a single number lit, and Tablet supplies the outline
 * that the drawing and the betting spots have in common.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The board of the wheel of riches: lines and words are printed on the felt, numbers and colours are enamel on top of it.
public static class RichesPrint
{
    static readonly TextStyle number = new(TextStyle.DisplayBlack, 25), color = new(TextStyle.Display, 16, 0.5f),
        outside = new(TextStyle.Display, 22, 1), caption = new(TextStyle.Strong, 12, 1);

    static readonly string[] outsides = ["1–18", "EVEN", "ODD", "19–36"], payouts = ["NUMBER", "COLOR", "EVEN · ODD", "HALF"];

    /// <summary>
    /// Written out in numbers, clockwise from the top left, so it doesn't follow RichesPlan by
    /// itself. The step at (656, 424) is where the zero ends and the outside boxes go on down to
    /// 540.
    /// </summary>
    static readonly SKPoint[] around =
        [new(624, 184), new(1256, 184), new(1256, 540), new(656, 540), new(656, 424), new(624, 424), new(606, 392), new(606, 216)];

    /// <summary>
    /// The left part of the outline above. Its slanted corners must match those, or the zero's
    /// tablet no longer fits its frame.
    /// </summary>
    static readonly SKPoint[] zero = [new(624, 184), new(656, 184), new(656, 424), new(624, 424), new(606, 392), new(606, 216)];

    public static void Print(SKCanvas canvas)
    {
        using (canvas.At(RichesPlan.Wheel.X, RichesPlan.Wheel.Y))
            canvas.Sunburst(39, 400, Palette.Hex(0xD9A8FF).Faded(0.26f));
        canvas.TableName("WHEEL OF RICHES", RichesPlan.Marquee.MidX, RichesPlan.Marquee.MidY);
        using (var board = Outline.Shape(around))
        {
            canvas.Fill(board, Palette.Black(0.4f));
            canvas.Stroke(board, FeltPrint.Ink, FeltPrint.LineWidth);
        }
        using (var frame = Outline.Shape(Outline.Beside(around, 7)))
            canvas.Stroke(frame, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        for (var i = 0; i < 8; i++)
        {
            var box = RichesPlan.Outside(i);
            using var line = Shapes.Cut(box, 0);
            canvas.Stroke(line, FeltPrint.Ink, FeltPrint.LineWidth);
            canvas.ChipSeat(RichesPlan.OutsideChipSeat(i), 3.5f);
            // A colour's name sits low in its box because DrawEnamel puts a gem above it, at the
            // same 58 from the left. The other four boxes have no gem, so their words are centred
            // in height.
            if (i < 4)
                canvas.Text(RichesPlan.Colors[i].Name, box.Left + 58, box.Bottom - 12, color, Palette.Gold50);
            else
                canvas.Text(outsides[i - 4], box.Left + 58, box.MidY, outside, Palette.Gold50);
        }
        // The three lines end at x = 656 and stand at y = 556, 571 and 586, around the payout row
        // at 572.
        foreach (var (i, words) in ((string[])["A BET OF 10", "PAYS 10", "PLUS"]).Index())
            canvas.Text(words, RichesPlan.NumbersLeft, RichesPlan.Payout(0).Y - 16 + 15 * i, caption, Palette.Gold50, Align.Right);
        foreach (var (i, word) in payouts.Index())
            canvas.Text(word, RichesPlan.Payout(i).X, RichesPlan.Payout(i).Y - 11, caption, Palette.Gold50);
    }

    public static void DrawEnamel(SKCanvas canvas)
    {
        // Stops at 36, as the bonus and free-spin pockets are on the wheel but have no cell on the
        // board.
        for (var n = 0; n <= 36; n++)
            DrawNumber(canvas, n, lit: false);
        foreach (var (i, (_, enamel)) in RichesPlan.Colors.Index())
        {
            using var place = canvas.At(RichesPlan.Outside(i).Left + 58, RichesPlan.Outside(i).Top + 17);
            Brilliant.Draw(canvas, 19, 8 * i,
                new Gradient((0, enamel.Deep.Darkened(0.6f)), (0.6f, enamel.Bright), (1, enamel.Bright.Mixed(SKColors.White, 0.6f))));
        }
    }

    /// <summary>
    /// Builds a new path on each call, which the caller has to dispose of, as DrawNumber does.
    /// </summary>
    public static SKPath Tablet(int n) => n == 0 ? Outline.Shape(Outline.Beside(zero, -3)) : Shapes.Cut(RichesPlan.Cell(n).Inset(3), 8);

    /// A lit number has no gable: it is lit from top to bottom.
    public static void DrawNumber(SKCanvas canvas, int n, bool lit)
    {
        var (cell, enamel, seat) = (RichesPlan.Cell(n), RichesPlan.EnamelOf(n), RichesPlan.ChipSeat(n));
        using var tablet = Tablet(n);
        // The glow comes before the enamel, which then covers the inner half of the 12 wide stroke
        // and leaves a halo outside the tablet.
        if (lit)
            canvas.Stroke(tablet, ((Ink)Palette.Hex(0xFFE2A0)).Blurred(6), 12);
        enamel.Fill(canvas, tablet);
        if (lit)
            canvas.Stroke(tablet, SKColors.White, 3.4f);
        else
        {
            // The clip cuts off the gable's foot, which reaches 2 below the tablet, so no gold
            // line shows along the bottom edge.
            using (canvas.Within(tablet))
                DrawFan(canvas, seat.X, seat.Y, tablet.Bounds.Bottom, enamel);
            canvas.GoldLine(tablet, 1.3f, 1);
        }
        canvas.Text(n.ToString(), cell.MidX, n == 0 ? cell.MidY - 12 : cell.Top + RichesPlan.NumberDrop,
            n == 0 ? number with { Size = 34 } : number, enamel.Letters);
    }

    /// Draws the chip's position: a dark gable with a gold fan.
    static void DrawFan(SKCanvas canvas, float x, float y, float bottom, Enamel enamel)
    {
        // For number 1 the seat is at y = 405 and the tablet ends at 421: the gable's tip is at
        // 386, 35 above the bottom.
        using var gable = Shapes.Polygon(x - 26, y - 5, x, y - 19, x + 26, y - 5, x + 26, bottom + 2, x - 26, bottom + 2);
        canvas.Fill(gable, enamel.Deep.Darkened(0.34f));
        canvas.Stroke(gable, Palette.Gold300, 1);
        using var inside = canvas.Within(gable);
        canvas.Translate(x, bottom);
        // The radius is 5 more than the gable's height (40 against 35 for number 1), so the rays
        // reach its tip and the clip trims them to its shape.
        canvas.Sunburst(20, bottom - y + 24, Palette.Gold300.Faded(0.5f));
    }
}
