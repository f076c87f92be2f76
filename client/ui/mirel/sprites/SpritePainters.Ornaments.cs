/*
 * Describes the ornaments as functions that give a colour for any point of a piece. Each Make
 * method works out its measures once, in texels, and leaves them to the function in Fn, which
 * PaintRow later calls for every texel. Shapes are signed distances, positive inside, which Cov,
 * Stroke and Line turn into soft coverage. Overlapping shapes are joined with Max, so their
 * coverage doesn't add up beyond 1.
 */
using System.Numerics;
using Salon.Engine;
using static Salon.Client.Mirel.Core.ArtMath;

namespace Salon.Client.Mirel;

/// Ornaments made of several shapes.
static partial class SpritePainters
{
    const float HalfPi = 1.5707964f;
    const float TwoPi = 6.2831855f;

    /// An outline with cut corners, an inner line that steps around a notch in every corner, and a small diamond in every notch.
    static void MakeDeco(Piece p, float scale)
    {
        int border = SliceBorder(18 * scale);
        // Two texels are left between the borders, as the part that stretches.
        int n = 2 * border + 2;
        float cut = 12 * scale;
        float stroke = 1.5f * scale;
        float step = 14 * scale;
        float line = 6.5f * scale;
        float gem = 10 * scale;
        float gemRadius = 2.5f * scale;
        Square(p, "decoframe", n, border);
        p.Fn = (x, y) =>
        {
            // Folds the square onto its lower left quarter, so that one corner's drawing appears
            // in all four.
            float mx = Math.Min(x, n - x);
            float my = Math.Min(y, n - y);
            float frame = Stroke(Chamfer(x, y, n, n, cut), stroke);
            // Distance to a path of four parts. At scale 1 it comes in along 6.5, turns up at 14,
            // goes back at height 14 to 6.5 and continues up. The n ends lie beyond the fold, so
            // the lines run through.
            float d = Math.Min(
                Math.Min(Segment(mx, my, step, line, n, line), Segment(mx, my, step, line, step, step)),
                Math.Min(Segment(mx, my, step, step, line, step), Segment(mx, my, line, step, line, n)));
            float inner = Line(d, scale) * 0.75f;
            float jewel = Cov(Diamond(mx, my, gem, gem, gemRadius));
            return White(Math.Max(frame, Math.Max(inner, jewel)));
        };
    }

    static void MakeBracket(Piece p, float scale)
    {
        // At scale 1 the bars run from 16.07 to 30.07 at a distance of 5 from each side, and a
        // diagonal joins their near ends. With half the width of 2 added, they end at 31.07,
        // inside the 32 units.
        float x0 = 16.071068f * scale;
        float y0 = 5 * scale;
        float x1 = x0 + 14 * scale;
        float width = 2 * scale;
        Square(p, "tilebracket", (int)MathF.Ceiling(32 * scale));
        p.Pivot = Vector2.Zero;
        p.Fn = (x, y) =>
        {
            float bars = Math.Min(Segment(x, y, x0, y0, x1, y0), Segment(x, y, y0, x0, y0, x1));
            return White(Line(Math.Min(bars, Segment(x, y, x0, y0, y0, x0)), width));
        };
    }

    /// An arc of 300 degrees whose tail fades out, with a round head at twelve o'clock.
    static void MakeSpinner(Piece p, float scale, float size)
    {
        const float Arc = 5.2359877f;
        int n = Texels(scale * size);
        float c = n / 2f;
        float r = c - 0.35f;
        float stroke = 3 * scale;
        // The middle of the stroke, which is 3 units wide, so the head sits centred on the arc.
        float headY = c + r - 1.5f * scale;
        Square(p, "spinner", n);
        p.Fn = (x, y) =>
        {
            float dx = x - c;
            float dy = y - c;
            // Turns the angle so that it starts at twelve o'clock and is never negative.
            float t = Angle(dx, dy) - HalfPi;
            if (t < 0)
                t += TwoPi;
            t /= Arc;
            // t runs from 0 at the head to 1 after 300 degrees, and the remaining 60 stay empty.
            // Halfway along the arc the strength is 0.5 to the power 1.4, or 0.38.
            float tail = t <= 1 ? Stroke(r - Length(dx, dy), stroke) * MathF.Pow(1 - t, 1.4f) : 0;
            // The round head also covers the hard start of the arc, where full strength meets the
            // gap.
            return White(Math.Max(tail, Cov(Circle(x, y, c, headY, stroke * 0.5f))));
        };
    }

    /// A gold disc, engraved with a rim, eight edge spots, an inner ring and a diamond.
    static void MakeChip(Piece p, float scale, float size)
    {
        // An eighth of a turn, the distance between spots. Spot is half the width of one, 9
        // degrees.
        const float Spoke = 0.7853982f;
        const float Spot = 0.15707964f;
        int n = Texels(scale * size);
        float c = n / 2f;
        float r = c - 0.35f;
        float line = 1.2f * scale;
        var dark = MirelTheme.TextOnGold;
        Square(p, "pointschip", n);
        p.Fn = (x, y) =>
        {
            float dx = x - c;
            float dy = y - c;
            float d = Length(dx, dy);
            float a = Angle(dx, dy) / Spoke;
            // Distance to the nearest spoke, in spokes: 0 on it and 0.5 midway between two.
            float off = Math.Abs(a - MathF.Round(a));
            float rim = Line(d - (r - 0.6f * scale), line);
            // Multiplying the angles by d gives lengths in texels, which Cov needs for an equally
            // soft edge at any radius. The other two factors keep the spots between 0.68 and 0.92
            // of the radius.
            float spots = Cov(d * Spot - d * off * Spoke) * Cov(0.92f * r - d) * Cov(d - 0.68f * r);
            float depth = Math.Max(rim * 0.35f, spots * 0.6f);
            depth = Math.Max(depth, Line(d - 0.6f * r, line) * 0.45f);
            depth = Math.Max(depth, Stroke(Diamond(x, y, c, c, 0.3f * r), line) * 0.5f);
            // Depth mixes the dark colour into the foil, while alpha depends on the disc alone, so
            // the engraving never makes holes.
            return MirelTheme.Blend(Foil(1 - y / n), dark, Clamp01(depth)) with { A = Cov(r - d) };
        };
    }

