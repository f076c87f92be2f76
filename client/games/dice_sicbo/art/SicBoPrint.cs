/*
 * Paints what is fixed on the sic bo table, and the pictures its lights need. Draw prints the
 * pendant, the frame, the bands and the spots, in places taken from SicBoPlan. PaintLit repeats a
 * spot's signs through the same DrawSigns, so a lit spot matches the print below it. The payouts
 * are left out, because the scene lays labels over the board for them.
 */
using Salon.Client.Art;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.DiceSicBo;

/// Paints the board in red lacquer, black and jade, framed by a key fret. The dish hangs in it like a pendant with a tassel.
static class SicBoPrint
{
    public static readonly SKColor Jade = Palette.Hex(0x085A3F), Floor = Palette.Hex(0x14855F);

    static readonly string[] faces = ["ONE", "TWO", "THREE", "FOUR", "FIVE", "SIX"];

    public static void Draw(SKCanvas canvas)
    {
        DrawPendant(canvas, SicBoPlan.DishX);
        canvas.Frame(SicBoPlan.Board, 0, 7);
        // These payouts serve only to measure how much room the words need.
        foreach (var (band, words) in SicBoPlan.Bands)
            DrawBand(canvas, band, words(SicBoRules.Payouts));
        foreach (var spot in SicBoPlan.All())
        {
            canvas.StrokeCut(spot.Cell, 0, Spots.Gold, 1.3f);
            // The ground is inset by 3.5 and the lit one in PaintLit by 2.5, so the light covers
            // it completely.
            canvas.FillCut(spot.Cell.Inset(3.5f), 7, Ground(spot));
            DrawSigns(canvas, spot, Palette.Gold50);
        }
    }

    /// Paints a lit spot, to be placed exactly on top of the printed one.
    public static Painting PaintLit(SicBoSpot spot, float density) => Figures.PaintInPlace(spot.Cell, new Edges(16), density, canvas =>
    {
        using var tablet = Shapes.Cut(spot.Cell.Inset(2.5f), 7);
        canvas.LitGround(tablet);
        // The lit ground hides the printed signs, so they are drawn again, in white.
        DrawSigns(canvas, spot, SKColors.White);
    });

    /// Paints the edge of a spot that has won with chips on it. It can be stretched.
    public static Painting PaintPaid(float density) =>
        Easel.PaintSliced(new SKSize(44, 40), new Edges(14), new Edges(16), density, canvas =>
        {
            using var tablet = Shapes.Cut(SKRect.Create(44, 40).Inset(2.5f), 7);
            // The wide, blurred stroke comes first and forms a glow under the sharp edge.
            canvas.Stroke(tablet, ((Ink)Palette.Live).Blurred(3.5f), 6);
            canvas.Stroke(tablet, Palette.LiveText, 3);
        });

    public static Painting PaintDish(float density) => DishPainter.Paint(SicBoPlan.DishRadius, Floor, DrawFret, density);

    /// Draws the key fret around the rim of the dish.
    public static void DrawFret(SKCanvas canvas, float radius)
    {
        // Sets 44 keys 360 / 44, about 8.2 degrees, apart. At 18 units each they make a ring of
        // 792 units, which closes at a radius of about 126; a dish of another size would need
        // another count.
        for (var i = 0; i < 44; i++)
        {
            // Turns first and then moves out by the radius, so each key stands upright on the rim.
            // The other way round, the keys would turn on one spot.
            using (canvas.At(0, 0, i * 360f / 44))
            using (canvas.At(0, -radius))
                DrawKey(canvas, Palette.Gold300);
        }
    }

    static SKColor Ground(SicBoSpot spot) => spot.Bet switch
    {
        SicBoBet.SmallOrBig or SicBoBet.AnyTriple => Jade,
        SicBoBet.Total => Figures.Night,
        SicBoBet.OneDie => Palette.Hex(0x8A1326),
        _ => Palette.Black(0.24f),
    };

    /// <summary>
    /// Draws the chip seat and the signs of a spot, in the ink given. What Position means depends
    /// on the bet: a face from 1, an index into Pairs, a step above the lowest total, or 0 and 1
    /// for small and big.
    /// </summary>
    static void DrawSigns(SKCanvas canvas, SicBoSpot spot, SKColor ink)
    {
        var (cell, x, number) = (spot.Cell, spot.Cell.MidX, spot.Position);
        canvas.ChipSeat(spot.Seat);
        switch (spot.Bet)
        {
            case SicBoBet.OneDie:
                canvas.PrintedDie(number, cell.Left + 27, cell.MidY, 34);
                // Faces count from 1 and the array from 0.
                canvas.Text(faces[number - 1], cell.Left + 50, cell.MidY, new TextStyle(TextStyle.Display, 15.5f), ink, Align.Left);
                break;
            case SicBoBet.Double or SicBoBet.Pair:
                // A pair's cell is 116 high and a double's 138, so the upper die sits at 23 or 31.
                // The lower one follows 32 further down, which leaves the seat at the bottom free.
                var top = cell.Top + (spot.Bet == SicBoBet.Pair ? 23 : 31);
                var (upper, lower) = spot.Bet == SicBoBet.Pair ? SicBoRules.Pairs[number] : (number, number);
                canvas.PrintedDie(upper, x, top, 29);
                canvas.PrintedDie(lower, x, top + 32, 29);
                break;
            case SicBoBet.Triple:
                // The dice are centred 22, 49 and 76 units from the left; the seat is at 110 in a
                // cell 134 wide.
                for (var i = 0; i < 3; i++)
                    canvas.PrintedDie(number, cell.Left + 22 + i * 27, cell.MidY, 24);
                break;
            case SicBoBet.Total:
                canvas.Text($"{number + SicBoRules.LowestTotal}", x, cell.Top + 20, new TextStyle(TextStyle.Display, 28), ink);
                break;
            case SicBoBet.AnyTriple:
                DrawHead(canvas, cell, "ANY", "TRIPLE", "", ink);
                break;
            default:
                DrawHead(canvas, cell, number == 0 ? "SMALL" : "BIG", number == 0 ? "4 – 10" : "11 – 17", "NO TRIPLE", ink);
                break;
        }
    }

