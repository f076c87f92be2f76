/*
 * Paints the parts of the result chart: the sun, the headings with their row bands, and the
 * sockets of an empty row. Place is the grid behind the last two, but the sockets take only its
 * columns, because each row has its own origin. DrawSun works around the canvas origin, so a
 * caller moves the canvas first, as the posters also do.
 */
using Salon.Client.Art;
using Salon.Client.Digits;
using SkiaSharp;

namespace Salon.Client.WheelDouble;

/// The last five results on a tablet below a rising sun, drawn around the slot's centre. The newest row is the lowest.
static class ChartPainter
{
    /// <summary>
    /// The sun's centre is at Tablet.Top, -126. Its longest rays reach 124 up, to -250, just inside
    /// this box.
    /// </summary>
    public static readonly SKRect SunBox = new(-126, -252, 126, -100);

    public static readonly SKRect Tablet = new(-220, -126, 220, 242);

    static readonly TextStyle title = new(TextStyle.Display, 28, 5), caption = new(TextStyle.Strong, 13, 2);

    static readonly string[] columns = ["BAHAR", "ANDAR", "NUMBER", "BONUS"];

    /// <summary>
    /// Centre of a cell: row 0, column 0 is at (-144, -6) and row 4, column 3 at (144, 186).
    /// </summary>
    public static SKPoint Place(int row, int column) => new(-144 + 96 * column, -6 + 48 * row);

    /// The lower half of the sun is behind the tablet.
    public static Painting PaintSun(float density) => Figures.PaintInPlace(SunBox, new Edges(6), density, canvas =>
    {
        canvas.Translate(0, Tablet.Top);
        DrawSun(canvas);
    });

    /// The fixed text on the tablet.
    public static Painting PaintHeadings(float density) => Figures.PaintInPlace(Tablet, default, density, canvas =>
    {
        canvas.GiltText("DOUBLE CHANCE", 0, Tablet.Top + 42, title);
        canvas.Rule(-180, 180, Tablet.Top + 64);
        foreach (var (column, word) in columns.Index())
            canvas.Text(word, Place(0, column).X, -44, caption, Palette.Gold300);
        for (var row = 0; row < 5; row += 2)
            canvas.Fill(SKRect.Create(-194, Place(row, 0).Y - 24, 388, 48), Palette.White(0.045f));
    });

    /// The sockets of a row without a result, drawn around the row's centre.
    public static void DrawSockets(SKCanvas canvas)
    {
        Enamel.Amber.Socket(canvas, Figures.Box(Place(0, 0).X, 0, 48, 34), 7);
        Enamel.Mist.Socket(canvas, Figures.Box(Place(0, 1).X, 0, 48, 34), 7);
        Enamel.Sapphire.Socket(canvas, Figures.Box(Place(0, 2).X, 0, 66, 34), 7);
        Enamel.Jet.Socket(canvas, Figures.Box(Place(0, 3).X, 0, 58, 24), 11);
    }

    public static void DrawSun(SKCanvas canvas)
    {
        // Fans 19 rays from -85.5 to 85.5 degrees. Even steps are long, so the outermost pair is
        // short.
        for (var step = -9; step <= 9; step++)
        {
            using var place = canvas.At(0, 0, step * 9.5f);
            canvas.Blade(56, step % 2 == 0 ? 124 : 102, 7.5f, step * 9.5f);
        }
        // Painted after the rays, since it has to cover their inner ends at 56.
        canvas.FillCircle(0, 0, 66, Ink.Round(0, -20, 60, new Gradient(Enamel.Amber.Bright, Enamel.Amber.Deep)));
        canvas.Bead(66, 4);
        canvas.FillCircle(0, 0, 50, Ink.Down(-50, 0, new Gradient(Enamel.Night.Deep, Enamel.Sapphire.Bright)));
        canvas.Bead(50, 2.4f);
        using var disc = Shapes.Circle(0, -24, 15);
        using var shadow = Shapes.Circle(7, -28, 13);
        // The cutting circle sits up and to the right, which leaves a crescent that is thickest at
        // the lower left.
        using var moon = disc.Op(shadow, SKPathOp.Difference);
        Enamel.Pearl.Fill(canvas, moon);
        foreach (var x in (ReadOnlySpan<float>)[-30, 30])
            canvas.Star(x, -15, 6, SKColors.White);
    }
}
