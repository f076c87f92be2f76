/*
 * Paints the parts of the bonus reel: the tower behind it, the glass over it, the multiplier
 * plates on it and the fan behind the tower. Each public method returns a separate painting for a
 * given pixel density. The tower and the glass share the Window rectangle, so a change to it moves
 * the frame, the bulbs, the shadow and the arrows together. The y axis points down, so negative
 * heights lie above the centre.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The bonus reel in a stepped tower of lacquer. Everything is drawn around the centre of the reel's window.
public static class BonusPainter
{
    public const float Pitch = 100, Foot = 276, FanPin = Foot - 16;

    public static readonly SKPoint Centre = new(640, 328), Button = new(0, 199);

    public static readonly SKRect Window = new(-110, -116, 110, 116);

    /// <summary>
    /// PaintSymbol looks up a plate's enamel here by its multiplier.
    /// </summary>
    public static readonly (int Times, Enamel Enamel)[] Symbols =
    [
        (2, Enamel.Peacock), (3, Enamel.Emerald), (5, Enamel.Sapphire), (10, Enamel.Amethyst),
        (15, Enamel.Jet), (20, Enamel.Ruby), (25, Enamel.Amber),
    ];

    static readonly Gradient body = new((0, Palette.Hex(0x2C2834)), (0.3f, Palette.Hex(0x151319)), (1, Palette.Hex(0x08080A)));

    static readonly Enamel gold = new(Palette.Gold100, Palette.Hex(0xB98E46), Palette.TextOnGold);

    /// <summary>
    /// Clear from 0.32 to 0.68, which on the window's height of 232 leaves a band of about 84
    /// around the winning line unshaded.
    /// </summary>
    static readonly Gradient drum = new(
        (0, Palette.Black(0.85f)), (0.14f, Palette.Black(0.4f)), (0.32f, Palette.Black(0)),
        (0.68f, Palette.Black(0)), (0.86f, Palette.Black(0.4f)), (1, Palette.Black(0.85f)));

    /// Drawn below the reel.
    public static Painting PaintTower(float density) => Easel.PaintAround(new SKRect(-490, -246, 490, Foot + 14), density, canvas =>
    {
        // From the widest and lowest to the narrowest and tallest. Each storey covers the middle
        // of the one before and leaves a step of 56 on either side, as from 330 to 274; in another
        // order the wide ones would hide the steps.
        foreach (var (half, top) in new[] { (330, 130), (274, 40), (218, -50), (162, -172) })
            DrawStorey(canvas, half, top);
        new Panel(8, 6) { Edge = 1 }.Draw(canvas, new SKRect(-478, Foot - 18, 478, Foot));
        new Panel(14, 4) { Edge = 1, EdgeWidth = 2.2f, Gloss = 0 }.Draw(canvas, Window.Inset(-22));
        var line = Window.Inset(-11);
        SKPoint[] upper =
            [new(line.Left, line.Top + 8), new(line.Left + 8, line.Top), new(line.Right - 8, line.Top), new(line.Right, line.Top + 8)];
        // Negating both coordinates turns the upper half by 180 degrees, so the eight points run
        // round the frame in order: after (121, -119) comes (121, 119), which is the first point,
        // (-121, -119), turned.
        MarqueePainter.Bulbs(canvas, [.. upper, .. upper.Select(point => new SKPoint(-point.X, -point.Y))], 19);
        canvas.Fill(Window, Palette.Hex(0xF8F0DC));
        using (canvas.At(0, -185))
        {
            MarqueePainter.Draw(canvas, new SKSize(360, 80), Enamel.Ruby);
            canvas.GiltText("BONUS", 0, 0, new TextStyle(TextStyle.DisplayBlack, 46, 10));
        }
    });

    /// Drawn on top of the reel: the drum's shadow, and the arrows of the winning line.
    public static Painting PaintGlass(float density) => Round.Paint(170, density, canvas =>
    {
        canvas.Fill(Window, Ink.Down(Window.Top, Window.Bottom, drum));
        using var window = Shapes.Cut(Window, 0);
        canvas.DrawInnerShadow(window, 2, 3, 4, 0.7f);
        canvas.GoldLine(window, 3, 1);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The arrows stand at -92 and 92 and are turned a quarter in opposite directions, so
            // they face each other's way across the window.
            using (canvas.At(side * (Window.Right - 18), 0, side * 90))
                canvas.Pointer(44);
        }
    });

    /// A multiplier that isn't on the reel gets a question mark.
    public static Painting PaintSymbol(int? times, float density) => Easel.Paint(new SKSize(168, 88), Light.Room(3), density, canvas =>
    {
        canvas.Translate(84, 44);
        // Null, or a number that isn't in Symbols, finds the default tuple, whose missing enamel
        // becomes Jet. Only null is written as "?"; 7 would still read 7.
        var enamel = Symbols.FirstOrDefault(symbol => symbol.Times == times).Enamel ?? Enamel.Jet;
        var text = times?.ToString() ?? "?";
        SKPoint[] edge = [new(-84, 0), new(-58, -42), new(58, -42), new(84, 0), new(58, 42), new(-58, 42)];
        using var plate = Outline.Shape(edge);
        canvas.DrawShadow(plate, 2);
        canvas.Fill(plate, Ink.Round(0, 0, 90, new Gradient(enamel.Bright, enamel.Deep)));
        using (canvas.Within(plate))
            canvas.Sunburst(24, 200, Palette.Black(0.16f));
        canvas.GoldLine(plate, 4, 1);
        using var line = Outline.Shape(Outline.Beside(edge, -7));
        canvas.Stroke(line, Palette.Gold100.Faded(0.7f), 1);
        TextStyle number = new(TextStyle.DisplayBlack, 58, -1), sign = new(TextStyle.Bold, 38);
        // The sign takes 26, and sign and number are centred as one. A number 64 wide starts the
        // sign at -45 and the figures at -19, and ends at 45.
        var left = -(number.Width(text) + 26) / 2;
        canvas.Text("×", left, 1, sign, enamel.Letters, Align.Left);
        canvas.Text(text, left + 26, 0, number, enamel.Letters, Align.Left);
    });

    /// A fan of ruby and gold that opens behind the tower. The origin is its pivot.
    public static Painting PaintFan(float density) => Easel.PaintAround(new SKRect(-480, -482, 480, 16), density, DrawFan);

    static void DrawFan(SKCanvas canvas)
    {
        const int Leaves = 47;
        const float Sweep = 180f / Leaves;
        // Integer division makes the steps run from -23 to 23, or about 88 degrees to each side.
        // The even steps come first, so the longer ruby leaves lie over the gold ones. Testing for
        // != 0 also catches negative odd steps, whose remainder is -1.
        foreach (var step in Enumerable.Range(-Leaves / 2, Leaves).OrderBy(step => step % 2 != 0))
        {
            using var place = canvas.At(0, 0, step * Sweep);
            var (length, enamel) = step % 2 == 0 ? (440, gold) : (468, Enamel.Ruby);
            // Half a sweep to each side of the tip makes a leaf as wide as the angle between two
            // leaves.
            var corner = Round.Point(length - 18, Sweep / 2);
            using var leaf = Shapes.Polygon(0, 0, -corner.X, corner.Y, 0, -length, corner.X, corner.Y);
            canvas.Glow(leaf, Palette.Black(0.7f), 5);
            canvas.Fill(leaf, Ink.Down(-length, -200,
                new Gradient((0, enamel.Bright), (0.3f, enamel.Deep), (1, enamel.Deep.Darkened(0.2f)))));
            // Shades one half of the leaf, so that it looks folded along its middle.
            canvas.FillPolygon(Palette.Black(0.22f), 0, 0, 0, -length, corner.X, corner.Y);
            canvas.Stroke(leaf, Palette.Gold300, 1.2f);
            if (step % 2 != 0)
                canvas.Bulb(new SKPoint(0, 28 - length), 3.2f, lit: true);
        }
    }

    /// <summary>
    /// Every storey reaches down to the same foot, and only its half width and top differ.
    /// </summary>
    static void DrawStorey(SKCanvas canvas, float half, float top)
    {
        using var wall = Shapes.Polygon(-half, Foot - 10, -half, top + 18, 18 - half, top, half - 18, top, half, top + 18, half, Foot - 10);
        canvas.Glow(wall, Palette.Black(0.8f), 10);
        canvas.Fill(wall, Ink.Down(top, Foot, body));
        canvas.Stroke(wall, Ink.Down(top, Foot + 80, Gradient.Gilt), 2);
        // Only the top storey, 162 to each side, is this narrow. It gets rules around the button's
        // height and no flutes.
        if (half < 200)
        {
            // The middle rule is the longest, and each one further out loses 14 at both ends: 162,
            // 148, then 134 from the centre.
            for (var y = -14; y <= 14; y += 7)
                canvas.Rule(Math.Abs(y) * 2 - half, half - Math.Abs(y) * 2, Button.Y + y, 2, 1);
            return;
        }
        var light = Ink.Down(top + 50, Foot - 10, new Gradient(Palette.Hex(0xFFD98A), Palette.Gold700.Faded(0.15f)));
        // The flutes reach from 14 to 42 inside the edge, and so stay on the step of 56 that the
        // next storey leaves open.
        foreach (var x in (ReadOnlySpan<float>)[28 - half, half - 28])
        {
            canvas.GoldDiamond(x, top + 30, 12);
            canvas.Gem(x, top + 30, 8);
            // The middle flute starts highest, and its neighbours 12 and 24 lower, which makes a
            // point below the gem.
            for (var flute = -2; flute <= 2; flute++)
                canvas.StrokeLine(x + 7 * flute, top + 52 + 12 * Math.Abs(flute), x + 7 * flute, Foot - 20, light, 2.2f);
        }
    }
}
