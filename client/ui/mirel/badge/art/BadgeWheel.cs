/*
 * Paints the wheel's layers around the rotor as circles from large to small, each leaving a ring
 * of the one beneath uncovered. DrawBase leaves gold from 404 to 412 and a dark seat from Track to
 * 404. The beads of DrawRim lie on that seat, in a layer of their own so that they can turn while
 * the base stands still. DrawMiniBase is a plainer base with stronger lines, and GoldHoop also
 * serves the rotor.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The badge's roulette wheel from above, layer by layer. The rotating layers are painted without the lamp's light.
static class BadgeWheel
{
    const float Bowl = 412;
    const float BeadCircle = 390;
    const int Beads = 120;
    const float Track = 376;

    static readonly Gradient groove = new(
        (0.84f, Palette.Hex(0x050506)), (0.875f, Palette.Hex(0x0B0B0D)), (0.915f, Palette.Hex(0x2A2930)),
        (0.945f, Palette.Hex(0x141317)), (1, Palette.Hex(0x040405)));

    /// <summary>
    /// Clear at both ends, so the sweep shows no seam where 1 meets 0.
    /// </summary>
    static readonly Gradient reflections = new(
        (0, Palette.White(0)), (0.08f, Palette.White(0.05f)), (0.2f, Palette.White(0)), (0.42f, Palette.White(0)),
        (0.56f, Palette.White(0.16f)), (0.62f, Palette.White(0.42f)), (0.66f, Palette.White(0.16f)), (0.8f, Palette.White(0)),
        (1, Palette.White(0)));

    static readonly Gradient seat = new((0.9f, Palette.Hex(0x1A140A)), (0.95f, Palette.Hex(0x3A2C14)), (1, Palette.Hex(0x120D06)));

    static readonly Gradient bead = new(
        (0, Palette.Hex(0xFFFBEF)), (0.16f, Palette.Gold100), (0.45f, Palette.Gold500),
        (0.78f, Palette.Gold900), (1, Palette.Hex(0x2A1E0C)));

    /// The static part: the ball's track and the bowl's gold edge.
    public static void DrawBase(SKCanvas canvas)
    {
        canvas.FillCircle(0, 0, Bowl, Ink.Swept(0, 0, Gradient.Turned));
        canvas.StrokeCircle(0, 0, Bowl - 0.8f, Palette.Hex(0x2A1E0C).Faded(0.8f), 1.6f);
        canvas.FillCircle(0, 0, 404, Ink.Round(0, 0, 404, seat));
        canvas.FillCircle(0, 0, Track, Ink.Round(0, 0, Track, groove));
        canvas.StrokeCircle(0, 0, 364, Ink.Swept(0, 0, reflections), 15);
        canvas.StrokeCircle(0, 0, 370.5f, Ink.Swept(0, 0, reflections).Faded(0.5f), 3);
        GoldHoop(canvas, Track + 0.5f, 3.2f);
    }

    /// A string of gold beads. It rotates by one bead and starts again, which looks continuous.
    public static void DrawRim(SKCanvas canvas)
    {
        const float Size = 9.4f;
        // 27 units centred on 390 reach from 376.5 to 403.5 and so fill the seat between track and
        // gold edge.
        canvas.StrokeCircle(0, 0, BeadCircle, Palette.Hex(0x140F07), 27);
        for (int i = 0; i < Beads; i++)
        {
            // Beads are 3 degrees or 20.4 units apart and 18.8 wide, which leaves gaps of about
            // 1.6; a change to Beads, Size or BeadCircle must keep that room.
            var (sin, cos) = MathF.SinCos(2 * MathF.PI * i / Beads);
            float x = BeadCircle * cos;
            float y = BeadCircle * sin;
            canvas.FillCircle(x + 1.2f, y + 1.8f, Size, Palette.Black(0.5f));
            // The highlight sits up and to the left. The bead's far side is 4.3 + 9.4 = 13.7 units
            // from it, so the gradient's radius of 14.1 spans the whole bead.
            canvas.FillCircle(x, y, Size, Ink.Round(x - 2.6f, y - 3.4f, 1.5f * Size, bead));
        }
    }

    /// For the small wheel, without beads, which would shimmer at that size.
    public static void DrawMiniBase(SKCanvas canvas)
    {
        canvas.FillCircle(0, 0, 408, Ink.Swept(0, 0, Gradient.Turned));
        canvas.StrokeCircle(0, 0, 405, Palette.Hex(0x2A1E0C).Faded(0.7f), 5);
        canvas.FillCircle(0, 0, 380, Ink.Round(0, 0, 380, groove));
        canvas.StrokeCircle(0, 0, 380, Palette.Gold900, 5);
        canvas.StrokeCircle(0, 0, 365, Ink.Swept(0, 0, reflections), 16);
    }

    internal static void GoldHoop(SKCanvas canvas, float radius, float width)
    {
        // Widest first: the dark line keeps 0.8 units visible on each side, and the bright one
        // covers the middle 35 percent of the gold.
        canvas.StrokeCircle(0, 0, radius, Palette.Gold900, width + 1.6f);
        canvas.StrokeCircle(0, 0, radius, Palette.Gold500, width);
        canvas.StrokeCircle(0, 0, radius, Palette.Gold50, width * 0.35f);
    }
}
