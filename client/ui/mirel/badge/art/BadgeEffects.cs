/*
 * Draws the small pictures of the effects atlas, each into the cell that BadgeGeo gives it. Draw
 * goes through the cells, and InCell clips to one and moves the origin to its middle, so the
 * drawing methods work around 0, 0. The restore object it returns must be disposed before the next
 * cell, or clip and origin would carry over. Star, glint and glow share the gradient made by
 * Falloff.
 */
using Salon.Client.Art;
using Salon.Client.Mirel.Core;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The atlas of the ball, its lights and the ticker's capsule, in texels from the upper left corner.
static class BadgeEffects
{
    /// <summary>
    /// MirelBadgeArt divides by the same size, so both must change together.
    /// </summary>
    public const int Width = 512;
    public const int Height = 256;

    const float Cell = 128;

    static readonly Gradient ivory = new(
        (0, Palette.Hex(0xFFFFFF)), (0.2f, Palette.Hex(0xFBF5E8)), (0.55f, Palette.Hex(0xE2D5BC)),
        (0.82f, Palette.Hex(0x9A8868)), (1, Palette.Hex(0x4A3D2A)));

    public static void Draw(SKCanvas canvas)
    {
        using (InCell(canvas, BadgeGeo.Ball))
            DrawBall(canvas);
        using (InCell(canvas, BadgeGeo.Star))
            DrawStar(canvas, 60, 3.2f, 0.45f);
        using (InCell(canvas, BadgeGeo.Glow))
            DrawGlow(canvas);
        using (InCell(canvas, BadgeGeo.Glint))
            DrawStar(canvas, 60, 5, 0.9f);
        using (InCell(canvas, BadgeGeo.Pill))
            DrawPill(canvas);
        using (InCell(canvas, BadgeGeo.PillRing))
            DrawPillRing(canvas);
    }

    /// Fills 7/8 of its cell.
    public static void DrawBall(SKCanvas canvas)
    {
        const float Radius = Cell * 7 / 16;
        // The gradient's centre lies up and to the left, and its radius of 84 just reaches the far
        // edge of the ball, whose radius is 56. The darkest tone therefore falls at the lower
        // right.
        canvas.FillCircle(0, 0, Radius, Ink.Round(-Radius * 0.3f, -Radius * 0.42f, Radius * 1.5f, ivory));
        canvas.FillCircle(-Radius * 0.34f, -Radius * 0.46f, Radius * 0.16f, ((Ink)SKColors.White).Blurred(4));
        // A faint gold band near the rim. Its centre is shifted 11 texels to the upper left, so
        // there the band falls outside the ball and is clipped away, and only a crescent at the
        // lower right remains.
        var bounce = new Gradient((0.78f, Palette.Gold100.Faded(0)), (0.93f, Palette.Gold100.Faded(0.5f)), (1, Palette.Gold100.Faded(0)));
        using (canvas.Within(Shapes.Circle(0, 0, Radius)))
            canvas.FillCircle(-Radius * 0.12f, -Radius * 0.16f, Radius * 1.16f,
                Ink.Round(-Radius * 0.12f, -Radius * 0.16f, Radius * 1.16f, bounce));
    }

    static void DrawStar(SKCanvas canvas, float reach, float waist, float halo)
    {
        // The halo is drawn at half its given strength: 0.45 gives 0.225 in the middle.
        canvas.FillCircle(0, 0, reach, Ink.Round(0, 0, reach, Falloff(halo * 0.5f)));
        // One thin diamond drawn twice, lying and upright, makes the four long rays.
        foreach (float turn in (ReadOnlySpan<float>)[0, 90])
        {
            using (canvas.At(0, 0, turn))
                canvas.FillPolygon(Ink.Round(0, 0, reach, Falloff(1)), -reach, 0, 0, -waist, reach, 0, 0, waist);
        }
        // Turned by 45 degrees, this star puts its rays between the long ones.
        using (canvas.At(0, 0, 45, 0.45f))
            canvas.FillPolygon(
                Ink.Round(0, 0, reach, Falloff(0.8f)),
                -reach, 0, -waist, -waist, 0, -reach, waist, -waist, reach, 0, waist, waist, 0, reach, -waist, waist);
        // Covers the crossing of the rays with a soft white dot, 5.12 in radius for a waist of
        // 3.2.
        canvas.FillCircle(0, 0, waist * 1.6f, ((Ink)SKColors.White).Blurred(waist * 0.5f));
    }

    static void DrawGlow(SKCanvas canvas)
    {
        canvas.FillCircle(0, 0, Cell / 2, Ink.Round(0, 0, Cell / 2, Falloff(1)));
        // MirelBadgeArt.FxWhite reads the middle of this cell as plain white, so this solid dot
        // must stay.
        canvas.FillCircle(0, 0, 3, SKColors.White);
    }

    /// (1 - r²)³ in discrete steps.
    static Gradient Falloff(float strength)
    {
        const int Steps = 12;
        var stops = new (float, SKColor)[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float r = (float)i / Steps;
            // Full strength in the middle, 0.42 of it at half the radius and zero at the rim, so
            // the glow ends without an edge.
            stops[i] = (r, Palette.White(strength * MathF.Pow(1 - r * r, 3)));
        }
        return new Gradient(stops);
    }

    static void DrawPill(SKCanvas canvas)
    {
        var body = new Gradient((0, Palette.Hex(0x1C1A18)), (0.5f, Palette.Hex(0x0E0D0C)), (1, Palette.Hex(0x070606)));
        using var pill = Capsule(0);
        canvas.Fill(pill, Ink.Down(-15, 15, body).Faded(0.93f));
    }

    static void DrawPillRing(SKCanvas canvas)
    {
        // The stroke reaches 0.6 to either side of its path, so an inset of 0.75 keeps it inside
        // the outline of the filled pill.
        using var pill = Capsule(0.75f);
        canvas.Stroke(pill, Ink.Down(-15, 15, new Gradient(Palette.Gold300.Faded(0.85f), Palette.Gold700.Faded(0.6f))), 1.2f);
    }

    static SKPath Capsule(float inset)
    {
        using var path = new SKPathBuilder();
        var box = new SKRect(-32, -15, 32, 15).Inset(inset);
        // A corner radius of half the height makes the ends half circles.
        path.AddRoundRect(new SKRoundRect(box, box.Height / 2));
        return path.Detach();
    }

    static SKAutoCanvasRestore InCell(SKCanvas canvas, BadgeSprite cell)
    {
        var restore = new SKAutoCanvasRestore(canvas, true);
        // The cell's Y counts from the bottom of the atlas, the canvas from the top. A cell 128
        // high with Y at 0 starts at 128 on the canvas.
        float top = Height - cell.Y - cell.H;
        // Clipped before the move, because the rectangle is given in texels of the whole atlas.
        // Blurs and glows cannot spill into the next cell.
        canvas.ClipRect(SKRect.Create(cell.X, top, cell.W, cell.H));
        canvas.Translate(cell.X + cell.W / 2f, top + cell.H / 2f);
        return restore;
    }
}