    /// <summary>
    /// Stacks rays, word, range and exception down to 81 units below the top, just above the odds
    /// label, which is centred at 96. An empty text leaves its line blank.
    /// </summary>
    static void DrawHead(SKCanvas canvas, SKRect cell, string word, string range, string except, SKColor ink)
    {
        canvas.Rays(cell.MidX, cell.Top + 28, 6, 22, 180, 180, 7, Spots.Gold);
        canvas.Text(word, cell.MidX, cell.Top + 43, new TextStyle(TextStyle.Display, 26, 1), ink);
        canvas.Text(range, cell.MidX, cell.Top + 64.5f, new TextStyle(TextStyle.Display, 18, 1), ink);
        canvas.Text(except, cell.MidX, cell.Top + 81, new TextStyle(TextStyle.Strong, 12, 0.5f), ink);
    }

    /// Draws a band with room for its words. They contain the payouts, which the house sends, so a label shows them.
    static void DrawBand(SKCanvas canvas, SKRect band, string words)
    {
        canvas.Fill(band, Figures.Night);
        canvas.StrokeCut(band, 0, Spots.Gold, 1.3f);
        canvas.Twice(band.MidX, () =>
        {
            // Fills one half with keys up to 22 units from the words, and Twice repeats them on
            // the other side. The step of 18 is a key's length, so they join. In a band 930 wide
            // with words of 300, x runs from 16 to below 293, which gives 16 keys a side; in a
            // band of 134 with words of 70 the limit is 10, so there are none.
            for (var x = band.Left + 16; x < band.MidX - Spots.Caption.Width(words) / 2 - 22; x += 18)
            {
                using (canvas.At(x, band.MidY))
                    DrawKey(canvas, Spots.Gold.Faded(0.75f));
            }
        });
    }

    /// Draws one element of the key fret, 18 units long.
    static void DrawKey(SKCanvas canvas, Ink ink) => canvas.Stroke("M-9.3 5H-6V-5H6V1.7H1V-1.7H-2V5H9.3", ink, 1.2f);

    static void DrawPendant(SKCanvas canvas, float x)
    {
        // Keeps the rays left of x = 319, so that none run under the board or its frame.
        using (var free = Shapes.Cut(new SKRect(0, 0, SicBoPlan.Board.Left - 7, TablePlan.Height), 0))
        using (canvas.Within(free))
            canvas.Sunburst(x, SicBoPlan.DishY, 290, 36, Spots.Gold.Faded(0.4f));
        canvas.Text("SIC BO", x, 122, new TextStyle(TextStyle.Display, 42, 8), Palette.Gold50);
        foreach (var shift in (ReadOnlySpan<float>)[-13, 0, 13])
        {
            // The middle diamond reaches 17 down from 166, to 183, where the cord below starts.
            using var knot = Shapes.Diamond(x + shift, 166, shift == 0 ? 17 : 11);
            canvas.Stroke(knot, Spots.Gold, 1.6f);
        }
        canvas.Twice(x, () => canvas.Stroke($"M{x + 24} 166H{x + 104}M{x + 34} 172H{x + 78}", Spots.Gold, 1.2f));
        // The cord ends at 540, hidden by the tassel's cap, which is drawn later and covers 535 to
        // 546.
        canvas.StrokeLine(x, 183, x, 540, Spots.Gold, 3);
        DrawTassel(canvas, x, 526);
    }

    /// Draws a tassel that hangs from a jade bead.
    public static void DrawTassel(SKCanvas canvas, float x, float y)
    {
        canvas.FillCircle(x, y, 7, Floor);
        canvas.StrokeCircle(x, y, 7, Spots.Gold, 1.4f);
        canvas.FillPolygon(Spots.Gold, x - 7, y + 9, x + 7, y + 9, x + 13, y + 20, x - 13, y + 20);
        // Draws 11 strands that spread and shorten outwards: the middle one ends at y + 76, while
        // the outermost start 11.5 to the side and end 22 to the side at y + 58.5.
        for (var i = -5; i <= 5; i++)
            canvas.StrokeLine(x + i * 2.3f, y + 22, x + i * 4.4f, y + 76 - Math.Abs(i) * 3.5f, Spots.Gold, 1.4f);
    }
}
