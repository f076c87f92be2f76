/*
 * Draws a whole wheel around the canvas origin, from the rim inwards, with each layer partly
 * covering the one before. Draw paints the fixed bowl with its deflectors, then DrawRotor inside a
 * rotated canvas, and last a light over everything. DrawRotor lays out the pockets from the plan
 * and ends with the cone and DrawTurret. The caller places the origin, and sizes scale with the
 * radius given, so the same code serves pictures of different sizes.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A roulette wheel seen from directly above, for small pictures. Radii are fractions of its own.
public static class PaintedWheel
{
    /// <summary>
    /// These must keep falling from TrackOuter to PocketsInner, because the discs are painted from
    /// large to small and a larger one would hide those before it.
    /// </summary>
    const float TrackOuter = 0.9f, ApronOuter = 0.83f, NumbersOuter = 0.62f, NumbersInner = 0.49f, PocketsInner = 0.37f, Turret = 0.12f;

    static readonly Gradient
        slope = new((0.6f, Palette.Black(0.5f)), (0.78f, Palette.Black(0.08f)), (1, Palette.Black(0.45f))),
        cone = new((0, Palette.White(0.1f)), (0.5f, Palette.Black(0.05f)), (1, Palette.Black(0.55f))),
        light = new((0, Palette.White(0.24f)), (0.4f, Palette.White(0.02f)), (0.6f, Palette.Black(0.04f)), (1, Palette.Black(0.4f)));

    public static void Draw(SKCanvas canvas, float radius, WheelPlan plan, float turned = 0)
    {
        var tones = plan.Wood.Colors;
        var rim = new Gradient((0, tones[3]), (0.45f, tones[1]), (1, tones[0]));
        var grain = Grain(tones[1], tones[3]);
        using (var outline = Shapes.Circle(0, 0, radius))
            canvas.DrawShadow(outline, radius * 0.08f, 0.7f);
        canvas.FillCircle(0, 0, radius, Ink.Lit(0, 0, radius, rim));
        Bead(canvas, radius, 0.985f, 0.012f);

        canvas.FillCircle(0, 0, TrackOuter * radius, tones[0]);
        canvas.FillCircle(0, 0, ApronOuter * radius, Ink.Swept(0, 0, grain));
        // The slope only tints: its half-transparent blacks lie over the wood grain just painted
        // on the same disc.
        canvas.FillCircle(0, 0, ApronOuter * radius, Ink.Round(0, 0, ApronOuter * radius, slope));
        Bead(canvas, radius, TrackOuter, 0.014f);
        Bead(canvas, radius, ApronOuter, 0.01f);
        for (var i = 0; i < 8; i++)
        {
            // Eight studs stand 45 degrees apart, at 22.5, 67.5 and so on. Even ones lie along the
            // radius, odd ones across it.
            using (canvas.At(0, 0, i * 45 + 22.5f))
                DrawDeflector(canvas, radius, i % 2 == 0);
        }

        // Only the rotor turns. The bowl and the deflectors stay where they are.
        using (canvas.At(0, 0, turned))
            DrawRotor(canvas, radius, plan, grain);
        // Comes last and outside the rotation, so that the light keeps its direction while the
        // rotor turns.
        canvas.FillCircle(0, 0, radius, Ink.Lit(0, 0, radius, light));
    }

    static void DrawDeflector(SKCanvas canvas, float radius, bool along)
    {
        using var stud = along
            ? Shapes.Diamond(0, -0.73f * radius, 0.016f * radius, 0.05f * radius)
            : Shapes.Diamond(0, -0.73f * radius, 0.05f * radius, 0.016f * radius);
        canvas.Fill(stud, Palette.Gold300);
    }

    static void DrawRotor(SKCanvas canvas, float radius, WheelPlan plan, Gradient grain)
    {
        var sweep = plan.DegreesPerPocket;
        var number = new TextStyle("Oswald-SemiBold", 0.085f * radius);
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            // Turns the canvas for one pocket, so that each is drawn as if at the top. The
            // transform must be undone before the next, or the angles would add up.
            using var place = canvas.At(0, 0, i * sweep);
            var color = plan.Pockets[i].Color switch
            {
                PocketColor.Red => Palette.Hex(0xC01B2E),
                PocketColor.Black => Palette.Hex(0x151318),
                _ => Palette.Hex(0x0F8A45),
            };
            // Angles start at the right and -90 points up, so half a sweep less centres the pocket
            // at the top: a sweep of 10 runs from -95 to -85.
            using var field = Shapes.Sector(0, 0, NumbersInner * radius, NumbersOuter * radius, -90 - sweep / 2, sweep);
            using var pocket = Shapes.Sector(0, 0, PocketsInner * radius, NumbersInner * radius, -90 - sweep / 2, sweep);
            canvas.Fill(field, color);
            canvas.Fill(pocket, color.Darkened(0.55f));
            canvas.Text(plan.Pockets[i].Label, 0, -(NumbersInner + NumbersOuter) / 2 * radius, number, Palette.Gold50);
        }
        // A second pass, since a field painted later would cover half of the line at its edge. The
        // extra half sweep puts each line between two pockets.
        for (var i = 0; i < plan.Pockets.Count; i++)
        {
            using (canvas.At(0, 0, (i + 0.5f) * sweep))
                canvas.StrokeLine(0, -PocketsInner * radius, 0, -NumbersOuter * radius, Palette.Gold500, 0.008f * radius);
        }
        // The cone hides the inner edge of the pockets and the ends of the lines, and the beads
        // then cover the seams between rings.
        canvas.FillCircle(0, 0, PocketsInner * radius, Ink.Swept(0, 0, grain));
        canvas.FillCircle(0, 0, PocketsInner * radius, Ink.Round(0, 0, PocketsInner * radius, cone));
        Bead(canvas, radius, NumbersOuter, 0.016f);
        Bead(canvas, radius, NumbersInner, 0.007f);
        Bead(canvas, radius, PocketsInner, 0.014f);
        DrawTurret(canvas, radius);
    }

    static void DrawTurret(SKCanvas canvas, float radius)
    {
        for (var i = 0; i < 4; i++)
        {
            // Four arms at 20, 110, 200 and 290 degrees. They start at the centre, where the hub
            // painted afterwards hides their ends.
            using var place = canvas.At(0, 0, i * 90 + 20);
            canvas.StrokeLine(0, 0, 0, -0.24f * radius, Palette.Gold700, 0.035f * radius);
            canvas.StrokeLine(-0.008f * radius, 0, -0.008f * radius, -0.24f * radius, Palette.Gold100, 0.012f * radius);
            canvas.FillCircle(0, -0.25f * radius, 0.034f * radius,
                Ink.Round(-0.01f * radius, -0.26f * radius, 0.045f * radius, new Gradient(Palette.Gold50, Palette.Gold700)));
        }
        canvas.FillCircle(0, 0, Turret * radius, Ink.Swept(0, 0, Gradient.Turned));
        canvas.StrokeCircle(0, 0, Turret * radius, Palette.Gold900, 0.01f * radius);
        canvas.FillCircle(0, 0, 0.05f * radius,
            Ink.Round(-0.015f * radius, -0.02f * radius, 0.06f * radius, new Gradient(Palette.Gold50, Palette.Gold900)));
    }

    static void Bead(SKCanvas canvas, float radius, float place, float width)
    {
        // The dark ring is twice as wide as the bright one on top, so half a bead's width of
        // shadow shows on either side.
        canvas.StrokeCircle(0, 0, place * radius, Palette.Black(0.6f), width * radius * 2);
        canvas.StrokeCircle(0, 0, place * radius, Ink.Lit(0, 0, radius, Gradient.Edge), width * radius);
    }

    /// Streaks that run outwards from the centre, in sixteen leaves of veneer.
    static Gradient Grain(SKColor dark, SKColor light) => new([.. Enumerable.Range(0, 385).Select(index =>
    {
        // Each leaf spans 24 steps, so 384 steps make 16, alternately lighter and darker. The last
        // index, 384, gives leaf 16, which is even like leaf 0, and the remainder below repeats
        // the noise of index 0. So the sweep closes without a seam.
        var leaf = index / 24 % 2 == 0 ? 0.45f : 0;
        return (index / 384f, dark.Mixed(light, leaf + 0.5f * Noise.At(index % 384, 0, 11)));
    })]);
}
