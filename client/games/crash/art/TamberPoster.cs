/*
 * Paints a poster from back to front, so that each layer covers the ones before: rays, a glow
 * rising from the ground, towers, a gold line and the ship. The poster takes the painting as a
 * callback. Towers and ship are drawn by helpers, and the ship keeps its own coordinates, which
 * its canvas scope shrinks and tilts.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Crash;

/// The airship climbs above towers at night.
public static class TamberPoster
{
    const string Hull = "M-116 0C-84-17-44-27 4-27C70-27 116-26 118 0C116 26 70 27 4 27C-44 27-84 17-116 0Z";
    const string Fins = "M-58-18C-72-27-84-30-102-29C-110-28-110-16-108 0C-110 16-110 28-102 29C-84 30-72 27-58 18Z";
    const string Gondola = "M-4 24C4 38 12 40 24 40C70 40 80 43 84 18Z";
    const string Star = "M58-15l3.6 11.4L73 0L61.6 3.6L58 15L54.4 3.6L43 0l11.4-3.6Z";

    static readonly (float X, float Height)[] towers = [(-64, 26), (-46, 16), (-27, 24), (-8, 15), (10, 22), (28, 31), (46, 25), (64, 44)];

    public static readonly Poster Poster = new("TAMBER", "CRASH", Felts.Sapphire, canvas =>
    {
        canvas.Sunburst(8, -22, 150, 28, Palette.Hex(0x7FB0F0).Faded(0.4f));
        canvas.Fill(new SKRect(-72, 20, 72, 66), Ink.Down(20, 66, new Gradient(Palette.Gold500.Faded(0), Palette.Hex(0xD9A45A))));
        foreach (var (x, height) in towers)
            DrawTower(canvas, x, height);
        canvas.Stroke("M-64 36Q-52 14-40 2", Palette.Gold300, 1.8f);
        // At half size and tilted nose up, the stern at x = -116 lands near (-43, 3), where the
        // gold line ends.
        using (canvas.At(10, -20, -23, 0.5f))
            DrawShip(canvas);
    });

    static void DrawTower(SKCanvas canvas, float x, float height)
    {
        foreach (var (half, share) in (ReadOnlySpan<(float, float)>)[(9, 0.65f), (6, 0.85f), (3, 1), (0.6f, 1.25f)])
            canvas.Fill(new SKRect(x - half, 66 - height * share, x + half, 66), Palette.Hex(0x060B19));
        // Three windows to a row, rows 5 apart. Since 7 leaves 1 when divided by 3, one column
        // stays dark: the middle at height 26, the left at 24.
        for (var window = 0; window < height / 3; window++)
            if ((window * 7 + (int)height) % 3 > 0)
                canvas.Fill(SKRect.Create(x - 4.6f + window % 3 * 4, 61 - window / 3 * 5, 1.2f, 2.6f), Palette.Hex(0xFFD98A));
    }

    static void DrawShip(SKCanvas canvas)
    {
        canvas.Fill(Hull, ((Ink)Palette.Hex(0xFFD98A)).Blurred(10));
        canvas.Fill(Fins, Palette.Ruby);
        canvas.Stroke(Fins, Palette.Gold300, 2);
        canvas.Fill(Gondola, Figures.Night);
        canvas.Stroke(Gondola, Palette.Gold300, 2);
        for (var window = 0; window < 7; window++)
            canvas.Fill(SKRect.Create(14 + 8.6f * window, 30, 5, 6), Palette.Hex(0xFFE6A6));
        foreach (var girth in (ReadOnlySpan<float>)[1, 0.8f, 0.5f, 0.14f])
        {
            // Undoes the scale after each girth; otherwise they would multiply, and the last would
            // be 0.056 instead of 0.14.
            using var slimmer = canvas.At(0, 0);
            canvas.Scale(1, girth);
            canvas.Fill(Hull, girth < 0.2f ? Palette.Ruby : Ink.Down(-14, 20, new Gradient(Palette.Gold50, Palette.Gold700)));
        }
        canvas.Fill(Star, Palette.Ruby);
        canvas.Stroke(Star, Palette.Gold50, 1.4f);
    }
}