    /// A roulette wheel: rim, two rings, twelve pockets of which every other one is filled, hub and cross.
    static void MakeWheel(Piece p, float scale, float size)
    {
        // 30 degrees. The number of pockets in a turn has to be even, or two alike would meet
        // where the angle starts over.
        const float Pocket = 0.5235988f;
        int n = Texels(scale * size);
        float c = n / 2f;
        float r = c - 0.35f;
        float rim = 1.75f * scale;
        float cross = 1.2f * scale;
        Square(p, "wheelglyph_" + MirelArt.F(size), n);
        p.Fn = (x, y) =>
        {
            float dx = x - c;
            float dy = y - c;
            float d = Length(dx, dy);
            float m = Math.Max(Stroke(r - d, rim), Math.Max(Line(d - 0.56f * r, scale), Line(d - 0.8f * r, scale)));
            float a = Angle(dx, dy) / Pocket;
            float i = MathF.Floor(a);
            float f = a - i;
            // Distance along the arc to the nearer side of the pocket, as coverage.
            float edge = Cov(d * Math.Min(f, 1 - f) * Pocket);
            // Even pockets are filled and odd ones empty. The complement carries the soft edge on
            // into the empty neighbour.
            float filled = i % 2 == 0 ? edge : 1 - edge;
            m = Math.Max(m, Cov(0.8f * r - d) * Cov(d - 0.56f * r) * filled);
            m = Math.Max(m, Cov(0.16f * r - d));
            // Distance to the nearer diagonal: 10 texels straight right of the centre it is 7.07.
            float diagonal = Math.Min(Math.Abs(dx - dy), Math.Abs(dx + dy)) * 0.70710677f;
            return White(Math.Max(m, Line(diagonal, cross) * Cov(0.46f * r - d)));
        };
    }

    /// A half disc of nine rays, alternately bright and dim, darker towards its rim line.
    static void MakeFan(Piece p, float scale)
    {
        // 20 degrees, so nine rays fill the half turn.
        const float Ray = 0.34906587f;
        p.Name = "keystonefan";
        p.W = Texels(64 * scale);
        p.H = Texels(32 * scale);
        p.Pivot = new Vector2(0.5f, 0);
        float cx = p.W / 2f;
        float r = p.H - 0.35f;
        float stroke = 1.5f * scale;
        // Ends the rays 2.5 units inside the rim, which leaves a gap of one unit next to the rim
        // line of 1.5.
        float inside = r - 2.5f * scale;
        p.Fn = (x, y) =>
        {
            float dx = x - cx;
            float d = Length(dx, y);
            float a = Angle(dx, y) / Ray;
            // At exactly 180 degrees the floor would be 9; the limit keeps that point in the last
            // ray.
            float i = Math.Clamp(MathF.Floor(a), 0, 8);
            float f = a - i;
            float edge = Clamp01(Cov(d * Math.Min(f, 1 - f) * Ray));
            // Inside a ray the value is 1 or 0.35. With edge at 0.5 both formulas give 0.675, so
            // neighbours blend without a step.
            float ray = i % 2 == 0 ? 0.35f + 0.65f * edge : 1 - 0.65f * edge;
            // The last factor falls from 1 at the centre to 0.55 at the rim.
            float fill = ray * Cov(inside - d) * ((1 - d / r) * 0.45f + 0.55f);
            return White(Math.Max(Stroke(r - d, stroke), fill));
        };
    }

    /// A blurred square with cut corners. The hollow one keeps only the glow outside it.
    static void MakeBlurredSquare(Piece p, string name, bool hollow)
    {
        // Margin, side and margin make up the 128 texels. There is no scale here, so the size is
        // the same at every density.
        const float Margin = 24;
        const float Side = 80;
        // 1 / (12 * √2), for a Gaussian blur with a deviation of 12 texels. On the square's
        // outline q is 0 and alpha 0.5.
        const float Blur = 0.05892557f;
        Fixed(p, name, 128, 128, 56);
        p.Fn = (x, y) =>
        {
            float q = Chamfer(x - Margin, y - Margin, Side, Side, 14);
            float alpha = (Erf(q * Blur) + 1) * 0.5f;
            // The blur is still about 0.02 at the middle of the texture's edges, two deviations
            // out. Fading over the last 6 texels keeps that from showing as a line.
            alpha *= Smooth(0, 6, Math.Min(Math.Min(x, 128 - x), Math.Min(y, 128 - y)));
            // The negated distance is positive outside the square, so the hollow variant loses its
            // inside.
            return White(hollow ? alpha * Cov(-q) : alpha);
        };
    }
}
