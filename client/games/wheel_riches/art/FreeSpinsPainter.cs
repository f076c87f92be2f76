/*
 * Paints the free-spin wheel's surroundings, the peacock's tail, the title and the burning fields,
 * and defines the ring of numbered fields itself. The ring takes its fields from
 * RichesBoard.FreeSpinCounts, so a field's index is also the index of its count. PaintFlame draws
 * a field of the same ring in other colours, which keeps its shape and figures in step with the
 * wheel.
 */
using Salon.Client.Art;
using Salon.Rules.WheelRiches;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The wheel of free spins in front of a peacock's tail. Everything is drawn around the wheel's centre.
public static class FreeSpinsPainter
{
    public const float Radius = 178, Rim = 154, Hub = 60, PointerTip = 146, TailFoot = 170;

    public static readonly SKPoint Centre = new(640, 352);

    static readonly Enamel flame = new(Palette.Hex(0xFF7A1E), Palette.Hex(0xC2200E), SKColors.White);

    /// <summary>
    /// Must stay above Ring: static fields are set in the order of the text, and Ring reads the
    /// length at once.
    /// </summary>
    static readonly int[] Counts = RichesBoard.FreeSpinCounts;

    /// <summary>
    /// Counts of ten or more are gold wherever they stand; the others take their colour from an odd
    /// or even index.
    /// </summary>
    public static readonly EnamelRing Ring = new(Hub, Rim, Counts.Length,
        index => Counts[index] >= 10 ? Enamel.Gold : index % 2 == 1 ? Enamel.Amethyst : Enamel.Peacock,
        (canvas, index, ink) =>
        {
            canvas.Text(Counts[index].ToString(), 0, -120, new TextStyle(TextStyle.DisplayBlack, 40, -1), ink);
            canvas.Star(0, -82, 8, ink);
        });

    /// Three rows of feathers, the longest at the back. The origin is the tail's base.
    public static Painting PaintTail(float density) => Easel.PaintAround(new SKRect(-440, -440, 440, 28), density, canvas =>
    {
        // The spread is the angle to each side. The first two rows both have 8.6 degrees between
        // feathers, 172 / 20 and 163.4 / 19, so the second row's feathers stand midway between the
        // first's.
        foreach (var (length, count, spread) in new[] { (420, 21, 86f), (356, 20, 81.7f), (292, 15, 86f) })
        {
            // Spaces the feathers evenly from -1 to 1, which needs a count of at least two. The
            // outermost are drawn first, so the middle one lies on top.
            foreach (var step in Enumerable.Range(0, count).Select(i => 2f * i / (count - 1) - 1).OrderByDescending(MathF.Abs))
            {
                using (canvas.At(0, 0, step * spread))
                    DrawFeather(canvas, length);
            }
        }
    });

    public static Painting PaintTitle(float density) => Easel.PaintAround(new SKRect(-275, -60, 275, 70), density, canvas =>
    {
        MarqueePainter.Draw(canvas, new SKSize(500, 78), Enamel.Amethyst);
        canvas.GiltText("FREE SPINS", 0, 0, new TextStyle(TextStyle.DisplayBlack, 42, 8));
    });

    /// A field in flames, at the top of the wheel.
    public static Painting PaintFlame(int index, float density) =>
        Easel.PaintAround(new SKRect(-60, -Rim - 16, 60, 16 - Hub), density, canvas => Ring.DrawLit(canvas, index, flame));

    static void DrawFeather(SKCanvas canvas, float length)
    {
        // The width is fixed and only the length varies, so the tip keeps its shape in all three
        // rows.
        using var vane = SKPath.ParseSvgPathData(
            $"M0 0L-32 {62 - length}Q-34 {22 - length} 0 {-length}Q34 {22 - length} 32 {62 - length}Z");
        canvas.Fill(vane, ((Ink)Palette.Black(0.75f)).Blurred(6));
        canvas.Fill(vane, Ink.Down(-length, 130 - length, new Gradient(Palette.Hex(0x0C8C8C), Palette.Hex(0x05262E))));
        using (canvas.Within(vane))
        {
            // The barbs rise outwards at 45 degrees and run past the vane's edge, where the clip
            // cuts them off.
            for (var y = 34 - length; y < 190 - length; y += 8)
            {
                canvas.StrokeLine(0, y, -36, y - 36, Palette.Gold300.Faded(0.24f), 0.8f);
                canvas.StrokeLine(0, y, 36, y - 36, Palette.Gold300.Faded(0.24f), 0.8f);
            }
        }
        canvas.Stroke(vane, Palette.Gold500, 1.5f);
        canvas.StrokeLine(0, 0, 0, 50 - length, Palette.Gold500, 1.2f);
        using var eye = SKPath.ParseSvgPathData("M0-24Q17-10 17 2A17 17 0 0 1-17 2Q-17-10 0-24Z");
        (float, int, Enamel)[] rings = [(1, 0, Enamel.Amber), (0.76f, 2, Enamel.Turquoise), (0.5f, 4, Enamel.Amethyst.Dimmed(0.6f))];
        // The drop keeps the smaller eyes low in the larger: their lower edges lie near 19, 16 and
        // 14, their tips near -24, -16 and -8.
        foreach (var (scale, drop, enamel) in rings)
        {
            using (canvas.At(0, 40 + drop - length, 0, scale))
                enamel.Fill(canvas, eye);
        }
    }
}
